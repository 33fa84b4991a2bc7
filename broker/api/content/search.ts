const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

/** Whether the words differ by one letter: changed, missing or extra. */
const isNear = (typed: string, word: string) => {
  const at = word.split('').findIndex((letter, index) => letter !== typed[index]);
  if (at < 0) return typed.length === word.length + 1;
  const [typedRest, wordRest] = [typed.slice(at + 1), word.slice(at + 1)];
  return typedRest === wordRest || typed.slice(at) === wordRest || typedRest === word.slice(at);
};

/** Matches titles that contain every word of a query, after correcting the words that no title contains. */
export const titleSearch = (query: string, items: { title: string }[]) => {
  const known = items.flatMap(({ title }) => wordsOf(title));
  const typed = wordsOf(query);
  const words = typed.map((word) =>
    known.some((one) => one.includes(word)) ? word : (known.find((one) => isNear(word, one)) ?? word),
  );
  const suggestion = words.join(' ');
  return {
    matches: ({ title }: { title: string }) => words.every((word) => title.toLowerCase().includes(word)),
    correction: suggestion === typed.join(' ') ? {} : { is_autocorrect: true, suggestion_text: suggestion },
  };
};
