/**
 * An answer can arrive when what it was asked for is over. Whoever waits takes a witness first:
 * `const isCurrent = sessionEra.witness(); const reply = await …; if (!isCurrent()) return;`
 */
const createEra = () => {
  let era = 0;
  let isOver = false;
  const renew = (over: boolean) => () => {
    era += 1;
    isOver = over;
  };
  return {
    begin: renew(false),
    /** Until the next begins, nothing that is asked counts. */
    end: renew(true),
    isOver: () => isOver,
    witness: () => {
      const then = isOver ? undefined : era;
      return () => then === era;
    },
  };
};

/** Ends as soon as a session does. The next begins with a sign-in, or once nothing of the session is left. */
export const sessionEra = createEra();

/** Renewed when another trading account is chosen, and with the session. */
export const accountEra = createEra();
