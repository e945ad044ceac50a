interface Options {
  /** Whether the row already has a value to edit. Otherwise, it shows a plus sign. */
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
