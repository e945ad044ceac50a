/**
 * Copies the entries whose keys start with a prefix into a new object, and narrows the result's
 * type to the same keys.
 */
type WithPrefix<Table, Prefix extends string> = {
  [Key in keyof Table as Key extends `${Prefix}${string}` ? Key : never]: Table[Key];
};

export function pickByPrefix<Table extends object, Prefix extends string>(
  table: Table,
  prefix: Prefix,
): WithPrefix<Table, Prefix> {
  return Object.fromEntries(
    Object.entries(table).filter(([key]) => key.startsWith(prefix)),
  ) as WithPrefix<Table, Prefix>;
}
