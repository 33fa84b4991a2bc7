/**
 * A session, an attempt to begin one, or an active account, as long as it lasts. Whatever waits in `run` goes on at
 * once when the scope ends, without a result: before the next one can begin, and never after.
 */
const createScope = () => {
  let generation = 0;
  let isOver = false;
  const waiting = new Set<() => void>();
  const advance = (over: boolean) => () => {
    generation += 1;
    isOver = over;
    waiting.forEach((release) => release());
  };
  const capture = () => {
    const captured = isOver ? undefined : generation;
    return () => captured === generation;
  };
  return {
    begin: advance(false),
    /** Nothing runs until the next `begin`. */
    end: advance(true),
    isOver: () => isOver,
    /** For what takes time without a request: `const isCurrent = scope.capture(); await …; if (!isCurrent()) return;` */
    capture,
    /** Resolves with the result, or with undefined as soon as the scope ends. */
    run: async <Result>(action: () => Promise<Result>): Promise<Result | undefined> => {
      if (isOver) return undefined;
      const isCurrent = capture();
      let release = () => {};
      const end = new Promise<undefined>((resolve) => (release = () => resolve(undefined)));
      waiting.add(release);
      try {
        const result = await Promise.race([action(), end]);
        return isCurrent() ? result : undefined;
      } finally {
        waiting.delete(release);
      }
    },
  };
};

/** Ends with the session. The next one begins with a sign-in, or once the teardown is complete. */
export const sessionScope = createScope();

/** Begins anew with every account switch, and with the session. */
export const accountScope = createScope();

let isAttempting = false;

/** Runs a sign-in or a registration. The next one ends it, and so does leaving its page. */
export const attempt = async <Result>(action: () => Promise<Result>) => {
  sessionScope.begin();
  isAttempting = true;
  const isCurrent = sessionScope.capture();
  try {
    return await sessionScope.run(action);
  } finally {
    if (isCurrent()) isAttempting = false;
  }
};

/** For every change of page. */
export const abandonAttempt = () => {
  if (isAttempting) sessionScope.begin();
  isAttempting = false;
};
