const ROW = 12;

/** Arranges the fields in rows. The sizes of the fields in a row add up to at most 12. */
export function getInputRows<Field extends { size: number }>(fields: readonly Field[]): Field[][] {
  const rows: Field[][] = [];
  let free = 0;
  for (const field of fields) {
    const row = rows.at(-1);
    if (row && field.size <= free) {
      row.push(field);
      free -= field.size;
    } else {
      rows.push([field]);
      free = ROW - field.size;
    }
  }
  return rows;
}
