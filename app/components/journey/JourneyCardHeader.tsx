/*
 * Draws the top of the card: the badge carousel and, below it, the level's title and description.
 * During a skip, the current texts fade out, the next level's texts take their place while
 * invisible, and then these fade in. The carousel gets its level and token directly and is not
 * part of this fade.
 */
import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Box, BoxAnimated, BoxGradient, Text, useTheme } from '~/component-library';
import { JourneyCardBadgeCarousel } from './JourneyCardBadgeCarousel';
import { useHeaderFadeMotion } from './motion';

interface Props {
  level: string;
  levelOrder: readonly string[];
  title: string | undefined;
  description: string | undefined;
  nextTitle: string | undefined;
  nextDescription: string | undefined;
  badgeTransitionToken?: number | undefined;
  onBadgeTransitionComplete?: (() => void) | undefined;
  isSkipping: boolean;
  /**
   * Reserves at least 40 px for the description, so that a short or absent one doesn't make the
   * header lower during the reveal.
   */
  isJourneyReveal?: boolean | undefined;
}

/** When the user skips a level, fades out its texts and fades in those of the next level. */
function useSkippingTransition(isSkipping: boolean) {
  const fade = useHeaderFadeMotion();
  const opacity = useSharedValue(1);
  const [isSwapped, setIsSwapped] = useState(false);
  // Resets during render rather than in an effect, so the render that ends the skip already uses
  // `title` again and not `nextTitle`, which by then may belong to a later level.
  if (isSwapped && !isSkipping) setIsSwapped(false);
  // True only for the first half of a skip. The swap makes it false while `isSkipping` is still
  // true, and this starts the fade-in.
  const isFadingOut = isSkipping && !isSwapped;

  useEffect(() => {
    opacity.set(withTiming(isFadingOut ? 0 : 1, fade));
    if (!isFadingOut) return undefined;
    // Waits as long as the fade-out takes, so the texts change at opacity 0. If the skip ends
    // earlier, the cleanup cancels the swap and the old texts fade back in.
    const timer = setTimeout(() => setIsSwapped(true), fade.duration);
    return () => clearTimeout(timer);
  }, [fade, isFadingOut, opacity]);

  return { isSwapped, style: useAnimatedStyle(() => ({ opacity: opacity.get() })) };
}

export function JourneyCardHeader(props: Props) {
  const { color } = useTheme();
  const { isSwapped, style } = useSkippingTransition(props.isSkipping);
  return (
    <BoxGradient
      width="100%"
      pb={2}
      colors={['#81ACFF', color('qz-color-fill-default')]}
      locations={[0, 0.62]}
    >
      <JourneyCardBadgeCarousel
        currentLevel={props.level}
        levelOrder={props.levelOrder}
        transitionToken={props.badgeTransitionToken}
        onTokenTransitionComplete={props.onBadgeTransitionComplete}
      />
      <Box ph={3} pt={1.5}>
        <Text.Tracked align="center" color="qz-color-text-subtle" mb={1.5}>
          Your Journey
        </Text.Tracked>
        <BoxAnimated style={style}>
          <Text.HeadingRegular align="center" accessibilityRole="header">
            {isSwapped ? props.nextTitle : props.title}
          </Text.HeadingRegular>
          <Box minHeight={props.isJourneyReveal ? 40 : undefined}>
            <Text.ParagraphRegular align="center" color="qz-color-text-subtle">
              {isSwapped ? props.nextDescription : props.description}
            </Text.ParagraphRegular>
          </Box>
        </BoxAnimated>
      </Box>
    </BoxGradient>
  );
}
