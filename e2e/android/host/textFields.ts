import type { View } from './views';

type Fire = (view: View, type: string, event: object) => void;
type Answer = [eventCount: number, text: string | null, start: number, end: number];

interface Field {
  text: string;
  start: number;
  end: number;
  events: number;
}

/** Android's text fields. They ignore what the app sets in answer to any event but their latest. */
export const createTextFields = (fire: Fire) => {
  const fields = new Map<number, Field>();
  let held: (() => void)[] | undefined;

  const fieldOf = ({ tag, props }: View) => {
    const text = String(props.text ?? '');
    const start = props.selectTextOnFocus ? 0 : text.length;
    const field = fields.get(tag) ?? { text, start, end: text.length, events: 0 };
    fields.set(tag, field);
    return field;
  };

  const replace = (view: View, from: number, to: number, text: string) => {
    const field = fieldOf(view);
    field.text = field.text.slice(0, from) + text + field.text.slice(to);
    field.start = field.end = from + text.length;
    const selection = { start: field.start, end: field.end };
    fire(view, 'topChange', { text: field.text, eventCount: ++field.events, selection });
    fire(view, 'topSelectionChange', { selection });
  };

  const answer = (view: View, [eventCount, text, start, end]: Answer) => {
    const field = fieldOf(view);
    if (eventCount < field.events) return;
    if (text !== null) {
      // The caret keeps its relative position in the text.
      const scale = (place: number) => Math.floor((place * text.length) / (field.text.length || 1));
      Object.assign(field, { text, start: scale(field.start), end: scale(field.end) });
    }
    if (start >= 0) Object.assign(field, { start, end });
  };

  return {
    fieldOf,
    /** "⌫" deletes, and "←" and "→" move the caret. */
    press: (view: View, key: string) => {
      const field = fieldOf(view);
      const { start, end } = field;
      if (key === '←') field.start = field.end = start - 1;
      else if (key === '→') field.start = field.end = end + 1;
      else if (key === '⌫') replace(view, start === end ? Math.max(0, start - 1) : start, end, '');
      else replace(view, start, end, key);
    },
    fill: (view: View, text: string) => replace(view, 0, fieldOf(view).text.length, text),
    setTextAndSelection: (view: View, args: Answer) => {
      if (held) held.push(() => answer(view, args));
      else answer(view, args);
    },
    /** Holds back what the app sets, as a busy phone does, or lets it through. */
    holdAnswers: (isHeld: boolean) => {
      held?.forEach((run) => run());
      held = isHeld ? [] : undefined;
    },
  };
};
