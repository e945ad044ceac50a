import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { Box, useReducedMotion } from '~/component-library';
import { Swaying } from '~/components/onboarding/Swaying';
import { ACCENT, At, PANEL, Sheet, WHITE } from '~/components/pictures/ink';

const VIEW = '0 0 360 200';
const FADE_MS = 400;

const Person = ({
  x,
  y,
  shirt,
  children,
}: {
  x: number;
  y: number;
  shirt: string;
  children?: ReactNode;
}) => (
  <At x={x} y={y}>
    <Path d="M-15 0V-20A15 15 0 0 1 15 -20V0Z" fill={shirt} />
    <Circle cy={-45} r={10} fill={WHITE} />
    {children}
  </At>
);

const FIGURES = {
  leftWoman: (
    <Person x={52} y={180} shirt={ACCENT}>
      <Circle cx={-11} cy={-54} r={4} fill={PANEL} />
    </Person>
  ),
  guitarBoi: (
    <Person x={112} y={168} shirt={PANEL}>
      <Path d="M4 -14L30 -32" />
      <Ellipse cy={-11} rx={12} ry={9} fill={ACCENT} />
      <Circle cy={-11} r={2.5} />
    </Person>
  ),
  centralMan: <Person x={180} y={146} shirt={WHITE} />,
  sausageGuy: (
    <Person x={248} y={168} shirt={ACCENT}>
      <Path d="M-8 -16L-40 -22" />
      <Rect x={-52} y={-26} width={14} height={7} rx={3.5} fill={PANEL} />
    </Person>
  ),
  dogWoman: (
    <Person x={300} y={180} shirt={PANEL}>
      <Path d="M22 0V-12H38L41 -22L51 -16L44 -10V0ZM22 -12L18 -18" fill={WHITE} />
    </Person>
  ),
};

export type Figure = keyof typeof FIGURES;

function Fading({ isShown, children }: { isShown: boolean; children: ReactNode }) {
  const duration = useReducedMotion() ? 0 : FADE_MS;
  const style = useAnimatedStyle(() => ({ opacity: withTiming(isShown ? 1 : 0, { duration }) }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, style]}>
      <Sheet viewBox={VIEW}>{children}</Sheet>
    </Animated.View>
  );
}

/** The more often the user comes by, the more company there is. */
export function CampfireScene({ figures }: { figures: readonly Figure[] }) {
  const isStill = useReducedMotion();
  return (
    <Box width="100%" overflow="hidden" style={{ aspectRatio: 360 / 200 }}>
      <Sheet viewBox={VIEW}>
        <Circle cx={278} cy={50} r={22} fill={ACCENT} />
        <Path d="M8 130L84 44L138 104L196 30L270 112L304 78L352 130Z" fill={PANEL} />
        <Rect x={8} y={130} width={344} height={64} rx={6} fill={WHITE} />
        <Path d="M160 186L200 176M160 176L200 186" />
      </Sheet>
      {Object.entries(FIGURES).map(([name, drawing]) => (
        <Fading key={name} isShown={figures.some((figure) => figure === name)}>
          {drawing}
        </Fading>
      ))}
      <Swaying y={-3} duration={450} isStill={isStill} style={StyleSheet.absoluteFill}>
        <Sheet viewBox={VIEW}>
          <Path
            d="M180 178C160 174 168 160 174 154L177 160L183 146C196 160 198 175 180 178Z"
            fill={ACCENT}
          />
        </Sheet>
      </Swaying>
      <Swaying x={28} duration={9000} isStill={isStill} style={StyleSheet.absoluteFill}>
        <Sheet viewBox={VIEW}>
          <Path d="M20 36A8 8 0 0 1 26 22A12 12 0 0 1 49 20A8 8 0 0 1 54 36Z" fill={WHITE} />
          <Path d="M216 30A7 7 0 0 1 221 17A11 11 0 0 1 242 16A7 7 0 0 1 246 30Z" fill={WHITE} />
        </Sheet>
      </Swaying>
    </Box>
  );
}
