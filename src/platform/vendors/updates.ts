import { reloadAppAsync } from 'expo';
import { SOCKET_SERVER_URL } from '@/config/settings';
import type { UpdateService } from '@/model/updates';
import { localOrigin } from '../host';
import { storage } from '../files/storage';
import { post } from './outbox';
import { updatesSdk } from './sdks';

const ENTRY = 'installedUpdate';

const installed = () => storage.get(ENTRY).catch(() => null);
const running = installed();

const ask = async <Answer>(operation: string, body: object) => {
  const answer = await post(`${localOrigin}/services/updates/${operation}`, body);
  if (answer?.status !== 200 || !answer.data) throw new Error('The update service did not answer');
  return answer.data as Answer;
};

const findUpdate = async () => {
  // In a build for real servers there is no stand-in to ask.
  if (SOCKET_SERVER_URL !== localOrigin) return null;
  type Answer = { update: { id: string; size: number } | null };
  return (await ask<Answer>('check', { running: await running })).update;
};

/**
 * The local broker's stand-in for updates. Its packages hold no script: installing one only stores its id.
 */
const standIn: UpdateService = {
  runningUpdate: async () => {
    const id = await running;
    return id ? { isPending: id !== (await installed()) } : undefined;
  },

  check: async () => Boolean(await findUpdate()),

  download: async (onProgress) => {
    const update = await findUpdate();
    if (!update) return false;
    let receivedBytes = update.id === (await installed()) ? update.size : 0;
    while (receivedBytes < update.size) {
      receivedBytes += (await ask<{ bytes: number }>('download', { id: update.id, from: receivedBytes }))
        .bytes;
      onProgress({ receivedBytes, totalBytes: update.size });
    }
    await storage.set(ENTRY, update.id);
    return true;
  },

  restart: () => reloadAppAsync(),
};

export const updateService = updatesSdk?.service ?? standIn;
