/** Only the upper corners, as bars of a graph have them. */
export const topCorners = {
  topLeft: 'qz-dimension-border-radius-small',
  topRight: 'qz-dimension-border-radius-small',
} as const;
