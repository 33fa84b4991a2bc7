/**
 * What a feature remembers about a client, or about the whole world: made when it is first asked for,
 * and gone after a reset.
 */
export const remember = <Owner extends object, Value>(create: (owner: Owner) => Value) => {
  const values = new WeakMap<Owner, Value>();
  return (owner: Owner) => {
    const value = values.get(owner) ?? create(owner);
    values.set(owner, value);
    return value;
  };
};
