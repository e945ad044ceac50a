/**
 * A non-breaking space, which keeps the height of a line that has no text. Browsers would ignore a
 * normal space.
 */
export const emptyLine = '\u00a0';
