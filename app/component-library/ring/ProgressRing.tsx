import type { ReactNode } from 'react';
import { getProgressRingAccessibilityLabel } from '../accessibility/getProgressRingAccessibilityLabel';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/ICONS';
import { Box } from '../primitives/Box';
import { normalizePercent } from './normalizePercent';
import { type ProgressRingSize, progressRingSizeConfig } from './progressRingSizeConfig';
import { ProgressRingText } from './ProgressRingText';
import { type ProgressRingVariant, progressRingVariantConfig } from './progressRingVariantConfig';
import { Ring } from './Ring';

export const ProgressRingMetricsConfig = {
  defaults: ['variant', 'progress'],
  variant: 'dataPrimary',
  progress: 0,
} as const;

export interface ProgressRingProps {
  size: ProgressRingSize;
  /** A fraction from 0 to 1. Without a value, the ring is empty. */
  progress?: number | null | undefined;
  variant?: ProgressRingVariant | undefined;
  /** Shown in the middle of the ring. */
  logo?: ReactNode;
  /** The icon to show if there is no `logo`. */
  iconKey?: IconName | undefined;
  /**
   * The largest ring shows `label`, `value` and `description`. The second largest shows only
   * `value`. By default, screen readers announce all three texts in every size.
   */
  label?: string | undefined;
  value?: string | undefined;
  description?: string | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
}

export function ProgressRing({
  size,
  progress,
  variant = 'dataPrimary',
  logo,
  iconKey,
  label,
  value,
  description,
  accessibilityLabel,
  accessibilityHint,
}: ProgressRingProps) {
  const colors = progressRingVariantConfig[variant];
  const { iconSize } = progressRingSizeConfig[size];
  const texts = { label, value, description };
  return (
    <Ring
      size={size}
      progress={normalizePercent(progress)}
      color={colors.progressBar}
      trackColor={colors.trackColor}
      accessibilityLabel={accessibilityLabel || getProgressRingAccessibilityLabel(texts)}
      accessibilityHint={accessibilityHint}
    >
      {logo ? (
        <Box width={iconSize} height={iconSize} alignItems="center" justifyContent="center">
          {logo}
        </Box>
      ) : (
        iconKey && <Icon name={iconKey} size={iconSize} color={colors.iconColor} />
      )}
      <ProgressRingText size={size} {...texts} {...colors} />
    </Ring>
  );
}
