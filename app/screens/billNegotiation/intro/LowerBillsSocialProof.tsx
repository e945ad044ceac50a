/*
 * Shows one social proof line at a time on a card that slides up into view and down out of it. The
 * turns hook decides when to enter and leave, a shared value carries the card's vertical offset,
 * and each entry picks a new line and emoji.
 */
import { useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { Box, Card, EmojiIcon, Row, Text, useReducedMotion } from '~/component-library';
import { getProofs } from '~/components/socialProof/getProofs';
import { SLIDE_MS, useTurns } from '~/components/socialProof/useTurns';
import { shuffle } from '~/utilities/values/shuffle';

const EMOJIS = ['tada', 'dollar', 'moneybag', 'money_mouth_face'];
/**
 * Must exceed the height of the card, whose row is at least 96 high, so that the clipping box
 * hides it completely.
 */
const OUT_OF_VIEW = 200;

const pickProof = () => ({ ...shuffle(getProofs().lower)[0], emoji: shuffle(EMOJIS)[0] });

export function LowerBillsSocialProof() {
  const [line, setLine] = useState(pickProof);
  const isStill = useReducedMotion();
  const offset = useSharedValue(OUT_OF_VIEW);

  // The text changes as the card starts to enter, so leaving keeps the old line. Damping of 1
  // leaves without a bounce, while 0.8 lets the card overshoot slightly on arrival.
  useTurns({
    leave: () => offset.set(withSpring(OUT_OF_VIEW, { duration: SLIDE_MS, dampingRatio: 1 })),
    enter() {
      setLine(pickProof());
      offset.set(withSpring(0, { duration: SLIDE_MS, dampingRatio: 0.8 }));
    },
  });
  // With reduced motion the card stays in place, and only its text changes.
  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: isStill ? 0 : offset.get() }],
  }));

  return (
    <Box overflow="hidden">
      <Animated.View style={style}>
        <Card variant="secondary">
          {/* High enough for the longest text, so that the button above does not move. */}
          <Row ph={2} minHeight={96} gap={2} alignItems="center">
            <Box
              width={48}
              height={48}
              alignItems="center"
              justifyContent="center"
              color="qz-color-fill-iconContainer"
              borderRadius="qz-dimension-border-radius-round"
            >
              <EmojiIcon emoji={line.emoji} size={32} />
            </Box>
            <Box flex={1}>
              <Text.ParagraphRegular>{line.text}</Text.ParagraphRegular>
            </Box>
          </Row>
        </Card>
      </Animated.View>
    </Box>
  );
}
