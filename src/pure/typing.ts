/** What a key, a paste or a suggestion has made of a field's text. */
export interface Edit {
  text: string;
  /** Where the caret stands in it, after what is new. */
  caret: number;
  inserted: string;
  removed: string;
  /** The Delete key took what followed the caret. */
  isForward?: boolean;
}

/**
 * Compares the typed text with what the field held before. A busy phone gets the field's own text too late, and then
 * still holds what was typed before: the smaller difference tells.
 */
export const readEdit = (text: string, caret: number, ...before: [string, ...string[]]): Edit => {
  // Something has changed, so a text that is the same can't be the one before.
  const size = ({ inserted, removed }: Edit) => inserted.length + removed.length || Infinity;
  return before
    .map((held) => compare(held, text, caret))
    .reduce((least, edit) => (size(edit) < size(least) ? edit : least));
};

const compare = (held: string, text: string, caret: number): Edit => {
  const after = text.slice(caret);
  const replaced = held.endsWith(after) ? held.slice(0, held.length - after.length) : held;
  let start = 0;
  while (start < caret && text[start] === replaced[start]) start++;
  return { text, caret, inserted: text.slice(start, caret), removed: replaced.slice(start) };
};

/** Where the caret belongs when the field shows another text than the typed one: among the same digits. */
export const caretIn = (shown: string, { text, caret }: Edit) => {
  if (caret === text.length) return shown.length;
  const after = withoutMarks(text.slice(caret));
  const kept = withoutMarks(shown);
  const before = kept.endsWith(after)
    ? kept.length - after.length
    : withoutMarks(text.slice(0, caret)).length;
  let place = 0;
  for (let passed = 0; passed < before && place < shown.length; place++) if (!isMark(shown[place])) passed++;
  return isMark(text[caret - 1]) && isMark(shown[place]) ? place + 1 : place;
};

const isMark = (character?: string) => character === '.' || character === ',';
const withoutMarks = (text: string) => text.replace(/[.,]/g, '');
