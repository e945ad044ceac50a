/*
 * Shows a caption above its value as one element for screen readers; null becomes a subdued
 * "Unknown", but an empty string stays empty.
 */
import { Box, Text } from '~/component-library';

export const Figure = ({ caption, value }: { caption: string; value: string | null }) => (
  <Box accessible>
    <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
    <Text.ParagraphLarge
      weight="demibold"
      color={value === null ? 'qz-color-text-subtle' : 'qz-color-text-default'}
    >
      {value ?? 'Unknown'}
    </Text.ParagraphLarge>
  </Box>
);
