/**
 * An answer can arrive when what it was asked for is over. Whoever waits takes a witness first:
 * `const isCurrent = sessionEra.witness(); const reply = await …; if (!isCurrent()) return;`
 */
const createEra = () => {
  let era = 0;
  return {
    begin: () => {
      era += 1;
    },
    witness: () => {
      const then = era;
      return () => then === era;
    },
  };
};

/** Renewed as soon as a session ends, and when a sign-in begins. */
export const sessionEra = createEra();

/** Renewed when another trading account is chosen, and with the session. */
export const accountEra = createEra();
