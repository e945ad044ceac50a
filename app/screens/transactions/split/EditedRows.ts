/*
 * Describes the editable rows of a split; `setRows` takes the whole list, not a patch.
 */
import type { EditedSplit, SplitParent } from '~/models/transactions/splits/EditedSplit';

export interface EditedRows {
  parentTransaction: SplitParent;
  rows: EditedSplit[];
  setRows: (rows: EditedSplit[], keys?: number[]) => void;
  setFocusedKey: (key: number | undefined) => void;
}
