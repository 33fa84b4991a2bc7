const saves = new Map<unknown, Promise<unknown>>();

/** Remembers the latest save of a form. A page that reads the form waits for it, to get the new values. */
export const trackSave = <Reply>(form: unknown, reply: Promise<Reply>) => {
  saves.set(
    form,
    reply.catch(() => {}),
  );
  return reply;
};

/** Resolves when the form's latest save has ended, whether or not it succeeded. */
export const latestSave = (form: unknown) => saves.get(form);

/** Waits for the latest save of every form, for a page that shows what several forms have filled in. */
export const latestSaves = () => Promise.all(saves.values());
