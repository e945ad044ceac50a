import type { ColorName } from '../tokens/ColorName';

interface TitleColors {
  titleColor: ColorName;
  descriptionColor: ColorName;
}

export const screenTitleConfig = {
  primary: {
    titleColor: 'qz-color-text-default',
    descriptionColor: 'qz-color-text-subtle',
  },
  primaryOnDark: {
    titleColor: 'qz-color-text-alwaysLight',
    descriptionColor: 'qz-color-text-alwaysLight',
  },
} as const satisfies Record<string, TitleColors>;

export type ScreenTitleVariant = keyof typeof screenTitleConfig;

export const ScreenTitleMetricsConfig = {
  defaults: ['variant', 'align'],
  variant: 'primary',
  align: 'left',
} as const;
