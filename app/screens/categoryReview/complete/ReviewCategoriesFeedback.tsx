/*
 * Asks for an opinion on the review in a card that slides up, thanks the user and offers a way to
 * leave a suggestion. The first choice starts a timed change from the question to the thanks. "No
 * thanks" slides the card down again and then calls onGone, upon which the parent removes it.
 * Animations and state changes run on separate timers, so their durations have to match.
 */
import { useEffect, useState } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, BoxAnimated, Button, Card, Link, Pictogram, Row, Text } from '~/component-library';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { dismiss } from '~/state/dismissibles/dismiss';
import { runLater } from '~/utilities/timing/runLater';
import { ChoiceTile } from '../ChoiceTile';
import { ThumbAgree, ThumbDisagree } from './pictures';

/**
 * Distance in px at which the card starts and ends. It is also the divisor for the opacity: at 300
 * the card is invisible, at 150 half visible and at 0 opaque.
 */
const BELOW = 300;
const SLIDE = { duration: 500, easing: Easing.out(Easing.quad) };
/**
 * Used twice: as the wait before the card slides in, and as the time from the first choice to the
 * thanks.
 */
const WAIT_MS = 1000;

const THUMBS = [
  { value: 'liked', caption: 'Loved it!', label: 'Thumbs Up', picture: <ThumbAgree /> },
  {
    value: 'disliked',
    caption: 'Didn’t care for it',
    label: 'Thumbs Down',
    picture: <ThumbDisagree />,
  },
];

export function ReviewCategoriesFeedback({ onGone }: { onGone: () => void }) {
  const [choice, setChoice] = useState<string | null>(null);
  const [isThanked, setIsThanked] = useState(false);
  const drop = useSharedValue(BELOW);
  const questionOpacity = useSharedValue(1);
  const cardStyle = useAnimatedStyle(() => ({
    opacity: 1 - drop.get() / BELOW,
    transform: [{ translateY: drop.get() }],
  }));
  const questionStyle = useAnimatedStyle(() => ({ opacity: questionOpacity.get() }));

  useEffect(() => {
    // Recorded as soon as the question is mounted, not when it is answered, so a user who ignores
    // it is not asked again.
    dismiss('reviewedCategories');
    drop.set(withDelay(WAIT_MS, withTiming(0, SLIDE)));
  }, [drop]);

  const choose = (value: string) => {
    trackEvent('Category Review Feedback Submitted', { choice: value });
    setChoice(value);
    // Here choice still has the value from before this press, so it is null only the first time. A
    // later press is tracked and moves the highlight, but does not start the timers again.
    if (choice) return;
    // The 700 ms delay and the default 300 ms of withTiming add up to WAIT_MS, so the question has
    // just faded out when the thanks replace it.
    questionOpacity.set(withDelay(700, withTiming(0)));
    runLater(() => setIsThanked(true), WAIT_MS);
  };
  const slideAway = () => {
    drop.set(withTiming(BELOW, SLIDE));
    // Waits for the slide to finish. Calling onGone at once would remove the card before it moved.
    runLater(onGone, SLIDE.duration);
  };

  return (
    <BoxAnimated style={cardStyle}>
      <Card variant="emphasized">
        <Box minHeight={206} p={2} justifyContent="center">
          {isThanked ? (
            <Box gap={2}>
              <Text.HeadingXXSmall align="center" accessibilityRole="header">
                Thanks for your feedback!
              </Text.HeadingXXSmall>
              <Button
                label="Leave a Suggestion"
                onPress={() => void openModal(Route.AppModal_CannyScreen)}
              />
              <Box alignItems="center">
                <Link label="No thanks" onPress={slideAway} />
              </Box>
            </Box>
          ) : (
            <BoxAnimated gap={2} style={questionStyle}>
              <Text.HeadingXXSmall align="center" accessibilityRole="header">
                What did you think?
              </Text.HeadingXXSmall>
              <Row gap={2} justifyContent="center">
                {THUMBS.map(({ value, caption, label, picture }) => (
                  <ChoiceTile
                    key={value}
                    caption={caption}
                    width={128}
                    isSelected={choice === value}
                    onPress={() => choose(value)}
                  >
                    <Pictogram size={80} accessibilityLabel={label} isCustomPicto={picture} />
                  </ChoiceTile>
                ))}
              </Row>
            </BoxAnimated>
          )}
        </Box>
      </Card>
    </BoxAnimated>
  );
}
