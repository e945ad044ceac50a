/*
 * Lays out a label with an optional icon, description and item at the end, and acts as a button
 * only if onPress is given. The label is cut off after one line, while the description may wrap.
 */
import type { ReactNode } from 'react';
import { Box, type ColorName, Pressable, Row, Text } from '~/component-library';

interface Props {
  icon?: ReactNode;
  label: string;
  color?: ColorName;
  description?: string | null | undefined;
  descriptionColor?: ColorName | undefined;
  /** Appears at the end of the row. */
  item?: ReactNode;
  isLast?: boolean;
  onPress?: () => void;
}

export function StaticRow({
  icon,
  label,
  color = 'qz-color-text-default',
  description,
  descriptionColor = 'qz-color-text-subtle',
  item,
  isLast = false,
  onPress,
}: Props) {
  // The row cannot tell where it stands in a list, so the caller must set isLast to drop the
  // bottom border.
  const row = (
    <Row
      alignItems="center"
      gap={2}
      pv={2}
      ph={3}
      {...(!isLast && { bb: 1, borderColor: 'qz-color-border-default' })}
    >
      {icon}
      <Box flex={1} gap={0.5}>
        <Text.LabelRegular color={color} numberOfLines={1}>
          {label}
        </Text.LabelRegular>
        {description && (
          <Text.ParagraphRegular color={descriptionColor}>{description}</Text.ParagraphRegular>
        )}
      </Box>
      {item}
    </Row>
  );
  // Without onPress the content is returned bare, so that screen readers do not announce a button
  // that does nothing.
  return onPress ? (
    <Pressable accessibilityRole="button" onPress={onPress}>
      {row}
    </Pressable>
  ) : (
    row
  );
}
