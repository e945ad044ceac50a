/*
 * Moves a column of text lines up through a small window, one line per step, and ends with a
 * single closing line. The `step` state drives everything: a timer raises it, and the spring
 * targets are computed from it on each render. After the closing line has been shown for one more
 * step, the component hides it, tells the caller and keeps its empty space in the layout.
 */
import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { Box, BoxGradient, Icon, Row, Text, useTheme } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';

/**
 * Each text is also a React key, so two equal lines would clash. The list sets the running time: 6
 * lines take 5 steps of 1500 ms plus a last wait of 1500 ms, which is 9000 ms.
 */
const LINES = [
  'Accounts linked',
  'Finding potential savings...',
  'Detecting recurring bills...',
  'Calculating spending habits...',
  'Analyzing transactions...',
  'Optimizing data...',
];
const FINAL_LINE = 'Account scan complete!';

/**
 * The window height of 160, the column margin of 10 and the closing line's 130 and -100 are fitted
 * to this height by hand.
 */
const LINE_HEIGHT = 40;
const STEP_MS = 1500;
/** In this step, all `LINES` move out of sight, and `FINAL_LINE` appears. */
const LAST_STEP = LINES.length - 1;
/**
 * A damping of 26 is about critical for this stiffness (2 * sqrt(170) = 26.1), so the lines settle
 * with hardly any bounce.
 */
const SPRING = { damping: 26, stiffness: 170, mass: 1 };
const QUICK_SPRING = { damping: 44, stiffness: 480, mass: 1 };
const PAGE = 'qz-color-surface-default';
const BAND = { position: 'absolute', left: 0, right: 0 } as const;

const Line = ({ text }: { text: string }) => (
  <Row height={LINE_HEIGHT} mh={3} gap={1.5} alignItems="center" justifyContent="center">
    <Icon name="check" color="qz-color-icon-semantic-success" />
    <Text.ParagraphLarge numberOfLines={1}>{text}</Text.ParagraphLarge>
  </Row>
);

/**
 * Shows the finished steps one after another. Timers control the pace, because the animations take
 * no time with reduced motion.
 */
export function CyclingSteps({ onReachedEnd }: { onReachedEnd: () => void }) {
  const { color } = useTheme();
  const [step, setStep] = useState(0);
  const [isOver, setIsOver] = useState(false);
  const isAtEnd = step === LAST_STEP;
  useEffect(() => {
    // Without this stop, `step` would run past the end of `LINES`.
    if (isAtEnd) return undefined;
    const timer = setTimeout(() => setStep(step + 1), STEP_MS);
    return () => clearTimeout(timer);
  }, [step, isAtEnd]);
  // The delay is null until the last step, so the closing line gets its full 1500 ms.
  useTimeout(
    () => {
      setIsOver(true);
      onReachedEnd();
    },
    isAtEnd ? STEP_MS : null,
  );

  // At step 2, the column moves by -80, which puts `LINES[3]` at 10 + 120 - 80 = 50, the middle of
  // the window. At the end it moves by -280, so the last line stops at -70, above the window.
  const offset = -LINE_HEIGHT * (isAtEnd ? LINES.length + 1 : step);
  const column = useAnimatedStyle(() => ({
    transform: [{ translateY: withSpring(offset, SPRING) }],
  }));
  const finalLine = useAnimatedStyle(() => ({
    opacity: withSpring(isAtEnd && !isOver ? 1 : 0, SPRING),
    transform: [{ translateY: withSpring(isAtEnd ? -100 : 0, SPRING) }],
  }));
  // The closing line comes to rest at 130 - 100 = 30, under this 60 px band, so the band has to
  // vanish quickly.
  const topFade = useAnimatedStyle(() => ({ opacity: withSpring(isAtEnd ? 0 : 1, QUICK_SPRING) }));

  return (
    <Box
      width="100%"
      height={160}
      overflow="hidden"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={isAtEnd ? FINAL_LINE : LINES[step]}
      aria-hidden={isOver}
    >
      <Animated.View style={[{ marginTop: 10 }, column]}>
        {LINES.map((text) => (
          <Line key={text} text={text} />
        ))}
      </Animated.View>
      <Animated.View style={[BAND, { top: 130 }, finalLine]}>
        <Line text={FINAL_LINE} />
      </Animated.View>
      <Animated.View style={[BAND, { top: 0 }, topFade]}>
        <BoxGradient
          height={60}
          locations={[0, 0.3, 1]}
          colors={[color(PAGE), color(PAGE), color.fade(PAGE, 1)]}
        />
      </Animated.View>
      <BoxGradient
        {...BAND}
        bottom={0}
        height={80}
        colors={[color.fade(PAGE, 1), color(PAGE), color(PAGE)]}
      />
    </Box>
  );
}
