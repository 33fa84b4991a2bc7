/**
 * Guards against stale replies, which arrive after the session or account they were requested for is gone:
 * `const isCurrent = sessionScope.capture(); const reply = await …; if (!isCurrent()) return;`
 */
const createScope = () => {
  let generation = 0;
  let isOver = false;
  const advance = (over: boolean) => () => {
    generation += 1;
    isOver = over;
  };
  return {
    begin: advance(false),
    /** Every capture is stale until the next `begin`. */
    end: advance(true),
    isOver: () => isOver,
    capture: () => {
      const captured = isOver ? undefined : generation;
      return () => captured === generation;
    },
  };
};

/** Ends with the session. The next one begins with a sign-in, or once the teardown is complete. */
export const sessionScope = createScope();

/** Begins anew with every account switch, and with the session. */
export const accountScope = createScope();
