import type { EditedSplit, SplitDetails, SplitParent } from './EditedSplit';

/**
 * Returns which kinds of details the user has changed in any row. New rows are compared with the
 * whole transaction, because they start with its details.
 */
export function didAnyFieldsOnSplitsChange(
  initialSplits: readonly EditedSplit[],
  editedSplitTransactions: readonly EditedSplit[],
  parent: SplitParent,
) {
  const stored = initialSplits.length === 1 ? [] : initialSplits;
  const whole = { ...parent, shortName: parent.name };
  const differs = (read: (row: SplitDetails) => unknown) =>
    editedSplitTransactions.some((row, index) => read(row) !== read(stored[index] ?? whole));
  return {
    add_note: differs(({ note }) => note),
    rename: differs(({ shortName }) => shortName),
    change_category: differs(({ category }) => category?.id),
    ignore: differs(({ ignoredFrom }) => ignoredFrom),
  };
}
