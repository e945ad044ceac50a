import type { EditedSplit, SplitParent } from '~/models/transactions/splits/EditedSplit';

/** The rows of the split editor, and the functions that change them. */
export interface EditedRows {
  parentTransaction: SplitParent;
  rows: EditedSplit[];
  setRows: (rows: EditedSplit[], keys?: number[]) => void;
  setFocusedKey: (key: number | undefined) => void;
}
