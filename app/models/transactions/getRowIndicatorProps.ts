interface Options {
  /** If true, the row has a value to edit. If false, a plus sign invites the user to add one. */
  isRowActive: boolean;
  shortenedNames: boolean;
}

interface RowIndicator {
  indicator?: 'addCircle' | 'pencil';
  value?: string;
}

export function getRowIndicatorProps({ isRowActive, shortenedNames }: Options): RowIndicator {
  if (!isRowActive) return { indicator: 'addCircle' };
  return shortenedNames ? { value: 'Edit' } : { indicator: 'pencil' };
}
