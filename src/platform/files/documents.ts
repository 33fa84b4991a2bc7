import { File, Paths } from 'expo-file-system';
import { platformName } from '../device';
import { shareFile } from './share';

/** Texts are kept in files of the app's documents directory. One that can't be read counts as missing. */
const document = (name: string) => new File(Paths.document, name);

export const readDirectoryFile = async (name: string) => {
  try {
    return await document(name).text();
  } catch {
    return null;
  }
};

export const writeDirectoryFile = async (name: string, text: string) => {
  try {
    document(name).write(text);
  } catch {
    // The text is lost, but the app can do without it.
  }
};

/** Saves a CSV file and returns a function that opens it. Both reject on failure. */
export const saveTable = async (name: string, text: string) => {
  const file = document(name);
  file.write(text);
  return () => view(file);
};

const view = async (file: File) => {
  if (platformName === 'ios') return shareFile({ uri: file.uri, type: CSV_TYPE, name: file.name });
  const { startActivityAsync } = await import('expo-intent-launcher');
  await startActivityAsync('android.intent.action.VIEW', {
    data: file.contentUri,
    type: CSV_TYPE,
    flags: FLAG_GRANT_READ_URI_PERMISSION,
  });
};

const CSV_TYPE = 'text/csv';
const FLAG_GRANT_READ_URI_PERMISSION = 1;
