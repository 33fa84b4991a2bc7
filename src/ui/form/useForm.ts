import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { TextKey } from '@/texts';
import { parseTranslatedFormikError } from './errors';

/** What is wrong with a form's values: by field, the key of a text, or false. */
export type Faults<Values> = Partial<Record<keyof Values & string, TextKey | `${string}_required` | false>>;

interface Options<Values> {
  /** The fields, in the order in which they stand on the page. */
  initial: Values;
  check?: (values: Values) => Faults<Values>;
  /** Runs only when nothing is wrong. */
  onSubmit: (values: Values) => void;
}

/**
 * The values of a form and what is wrong with them: `<InputText2 label="Email" {...form.text('email')} />`.
 * Fields of other kinds take `form.values`, `form.set({ city: 3 })` and `form.errorOf('city')`.
 */
export const useForm = <Values extends object>({ initial, check, onSubmit }: Options<Values>) => {
  type Name = keyof Values & string;
  const [values, setValues] = useState(initial);
  const [visited, setVisited] = useState<Partial<Record<Name, boolean>>>({});
  const inputs = useRef<Partial<Record<Name, TextInput | null>>>({});
  const names = Object.keys(values) as Name[];
  const faults: Faults<Values> = check?.(values) ?? {};

  const set = (change: Partial<Values>) => setValues((now) => ({ ...now, ...change }));
  const errorOf = (name: Name) => parseTranslatedFormikError(visited, faults, name);

  /** Sends the form, or leads to what is wrong first. */
  const submit = () => {
    setVisited(Object.fromEntries(names.map((name) => [name, true])) as typeof visited);
    const wrong = names.filter((name) => faults[name]);
    if (wrong.length === 0) onSubmit(values);
    else inputs.current[wrong[0]!]?.focus();
  };

  /** The return key goes to the next empty field, and sends the form when there is none. */
  const goOn = (from: Name) => {
    const next = names.find(
      (name, place) => place > names.indexOf(from) && !values[name] && inputs.current[name],
    );
    if (next) inputs.current[next]?.focus();
    else submit();
  };

  const text = (name: Name) => ({
    ref: (input: TextInput | null) => {
      inputs.current[name] = input;
    },
    testID: `inp_${name}`,
    value: values[name] as string,
    error: errorOf(name),
    onChangeText: (value: string) => set({ [name]: value } as Partial<Values>),
    onBlur: () => setVisited((now) => ({ ...now, [name]: true })),
    onSubmitEditing: () => goOn(name),
  });

  return { values, set, errorOf, text, submit };
};
