/** One choice of a select list. What else is known of it may travel with it. */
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

/** Values repeat from group to group: the header and the label tell an entry. */
export interface SelectGroupEntry {
  id: string | number;
  label_header: string;
  sub_label: string;
  value: number;
}
