const contents = new WeakMap<object, unknown>();

/** An opaque handle: history, reports and stored state serialise it as `{}`. */
export type Sealed<Value> = { readonly sealed?: Value };

/**
 * A PIN or a password on its way to the next page: `push('NewOtp', { secret: seal({ password }) })`.
 * It is forgotten with the page that holds the envelope.
 */
export const seal = <Value>(value: Value): Sealed<Value> => {
  const envelope = {};
  contents.set(envelope, value);
  return envelope;
};

/** Undefined for an unknown handle, as after a reload. */
export const unseal = <Value>(envelope: Sealed<Value> | undefined) =>
  envelope && (contents.get(envelope) as Value | undefined);
