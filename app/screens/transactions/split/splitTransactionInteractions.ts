/** The names that analytics uses for the user's actions while splitting a transaction. */
export enum Interaction {
  remove = 'remove',
  edit = 'edit',
  started = 'started',
  bailed = 'bailed',
  changed_split_method = 'changed_split_method',
  add_split = 'add_split',
  remove_split = 'remove_split',
  save = 'save',
  pending_modal_shown = 'pending_modal_shown',
}

export const mapSplitStatusToHumReadableFormat = {
  child_equal: 'split by equal amount',
  child_percent: 'split by percentages',
  child: 'split by exact amount',
} as const;
