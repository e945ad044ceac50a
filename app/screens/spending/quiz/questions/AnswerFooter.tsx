/*
 * Displays the verdict on an answer, an explanation and a button to go on, in a panel laid over
 * the bottom of its parent. isCorrect picks one of two fixed looks, and the explanation and the
 * continue action come from the parent. A shared value drives the entrance, so the animation needs
 * no re-rendering.
 */
import { useEffect, type ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  Button,
  Icon,
  Row,
  Text,
  ThemeProvider,
  useReducedMotion,
} from '~/component-library';
import { useOnce } from '~/utilities/react/useOnce';

const RIGHT = {
  label: 'Good job!',
  icon: 'checkCircle',
  iconColor: 'qz-color-icon-semantic-success-bold',
  fill: 'qz-color-fill-semantic-success-subtle',
} as const;

const WRONG = {
  label: 'Almost!',
  icon: 'cancel',
  iconColor: 'qz-color-icon-semantic-metricWarning-bold',
  fill: 'qz-color-fill-semantic-metricWarning-subtle',
} as const;

const MEDIUM = 'qz-dimension-border-radius-medium';

// The "Continue" button uses the light theme even in dark mode, because the footer behind it is
// always light.
const LIGHT = { colorScheme: 'light' } as const;

/**
 * Takes a single string, so text with inserted values has to be joined first, for example in a
 * template literal.
 */
export const Demibold = ({ children }: { children: string }) => (
  <Text.Decoration weight="demibold">{children}</Text.Decoration>
);

interface Props {
  isCorrect: boolean;
  answerText: ReactNode;
  onContinue: () => void;
  /**
   * An absolutely positioned panel takes up no space in the layout, so this is how the parent can
   * learn its height.
   */
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Slides up from the bottom of a question. Shows whether the user's answer is right, and explains
 * the correct one.
 */
export function AnswerFooter({ isCorrect, answerText, onContinue, onLayout }: Props) {
  const look = isCorrect ? RIGHT : WRONG;
  // Starts 200 below the final place and reaches 0 in 300 ms. With reduced motion it starts at 0,
  // so the same animation runs from 0 to 0 and nothing moves. The initial value counts on the
  // first render only.
  const below = useSharedValue(useReducedMotion() ? 0 : 200);
  useEffect(() => below.set(withTiming(0, { duration: 300 })), [below]);
  const rising = useAnimatedStyle(() => ({ transform: [{ translateY: below.get() }] }));

  const once = useOnce();
  return (
    <BoxAnimated
      position="absolute"
      left={0}
      right={0}
      bottom={0}
      zIndex={1}
      backgroundColor={look.fill}
      borderRadius={{ topLeft: MEDIUM, topRight: MEDIUM }}
      style={rising}
      onLayout={onLayout}
    >
      <Box m={3} gap={1} accessible accessibilityRole="alert">
        <Row alignItems="center" gap={1}>
          <Icon name={look.icon} color={look.iconColor} />
          <Text.LabelLarge color="qz-color-text-alwaysDark">{look.label}</Text.LabelLarge>
        </Row>
        <Text.ParagraphRegular color="qz-color-text-alwaysDark">{answerText}</Text.ParagraphRegular>
      </Box>
      <ThemeProvider theme={LIGHT}>
        <Button mh={3} mb={6} label="Continue" onPress={() => once(onContinue)} />
      </ThemeProvider>
    </BoxAnimated>
  );
}
