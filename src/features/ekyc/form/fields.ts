import type { ReactNode } from 'react';
import type { Fields } from '@/model/api';
import type { FormAttribute } from '@/model/forms';
import type { SelectOption } from '@/model/options';
import { formAttributeFinder, isYes, mapAttributesToForm } from '@/pure/forms';
import type { InputText2Props } from '@/ui/fields/InputText2';
import type { useForm } from '@/ui/form/useForm';

export type StepForm = ReturnType<typeof useForm<Fields>>;

/** A field of a form whose required marks, read-only states and stored values come from the server. */
export interface FieldDescription {
  name: string;
  label: string;
  /** "Pilih <label>" for a select and "<label>..." for a text, unless given. */
  placeholder?: string;
  testID?: string;
  /** One line of text, unless given. */
  kind?: 'digits' | 'area' | 'amount' | 'yesNo';
  /** Makes it a select. */
  options?: (setList: (options: SelectOption[]) => void) => Promise<unknown>;
  /** Called when an option of a select is chosen. */
  onChange?: (value: unknown) => void;
  /** Cleans what is typed. */
  filter?: (typed: string) => string;
  input?: InputText2Props;
  /** The required mark, whatever the server says. */
  isMarked?: boolean;
  /** The server's rule for this field isn't applied. */
  isUnchecked?: boolean;
  /** Whether the field is shown and validated, given the form's values. */
  when?: (values: Fields) => boolean;
  /** An error that shows before any submission. */
  warning?: (values: Fields) => string | false;
  renderBelow?: (form: StepForm) => ReactNode;
}

/** What a form needs from the server. */
export interface StepData {
  attributes: FormAttribute[];
  /** The options of each select, by its name. */
  lists: Record<string, SelectOption[]>;
}

export const isShown = ({ when }: FieldDescription, values: Fields) => when?.(values) ?? true;

/** Whether one of these fields shows the attribute, and applies its rule. */
export const isCheckedIn = (fields: FieldDescription[], values: Fields) => (name: string) =>
  fields.some((field) => field.name === name && !field.isUnchecked && isShown(field, values));

/** The fields in the page's order, then all other attributes, which are sent back unchanged. */
export const storedValues = (fields: FieldDescription[], attributes: FormAttribute[]): Fields => {
  const stored = mapAttributesToForm(attributes);
  const own = fields.map(({ name, kind }) => [
    name,
    kind === 'yesNo' ? Number(isYes(stored[name])) : (stored[name] ?? null),
  ]);
  const values = Object.fromEntries(own);
  return { ...values, ...stored, ...values };
};

export const marksOf = (attributes: FormAttribute[], name: string) => {
  const { is_required, is_readonly } = formAttributeFinder(attributes, name);
  return { isRequired: !!is_required, disabled: !!is_readonly };
};
