/*
 * Accepts any object that carries theme data, without checking its resolvers.
 */
import { extractInternalThemeData } from './internalThemeData';
import type { Theme } from './Theme';

export const isThemeValid = (value: unknown): value is Theme =>
  extractInternalThemeData(value) !== undefined;
