import { formMessages } from './formMessages';

const texts = { ...formMessages };

export type TextKey = keyof typeof texts;
type AnyKey = TextKey | (string & {});

/** The text for a key. Servers name form attributes, so keys outside the table can come in too. */
export function translate(key: AnyKey = '', values: Record<string, string | number> = {}): string {
  if (key === '') return '';
  if (Object.hasOwn(texts, key)) {
    return texts[key as TextKey].replace(/\$\{(\w+)\}/g, (_, name: string) => String(values[name] ?? ''));
  }
  if (key.endsWith('_required')) return 'Kolom ini harus diisi.';
  return `Missing translationId: ${key}`;
}
