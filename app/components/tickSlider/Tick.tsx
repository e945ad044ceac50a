/*
 * Draws one mark of the slider, with its label, as a button. The bar follows the shared scroll
 * offset in an animated style, so it grows and changes color during scrolling without a new
 * render. A press passes the index to `setScrollValue`, and the slider does the rest.
 */
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { Box, Pressable, Text, useTheme } from '~/component-library';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import {
  TICK_BOX_WIDTH,
  TICK_LABEL_HEIGHT,
  TICK_SELECTED_HEIGHT,
  TICK_UNSELECTED_HEIGHT,
} from './tickMetrics';

interface Props {
  value: number;
  index: number;
  scrollOffset: SharedValue<number>;
  setScrollValue: (index: number) => void;
  disabled: boolean;
}

const BAR = { width: 8, borderRadius: 5 };

export function Tick({ value, index, scrollOffset, setScrollValue, disabled }: Props) {
  const { color } = useTheme();
  const centre = color('qz-color-data-primary');
  const near = color('qz-color-data-secondary');
  const far = color('qz-color-data-secondary-areafill');
  const look = useAnimatedStyle(() => {
    // The distance from the center, in marks. At an offset of 72, the mark with index 1 is |72 /
    // 48 - 1| = 0.5 away: its height is 96, halfway between 112 and 80, and its color is halfway
    // between `centre` and `near`. Without 'clamp', marks further away than 1 would go on
    // shrinking.
    const slotsAway = Math.abs(scrollOffset.get() / TICK_BOX_WIDTH - index);
    return {
      height: interpolate(
        slotsAway,
        [0, 1],
        [TICK_SELECTED_HEIGHT, TICK_UNSELECTED_HEIGHT],
        'clamp',
      ),
      backgroundColor: interpolateColor(slotsAway, [0, 1, 2], [centre, near, far]),
    };
  });

  // Only marks with an even index have a label, so each label can be two marks wide. It reaches
  // over the neighboring marks, and `pointerEvents="none"` keeps it from taking their presses.
  return (
    <Pressable
      width={TICK_BOX_WIDTH}
      alignItems="center"
      justifyContent="flex-end"
      pressedStyle="none"
      accessibilityRole="button"
      accessibilityLabel={formatWholeAmount(value)}
      accessibilityHint="Select this value"
      isDisabled={disabled}
      onPress={() => setScrollValue(index)}
    >
      <Animated.View style={[BAR, look]} />
      <Box height={TICK_LABEL_HEIGHT} width={2 * TICK_BOX_WIDTH} pointerEvents="none">
        {index % 2 === 0 && (
          <Text.LabelSmall weight="regular" align="center" mt={2.5} color="qz-color-text-subtle">
            {formatScaledAmount(value)}
          </Text.LabelSmall>
        )}
      </Box>
    </Pressable>
  );
}
