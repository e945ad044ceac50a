/*
 * Places the badge of each level on a large circle and turns the circle by animating `front`, the
 * index of the badge in the center. All badges read this one shared value, so they move together.
 * A higher `transitionToken` moves `front` one badge ahead and reports back after the animation's
 * duration; when `currentLevel` then follows, the badge is already in place.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { Box, BoxAnimated } from '~/component-library';
import { BADGE_H, LevelBadge } from './LevelBadge';
import { useJourneyCardSkipBodyMotion } from './motion';

const ARC_RADIUS_PX = 585;
/**
 * Neighbors sit about 585 × sin 18° ≈ 181 px to the side and 585 × (1 − cos 18°) ≈ 29 px lower.
 */
const ARC_STEP_DEG = 18;
const OP_OFFSET_KEYS = [-2, -1, 0, 1, 2];
/**
 * Opacity by distance from the center: 0.3 for a direct neighbor, 0.65 halfway to it, and 0 from
 * two badges on, where clamping holds it.
 */
const OP_VALUES = [0, 0.3, 1, 0.3, 0];

function BadgeOnArc({
  level,
  index,
  front,
}: {
  level: string;
  index: number;
  front: SharedValue<number>;
}) {
  const style = useAnimatedStyle(() => {
    const offset = index - front.get();
    const angle = (offset * ARC_STEP_DEG * Math.PI) / 180;
    return {
      opacity: interpolate(offset, OP_OFFSET_KEYS, OP_VALUES, 'clamp'),
      transform: [
        { translateX: ARC_RADIUS_PX * Math.sin(angle) },
        { translateY: ARC_RADIUS_PX * (1 - Math.cos(angle)) },
        { rotate: `${angle}rad` },
      ],
    };
  });
  return (
    <BoxAnimated position="absolute" top={24} style={style}>
      <LevelBadge level={level} />
    </BoxAnimated>
  );
}

interface Props {
  currentLevel: string;
  levelOrder: readonly string[];
  /** Increase this number to show the next badge before `currentLevel` changes. */
  transitionToken?: number | undefined;
  onTokenTransitionComplete?: (() => void) | undefined;
}

/** The badges of all levels on an arc, which turns to put the current badge in the center. */
export function JourneyCardBadgeCarousel({
  currentLevel,
  levelOrder,
  transitionToken = 0,
  onTokenTransitionComplete,
}: Props) {
  const motion = useJourneyCardSkipBodyMotion();
  const [settled, setSettled] = useState({ level: currentLevel, token: 0 });
  // Marks the token as used when the level changes. Otherwise the token that already showed the
  // badge would push `front` one badge too far.
  if (settled.level !== currentLevel) setSettled({ level: currentLevel, token: transitionToken });
  const isAhead = settled.level === currentLevel && transitionToken > settled.token;
  // With the level at index 0, raising the token from 0 to 1 gives 1. Once the level at index 1
  // arrives, the result is still 1, so nothing moves. An unknown level counts as index 0.
  const target = Math.max(0, levelOrder.indexOf(currentLevel)) + Number(isAhead);
  const front = useSharedValue(target);
  // Lets the timer call the latest callback without making it a dependency that would restart the
  // animation.
  const complete = useEffectEvent(() => onTokenTransitionComplete?.());

  useEffect(() => {
    front.set(withTiming(target, motion));
    if (!isAhead) return undefined;
    const timer = setTimeout(complete, motion.duration);
    return () => clearTimeout(timer);
  }, [front, isAhead, motion, target]);

  return (
    <Box height={BADGE_H + 24} alignItems="center" importantForAccessibility="no-hide-descendants">
      {levelOrder.map((level, index) => (
        <BadgeOnArc key={level} level={level} index={index} front={front} />
      ))}
    </Box>
  );
}
