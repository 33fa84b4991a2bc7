/** Markup that is safe to send. */
export class Html {
  constructor(readonly markup: string) {}
}

const render = (value: unknown): string => {
  if (value instanceof Html) return value.markup;
  if (Array.isArray(value)) return value.map(render).join('');
  return String(value ?? '').replace(/[&<>"']/g, (character) => `&#${character.codePointAt(0)};`);
};

/** A template that escapes its values, except other `html` templates and lists of them. */
export const html = (strings: TemplateStringsArray, ...values: unknown[]) =>
  new Html(String.raw({ raw: strings }, ...values.map(render)));
