/** State per client or per world: created on first use, and dropped by a reset. */
export const remember = <Owner extends object, Value>(create: (owner: Owner) => Value) => {
  const values = new WeakMap<Owner, Value>();
  return (owner: Owner) => {
    const value = values.get(owner) ?? create(owner);
    values.set(owner, value);
    return value;
  };
};
