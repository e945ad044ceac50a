/*
 * Shows a swatch as a colored dot with its name inside a picker field. It holds no state: the
 * owner supplies the swatch and opens the sheet.
 */
import { Box, Text } from '~/component-library';
import type { Swatch } from '~/models/categories/colorSwatches';
import { PickerField } from './PickerField';

interface Props {
  caption: string;
  accessibilityLabel: string;
  colorSwatch: Swatch;
  openSetColorSheet: () => void;
}

/**
 * `words` holds the remaining props, the caption and the accessibility label.
 */
export const ColorField = ({ colorSwatch: { hex, label }, openSetColorSheet, ...words }: Props) => (
  <PickerField {...words} valueText={label} onPress={openSetColorSheet}>
    <Box
      width={20}
      height={20}
      b={1}
      borderColor="qz-color-border-bold"
      borderRadius="qz-dimension-border-radius-round"
      style={{ backgroundColor: hex }}
    />
    <Text.ParagraphLarge flex={1} numberOfLines={1}>
      {label}
    </Text.ParagraphLarge>
  </PickerField>
);
