/*
 * Draws a label and value, with an optional logo, in a box styled like an input field. With
 * `onPress`, the box becomes a button for screen readers; without it, the box is a single
 * accessible element, so label and value are read together.
 */
import type { ReactNode } from 'react';
import { Box, Pressable, Row, Text } from '~/component-library';

interface Props {
  logo?: ReactNode;
  label: string;
  value: string;
  onPress?: (() => void) | undefined;
}

/** Looks like a filled input field, but cannot be edited. */
export function FakeInputBox({ logo, label, value, onPress }: Props) {
  const field = (
    <Row
      ph={2}
      pv={1.5}
      gap={2}
      alignItems="center"
      backgroundColor="qz-component-input-fill-default"
      borderRadius="qz-dimension-border-radius-medium"
    >
      {logo}
      <Box flex={1}>
        <Text.CaptionRegular numberOfLines={1}>{label}</Text.CaptionRegular>
        <Text.ParagraphRegular>{value}</Text.ParagraphRegular>
      </Box>
    </Row>
  );
  // Both branches wrap the same `field`, so a box looks the same whether or not it can be pressed.
  return onPress ? (
    <Pressable accessibilityRole="button" onPress={onPress}>
      {field}
    </Pressable>
  ) : (
    <Box accessible>{field}</Box>
  );
}
