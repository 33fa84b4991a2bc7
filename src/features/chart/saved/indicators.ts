import type { IndicatorPayload } from '@/model/chartMessages';
import { readDirectoryFile, writeDirectoryFile } from '@/platform/files/documents';

/** An empty list stands for none. */
export type Indicators = IndicatorPayload | unknown[];

const FILE = 'indicatorData.txt';

export const hasIndicators = (indicators: Indicators) =>
  Array.isArray(indicators)
    ? indicators.length > 0
    : Boolean(indicators.bottomIndicator?.length || indicators.upperIndicator?.length);

/** Writes are queued, since each rewrites the whole file with one account's entry changed. */
let writing = Promise.resolve();

/** An account's indicators, which are the same on every symbol. */
export const getIndicatorData = async (accountKey: string) => {
  await writing;
  return (await readAll())[accountKey] || [];
};

export const writeIndicatorData = (accountKey: string, indicators: Indicators) =>
  (writing = writing.then(async () =>
    writeDirectoryFile(FILE, JSON.stringify({ ...(await readAll()), [accountKey]: indicators })),
  ));

const readAll = async (): Promise<Record<string, Indicators>> => {
  try {
    const all = JSON.parse((await readDirectoryFile(FILE)) ?? '');
    return all?.constructor === Object ? all : {};
  } catch {
    return {};
  }
};
