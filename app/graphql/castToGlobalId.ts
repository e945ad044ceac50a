/** Ids outside the API, in links for example, are the API's node ids already. */
export const castToGlobalId = (id: string | number): string => String(id);
