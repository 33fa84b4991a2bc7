import type { PayloadAction } from '@reduxjs/toolkit';

/** The state of a root overlay. Each opening gets a new `openingId`. */
export interface Sheet {
  visible: boolean;
  openingId?: number;
}

/** Every sheet's initial state. */
export const closed: Sheet = { visible: false };

type Change<State, Payload> = (state: State, action: PayloadAction<Payload>) => void;
type Plain<State> = (state: State) => void;
type KeysOf<State, Value> = { [Key in keyof State]: State[Key] extends Value ? Key : never }[keyof State];

/**
 * An opener's payload, optional when all its fields are. A sheet without content takes none: the store would
 * freeze a press event passed by accident, which breaks all later touches.
 */
type Content<Value, Own = Omit<Value, keyof Sheet>> = keyof Own extends never
  ? void
  : Partial<Own> extends Own
    ? Own | undefined
    : Own;

/** Factories for reducers that change one key of a slice. The key's type determines the payload's. */
export const keyReducers = <State extends object>(initial: State) => {
  const put = <Key extends keyof State>(state: State, key: Key, value: unknown) => {
    state[key] = value as State[Key];
  };

  return {
    /** Sets the key to the payload, or to its default without one. */
    set:
      <Key extends keyof State>(key: Key): Change<State, State[Key] | undefined> =>
      (state, { payload }) =>
        put(state, key, payload === undefined ? initial[key] : payload),

    /** Merges the payload into the key's record. Equal fields cause no update. */
    merge:
      <Key extends keyof State>(key: Key): Change<State, Partial<NonNullable<State[Key]>>> =>
      (state, { payload }) => {
        if (state[key]) Object.assign(state[key], payload);
        else put(state, key, { ...payload });
      },

    /** Sets the key to a fixed value, ignoring the payload. */
    setTo:
      <Key extends keyof State>(key: Key, value: State[Key]): Plain<State> =>
      (state) =>
        put(state, key, value),

    toggle:
      (key: KeysOf<State, boolean>): Plain<State> =>
      (state) =>
        put(state, key, !state[key]),

    /** Shows a sheet with the payload as its whole content. */
    open:
      <Key extends KeysOf<State, Sheet>>(key: Key): Change<State, Content<State[Key]>> =>
      (state, { payload }) => {
        const { openingId = 0 } = state[key] as Sheet;
        put(state, key, { ...payload, visible: true, openingId: openingId + 1 });
      },

    /** Hides a sheet and empties it. */
    close:
      (key: KeysOf<State, Sheet>): Plain<State> =>
      (state) =>
        put(state, key, { ...initial[key], openingId: (state[key] as Sheet).openingId }),

    /** Hides a sheet that keeps its content. */
    hide:
      (key: KeysOf<State, Sheet>): Plain<State> =>
      (state) => {
        (state[key] as Sheet).visible = false;
      },
  };
};
