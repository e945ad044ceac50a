/**
 * Returns the accessibility properties of an SVG as ARIA attributes. In browsers, React Native's
 * own names for them have no effect on an SVG.
 */
export const describeSurface = (label?: string, hint?: string) =>
  ({
    role: 'img',
    'aria-hidden': !label,
    'aria-label': label || undefined,
    'aria-description': hint,
  }) as const;
