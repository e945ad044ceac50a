/**
 * Ids from outside the API, such as those in links, are already the API's own ids. They only need
 * to be strings.
 */
export const castToGlobalId = (id: string | number): string => String(id);
