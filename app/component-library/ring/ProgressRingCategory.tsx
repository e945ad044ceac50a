import { getProgressRingAccessibilityLabel } from '../accessibility/getProgressRingAccessibilityLabel';
import { Icon } from '../icons/Icon';
import { useTheme } from '../theme/useTheme';
import { normalizePercent } from './normalizePercent';
import { type ProgressRingSize, progressRingSizeConfig } from './progressRingSizeConfig';
import { ProgressRingText } from './ProgressRingText';
import { Ring } from './Ring';

export interface ProgressRingCategoryProps {
  size: ProgressRingSize;
  /** A fraction from 0 to 1. Without a value, the ring is empty. */
  progress?: number | null | undefined;
  /** The category's key in the API, which is also the name of its icon. */
  category: string;
  /** A color from the API: either the name of a theme color or a hex value. */
  categoryColor: string;
  /**
   * Only the largest ring shows `value` and `description`. In other sizes, they are only announced
   * by screen readers.
   */
  value?: string | undefined;
  description?: string | undefined;
  /** Only announced by screen readers. */
  label?: string | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
}

/** A ring that shows how much of a category's budget is spent. */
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
