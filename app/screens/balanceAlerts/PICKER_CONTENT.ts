/** The spacing of the pages that the form opens. */
export const PICKER_CONTENT = {
  gap: 24,
  paddingHorizontal: 16,
  paddingTop: 8,
  paddingBottom: 24,
} as const;
