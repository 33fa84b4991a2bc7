/** A one-time code in six boxes, and the box that has the cursor. */
export interface CodeBoxes {
  digits: string[];
  cursor: number;
}

export const NO_CODE: CodeBoxes = { digits: ['', '', '', '', '', ''], cursor: 0 };
const LAST = NO_CODE.digits.length - 1;

const put = ({ digits }: CodeBoxes, box: number, digit: string): CodeBoxes => ({
  digits: digits.map((current, index) => (index === box ? digit : current)),
  cursor: Math.min(Math.max(digit ? box + 1 : box - 1, 0), LAST),
});

/** Applies a box's new text: typed, deleted, pasted or filled in by the phone. */
export const changeBox = (boxes: CodeBoxes, box: number, text: string): CodeBoxes => {
  if (!/^\d*$/.test(text)) return boxes;
  if (text.length > LAST) return text.length === LAST + 1 ? { digits: [...text], cursor: LAST } : boxes;
  if (text.length < 2) return put(boxes, box, text);

  // After a deletion the cursor is in the filled box before the gap, and the next digit belongs in the gap.
  const current = boxes.digits[box]!;
  const isNext = text.length === 2 && current !== '' && boxes.digits[box + 1] === '';
  return isNext ? put(boxes, box + 1, text.replace(current, '')) : boxes;
};

/** The delete key in an empty box takes the digit before it. */
export const deleteBefore = (boxes: CodeBoxes, box: number) => (box === 0 ? boxes : put(boxes, box - 1, ''));
