import { IconContained, type ColorName } from '~/component-library';

/**
 * Returns the icon that marks an option as right or wrong. Only options that the user selected are
 * marked, and only after submission.
 */
export function getIndicator(isCorrect: boolean | null, isSelected: boolean) {
  if (isCorrect === null || !isSelected) return null;
  return isCorrect ? (
    <IconContained
      name="checkCircle"
      color="qz-color-icon-semantic-success-bold"
      containerColor="qz-color-fill-semantic-success-subtle"
    />
  ) : (
    <IconContained
      name="cancel"
      color="qz-color-icon-semantic-metricWarning-bold"
      containerColor="qz-color-fill-semantic-metricWarning-subtle"
    />
  );
}

export function getBorderColor(isCorrect: boolean | null, isSelected: boolean): ColorName {
  if (!isSelected) return 'transparent';
  if (isCorrect === null) return 'qz-component-card-border-selected';
  return isCorrect ? 'qz-color-border-semantic-success' : 'qz-color-border-semantic-metricWarning';
}
