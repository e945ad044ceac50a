/**
 * All lengths are in px. `gap` is the space between the filled and the remaining part of the ring.
 */
export const progressRingSizeConfig = {
  xSmall: { ringSize: 36, strokeWidth: 3, iconSize: 16, gap: 1.5 },
  small: { ringSize: 40, strokeWidth: 3, iconSize: 18, gap: 2 },
  medium: { ringSize: 64, strokeWidth: 5, iconSize: 24, gap: 2 },
  large: { ringSize: 80, strokeWidth: 7, iconSize: 24, gap: 2 },
  xLarge: { ringSize: 200, strokeWidth: 10, iconSize: 24, gap: 3 },
} as const;

export type ProgressRingSize = keyof typeof progressRingSizeConfig;
