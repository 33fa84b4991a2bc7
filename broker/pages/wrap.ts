/** Breaks a text between its words into lines of so many letters at most. */
export const wrap = (text: string, letters: number) =>
  text.match(new RegExp(`\\S.{0,${Math.max(0, Math.floor(letters) - 1)}}(?=\\s|$)|\\S+`, 'g')) ?? [];
