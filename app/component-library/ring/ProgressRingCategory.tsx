import { getProgressRingAccessibilityLabel } from '../accessibility/getProgressRingAccessibilityLabel';
import { Icon } from '../icons/Icon';
import { useTheme } from '../theme/useTheme';
import { normalizePercent } from './normalizePercent';
import { type ProgressRingSize, progressRingSizeConfig } from './progressRingSizeConfig';
import { ProgressRingText } from './ProgressRingText';
import { Ring } from './Ring';

export interface ProgressRingCategoryProps {
  size: ProgressRingSize;
  /** A fraction from 0 to 1. */
  progress?: number | null | undefined;
  /** The category's icon, as the API names it. */
  category: string;
  /** As the API sends it. */
  categoryColor: string;
  /** Shown in the middle of the largest size, and always spoken. */
  value?: string | undefined;
  description?: string | undefined;
  /** Only spoken. */
  label?: string | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
}

/** How much of a category's budget is spent. */
export function ProgressRingCategory({
  size,
  progress,
  category,
  categoryColor,
  value,
  description,
  label,
  accessibilityLabel,
  accessibilityHint,
}: ProgressRingCategoryProps) {
  const color = useTheme().color(categoryColor);
  return (
    <Ring
      size={size}
      progress={normalizePercent(progress)}
      color={color}
      trackColor="qz-color-fill-track"
      accessibilityLabel={
        accessibilityLabel ||
        getProgressRingAccessibilityLabel({ label, value, description, category })
      }
      accessibilityHint={accessibilityHint}
    >
      <Icon name={category} size={progressRingSizeConfig[size].iconSize} color={color} />
      {size === 'xLarge' && (
        <ProgressRingText
          size={size}
          value={value}
          description={description}
          descriptionColor="qz-color-text-subtle"
        />
      )}
    </Ring>
  );
}
