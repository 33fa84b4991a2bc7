import { File, Paths } from 'expo-file-system';

/** Texts in files of the app's documents directory, by file name. A failure reads as no file. */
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
    // The next start does without it.
  }
};

export const deleteDirectoryFile = async (name: string) => {
  try {
    document(name).delete();
  } catch {
    // It wasn't there.
  }
};
