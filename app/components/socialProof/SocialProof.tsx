/*
 * Slides a card with one proof at a time in and out at the bottom of the screen. `useTurns` sets
 * the rhythm: it calls `leave` to push the card down and, once that slide is over, `enter` to
 * switch to the next proof and bring the card back. With reduced motion no turns happen, and the
 * card stays in place with one proof.
 */
import { useMemo, useState, type ReactNode } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  Box,
  IconContained,
  Row,
  SafeAreaBox,
  Text,
  useMediaQueries,
  useReducedMotion,
  type ColorName,
  type IconName,
} from '~/component-library';
import { shuffle } from '~/utilities/values/shuffle';
import { SLIDE_MS, useTurns } from './useTurns';

export interface Proof {
  text?: ReactNode;
  /** Shown if there is no `text`. */
  component?: ReactNode;
  icon?: IconName;
  iconColor?: ColorName;
  /**
   * The fallback for `iconColor`. It does not color the text.
   */
  color?: ColorName;
}

interface Props {
  proofs: readonly Proof[];
  proofTextColor?: ColorName;
  customProofBackgroundColor?: ColorName;
}

const SLIDE = { duration: SLIDE_MS };
/**
 * The distance in px by which the card moves down. The container clips what leaves it.
 */
const OUT_OF_VIEW = 200;
const EDGES = ['bottom'] as const;
const CORNERS = { borderRadius: 12 };

/**
 * A card at the bottom of the screen with reviews or savings of other users. It shows one text at a
 * time, in random order.
 */
export function SocialProof({
  proofs,
  proofTextColor = 'qz-color-text-subtle',
  customProofBackgroundColor = 'qz-color-fill-default',
}: Props) {
  // A new `proofs` array causes a new shuffle, which can swap the visible text at once, so callers
  // should keep the same array between renders.
  const shuffled = useMemo(() => shuffle(proofs), [proofs]);
  const [turn, setTurn] = useState(0);
  const isStill = useReducedMotion();
  const isNarrow = useMediaQueries().mediaWidth === 'small';
  // 1 means out of view and 0 in place. The card starts hidden and first slides in with the first
  // `enter`.
  const slide = useSharedValue(1);

  useTurns({
    leave: () => slide.set(withTiming(1, SLIDE)),
    enter() {
      // Runs while the card is out of view, so the user does not see the text change.
      setTurn((shown) => shown + 1);
      slide.set(withTiming(0, SLIDE));
    },
  });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateY: isStill ? 0 : slide.get() * OUT_OF_VIEW }],
  }));
  // `turn` grows without limit, and the remainder wraps it: with 3 proofs, turn 4 shows index 1.
  // An empty list gives undefined, hence the `proof?.` below.
  const proof = shuffled[turn % shuffled.length];
  const Line = isNarrow ? Text.CaptionRegular : Text.ParagraphRegular;

  return (
    <SafeAreaBox edges={EDGES} pt={1} pb={2} zIndex={1} overflow="hidden">
      <Animated.View style={style}>
        <Row
          alignItems="center"
          gap={2}
          p={2}
          mh={isNarrow ? 3 : 4}
          shadow="shadow08"
          backgroundColor={customProofBackgroundColor}
          style={CORNERS}
        >
          {proof?.icon && (
            <IconContained name={proof.icon} color={proof.iconColor ?? proof.color} />
          )}
          <Box flex={1}>
            {proof?.text ? (
              <Line color={proofTextColor} numberOfLines={2}>
                {proof.text}
              </Line>
            ) : (
              proof?.component
            )}
          </Box>
        </Row>
      </Animated.View>
    </SafeAreaBox>
  );
}
