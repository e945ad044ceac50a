/*
 * Stacks the campfire picture from full-size layers: the landscape, the people, the flame and the
 * clouds. Since the layers share one view box, each drawing can use scene coordinates and still
 * line up with the rest. The people given in `figures` are visible, and their order there does not
 * matter.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Box, useReducedMotion } from '~/component-library';
import { Swaying } from '~/components/onboarding/Swaying';
import { Sheet } from '~/components/pictures/ink';
import { PEOPLE } from './campfirePeople';
import { Clouds, Flame, Landscape } from './campfirePlace';

/**
 * The aspect ratio of the box repeats these proportions, so change both together.
 */
const VIEW = '0 0 360 200';
const FADE_MS = 400;

export type Figure = keyof typeof PEOPLE;

/**
 * Each person stays mounted and only the opacity changes; unmounting would make a person vanish
 * without fading out. With reduced motion the duration is 0, so the change is immediate.
 */
function Fading({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const duration = useReducedMotion() ? 0 : FADE_MS;
  const style = useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : 0, { duration }) }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]}>
      <Sheet viewBox={VIEW}>{children}</Sheet>
    </Animated.View>
  );
}

/** The more often the user plans to visit, the more people sit at the campfire. */
export function CampfireScene({ figures }: { figures: readonly Figure[] }) {
  const isStill = useReducedMotion();
  return (
    <Box width="100%" overflow="hidden" style={{ aspectRatio: 360 / 200 }}>
      <Sheet viewBox={VIEW}>
        <Landscape />
      </Sheet>
      {Object.entries(PEOPLE).map(([name, drawing]) => (
        <Fading key={name} isShown={figures.some((figure) => figure === name)}>
          {drawing}
        </Fading>
      ))}
      <Swaying y={-2} duration={450} isStill={isStill} style={StyleSheet.absoluteFill}>
        <Sheet viewBox={VIEW}>
          <Flame />
        </Sheet>
      </Swaying>
      <Swaying x={28} duration={9000} isStill={isStill} style={StyleSheet.absoluteFill}>
        <Sheet viewBox={VIEW}>
          <Clouds />
        </Sheet>
      </Swaying>
    </Box>
  );
}
