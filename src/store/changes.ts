import type { PayloadAction } from '@reduxjs/toolkit';

/** What is mounted once at the root and shown while `visible`. Every opening gets a new number. */
export interface Sheet {
  visible: boolean;
  openingId?: number;
}

/** How every sheet begins. */
export const closed: Sheet = { visible: false };

type Change<State, Payload> = (state: State, action: PayloadAction<Payload>) => void;
type Plain<State> = (state: State) => void;
type KeysOf<State, Value> = { [Key in keyof State]: State[Key] extends Value ? Key : never }[keyof State];

/**
 * What an opener hands over, which may be left out when every field can be. A sheet without content takes nothing,
 * not even the event of a touch: the store would freeze it, and all touches with it.
 */
type Content<Value, Own = Omit<Value, keyof Sheet>> = keyof Own extends never
  ? void
  : Partial<Own> extends Own
    ? Own | undefined
    : Own;

/** Makers of the reducers that change one key of a slice. What the key holds types what the action carries. */
export const changesOf = <State extends object>(initial: State) => {
  const put = <Key extends keyof State>(state: State, key: Key, value: unknown) => {
    state[key] = value as State[Key];
  };

  return {
    /** The key becomes the payload; without one it gets its default back. */
    set:
      <Key extends keyof State>(key: Key): Change<State, State[Key] | undefined> =>
      (state, { payload }) =>
        put(state, key, payload === undefined ? initial[key] : payload),

    /** The payload's fields are laid over the key's record. A field that stays equal is no change. */
    merge:
      <Key extends keyof State>(key: Key): Change<State, Partial<NonNullable<State[Key]>>> =>
      (state, { payload }) => {
        if (state[key]) Object.assign(state[key], payload);
        else put(state, key, { ...payload });
      },

    /** The key becomes this value, whatever the action carries. */
    fix:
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
