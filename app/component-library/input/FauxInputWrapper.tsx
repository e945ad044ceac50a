/*
 * Draws a button that resembles a text field, with a caption, a line of text and a chevron. It
 * keeps no state: the text comes from `value`, and a press is handed to `onPress`, so the caller
 * must pass a new `value` after an edit.
 */
import type { AccessibilityValue } from 'react-native';
import { Icon } from '../icons/Icon';
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';

interface Props {
  /**
   * An empty string leaves out the caption. It isn't used as the accessibility label, which has
   * its own prop.
   */
  label: string;
  value?: string | null | undefined;
  placeholder?: string | undefined;
  onPress?: (() => void) | undefined;
  accessibilityLabel?: string | undefined;
  accessibilityHint?: string | undefined;
  accessibilityValue?: AccessibilityValue | undefined;
  disabled?: boolean | undefined;
}

/** Looks like an input field, but its value is edited on another screen, which `onPress` opens. */
export function FauxInputWrapper({
  label,
  value,
  placeholder,
  onPress,
  accessibilityLabel,
  accessibilityHint = 'Press to edit the input',
  accessibilityValue,
  disabled = false,
}: Props) {
  // Disabled takes precedence over the other colors, even if there is a value. An empty string
  // counts as no value, just as it does where the text is chosen below.
  const valueColor = disabled
    ? 'qz-color-text-disabled'
    : value
      ? 'qz-color-text-default'
      : 'qz-color-text-placeholder';
  // The text falls back from `value` to `placeholder` and then to a space, which keeps the line
  // from collapsing when both are empty.
  return (
    <Box width="100%" p={0.75}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        accessibilityHint={accessibilityHint}
        accessibilityValue={accessibilityValue}
        isDisabled={disabled}
        onPress={onPress}
        flexDirection="row"
        alignItems="center"
        borderWidth={1}
        borderColor={disabled ? 'qz-color-border-default' : 'qz-color-icon-placeholder'}
        borderRadius="qz-dimension-border-radius-medium"
        color="qz-component-input-fill-default"
      >
        <Box flex={1} pv={1.5} pl={2}>
          {label !== '' && (
            <Text.CaptionRegular
              weight="regular"
              lineHeight={12}
              letterSpacing={0.15}
              numberOfLines={1}
              color={disabled ? 'qz-color-text-disabled' : 'qz-color-text-subtle'}
            >
              {label}
            </Text.CaptionRegular>
          )}
          <Box pv={0.5}>
            <Text.LabelRegular weight="regular" numberOfLines={1} color={valueColor}>
              {value || placeholder || ' '}
            </Text.LabelRegular>
          </Box>
        </Box>
        <Box pr={1.5} justifyContent="center">
          <Icon name="chevronRight" />
        </Box>
      </Pressable>
    </Box>
  );
}
