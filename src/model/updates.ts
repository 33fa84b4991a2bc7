/** The steps of looking for an update and installing it. The activity log keeps the number. */
export const SYNC_STATUS = { upToDate: 0, installed: 1, failed: 2, checking: 3, downloading: 4 } as const;

export interface DownloadProgress {
  receivedBytes: number;
  totalBytes: number;
}

/** Replaces the app's scripts over the air. Every call but the first rejects without a connection. */
export interface UpdateService {
  /** Undefined while the app runs the scripts it came with. `isPending`: an update waits for a restart. */
  runningUpdate: () => Promise<{ isPending: boolean } | undefined>;
  check: () => Promise<boolean>;
  /** Installs the update for the next start. False when there is none. */
  download: (onProgress: (progress: DownloadProgress) => void) => Promise<boolean>;
  restart: () => Promise<void>;
}
