/** A parameter without "=" has no value. */
export type LinkParams = Partial<Record<string, string>>;

/** Percent-decodes what can be decoded: a bare "%" and a "+" stay. */
export const decode = (text: string) =>
  text.replace(/(%[\da-f]{2})+/gi, (run) => {
    try {
      return decodeURIComponent(run);
    } catch {
      return run;
    }
  });

/** Some links encode a value twice. If the first decoding shows a separator, it was encoded only once. */
const decodeValue = (value: string) => {
  const decoded = decode(value);
  return /^[\w%.~-]*$/.test(decoded) ? decode(decoded) : decoded;
};

const splitAt = (text: string, separator: string): [string, string?] => {
  const index = text.indexOf(separator);
  return index < 0 ? [text] : [text.slice(0, index), text.slice(index + 1)];
};

export const parseLink = (link: string) => {
  const [base, query = ''] = splitAt(link, '?');
  const entries = query
    .split('&')
    .filter(Boolean)
    .map((piece) => splitAt(piece, '='))
    .map(([key, value]) => [decode(key), value && decodeValue(value)]);
  return { base: decode(base), params: Object.fromEntries(entries) as LinkParams };
};

/** The link without the parts of its query that `isDropped` picks, and without what follows a second "?". */
export const dropFromQuery = (link: string, isDropped: (piece: string) => boolean) => {
  const [base = '', query] = link.split('?');
  if (!query) return link;
  const kept = query.split('&').filter((piece) => !isDropped(piece));
  return `${base}?${kept.join('&')}`;
};

/** Links are decoded twice, and a key code can also stand in an address that is a parameter's value. */
const hasKeyCode = (text: string) => /key_?code/i.test(decode(decode(text)));

export const linkWithoutKeyCodes = (link: string) => {
  const cleaned = dropFromQuery(link, hasKeyCode);
  // A key code that is still there can only be in a query whose "?" is encoded too.
  return hasKeyCode(cleaned) ? cleaned.replace(/[?%].*/s, '') : cleaned;
};

export const paramsWithoutKeyCodes = (params: LinkParams): LinkParams =>
  Object.fromEntries(Object.entries(params).filter((entry) => !hasKeyCode(entry.join('='))));
