/** Hides the end of the name: "johndoe@…" gives "johnxxx@…". */
export const maskEmail = (address: string) => address.replace(/[^@]{1,3}@/, 'xxx@');

/** Keeps the start of the name: "johndoe@…" gives "joh***@…". */
export const formatEmail = (address?: string) =>
  address ? `${address.slice(0, 3)}***${address.slice(address.indexOf('@'))}` : undefined;

/** "62" for the country, then nothing but the last four digits. */
export const maskPhoneNumber = (phone: string) => {
  const digits = phone.replace(/\D/g, '');
  const national = digits.slice(digits.startsWith('62') ? 2 : 1);
  return `62${'x'.repeat(Math.max(0, national.length - 4))}${national.slice(-4)}`;
};

export const phoneTrimmer = (phone: string) => `${phone.slice(0, 4)}****${phone.slice(8)}`;

export const formatCommissionName = (name?: string) => (name ? `${name.slice(0, -3)}***` : undefined);
