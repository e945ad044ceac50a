import { createHash } from 'node:crypto';

/**
 * Returns a short hash of a text or file. If a text is too long for the snapshot, its hash still
 * shows when it changes.
 */
export const sumOf = (text: string | Uint8Array): string =>
  createHash('sha256').update(text).digest('hex').slice(0, 8);

export const shorten = (text: string, length: number): string =>
  text.length > length
    ? `${text.slice(0, length)}… (${text.length} characters, ${sumOf(text)})`
    : text;
