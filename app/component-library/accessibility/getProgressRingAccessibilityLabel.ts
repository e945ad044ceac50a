/**
 * Builds the spoken text for a progress ring from the details that are given, and leaves out empty
 * ones.
 */
interface SpokenProgressRing {
  label?: string | null | undefined;
  description?: string | null | undefined;
  value?: string | null | undefined;
  /** A category in snake case, such as `dining_drinks`. */
  category?: string | null | undefined;
}

/**
 * Replaces every underscore, so `dining_drinks` is spoken as "dining drinks".
 */
export const getProgressRingAccessibilityLabel = ({
  label,
  description,
  value,
  category,
}: SpokenProgressRing): string =>
  [
    category && `Transaction category: ${category.replace(/_/g, ' ')}`,
    label,
    value,
    description && `which is ${description}`,
  ]
    .filter(Boolean)
    .join(' ');
