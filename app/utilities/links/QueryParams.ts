/**
 * The query parameters of a link, in their original order. A key that appears more than once has a
 * list of values.
 */
export type QueryParams = Record<string, string | number | string[] | null | undefined>;

/** Returns the entries that have a value, as text. Of a list, returns only the first value. */
export const definedEntriesOf = (params: QueryParams): [string, string][] =>
  Object.entries(params).flatMap(([key, given]): [string, string][] => {
    const value = Array.isArray(given) ? given[0] : given;
    return value === undefined || value === null ? [] : [[key, String(value)]];
  });
