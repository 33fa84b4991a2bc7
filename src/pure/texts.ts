export const truncate = (text: string, length: number) =>
  text.length > length ? `${text.slice(0, length)}...` : text;

/** Capitalizes every word. */
export const capitalizeFirstLetter = (text?: string) =>
  text?.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

export const capitalizeFirstLetterString = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const digitsOnly = (text: string) => text.replace(/\D/g, '');

/** Keeps the digits, and the "+" before a country code. */
export const phoneOnly = (text: string) => (/^\D*\+/.test(text) ? '+' : '') + digitsOnly(text);

/** Keeps letters, digits, "_" and single blanks. */
export const removeSpecialCars = (text = '') =>
  text
    .replace(/[^\w\s]/g, '')
    .replace(/\s+/g, ' ')
    .trim();

/** Marks HTML that is shown as a short preview. */
export const wrapPreview = (html: string) => `<rnpreview>${html}</rnpreview>`;

export const checkJsonString = (text: string) => {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
};

export const lettersOnly = (text: string) => text.replace(/[^A-Za-z ]/g, '');

/** Compares only letters: registered names can have apostrophes and hyphens, which the fields don't take. */
export const isSameName = (one: string, other: string) => lettersOf(one) === lettersOf(other);
const lettersOf = (name: string) => name.replace(/[^A-Za-z]/g, '').toUpperCase();

/** Keeps only the characters allowed in a bank branch's name. */
export const branchOnly = (text: string) => text.replace(/[^\w !"#$%'()*+/:<>?@|]/g, '');

/** Joins the parts that aren't missing: servers leave out some names and currencies. */
export const joinTexts = (separator: string, ...parts: unknown[]) =>
  parts.filter((part) => part || part === 0).join(separator);

/** An account as lists name it: "700201 - Standard (USD)". */
export const accountText = (names: unknown[], currency: string | null | undefined) =>
  joinTexts(' ', joinTexts(' - ', ...names), currency && `(${currency})`);
