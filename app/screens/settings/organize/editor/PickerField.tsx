/*
 * Gives the color and icon fields a common frame: a caption above the caller's content, with a
 * chevron at the side. The whole frame is one pressable.
 */
import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';
import { Box, Icon, Pressable, Row, Text } from '~/component-library';

interface Props {
  caption: string;
  accessibilityLabel: string;
  /**
   * Read out as the field's value by screen readers. The icon field leaves it out and names its
   * value in the label instead.
   */
  valueText?: string | undefined;
  onPress: () => void;
  children: ReactNode;
}

/** Looks like an input field, but opens a sheet. */
export const PickerField = ({
  caption,
  accessibilityLabel,
  valueText,
  onPress,
  children,
}: Props) => (
  <Pressable
    flexDirection="row"
    alignItems="center"
    gap={1}
    ph={2}
    pv={1}
    b={1}
    borderColor="qz-color-icon-placeholder"
    borderRadius="qz-dimension-border-radius-medium"
    backgroundColor="qz-component-input-fill-default"
    accessibilityLabel={accessibilityLabel}
    accessibilityValue={{ text: valueText }}
    onPress={() => {
      // Hides the keyboard before the sheet opens, since the user may come here straight from
      // typing the name.
      Keyboard.dismiss();
      onPress();
    }}
  >
    <Box flex={1}>
      <Text.CaptionRegular color="qz-color-text-subtle">{caption}</Text.CaptionRegular>
      <Row minHeight={28} alignItems="center" gap={1}>
        {children}
      </Row>
    </Box>
    <Icon name="chevronDown" />
  </Pressable>
);
