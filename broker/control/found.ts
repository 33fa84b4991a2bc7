import { Refusal } from '../refusal';

/** Answers 404 when what the caller asked about isn't there. */
export const found = <Thing>(thing: Thing | undefined, name: string): Thing => {
  if (thing === undefined) throw new Refusal(`${name} not found`, {}, 404);
  return thing;
};
