/** What a screen reader is told about a drawing surface. */
export const describeSurface = (label?: string, hint?: string) =>
  ({
    accessible: Boolean(label),
    accessibilityLabel: label,
    accessibilityHint: hint,
    accessibilityRole: 'image',
  }) as const;
