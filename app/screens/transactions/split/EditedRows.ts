import type { EditedSplit, SplitParent } from '~/models/transactions/splits/EditedSplit';

/** The editor's rows, as those who change them see them. */
export interface EditedRows {
  parentTransaction: SplitParent;
  rows: EditedSplit[];
  setRows: (rows: EditedSplit[], keys?: number[]) => void;
  setFocusedKey: (key: number | undefined) => void;
}
