import { useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { addNewRecordsToDict, type WorkflowRecord } from '~/models/budget/workflowRecords';
import type { RecordsAtom } from '../state/workflowState';

/** A sync that runs ahead of its step leaves a failure for that step to show. */
export interface SyncOptions {
  isEssential?: boolean;
}

/** Adds what is new in each answer. `rows` and `toRecord` stay the same while the answer does. */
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
