/** The name of a component as a text that has places to break at. */
export const toWords = (name: string): string => name.replace(/(?<=[a-z])(?=[A-Z])/g, ' ');
