type Node = Record<string, unknown>;

/** Structural sharing: keeps the parts of the old value that are equal, and the whole of it when all are. */
export const keepEqual = <Value>(known: unknown, next: Value): Value => {
  if (known === next) return next;
  if (!isNode(known) || !isNode(next) || Array.isArray(known) !== Array.isArray(next)) return next;
  const kept = (Array.isArray(next) ? [] : {}) as Node;
  let same = Object.keys(known).length === Object.keys(next).length;
  for (const key in next) {
    kept[key] = keepEqual(known[key], next[key]);
    same &&= kept[key] === known[key] && key in known;
  }
  return (same ? known : kept) as Value;
};

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null;
