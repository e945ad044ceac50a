import type { RowValue, RowValueRecord } from './contentRowTypes';

/**
 * Converts the value of a row to a record. Returns undefined if there is nothing to show, for
 * example for an empty text or 0.
 */
export function toValueRecord(value: RowValue): RowValueRecord | undefined {
  if (!value) return undefined;
  const record = typeof value === 'object' ? value : { text: value };
  return record.text ? record : undefined;
}
