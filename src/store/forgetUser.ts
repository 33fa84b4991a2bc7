import { pick } from '@/pure/collections';
import { restore, rootReducer, type RootState } from './root';

const USER_KEYS = {
  authorizationReducer: [
    'user',
    'temporaryUser',
    'activeAccount',
    'siteProfile',
    'clientDetail',
    'contactSales',
    'listAccountData',
    'inLoginSession',
    'tradeableSymbol',
    'availableProducts',
    'accountPositionRatio',
    'userFavorites',
    'appSymbols',
    'notificationData',
    'brazeData',
    'brazeProTips',
  ],
  generalReducer: [
    'openOrder',
    'closeOrderProfit',
    'takenOrders',
    'activeSymbol',
    'checkEmailVerification',
    'createReferral',
    'depositSetToOne',
    'one_click_trade_overhaul',
  ],
} satisfies { [Slice in keyof RootState]?: (keyof RootState[Slice])[] };

const empty = rootReducer(undefined, { type: '' });

/** Resets the user's state at the end of a session. Device settings are kept. */
export const forgetUser = () =>
  restore({
    authorizationReducer: pick(empty.authorizationReducer, USER_KEYS.authorizationReducer),
    generalReducer: pick(empty.generalReducer, USER_KEYS.generalReducer),
    createLiveAccountReducer: empty.createLiveAccountReducer,
    competitionReducer: empty.competitionReducer,
    qobChallengeReducer: empty.qobChallengeReducer,
    updateProfileReducer: empty.updateProfileReducer,
    socketReducer: empty.socketReducer,
  });

/** Resets the preferences that are kept after a sign-out, once another client has signed in on the device. */
export const forgetPreferences = ({ generalReducer }: RootState) =>
  restore({
    generalReducer: {
      ...pick(empty.generalReducer, ['lastTrade', 'pushNotificationSettings']),
      currentSettings: {
        ...generalReducer.currentSettings,
        ...pick(empty.generalReducer.currentSettings, [
          'touch_id_auth',
          'show_agreement_trading',
          'list_account_oct',
        ]),
      },
    },
  });
