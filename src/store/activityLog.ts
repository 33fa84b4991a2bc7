import { appId, appVersion, deviceBrand, deviceModel, osRelease, platformName } from '@/platform/device';
import { getIpAddress } from '@/platform/ipAddress';
import { store } from './index';
import { type ActivityLogRecord, addActivityLog } from './logSlice';
import { accountIdSelector, userSelector } from './selectors';

export { activityLogSelector } from './logSlice';

export const ACTIVITY_TYPE = {
  login: 'login',
  logout: 'logout',
  trade: 'trade',
  close: 'close',
  cancel: 'cancel',
  /** Followed by the version that runs. */
  codepushUpdate: 'codepushupdate - ',
  tradeRequest: 'traderequest',
  tradeFailed: 'tradefailed',
} as const;

/** An action on a trading account, or one of the user. */
export const ACTIVITY_CLASS = { ac: 'ac', usr: 'usr' } as const;

export const ACTIVITY_STATUS = { success: 'SUCCESS', failed: 'FAILED', attempt: 'ATTEMPT' } as const;

type Entry = Partial<Pick<ActivityLogRecord, 'act' | 'typ' | 'st' | 'txt' | 'err' | 'ct'>>;

/** Adds a record to the activity log. Needs no `await`. */
export const storeActivityLog = async ({
  act = '',
  typ = '',
  st = '',
  txt = '',
  err = '',
  ct,
}: Entry = {}) => {
  const state = store.getState();
  const usr = userSelector(state).personal_info?.name ?? '';
  const num = accountIdSelector(state);
  const ip = await getIpAddress();
  store.dispatch(
    addActivityLog({
      act,
      typ,
      usr,
      num,
      ip,
      ts: String(new Date()),
      txt,
      st,
      pl: null,
      ord: null,
      _utcs: Intl.DateTimeFormat().resolvedOptions().timeZone,
      dT: platformName,
      dId: store.getState().generalReducer.appSessionId,
      dM: `${deviceBrand} ${deviceModel}`,
      ald: appId,
      aV: appVersion,
      os: osRelease,
      err,
      ct,
    }),
  );
};
