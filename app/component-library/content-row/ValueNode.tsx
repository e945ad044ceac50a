/*
 * Renders the value of a row on a single line, or nothing if `toValueRecord` returns undefined.
 */
import type { TextStyle } from 'react-native';
import { Text } from '../text/Text';
import type { RowValue } from './contentRowTypes';
import { toValueRecord } from './toValueRecord';

interface Props {
  value?: RowValue;
  mr?: number | undefined;
}

/**
 * Lets a long value become narrower than its text instead of pushing past the row.
 */
const SHRINKING: TextStyle = { flexShrink: 1 };

export function ValueNode({ value, mr }: Props) {
  const record = toValueRecord(value);
  if (!record) return null;
  return (
    <Text.LabelRegular
      mr={mr}
      color={record.color}
      weight={record.weight ?? 'medium'}
      numberOfLines={1}
      style={SHRINKING}
    >
      {record.text}
    </Text.LabelRegular>
  );
}
