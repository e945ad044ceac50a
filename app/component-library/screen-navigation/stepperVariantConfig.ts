/** For each variant, `track` is the color of the steps that the user has not reached yet. */
export const stepperVariantConfig = {
  dataPrimary: { track: 'qz-color-fill-track', reached: 'qz-color-data-primary' },
  primary: { track: 'qz-color-fill-track', reached: 'qz-color-fill-bold' },
  alwaysLight: {
    track: 'qz-color-fill-track-alwaysLight',
    reached: 'qz-color-fill-alwaysLight',
  },
  alwaysDark: { track: 'qz-color-fill-track-alwaysDark', reached: 'qz-color-fill-alwaysDark' },
  success: { track: 'qz-color-fill-track', reached: 'qz-color-fill-semantic-success' },
} as const;

export type StepperVariant = keyof typeof stepperVariantConfig;

export const StepperMetricsConfig = { defaults: ['variant'], variant: 'dataPrimary' } as const;
