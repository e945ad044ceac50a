/**
 * Null, undefined and empty messages don't count, so `{}` gives false.
 */
export const hasError = (errors: Readonly<Record<string, string | null | undefined>>): boolean =>
  Object.values(errors).some(Boolean);
