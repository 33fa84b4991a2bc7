import { storage } from './storage';

/** A browser has no documents directory: its entries of local storage take the place of the files. */
const entry = (name: string) => `documents/${name}`;
const ignore = () => {};

export const readDirectoryFile = (name: string) => storage.get(entry(name)).catch(() => null);
export const writeDirectoryFile = (name: string, text: string) =>
  storage.set(entry(name), text).catch(ignore);

/** A browser shows a table by downloading it. */
export const saveTable = async (name: string, text: string) => async () => {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([text], { type: 'text/csv' }));
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 1000);
};
