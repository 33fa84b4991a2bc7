import { useEffect, useEffectEvent, useState } from 'react';
import { type DownloadProgress, SYNC_STATUS } from '@/model/updates';
import { loadUpdates } from '@/services/updates';
import { store } from '@/store';

export type Stage = 'intro' | 'updating' | 'installed' | 'error';

const STAGE_AFTER: Record<number, Stage> = {
  [SYNC_STATUS.downloading]: 'updating',
  [SYNC_STATUS.installed]: 'installed',
  [SYNC_STATUS.failed]: 'error',
};

const background = () => store.getState().generalReducer.codepushStatus;

/** The state of an update, whether the user or the background sync started it. */
export const useUpdate = (onUpToDate: () => void) => {
  const [stage, setStage] = useState<Stage>('intro');
  const [isBusy, setBusy] = useState(false);
  const [fraction, setFraction] = useState(0);

  const onStatus = (status: number | null) => {
    const next = status === null ? undefined : STAGE_AFTER[status];
    if (!next) return;
    setBusy(false);
    setStage(next);
  };
  const onProgress = ({ receivedBytes = 0, totalBytes }: Partial<DownloadProgress>) =>
    setFraction(totalBytes ? receivedBytes / totalBytes : 0);

  const onBackgroundStatus = useEffectEvent((status: number | null) => {
    if (status === SYNC_STATUS.upToDate && stage === 'updating') onUpToDate();
    else onStatus(status);
  });
  const onBackgroundProgress = useEffectEvent(onProgress);
  useEffect(() => {
    let seen = background();
    return store.subscribe(() => {
      const before = seen;
      seen = background();
      if (seen.backgroundStatus !== before.backgroundStatus) onBackgroundStatus(seen.backgroundStatus);
      if (seen.backgroundPercentage !== before.backgroundPercentage)
        onBackgroundProgress(seen.backgroundPercentage);
    });
  }, []);

  const start = async () => {
    const { backgroundStatus } = background();
    if (backgroundStatus === SYNC_STATUS.checking || backgroundStatus === SYNC_STATUS.downloading)
      return setStage('updating');
    setBusy(true);
    const { sync } = await loadUpdates();
    if ((await sync({ onStatus, onProgress })) === SYNC_STATUS.upToDate) onUpToDate();
  };
  const retry = () => {
    setFraction(0);
    setStage('intro');
  };
  return { stage, isBusy, fraction, start, retry };
};
