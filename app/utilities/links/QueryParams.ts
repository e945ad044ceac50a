/** Keys keep their order. A link that gave a key twice leaves a list. */
export type QueryParams = Record<string, string | number | string[] | null | undefined>;

/** The entries that have a value, as text; of a list the first value counts. */
export const setEntriesOf = (params: QueryParams): [string, string][] =>
  Object.entries(params).flatMap(([key, given]): [string, string][] => {
    const value = Array.isArray(given) ? given[0] : given;
    return value === undefined || value === null ? [] : [[key, String(value)]];
  });
