/** Rounds only the top corners, as for the bars of a chart. */
export const topCorners = {
  topLeft: 'qz-dimension-border-radius-small',
  topRight: 'qz-dimension-border-radius-small',
} as const;
