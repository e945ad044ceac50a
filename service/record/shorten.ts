import { createHash } from 'node:crypto';

/** Of what is too long to be told, this shows that something in it has changed. */
export const sumOf = (text: string | Uint8Array): string =>
  createHash('sha256').update(text).digest('hex').slice(0, 8);

export const shorten = (text: string, length: number): string =>
  text.length > length
    ? `${text.slice(0, length)}… (${text.length} characters, ${sumOf(text)})`
    : text;
