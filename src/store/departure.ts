import { restore, rootReducer, type RootState } from './root';

/** What only the signed-in user may see; of some slices that is all they hold. */
const OF_USER = {
  authorizationReducer: [
    'user',
    'temporaryUser',
    'activeAccount',
    'idAccountChanger',
    'siteProfile',
    'clientDetail',
    'contactSales',
    'upgradeStatus',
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
    'activeSymbol',
    'checkEmailVerification',
    'createReferral',
    'depositSetToOne',
    'one_click_trade_overhaul',
  ],
} satisfies { [Slice in keyof RootState]?: (keyof RootState[Slice])[] };

const empty = rootReducer(undefined, { type: '' });

const pick = <Slice extends object>(slice: Slice, keys: (keyof Slice)[]) =>
  Object.fromEntries(keys.map((key) => [key, slice[key]])) as Partial<Slice>;

/** For every session end: nothing of the user who leaves is left for the next. Settings of the device stay. */
export const forgetUser = () =>
  restore({
    authorizationReducer: pick(empty.authorizationReducer, OF_USER.authorizationReducer),
    generalReducer: pick(empty.generalReducer, OF_USER.generalReducer),
    createLiveAccountReducer: empty.createLiveAccountReducer,
    competitionReducer: empty.competitionReducer,
    qobChallengeReducer: empty.qobChallengeReducer,
    updateProfileReducer: empty.updateProfileReducer,
    socketReducer: empty.socketReducer,
  });
