import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import type { UploadFile } from '@/model/api';
import type { SelectOption } from '@/model/options';
import { afterMouseUp } from '@/platform/input/focus';
import { isInFront, usePage } from '@/services/hooks/front';
import { showToast } from '@/store/overlays';
import { translate, type TextKey } from '@/texts';
import { parseTranslatedFormikError } from './errors';
import type { FieldHandle } from './useField';

type NameOf<Values> = keyof Values & string;
type ByName<Values, Entry> = Partial<Record<NameOf<Values>, Entry>>;

/** The key of each field's error text, or false for a field without an error. */
export type FormErrors<Values> = ByName<Values, TextKey | `${string}_required` | false>;

interface Options<Values> {
  /** In the order of the page, for the return key. Server-defined forms use `Record<string, unknown>`. */
  initial: Values;
  /** Every error blocks the submission, also one for a field that has no value or no input. */
  check?: (values: Values) => FormErrors<Values>;
  /** `{ city: 'province' }` empties the city, and what depends on it, when the province changes. */
  dependsOn?: ByName<Values, NameOf<Values>>;
  onSubmit: (values: Values) => void;
}

/**
 * Holds a form's values and errors. Each field takes its binding: `<InputText2 {...form.text('email')} />`,
 * `<DropDown items={cities} {...form.select('city')} />`.
 */
export const useForm = <Values extends object>({ initial, check, dependsOn, onSubmit }: Options<Values>) => {
  type Name = NameOf<Values>;
  const page = usePage();
  const [values, setValues] = useState(initial);
  const [touched, setTouched] = useState<ByName<Values, boolean>>({});
  const [isSubmitted, setSubmitted] = useState(false);
  const inputs = useRef<ByName<Values, TextInput | null>>({});
  const fields = useRef<ByName<Values, FieldHandle | null>>({});
  const errors: FormErrors<Values> = check?.(values) ?? {};

  /** Also empties the fields that depend on a changed one, unless the same change sets them too. */
  const set = (change: Partial<Values>) =>
    setValues((before) => {
      const next = { ...before, ...change };
      const clearDependents = (parent: string) => {
        for (const name of Object.keys(dependsOn ?? {}) as Name[]) {
          if (dependsOn?.[name] !== parent || name in change) continue;
          Object.assign(next, { [name]: initial[name] === '' ? '' : null });
          clearDependents(name);
        }
      };
      for (const name of Object.keys(change) as Name[])
        if (next[name] !== before[name]) clearDependents(name);
      return next;
    });

  /** Starts over without visible errors, with `initial` overridden by the `stored` values of the server. */
  const reset = (stored?: Partial<Values>) => {
    setValues({ ...initial, ...stored });
    setTouched({});
    setSubmitted(false);
  };

  const errorOf = (name: Name) =>
    parseTranslatedFormikError(isSubmitted ? { [name]: true } : touched, errors, name);

  /** The server's order of fields isn't the page's, so the topmost is found by measuring. */
  const goToTopmost = async (names: Name[]) => {
    const tops = await Promise.all(names.map((name) => fields.current[name]!.measureTop()));
    const name = names[tops.indexOf(Math.min(...tops))]!;
    const input = inputs.current[name];
    // If the server has just refused the field, the form still counts as being sent and takes no focus.
    if (input) fields.current[name]?.whenUsable(() => input.focus());
    else Keyboard.dismiss();
    fields.current[name]?.scrollIntoView();
  };

  /** Scrolls to a field that the server has refused, unless the user has left the page. */
  const goTo = (name: Name) => {
    if (fields.current[name] && isInFront(page)) void goToTopmost([name]);
  };

  /** Submits the form, or scrolls to its first error. */
  const submit = () => {
    setSubmitted(true);
    const invalid = (Object.keys(errors) as Name[]).filter((name) => errors[name]);
    const onScreen = invalid.filter((name) => fields.current[name]);
    if (invalid.length === 0) onSubmit(values);
    else if (onScreen.length > 0) void goToTopmost(onScreen);
    // No field can show the error, and the button must not seem dead.
    else showToast(translate(errors[invalid[0]!] as string), 'error');
  };

  /** The return key goes to the next empty text field, and submits when there is none. */
  const focusNext = (from: Name) => {
    const names = Object.keys(values) as Name[];
    const next = names.slice(names.indexOf(from) + 1).find((name) => !values[name] && inputs.current[name]);
    if (next) inputs.current[next]?.focus();
    else submit();
  };

  const setValue = (name: Name, value: unknown) => set({ [name]: value } as Partial<Values>);

  /** What all bindings share. A field of your own passes `fieldRef` to `useField`. */
  const field = (name: Name) => ({
    fieldRef: (handle: FieldHandle | null) => {
      fields.current[name] = handle;
    },
    error: errorOf(name),
  });

  /** For `InputText2`. `filter` cleans what is typed, to digits for instance. */
  const text = (name: Name, filter?: (typed: string) => string) => ({
    ...field(name),
    ref: (input: TextInput | null) => {
      inputs.current[name] = input;
    },
    testID: `inp_${name}`,
    value: String(values[name] ?? ''),
    onChangeText: (typed: string) => setValue(name, filter ? filter(typed) : typed),
    // The error line shifts the content below it, and must not move a button away during a click.
    onBlur: () => afterMouseUp(() => setTouched((before) => ({ ...before, [name]: true }))),
    onSubmitEditing: () => focusNext(name),
  });

  /** For `DropDown` and `RadioButtons1`. */
  const select = (name: Name) => ({
    ...field(name),
    value: values[name] as SelectOption['value'] | null,
    onValueChange: (value: SelectOption['value'] | null) => setValue(name, value),
  });

  /** For `Datepicker` and `DateTimePicker`. */
  const date = (name: Name) => ({
    ...field(name),
    date: values[name] as string | null,
    onDateChange: (value: string) => setValue(name, value),
  });

  const checkbox = (name: Name) => ({
    ...field(name),
    value: !!values[name],
    onCheckChange: (isChecked: boolean) => setValue(name, isChecked),
  });

  /** For `Attachment`. */
  const photo = (name: Name) => ({
    ...field(name),
    value: values[name] as UploadFile | null,
    onImageChange: (file: UploadFile) => setValue(name, file),
  });

  return {
    values,
    set,
    reset,
    errorOf,
    submit,
    goTo,
    field,
    text,
    select,
    radio: select,
    date,
    checkbox,
    photo,
  };
};
