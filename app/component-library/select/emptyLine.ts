/** Keeps the height of a line without text. Browsers ignore a normal space. */
export const emptyLine = '\u00a0';
