/*
 * Covers the review with a blurred overlay that explains the two swipe directions, each next to a
 * small card that swings that way. The swinging runs on its own in each ArrowCard. The button
 * fades the whole overlay out and only then calls dismissIntro, so the parent must keep the
 * overlay mounted until that call.
 */
import { BlurView } from 'expo-blur';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import {
  Box,
  BoxAnimated,
  Button,
  GradientFillAlwaysSunbeam,
  Icon,
  Row,
  Text,
  useReducedMotion,
  useTheme,
} from '~/component-library';
import { useOnce } from '~/utilities/react/useOnce';
import { runLater } from '~/utilities/timing/runLater';

/**
 * Used for both the animation and the delayed dismissIntro, so that the two end together.
 */
const FADE_MS = 300;
const SWING = { duration: 500 };
const REST_MS = 1000;
/**
 * Spread into the gradient and the card in front of it, which keeps both the same size and shape.
 */
const CARD = { width: 63, height: 78, borderRadius: 'qz-dimension-border-radius-medium' } as const;

/**
 * One shared value from 0 to 1 drives the shift and the tilt. The sign mirrors them, so both
 * directions use the same code.
 */
function ArrowCard({ direction }: { direction: 'right' | 'left' }) {
  const sign = direction === 'right' ? 1 : -1;
  const isStill = useReducedMotion();
  const swing = useSharedValue(0);
  useEffect(() => {
    // With reduced motion, swing stays at 0 and the card rests upright.
    if (isStill) return;
    // One round takes 3000 ms: 500 out, 1000 at rest, 500 back and 1000 at the start. The last
    // step animates from 0 to 0 and so only serves as a pause. The -1 repeats the round without
    // end.
    swing.set(
      withRepeat(
        withSequence(
          withTiming(1, SWING),
          withDelay(REST_MS, withTiming(0, SWING)),
          withTiming(0, { duration: REST_MS }),
        ),
        -1,
      ),
    );
  }, [isStill, swing]);
  // At full swing, the right card is 20 px to the right and tilted by 10 degrees, and the left
  // card has -20 and -10.
  const style = useAnimatedStyle(() => ({
    transform: [
      { translateX: sign * 20 * swing.get() },
      { rotate: `${sign * 10 * swing.get()}deg` },
    ],
  }));

  return (
    <Box mh={2} width={CARD.width} height={CARD.height}>
      <GradientFillAlwaysSunbeam {...CARD} />
      <BoxAnimated
        {...CARD}
        position="absolute"
        bottom={4}
        left={sign * 10}
        shadow="shadow06"
        alignItems="center"
        justifyContent="center"
        backgroundColor="qz-color-surface-default"
        style={style}
      >
        <Icon name={direction === 'right' ? 'arrowForward' : 'arrowBack'} />
      </BoxAnimated>
    </Box>
  );
}

export function ReviewCategoriesIntro({ dismissIntro }: { dismissIntro: () => void }) {
  const { colorScheme, color } = useTheme();
  // The button stays on screen during the fade, so a second press could otherwise schedule
  // dismissIntro again.
  const once = useOnce();
  const opacity = useSharedValue(1);
  const style = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const fadeOut = () => {
    opacity.set(withTiming(0, { duration: FADE_MS }));
    runLater(dismissIntro, FADE_MS);
  };

  return (
    <BoxAnimated zIndex={10} style={[StyleSheet.absoluteFill, style]}>
      <BlurView style={StyleSheet.absoluteFill} tint={colorScheme} intensity={80} />
      {/* Keeps the text readable over the card, also on phones that do not support blurring. */}
      <Box
        flex={1}
        ph={4}
        gap={8}
        justifyContent="center"
        style={{ backgroundColor: color.fade('qz-color-surface-subtle', 0.25) }}
      >
        <Text.ParagraphLarge align="center" weight="medium">
          We’re going to show you a card for each of your latest transactions
        </Text.ParagraphLarge>
        <Row alignItems="center" justifyContent="space-between">
          <Text.ParagraphLarge>{'\nSwipe right to\nconfirm the category\n'}</Text.ParagraphLarge>
          <ArrowCard direction="right" />
        </Row>
        <Row alignItems="center" justifyContent="space-between">
          <ArrowCard direction="left" />
          <Text.ParagraphLarge align="right">
            {'\nSwipe left to change\nthe category\n'}
          </Text.ParagraphLarge>
        </Row>
        <Button label="Got it!" onPress={() => once(fadeOut)} />
      </Box>
    </BoxAnimated>
  );
}
