/** What a key, a paste or a suggestion has made of a field's text. */
export interface Edit {
  text: string;
  /** Where the caret stands in it, after what is new. */
  caret: number;
  inserted: string;
  removed: string;
  /** The Delete key took what followed the caret. */
  isForward?: boolean;
  /** How the user has written it, while more is added at the end. The field may show it in another form. */
  written?: string;
  /** What the field showed next. */
  shown?: string;
}

/**
 * Compares a typed text with what the field held before: its value, or on a busy phone, which gets the value too late,
 * the text of the last edit. The smaller difference tells.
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

// Something has changed, so a text that is the same isn't the one before.
const sizeOf = ({ inserted, removed }: Edit) => inserted.length + removed.length || Infinity;
const smaller = (one: Edit, other: Edit) => (sizeOf(other) < sizeOf(one) ? other : one);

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
