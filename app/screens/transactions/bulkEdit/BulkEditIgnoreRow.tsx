/*
 * Renders one option of the ignore sheet as a radio row, with a colored label and a check mark if
 * selected.
 */
import { ContentRow } from '~/component-library';
import type { IgnoredFrom } from '~/graphql/schema.generated';

interface Props {
  label: string;
  value: IgnoredFrom | null;
  selectedValue: IgnoredFrom | null;
  onSelect: (value: IgnoredFrom | null) => void;
}

export function BulkEditIgnoreRow({ label, value, selectedValue, onSelect }: Props) {
  // Null is an option like the others, so a null `selectedValue` selects the row whose `value` is
  // null.
  const isSelected = value === selectedValue;
  return (
    <ContentRow
      border
      label={{ text: label, color: isSelected ? 'qz-color-text-brand-bold' : undefined }}
      indicator={isSelected && { name: 'check', color: 'qz-color-icon-brand' }}
      accessibilityRole="radio"
      accessibilityState={{ selected: isSelected }}
      onPress={() => onSelect(value)}
    />
  );
}
