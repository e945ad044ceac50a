import type { ColorToken } from '../tokens/ColorName';

interface ProgressColors {
  /** The color of the filled part. */
  bar: ColorToken;
  track: ColorToken;
  /** The color of the text under the left end of the bar. */
  strongLabel: ColorToken;
  /**
   * The color of the text under the right end of the bar, and of the text above an animated bar.
   */
  label: ColorToken;
}

export const progressVariantConfig = {
  dataPrimary: {
    bar: 'qz-color-data-primary',
    track: 'qz-color-fill-track',
    strongLabel: 'qz-color-text-default',
    label: 'qz-color-text-subtle',
  },
  primary: {
    bar: 'qz-component-progressBar-fill-primary',
    track: 'qz-color-fill-track',
    strongLabel: 'qz-color-text-default',
    label: 'qz-color-text-subtle',
  },
  alwaysLight: {
    bar: 'qz-color-fill-alwaysLight',
    track: 'qz-color-fill-track-alwaysLight',
    strongLabel: 'qz-color-text-alwaysLight',
    label: 'qz-color-text-alwaysLight-subtle',
  },
  alwaysDark: {
    bar: 'qz-color-fill-alwaysDark',
    track: 'qz-color-fill-track-alwaysDark',
    strongLabel: 'qz-color-text-alwaysDark',
    label: 'qz-color-text-alwaysDark-subtle',
  },
  warning: {
    bar: 'qz-component-progressBar-fill-warning',
    track: 'qz-color-fill-track',
    strongLabel: 'qz-color-text-default',
    label: 'qz-color-text-subtle',
  },
  success: {
    bar: 'qz-color-fill-semantic-success',
    track: 'qz-color-fill-track',
    strongLabel: 'qz-color-text-default',
    label: 'qz-color-text-subtle',
  },
} as const satisfies Record<string, ProgressColors>;

export type ProgressVariant = keyof typeof progressVariantConfig;
