type Body = Record<string, unknown>;

/** Replaces the lists at nesting level `depth` with null. */
const withoutLists = (value: unknown, depth: number): unknown => {
  if (Array.isArray(value)) return depth ? value.map((item) => withoutLists(item, depth - 1)) : null;
  if (!value || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, withoutLists(field, depth)]));
};

/** What a server may answer in place of a good reply. */
export const badReplies = {
  refused: () => ({ status: 0, error: 1, error_code: 400, errors: 'Ditolak.' }),
  'data is null': (body: Body) => ({ ...body, data: null }),
  'lists are null': (body: Body) => withoutLists(body, 0),
  'lists in lists are null': (body: Body) => withoutLists(body, 1),
};
