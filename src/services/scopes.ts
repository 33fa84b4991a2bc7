/** One session, one attempt to begin one, or one stay on an account. */
export interface Span {
  isOver: () => boolean;
  /**
   * Resolves with the action's result, or with undefined as soon as the span ends: the caller then stops. After that,
   * nothing starts. A request belongs to the span in which it starts, so a caller that waits for something else first
   * (the storage, a dialog, a timer) takes the `current()` span before, and goes on in its `run`.
   */
  run: <Result>(action: () => Result | Promise<Result>) => Promise<Result | undefined>;
}

const createSpan = () => {
  let isOver = false;
  const waiting = new Set<() => void>();
  const span: Span = {
    isOver: () => isOver,
    run: async (action) => {
      if (isOver) return undefined;
      let release = () => {};
      const end = new Promise<undefined>((resolve) => (release = () => resolve(undefined)));
      waiting.add(release);
      try {
        const result = await Promise.race([action(), end]);
        return isOver ? undefined : result;
      } finally {
        waiting.delete(release);
      }
    },
  };
  const end = () => {
    isOver = true;
    waiting.forEach((release) => release());
  };
  return { span, end };
};

const createScope = () => {
  let latest = createSpan();
  let isVacant = false;
  return {
    /** Ends the current span, and begins the next one. After a session's end it is vacant until a sign-in begins. */
    begin: (vacant = false) => {
      latest.end();
      latest = createSpan();
      isVacant = vacant;
    },
    isVacant: () => isVacant,
    /** Nothing runs until the next `begin`. */
    end: () => latest.end(),
    current: () => latest.span,
    isOver: () => latest.span.isOver(),
    run: <Result>(action: () => Result | Promise<Result>) => latest.span.run(action),
  };
};

/** Ends with the session. The next one begins with a sign-in, or once the teardown is complete. */
export const sessionScope = createScope();

/** Begins anew with every account switch, and with the session. */
export const accountScope = createScope();

/** Never ends: for what doesn't depend on a session. */
export const appSpan = createSpan().span;

let attempted: Span | undefined;

/** Runs a sign-in or a registration. The next one ends it, and so does leaving its page. */
export const attempt = async <Result>(action: (span: Span) => Promise<Result>) => {
  sessionScope.begin();
  const span = sessionScope.current();
  attempted = span;
  try {
    return await span.run(() => action(span));
  } finally {
    if (attempted === span) attempted = undefined;
  }
};

/** For every change of page. */
export const abandonAttempt = () => {
  if (attempted) sessionScope.begin();
  attempted = undefined;
};
