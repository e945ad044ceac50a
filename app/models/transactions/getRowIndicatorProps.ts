interface Options {
  /** Whether there already is something to edit. Otherwise, the row shows a plus sign. */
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
