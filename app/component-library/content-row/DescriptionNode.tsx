/*
 * Renders the description of a row from a string or a record, in a subtle color unless the record
 * sets another.
 */
import { Text } from '../text/Text';
import { toLineLimit } from '../text/toLineLimit';
import type { RowDescription } from './contentRowTypes';

interface Props {
  description?: RowDescription;
  mb?: number | undefined;
}

export function DescriptionNode({ description, mb }: Props) {
  const record = typeof description === 'string' ? { text: description } : description;
  // Also covers an empty text, which would otherwise leave an element with a margin.
  if (!record || !record.text) return null;
  return (
    <Text.ParagraphRegular
      mb={mb}
      color={record.color ?? 'qz-color-text-subtle'}
      weight={record.weight ?? 'regular'}
      numberOfLines={record.numberOfLines && toLineLimit(record.numberOfLines)}
    >
      {record.text}
    </Text.ParagraphRegular>
  );
}
