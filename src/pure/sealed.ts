const contents = new WeakMap<object, unknown>();

/** An empty envelope as far as anyone can see who writes it down: history, reports and stored state hold `{}`. */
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

/** Nothing when the envelope isn't the one that was sealed, as after a reload. */
export const unseal = <Value>(envelope: Sealed<Value> | undefined) =>
  envelope && (contents.get(envelope) as Value | undefined);
