import { IconContained, type ColorName } from '~/component-library';

/** Only the user's own pick is marked, and only once it is scored. */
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
