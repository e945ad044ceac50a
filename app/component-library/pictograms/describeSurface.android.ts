/** Returns the accessibility properties of an SVG. */
export const describeSurface = (label?: string, hint?: string) =>
  ({
    accessible: Boolean(label),
    accessibilityLabel: label,
    accessibilityHint: hint,
    accessibilityRole: 'image',
  }) as const;
