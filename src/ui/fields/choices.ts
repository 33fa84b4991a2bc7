import type { NoOption, SelectGroup, SelectGroupEntry, SelectOption } from '@/model/options';
import { openHeaderSelectDialog, openSelectDialog } from '@/store/overlays';

/** What a select field chooses from, and whom it tells. */
export type Choices<Option extends SelectOption> = {
  titleBottomSheet?: string;
  /** The list ends in a button for a new bank account. */
  bottomButton?: boolean;
} & (
  | {
      dropdownWithHeader?: false;
      items?: Option[] | null;
      onChangeItem?: (entry: Option | NoOption) => void;
    }
  | {
      /** The entries come in groups. */
      dropdownWithHeader: true;
      items?: SelectGroup[] | null;
      onChangeItem?: (entry: GroupedOption | NoOption) => void;
    }
);
type GroupedOption = SelectOption & Pick<SelectGroupEntry, 'id' | 'label_header'>;

/** The value of an option, or the entry of a group. */
export type Selection = SelectOption['value'] | SelectGroupEntry | null;

const NO_OPTION: NoOption = { value: null, label: '' };

/** Looks up what was chosen and tells the screen. A value that differs in type alone is another: 5 isn't "5". */
export const tellChoice = <Option extends SelectOption>(choices: Choices<Option>, selection: Selection) => {
  if (choices.dropdownWithHeader) {
    const entry = findInGroup(choices.items ?? [], selection as SelectGroupEntry | null);
    choices.onChangeItem?.(entry);
    return entry;
  }
  const entry = choices.items?.find(({ value }) => value === selection) ?? NO_OPTION;
  choices.onChangeItem?.(entry);
  return entry;
};

const findInGroup = (groups: SelectGroup[], selection: SelectGroupEntry | null) => {
  const entry = groups
    .find(({ label_header }) => label_header === selection?.label_header)
    ?.list_sub_item[0]?.find(({ sub_label }) => sub_label === selection?.sub_label);
  if (!entry) return NO_OPTION;
  const { value, label_header, id, sub_label } = entry;
  return { value, label_header, id, label: sub_label };
};

export const openList = <Option extends SelectOption>(
  { dropdownWithHeader, items, titleBottomSheet, bottomButton }: Choices<Option>,
  selection: Selection,
  stateCallback: (selection: Selection) => void,
  placeholder = '',
) => {
  if (dropdownWithHeader)
    return openHeaderSelectDialog({
      items: items ?? [],
      selectedItem: selection as SelectGroupEntry | null,
      stateCallback,
    });
  openSelectDialog({
    items: items ?? [],
    selectedItem: selection as SelectOption['value'] | null,
    stateCallback,
    placeholder: searchFor(placeholder),
    titleBottomSheet,
    bottomButton,
  });
};

/** "-Pilih Rekening Anda-" asks to choose; over a list it asks to search: "Cari Rekening ". */
const searchFor = (placeholder: string) =>
  placeholder.replace(/-|anda|domisili/gi, '').replace(/pilih/gi, 'Cari');
