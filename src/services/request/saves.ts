const saves = new Map<unknown, Promise<unknown>>();

/** Keeps the latest save of a form. A page that reads the form meanwhile waits for it, or gets former values. */
export const trackSave = <Reply>(form: unknown, reply: Promise<Reply>) => {
  saves.set(
    form,
    reply.catch(() => {}),
  );
  return reply;
};

/** Resolves when that save has ended, however it did. */
export const latestSave = (form: unknown) => saves.get(form);

/** For what several forms have filled in. */
export const latestSaves = () => Promise.all(saves.values());
