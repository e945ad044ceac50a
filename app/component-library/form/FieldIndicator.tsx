/*
 * Shows a field's indicator as padded content or, if it has an `onPress`, as a button with its own
 * accessibility properties. Both branches leave the element to `Content`, which adds text styling
 * where it is needed.
 */
import { Pressable } from '../pressable/Pressable';
import { Box } from '../primitives/Box';
import { Text } from '../text/Text';
import type { IndicatorOptions } from './IndicatorOptions';

interface Props {
  indicator: IndicatorOptions;
  isDisabled: boolean;
}

/**
 * React Native throws if a bare string or number is rendered outside a text component, so these
 * get wrapped. Other elements keep their own look.
 */
const Content = ({ element }: Pick<IndicatorOptions, 'element'>) =>
  typeof element === 'string' || typeof element === 'number' ? (
    <Text.LabelRegular weight="regular" color="qz-color-text-subtle">
      {element}
    </Text.LabelRegular>
  ) : (
    element
  );

/** The icon, text or button at the end of a field. */
export function FieldIndicator({ indicator, isDisabled }: Props) {
  const { element, onPress, ignoreDisabled, ...accessibility } = indicator;
  if (!onPress) {
    return (
      <Box pr={2} pl={1} justifyContent="center">
        <Content element={element} />
      </Box>
    );
  }
  // The button follows the field's disabled state unless `ignoreDisabled` is set. The stretched
  // height and the minimum width make the area to press larger than a small icon.
  return (
    <Pressable
      onPress={onPress}
      isDisabled={isDisabled && !ignoreDisabled}
      accessibilityRole={accessibility.accessibilityRole}
      accessibilityLabel={accessibility.accessibilityLabel}
      accessibilityHint={accessibility.accessibilityHint}
      alignSelf="stretch"
      alignItems="center"
      justifyContent="center"
      minWidth={48}
      mr={0.5}
    >
      <Content element={element} />
    </Pressable>
  );
}
