export const screenNavigationVariantConfig = {
  primary: {
    icon: 'qz-color-icon-default',
    iconPressedState: 'qz-color-fill-accent',
    label: 'qz-color-text-default',
    progress: 'primary',
    stepper: 'primary',
  },
  alwaysLight: {
    icon: 'qz-color-icon-alwaysLight',
    iconPressedState: 'qz-color-fill-translucent',
    label: 'qz-color-text-alwaysLight',
    progress: 'alwaysLight',
    stepper: 'alwaysLight',
  },
} as const;

export type ScreenNavigationVariant = keyof typeof screenNavigationVariantConfig;

export const ScreenNavigationMetricsConfig = { defaults: ['variant'], variant: 'primary' } as const;
