/** Headers carry plain characters only: one odd name in them would stop every request. */
export const toHeaderText = (text: string): string => text.replace(/[^\x20-\x7e]/g, '').trim();
