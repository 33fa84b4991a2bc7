import type { NoOption, SelectGroup, SelectGroupEntry, SelectOption } from '@/model/options';
import { sameId } from '@/pure/ids';
import { openHeaderSelectDialog, openSelectDialog } from '@/store/overlays';

type GroupedOption = SelectOption & Pick<SelectGroupEntry, 'id' | 'label_header'>;

export type SelectProps<Option extends SelectOption> = {
  value?: SelectOption['value'] | null;
  onValueChange?: (value: SelectOption['value'] | null) => void;
  titleBottomSheet?: string;
  /** The list ends in a button for a new bank account. */
  bottomButton?: boolean;
} & (
  | {
      dropdownWithHeader?: false;
      items?: Option[] | null;
      /** Called after `onValueChange` with the whole option, for its other fields such as a postal code. */
      onChangeItem?: (option: Option | NoOption) => void;
    }
  | {
      /** The options come in groups. */
      dropdownWithHeader: true;
      items?: SelectGroup[] | null;
      /** The `id` of the value's group: values repeat from group to group. */
      groupId: SelectGroup['id'] | null;
      onChangeItem?: (option: GroupedOption | NoOption) => void;
    }
);

const NO_OPTION: NoOption = { value: null, label: '' };

const findGroupEntry = (groups: SelectGroup[] | null | undefined, groupId: unknown, value: unknown) =>
  groups
    ?.flatMap(({ list_sub_item: [entries = []] }) => entries)
    .find((entry) => sameId(entry.id, groupId) && sameId(entry.value, value));

/** Undefined when the list doesn't have the value. */
export const selectedLabel = <Option extends SelectOption>(select: SelectProps<Option>) =>
  select.dropdownWithHeader
    ? findGroupEntry(select.items, select.groupId, select.value)?.sub_label
    : findOption(select.items, select.value)?.label;

const findOption = <Option extends SelectOption>(items: Option[] | null | undefined, selected: unknown) =>
  items?.find(({ value }) => sameId(value, selected));

export const clearSelect = <Option extends SelectOption>(select: SelectProps<Option>) => {
  select.onValueChange?.(null);
  select.onChangeItem?.(NO_OPTION);
};

/** Picking the selected option again isn't reported as a change. */
export const openSelectSheet = <Option extends SelectOption>(
  select: SelectProps<Option>,
  placeholder = '',
) => {
  if (select.dropdownWithHeader) {
    const selectedItem = findGroupEntry(select.items, select.groupId, select.value) ?? null;
    const stateCallback = ({ value, id, label_header, sub_label }: SelectGroupEntry) => {
      if (sameId(value, select.value) && sameId(id, select.groupId)) return;
      select.onValueChange?.(value);
      select.onChangeItem?.({ value, id, label_header, label: sub_label });
    };
    return openHeaderSelectDialog({ items: select.items ?? [], selectedItem, stateCallback });
  }
  const items = select.items ?? [];
  openSelectDialog({
    items,
    selectedItem: findOption(items, select.value)?.value ?? null,
    stateCallback: (value) => {
      const option = items.find((item) => item.value === value);
      if (!option || sameId(value, select.value)) return;
      select.onValueChange?.(value);
      select.onChangeItem?.(option);
    },
    placeholder: searchPlaceholder(placeholder),
    titleBottomSheet: select.titleBottomSheet,
    bottomButton: select.bottomButton,
  });
};

/** "-Pilih Rekening Anda-" becomes "Cari Rekening ". */
const searchPlaceholder = (placeholder: string) =>
  placeholder.replace(/-|anda|domisili/gi, '').replace(/pilih/gi, 'Cari');
