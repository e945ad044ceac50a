/** Joins the parts of a hint that are there into one. */
export const buildAccessibilityHint = (
  ...parts: readonly (string | false | null | undefined)[]
): string | undefined => parts.filter(Boolean).join(' ') || undefined;
