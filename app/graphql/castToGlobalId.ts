/**
 * Turns an id from outside the API, such as one in a link, into a string. It needs no other change,
 * because it is already the API's own id.
 */
export const castToGlobalId = (id: string | number): string => String(id);
