import type { RowValue, RowValueRecord } from './contentRowTypes';

/** The value as a record, or nothing where there is nothing to show: an empty text, a plain 0. */
export function toValueRecord(value: RowValue): RowValueRecord | undefined {
  if (!value) return undefined;
  const record = typeof value === 'object' ? value : { text: value };
  return record.text ? record : undefined;
}
