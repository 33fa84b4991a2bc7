/** Seeded pseudo-random numbers from 0 to 1. */
export const seeded = (seed: number) => {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
};

/** An approximately normal random number with variance 1. */
export const gaussian = (random: () => number) =>
  (random() + random() + random() + random() - 2) * Math.sqrt(3);
