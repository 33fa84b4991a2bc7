import { saveTable } from '@/platform/files/documents';
import { toCsv } from '@/pure/csv';
import { DAY, dayjs } from '@/pure/dates';
import { sameId } from '@/pure/ids';
import { store } from '@/store';
import { activityLogSelector } from '@/store/activityLog';
import { showToast } from '@/store/overlays';
import { accountsSelector, userSelector } from '@/store/selectors';

/** Opens one day's log ("YYYY-MM-DD") as a CSV file. On failure, shows a toast and rejects with "failed". */
export const getActivityLogs = async (day: string) => {
  const log = activityLogSelector(store.getState());
  // The log holds the records of everyone who has used the device. Applying for a live account can change the
  // client's name, so the former names are taken from the records of the client's accounts.
  const accounts = accountsSelector(store.getState());
  const onAccounts = log.filter(({ num }) => accounts.some(({ account }) => sameId(account, num)));
  const names = [userSelector(store.getState()).personal_info?.name, ...onAccounts.map(({ usr }) => usr)];
  const records = log.filter(({ ts, usr }) => (!usr || names.includes(usr)) && dayjs(ts).format(DAY) === day);
  if (!records.length) return fail('Log Aktivitas Tidak Ditemukan');

  const show = await saveTable(fileName(), toCsv(records)).catch(() =>
    fail('Error while creating activity log'),
  );
  showToast('Berhasil Mendownload Log Aktivitas');
  await show().catch(() => fail('Error while opening activity log'));
  return 'opened' as const;
};

/** The last two digits are hundredths of a second, not seconds. */
const fileName = () => `al-${dayjs().format('YYYY-MM-DD-HHmmSSS').slice(0, -1)}.csv`;

const fail = (text: string): never => {
  showToast(text, 'error');
  throw 'failed';
};
