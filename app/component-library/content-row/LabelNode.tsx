/*
 * Renders the label of a row from a string or a record, limited to one line unless the record sets
 * `numberOfLines`.
 */
import { Text } from '../text/Text';
import { toLineLimit } from '../text/toLineLimit';
import type { RowLabel } from './contentRowTypes';

interface Props {
  label: RowLabel;
  mb?: number | undefined;
}

export function LabelNode({ label, mb }: Props) {
  const record = typeof label === 'string' ? { text: label } : label;
  return (
    <Text.LabelRegular
      mb={mb}
      color={record.color}
      weight={record.weight ?? 'regular'}
      numberOfLines={toLineLimit(record.numberOfLines ?? 1)}
    >
      {record.text}
    </Text.LabelRegular>
  );
}
