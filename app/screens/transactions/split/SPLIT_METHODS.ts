/**
 * Lists the ways to split; `as const` keeps the values as literal types.
 */
export const SPLIT_METHODS = [
  { value: 'child_equal', label: 'Equal amounts', icon: 'half' },
  { value: 'child', label: 'Specific amounts', icon: 'pencil' },
  { value: 'child_percent', label: 'Percentages', icon: 'percentage' },
] as const;
