/**
 * Lists the feelings about money that the user can choose from.
 */
export const FEELINGS = [
  'Confident',
  'Stressed',
  'Stable',
  'Fearful',
  'At ease',
  'Optimistic',
  'Burdened',
  'Confused',
  'In control',
] as const;

/**
 * Each entry also occurs, spelled the same, in `FEELINGS`.
 */
export const POSITIVE_FEELINGS = ['Confident', 'Stable', 'At ease', 'Optimistic', 'In control'];
