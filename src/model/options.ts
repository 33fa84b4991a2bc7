/** One option of a select list. It may carry further fields. */
export interface SelectOption {
  value: string | number;
  label: string;
}

/** The empty selection. */
export interface NoOption {
  value: null;
  label: '';
}

/** A titled group of choices. Only the first list of `list_sub_item` is shown. */
export interface SelectGroup {
  id: string | number;
  label_header: string;
  list_sub_item: SelectGroupEntry[][];
}

/** Values repeat from group to group, so the header and the label identify an entry. */
export interface SelectGroupEntry {
  id: string | number;
  label_header: string;
  sub_label: string;
  value: number;
}
