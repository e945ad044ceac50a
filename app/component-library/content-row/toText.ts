/*
 * Reduces a label or description to its text, or to undefined if that is empty.
 */
import type { RowDescription, RowLabel } from './contentRowTypes';

export const toText = (part: RowLabel | RowDescription): string | undefined =>
  (typeof part === 'object' ? part?.text : part) || undefined;
