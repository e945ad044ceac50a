/** The colors of all balance charts. */
export const COLORS = {
  mainColor: 'qz-color-data-primary',
  areaChart: 'qz-color-data-primary-areafill',
  yAxisColor: 'qz-color-text-default',
  gridColor: 'qz-color-border-default',
} as const;
