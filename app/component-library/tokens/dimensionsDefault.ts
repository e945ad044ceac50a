/** The corner radii in px. */
export const dimensionsDefault = {
  'qz-dimension-border-radius-small': 6,
  'qz-dimension-border-radius-medium': 16,
  'qz-dimension-border-radius-large': 24,
  'qz-dimension-border-radius-round': 9999,
} as const;
