import { codepushVersion } from '@/config/constants';
import { type DownloadProgress, SYNC_STATUS } from '@/model/updates';
import { updateService } from '@/platform/vendors/updates';
import { store } from '@/store';
import { ACTIVITY_CLASS, ACTIVITY_TYPE, storeActivityLog } from '@/store/activityLog';
import { setCodepushBackgroundProgress, setCodepushBackgroundStatus } from '@/store/general';

interface Observer {
  onStatus: (status: number) => void;
  onProgress: (progress: DownloadProgress) => void;
}

export const checkForUpdate = () => updateService.check();
export const restartApp = () => updateService.restart();

const observers = new Set<Observer>();
let status: number;
let current: Promise<number> | undefined;

/**
 * Installs the newest update for the next start, and resolves to the last status; never rejects. A call
 * during a sync joins that one.
 */
export const sync = (observer: Observer) => {
  observers.add(observer);
  if (current) observer.onStatus(status);
  return (current ??= run());
};

const run = async () => {
  const last = await install().catch(() => SYNC_STATUS.failed);
  current = undefined;
  report(last);
  observers.clear();
  return last;
};

const install = async () => {
  report(SYNC_STATUS.checking);
  if (!(await updateService.check())) return SYNC_STATUS.upToDate;
  report(SYNC_STATUS.downloading);
  const isNew = await updateService.download((progress) =>
    observers.forEach(({ onProgress }) => onProgress(progress)),
  );
  return isNew ? SYNC_STATUS.installed : SYNC_STATUS.upToDate;
};

const report = (next: number) => {
  status = next;
  observers.forEach(({ onStatus }) => onStatus(next));
};

export const updateAtStart = async () => {
  const running = await updateService.runningUpdate();
  if (running?.isPending) return;
  // Whatever the answer, a sync follows. But without a connection this rejects, and none begins.
  if (running) await updateService.check();
  await updateCodePush();
};

/** The background sync, whose progress goes into the store. */
const updateCodePush = async () => {
  const last = await sync({
    onStatus: (next) => store.dispatch(setCodepushBackgroundStatus(next)),
    onProgress: (progress) => store.dispatch(setCodepushBackgroundProgress(progress)),
  });
  if (last === SYNC_STATUS.failed) return;
  const act = ACTIVITY_TYPE.codepushUpdate + codepushVersion;
  void storeActivityLog({ act, typ: ACTIVITY_CLASS.usr, st: String(last) });
};
