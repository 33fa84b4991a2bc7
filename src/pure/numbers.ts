type Figure = number | string;

/** "," between thousands. The text around the digits and what follows the decimal point stay as they are. */
export const numberWithCommas = (value?: Figure | null) => groupThousands(String(value || 0), ',');

/** "." between thousands; undefined for a missing value. */
export const numberWithSeparator = (value?: Figure | null) =>
  value === undefined || value === null ? undefined : groupThousands(String(value), '.');

/** The Indonesian way to write a whole number: 1234567.4 gives 1.234.567. */
export const wholeNumberText = (value: number) => groupThousands(String(Math.round(value)), '.');

/** The value itself, or "-" where there is nothing to show. */
export const valueEmptyChecker = <Value>(value: Value) =>
  !value || String(value) === 'NaN' || value === '$undefined' ? '-' : value;

const groupThousands = (text: string, separator: string) =>
  text.replace(/\.?\d+/g, (digits) =>
    digits.startsWith('.') ? digits : digits.replace(/\B(?=(\d{3})+$)/g, separator),
  );

/** Removes floating-point noise: 0.1 + 0.2 is 0.30000000000000004. */
export const fixFloatingPoint = (value: number) => Number(value.toPrecision(15));

/** A number in whole steps of its last decimal, halves rounded up: 1.005 with two decimals is 101. */
export const toSteps = (value: number, decimals: number) =>
  Math.round(fixFloatingPoint(value * 10 ** decimals));
