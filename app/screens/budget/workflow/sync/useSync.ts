import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { addNewRecordsToDict, type WorkflowRecord } from '~/models/budget/workflowRecords';
import type { RecordsAtom } from '../state/workflowState';

/**
 * Set `isEssential` to false to load data in advance. A failed request then does not replace the
 * current step with an error page.
 */
export interface SyncOptions {
  isEssential?: boolean;
}

/**
 * Adds the rows of each new response to the atom. Memoize `rows` and `toRecord`, because the effect
 * runs again for each new object.
 */
export function useSync<Row, Entry extends WorkflowRecord>(
  atom: RecordsAtom<Entry>,
  rows: readonly Row[] | undefined,
  toRecord: (row: Row) => Entry,
): void {
  const setRecords = useSetAtom(atom);
  useEffect(() => {
    if (rows) setRecords((all) => addNewRecordsToDict(all, rows.map(toRecord)));
  }, [rows, setRecords, toRecord]);
}
