/** Wraps a text into lines of at most `letters` characters. A longer word gets a line of its own. */
export const wrap = (text: string, letters: number) =>
  text.match(new RegExp(`\\S.{0,${Math.max(0, Math.floor(letters) - 1)}}(?=\\s|$)|\\S+`, 'g')) ?? [];
