/** The query parameters of a link. A key that appears more than once has a list of values. */
export type QueryParams = Record<string, string | number | string[] | null | undefined>;

/**
 * Returns the parameters that have a value, converted to text. If a parameter has several values,
 * returns only the first.
 */
export const definedEntriesOf = (params: QueryParams): [string, string][] =>
  Object.entries(params).flatMap(([key, given]): [string, string][] => {
    const value = Array.isArray(given) ? given[0] : given;
    return value === undefined || value === null ? [] : [[key, String(value)]];
  });
