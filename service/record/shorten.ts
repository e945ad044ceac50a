import { createHash } from 'node:crypto';

/**
 * Returns a short hash of a text or file. Snapshots shorten long texts and add this hash, so that
 * every change still shows.
 */
export const sumOf = (text: string | Uint8Array): string =>
  createHash('sha256').update(text).digest('hex').slice(0, 8);

export const shorten = (text: string, length: number): string =>
  text.length > length
    ? `${text.slice(0, length)}… (${text.length} characters, ${sumOf(text)})`
    : text;
