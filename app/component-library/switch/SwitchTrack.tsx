/*
 * Draws the track of a switch and the knob on it from two flags, and leaves presses to its parent.
 * The track color and the knob's position follow `isToggled`, while `isDimmed` fades both and
 * removes the knob's shadow. Reanimated animates the knob when its position changes between
 * renders.
 */
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useReducedMotion } from '../media/useReducedMotion';
import { Box } from '../primitives/Box';

interface Props {
  isToggled: boolean;
  /** Whether the switch is pressed or disabled. */
  isDimmed: boolean;
}

const MOVE_MS = 100;
/**
 * The knob is 16 wide and starts at 2, so it ends at 2 + 16 + 16 = 34. That leaves the same gap of
 * 2 at the right of the 36 wide track.
 */
const DISTANCE = 16;

const styles = StyleSheet.create({
  holder: { position: 'absolute', top: 2, left: 2, width: 20, height: 20 },
});

export function SwitchTrack({ isToggled, isDimmed }: Props) {
  // With reduced motion the transition takes 0 ms, so the knob jumps to its place.
  const isReducedMotion = useReducedMotion();
  const opacity = isDimmed ? 'qz-utility-opacity-state-disabled' : undefined;
  return (
    <Box width={36} height={20}>
      <Box
        width={36}
        height={20}
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor={
          isToggled ? 'qz-color-fill-semantic-success' : 'qz-component-switch-fill-track'
        }
        opacity={opacity}
      />
      <Animated.View
        style={[
          styles.holder,
          {
            transform: [{ translateX: isToggled ? DISTANCE : 0 }],
            transitionProperty: 'transform',
            transitionDuration: isReducedMotion ? 0 : MOVE_MS,
            transitionTimingFunction: 'linear',
          },
        ]}
      >
        <Box
          width={16}
          height={16}
          borderRadius="qz-dimension-border-radius-round"
          backgroundColor="qz-color-fill-alwaysLight"
          shadow={isDimmed ? undefined : 'shadow03'}
          opacity={opacity}
        />
      </Animated.View>
    </Box>
  );
}
