/** The rules of the one-click lot. Each gives the field's new text, or nothing when the text stays. */

const MAX_LENGTH = 10;

export const acceptLot = (typed: string, previous: string) => {
  const text = typed.replaceAll(',', '.').replace(/[^\d.]/g, '');
  if (!/^\d*(\.\d{0,2})?$/.test(text) || text === '.' || text.length > MAX_LENGTH) return undefined;
  // The user has just deleted the decimal point, so it isn't put back.
  if (/^0\d*$/.test(text) && !previous.includes('.')) return `0.${text.slice(1, 3)}`;
  const value = Number(text);
  return value > 0 && value < 1 ? String(value) : text;
};

/** Steps by whole lots, tenths or hundredths as the value's size suggests. Counts in hundredths, to stay exact. */
export const stepLot = (text: string, direction: 1 | -1, isCompany: boolean) => {
  if (text === '') return undefined;
  const lot = Math.round(Number(text) * 100);
  if (direction < 0 && lot <= (isCompany ? 100 : 1)) return undefined;
  const isWhole = direction > 0 ? lot >= 100 : lot > 100;
  const isTenths = lot >= (direction > 0 ? 10 : 20);
  const next = isWhole
    ? lot + direction * 100
    : isTenths
      ? (Math.round(lot / 10) + direction) * 10
      : lot + direction;
  return acceptLot(String(next / 100), text);
};
