/**
 * Returns the accessibility properties of an SVG as ARIA attributes, because the browser build does
 * not convert those of an SVG.
 */
export const describeSurface = (label?: string, hint?: string) =>
  ({
    role: 'img',
    'aria-hidden': !label,
    'aria-label': label || undefined,
    'aria-description': hint,
  }) as const;
