/** Returns the three-dot menu icon at the end of a charge's row. */
export const getMoreIndicator = (name: string, onPress: () => void) =>
  ({ name: 'moreVert', accessibilityLabel: `More options for ${name}`, onPress }) as const;
