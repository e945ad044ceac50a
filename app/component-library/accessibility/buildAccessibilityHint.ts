/** Joins the parts of a hint and skips empty ones. */
export const buildAccessibilityHint = (
  ...parts: readonly (string | false | null | undefined)[]
): string | undefined => parts.filter(Boolean).join(' ') || undefined;
