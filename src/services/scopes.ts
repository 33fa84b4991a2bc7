/** The time that something lasts: a session, an attempt to sign in, or the stay on one trading account. */
export interface Span {
  isOver: () => boolean;
  /**
   * Runs the action. Resolves with its result, or with undefined as soon as the span ends: the caller then
   * stops. Once the span has ended, no action starts. Code that first waits for something else (the storage,
   * a dialog, a timer) takes the span with `current()` before it waits, and goes on in its `run`. Otherwise
   * it could go on in the next user's session.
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
    /** Ends the current span and begins the next. `vacant`: from a session's end until the next sign-in. */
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

/** Its span ends with the session. The next one begins with a sign-in, or once the teardown is complete. */
export const sessionScope = createScope();

/** A new span begins with every switch of accounts, and when the session ends. */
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

/** Ends a running attempt. Every change of page calls this. */
export const abandonAttempt = () => {
  if (attempted) sessionScope.begin();
  attempted = undefined;
};
