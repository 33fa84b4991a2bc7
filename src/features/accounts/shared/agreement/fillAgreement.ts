const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.codePointAt(0)};`);

/** A placeholder's value, and how many of its occurrences get it; all by default. */
type Filling = { value: string | number | null | undefined; times?: number };

/**
 * Fills the "{placeholders}" of an agreement's HTML. Values are shown as they are: never read as markup or as
 * further placeholders. A missing one reads "-".
 */
export const fillAgreement = (html: string, fillings: Record<string, Filling>) => {
  const filled = new Map<string, number>();
  return html.replace(/\{(\w+)\}/g, (placeholder, name: string) => {
    if (!Object.hasOwn(fillings, name)) return placeholder;
    const { value, times = Infinity } = fillings[name]!;
    const count = filled.get(name) ?? 0;
    filled.set(name, count + 1);
    return count < times ? escapeHtml(String(value ?? '-')) : placeholder;
  });
};
