import * as Updates from 'expo-updates';
import type { UpdateService } from '@/model/updates';

/** The library reports a fraction, not bytes. */
const PROGRESS_SCALE = 1000;

/** The library verifies each package by the certificate in app.config.ts. A rollback counts as an update. */
export const service: UpdateService = {
  runningUpdate: async () =>
    Updates.isEmbeddedLaunch ? undefined : { isPending: Updates.latestContext.isUpdatePending },

  check: async () => {
    const { isAvailable, isRollBackToEmbedded } = await Updates.checkForUpdateAsync();
    return isAvailable || isRollBackToEmbedded;
  },

  download: async (onProgress) => {
    const subscription = Updates.addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading)
        onProgress({
          receivedBytes: Math.round(context.downloadProgress * PROGRESS_SCALE),
          totalBytes: PROGRESS_SCALE,
        });
    });
    try {
      const { isNew, isRollBackToEmbedded } = await Updates.fetchUpdateAsync();
      return isNew || isRollBackToEmbedded;
    } finally {
      subscription.remove();
    }
  },

  restart: () => Updates.reloadAsync(),
};
