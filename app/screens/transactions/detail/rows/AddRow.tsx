import { ContentRow, type IconName } from '~/component-library';
import { getRowIndicatorProps } from '~/models/transactions/getRowIndicatorProps';
import type { AddRowProps } from './AddRowProps';

interface Props extends AddRowProps {
  icon: IconName;
  label: string;
  description: string | null;
  /** Whether the transaction already has what the row adds. */
  isRowActive: boolean;
  border: boolean;
}

/** A row that adds something to a transaction, such as a note. */
export function AddRow({
  icon,
  color,
  label,
  description,
  isRowActive,
  shortenedNames,
  showAddSectionIcons,
  border,
  onPress,
}: Props) {
  const { indicator, value } = getRowIndicatorProps({ isRowActive, shortenedNames });
  return (
    <ContentRow
      icon={{ name: icon, color }}
      label={label}
      description={description}
      value={value}
      indicator={showAddSectionIcons && indicator}
      border={border}
      onPress={onPress}
    />
  );
}
