import type { Id } from '@/model/api';
import { wholeNumberText } from '@/pure/numbers';
import { checkEmailVerification } from '@/services/guards';
import { store, useAppSelector } from '@/store';
import { userSelector } from '@/store/selectors';
import { translate } from '@/texts';

/** Points come as numbers or as text. */
export const toPoints = (points?: Id) => Number(points) || 0;
export const pointsText = (points?: Id) => wholeNumberText(toPoints(points));
export const priceText = (points?: Id) => `${pointsText(points)} ${translate('point')}`;

/** Only a live account earns points. Until the profile is known, the client counts as having one. */
export const useLacksLiveAccount = () =>
  useAppSelector(({ authorizationReducer }) => authorizationReducer.siteProfile.total_active === 0);

export const openLiveAccount = () =>
  void checkEmailVerification(userSelector(store.getState()).personal_info?.email, 'CreateLiveAccountRevamp');
