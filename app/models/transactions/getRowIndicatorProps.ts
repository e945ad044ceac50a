interface Options {
  /** Whether the thing that the row edits exists. */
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
