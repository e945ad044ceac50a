/** The surface is an element of the page itself, which knows these names only. */
export const describeSurface = (label?: string, hint?: string) =>
  ({
    role: 'img',
    'aria-hidden': !label,
    'aria-label': label || undefined,
    'aria-description': hint,
  }) as const;
