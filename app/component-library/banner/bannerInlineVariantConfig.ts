/*
 * Maps each variant of the inline banner to its background, its border and whether it is pinned to
 * the light theme. Only `primary` follows dark mode; the other four are pinned. The `Record` type
 * makes a variant without an entry a compile error.
 */
import type { ColorName } from '../tokens/ColorName';

/**
 * Both colors are required here, so a variant cannot leave out its border as it can in the config
 * of the fixed banner.
 */
interface BannerInlineColors {
  background: ColorName;
  border: ColorName;
  /** Whether the banner uses the light theme even in dark mode. */
  isAlwaysLight: boolean;
}

export type BannerInlineVariant =
  'primary' | 'informational' | 'success' | 'systemWarning' | 'metricWarning';

export const bannerInlineVariantConfig: Readonly<Record<BannerInlineVariant, BannerInlineColors>> =
  {
    primary: {
      background: 'qz-color-fill-default',
      border: 'qz-color-border-default',
      isAlwaysLight: false,
    },
    informational: {
      background: 'qz-color-fill-semantic-info-subtle',
      border: 'qz-color-border-semantic-info-subtle',
      isAlwaysLight: true,
    },
    success: {
      background: 'qz-color-fill-semantic-success-subtle',
      border: 'qz-color-border-semantic-success-subtle',
      isAlwaysLight: true,
    },
    systemWarning: {
      background: 'qz-color-fill-semantic-systemWarning-subtle',
      border: 'qz-component-notification-border-warning',
      isAlwaysLight: true,
    },
    metricWarning: {
      background: 'qz-color-fill-semantic-metricWarning-subtle',
      border: 'qz-color-border-semantic-metricWarning',
      isAlwaysLight: true,
    },
  };
