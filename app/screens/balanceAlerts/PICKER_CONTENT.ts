/**
 * The spacing of the pages on which the user chooses a balance alert's account, direction or
 * amount.
 */
export const PICKER_CONTENT = {
  gap: 24,
  paddingHorizontal: 16,
  paddingTop: 8,
  paddingBottom: 24,
} as const;
