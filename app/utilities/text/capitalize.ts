/** Only the first letter changes. */
export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
