/*
 * Maps each variant of the progress ring to a full set of colors for its arc, track, icon and
 * texts.
 */
import type { ColorToken } from '../tokens/ColorName';

interface RingColors {
  /** The color of the arc that shows the progress. */
  progressBar: ColorToken;
  iconColor: ColorToken;
  /**
   * ProgressRing spreads the whole set into ProgressRingText, so the names of the three text
   * colors have to match the properties there.
   */
  labelColor: ColorToken;
  valueColor: ColorToken;
  descriptionColor: ColorToken;
  trackColor: ColorToken;
}

const ON_PAGE = {
  labelColor: 'qz-color-text-subtle',
  valueColor: 'qz-color-text-default',
  descriptionColor: 'qz-color-text-subtle',
  trackColor: 'qz-color-fill-track',
} as const;

/**
 * The `satisfies` check rejects a variant that lacks a color, while `as const` keeps the literal
 * names. The keys also form ProgressRingVariant, so a new entry is at once a valid variant.
 */
export const progressRingVariantConfig = {
  dataPrimary: {
    progressBar: 'qz-color-data-primary',
    iconColor: 'qz-color-data-primary',
    ...ON_PAGE,
  },
  primaryOnDark: {
    progressBar: 'qz-color-fill-alwaysLight',
    iconColor: 'qz-color-icon-alwaysLight',
    labelColor: 'qz-color-text-alwaysLight-subtle',
    valueColor: 'qz-color-text-alwaysLight',
    descriptionColor: 'qz-color-text-alwaysLight-subtle',
    trackColor: 'qz-color-fill-track-alwaysLight',
  },
  dataSecondary: {
    progressBar: 'qz-color-data-secondary',
    iconColor: 'qz-color-data-secondary',
    ...ON_PAGE,
  },
  success: {
    progressBar: 'qz-color-icon-semantic-success',
    iconColor: 'qz-color-icon-semantic-success',
    ...ON_PAGE,
  },
} as const satisfies Record<string, RingColors>;

export type ProgressRingVariant = keyof typeof progressRingVariantConfig;
