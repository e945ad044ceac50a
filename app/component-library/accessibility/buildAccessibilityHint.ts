/**
 * Skips empty parts, and returns undefined rather than an empty hint.
 */
export const buildAccessibilityHint = (
  ...parts: readonly (string | false | null | undefined)[]
): string | undefined => parts.filter(Boolean).join(' ') || undefined;
