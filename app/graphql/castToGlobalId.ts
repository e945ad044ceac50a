/** Turns an id, such as one from a link, into a string, because the API's ids are strings. */
export const castToGlobalId = (id: string | number): string => String(id);
