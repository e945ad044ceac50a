/** `percent` is the share of a card’s credit limit that is in use. */
export const getUtilizationDetails = (percent: number) => ({
  color:
    percent <= 30
      ? ('qz-color-text-semantic-success' as const)
      : percent <= 50
        ? ('qz-color-text-default' as const)
        : ('qz-color-text-semantic-metricWarning' as const),
  hasWarning: percent >= 50,
});
