/** The caller gets the chosen records back as they were, with any further fields that it put into them. */
export interface FilterOption {
  name: string;
  /** Unique across all groups. 0 stands for the whole group. */
  value: string | number;
  code?: string;
  /** 1 for an option that starts ticked under the select-all row. */
  active?: number;
  /** The request parameter that the option belongs to. */
  field?: string;
}

export interface FilterGroup {
  title: string;
  data?: FilterOption[];
}

/** What every filter page is opened with. */
export interface FilterParams {
  callback?: (chosen: FilterOption[]) => void;
  listData?: FilterGroup[];
  multipleSelect?: boolean;
  /** Adds the select-all row with the count. */
  useSelectAll?: boolean;
  /** "row" puts two options on a line. */
  flexDirection?: 'row' | 'column';
}
