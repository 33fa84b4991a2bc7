/** What a key, a paste or a suggestion has made of a field's text. */
export interface Edit {
  text: string;
  /** The caret's place in `text`, right after what was inserted. */
  caret: number;
  inserted: string;
  removed: string;
  /** The Delete key took what followed the caret. */
  isForward?: boolean;
  /** The text as the user wrote it, while they only add to its end. The field may show it in another form. */
  written?: string;
  /** What the field showed after this edit. */
  shown?: string;
}

/**
 * Compares a typed text with what the field held before. That is its value or, on a busy phone that hasn't
 * shown the value yet, the text of the last edit: whichever differs less from the typed text.
 */
export const readEdit = (text: string, caret: number, value: string, last?: Edit): Edit => {
  const edit = [value, last?.text ?? value].map((held) => compare(held, text, caret)).reduce(smaller);
  const isOwnValue = !last || (last.shown ?? value) !== value;
  const before = isOwnValue ? value : (last.written ?? last.shown);
  const isAdded = caret === text.length && edit.removed === '' && before !== undefined;
  return isAdded ? { ...edit, written: before + edit.inserted } : edit;
};

const compare = (held: string, text: string, caret: number): Edit => {
  const after = text.slice(caret);
  const replaced = held.endsWith(after) ? held.slice(0, held.length - after.length) : held;
  let start = 0;
  while (start < caret && text[start] === replaced[start]) start++;
  return { text, caret, inserted: text.slice(start, caret), removed: replaced.slice(start) };
};

// Every edit changes something, so a text that doesn't differ can't be what the field held before.
const sizeOf = ({ inserted, removed }: Edit) => inserted.length + removed.length || Infinity;
const smaller = (one: Edit, other: Edit) => (sizeOf(other) < sizeOf(one) ? other : one);

/** The caret's place when the field shows the typed text in another form: between the same digits. */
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
