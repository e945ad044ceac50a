/*
 * Moves a column of status lines up one by one and reports when the last has been shown. The step
 * counter drives everything: a timer raises it, the offset and the accessibility label follow from
 * it, and at the last step the final line is added. The lines run on time alone, not on real
 * progress: five steps and a final wait of 1500 ms each make about 9 seconds until onReachedEnd.
 */
import { useEffect, useState } from 'react';
import Animated, { useAnimatedStyle, withSpring } from 'react-native-reanimated';
import { Box, BoxGradient, Icon, Row, Text, useTheme } from '~/component-library';
import { useTimeout } from '~/utilities/react/useTimeout';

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
 * Used for the row height and for the scroll offset alike; if they differed, the lines would stop
 * out of place.
 */
const LINE_HEIGHT = 40;
const STEP_MS = 1500;
/** The last two lines are read together, then both make way for the final one. */
const LAST_STEP = LINES.length - 1;
const SPRING = { damping: 26, stiffness: 170, mass: 1 };
const PAGE = 'qz-color-surface-default';

/**
 * Limited to one line of text, since a wrapped one wouldn't fit the fixed row height.
 */
const Line = ({ text }: { text: string }) => (
  <Row height={LINE_HEIGHT} mh={3} gap={1.5} alignItems="center" justifyContent="center">
    <Icon name="check" color="qz-color-icon-semantic-success" />
    <Text.ParagraphLarge numberOfLines={1}>{text}</Text.ParagraphLarge>
  </Row>
);

export function CyclingSteps({ onReachedEnd }: { onReachedEnd: () => void }) {
  const { color } = useTheme();
  const [step, setStep] = useState(0);
  const isAtEnd = step === LAST_STEP;
  // Each step sets one timer for the next and clears it on cleanup, so an unmounted component gets
  // no further step. At the end no timer is set, which keeps step within LINES.
  useEffect(() => {
    if (isAtEnd) return undefined;
    const timer = setTimeout(() => setStep(step + 1), STEP_MS);
    return () => clearTimeout(timer);
  }, [step, isAtEnd]);
  // The null delay holds the callback back until the last step.
  useTimeout(onReachedEnd, isAtEnd ? STEP_MS : null);

  // Step 3 gives -120, which puts the fourth line at the top. Step 4 gives -160; the last step
  // skips one line and goes to -240, where only the final line is left.
  const offset = -LINE_HEIGHT * (isAtEnd ? LINES.length : step);
  const column = useAnimatedStyle(() => ({
    transform: [{ translateY: withSpring(offset, SPRING) }],
  }));

  return (
    <Box
      width="100%"
      height={160}
      overflow="hidden"
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={isAtEnd ? FINAL_LINE : LINES[step]}
    >
      <Animated.View style={column}>
        {[...LINES, ...(isAtEnd ? [FINAL_LINE] : [])].map((text) => (
          <Line key={text} text={text} />
        ))}
      </Animated.View>
      <BoxGradient
        position="absolute"
        left={0}
        right={0}
        bottom={0}
        height={80}
        colors={[color.fade(PAGE, 1), color(PAGE), color(PAGE)]}
      />
    </Box>
  );
}
