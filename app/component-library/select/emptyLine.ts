/** Keeps the height of a line that has no text. Browsers drop a plain space. */
export const emptyLine = '\u00a0';
