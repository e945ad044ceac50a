/**
 * Removes characters that HTTP headers can't contain. A single one, such as in a device name, would
 * make every request fail.
 */
export const toHeaderText = (text: string): string => text.replace(/[^\x20-\x7e]/g, '').trim();
