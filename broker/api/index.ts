import { accounts } from './accounts';
import { changeData } from './changeData';
import { competition } from './competition';
import { config } from './config';
import { notifications } from './notifications';
import { oneClick } from './oneClick';
import { optionLists } from './optionLists';
import { password } from './password';
import { pin } from './pin';
import { products } from './products';
import { referral } from './referral';
import { research } from './research';
import { session } from './session';
import { signUp } from './signUp';
import { user } from './user';

/** The client API, area by area. */
export const api = [
  ...[session, pin, password, signUp],
  ...[user, changeData, accounts, oneClick, products, research],
  ...[config, optionLists, notifications, referral, competition],
];
