/*
 * Asks how likely the user is to recommend the app, on a scale from 0 to 10. The chosen score
 * lives in `NpsQuantitativeInput`, while `ScoreSelector` only displays it and reports presses.
 * "Continue" passes the score on, whereas "Ask me later" and the close button both end the survey
 * through `onDone` without a score.
 */
import { useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import {
  Box,
  Button,
  CloseButton_Deprecated,
  Link,
  Pressable,
  Row,
  Text,
  Toast,
} from '~/component-library';
import { useAppName } from '~/config/useAppName';
import { useOnce } from '~/utilities/react/useOnce';
import { HeartPicture } from '../pictures';

/**
 * Splits the 11 scores into rows of 5 and 6. The first score of a row also serves as its React
 * key, so rows must not start with the same number.
 */
const ROWS = [
  [0, 1, 2, 3, 4],
  [5, 6, 7, 8, 9, 10],
];

/**
 * Holds no state of its own. The radio roles and `aria-checked` tell screen readers what the
 * colours show to others.
 */
const ScoreSelector = ({
  selectedScore,
  onSelectScore,
}: {
  /**
   * Null means that nothing is chosen yet. The strict comparison keeps it apart from 0, so no
   * circle is marked at the start.
   */
  selectedScore: number | null;
  onSelectScore: (score: number) => void;
}) => (
  <Box gap={1} accessibilityRole="radiogroup" accessibilityLabel="Score">
    {ROWS.map((scores) => (
      <Row key={scores[0]} gap={0.5} justifyContent="center">
        {scores.map((score) => (
          <Pressable
            key={score}
            accessibilityRole="radio"
            aria-checked={score === selectedScore}
            onPress={() => onSelectScore(score)}
          >
            <Box
              width={48}
              height={48}
              alignItems="center"
              justifyContent="center"
              borderRadius="qz-dimension-border-radius-round"
              backgroundColor={
                score === selectedScore ? 'qz-color-fill-bold' : 'qz-color-fill-accent'
              }
            >
              <Text.HeadingXXSmall
                color={score === selectedScore ? 'qz-color-text-inverse' : 'qz-color-text-default'}
              >
                {score}
              </Text.HeadingXXSmall>
            </Box>
          </Pressable>
        ))}
      </Row>
    ))}
  </Box>
);

export function NpsQuantitativeInput({
  onContinue,
  onDone,
}: {
  /**
   * Called only with a chosen score, which may be 0.
   */
  onContinue: (score: number) => void;
  onDone: () => void;
}) {
  const appName = useAppName();
  // Guards "Ask me later" against repeated presses, which would track the event, show the toast
  // and call `onDone` again.
  const once = useOnce();
  // Starts as null rather than 0, because 0 is a real answer. For the same reason, the button
  // below compares with null instead of testing for a truthy score.
  const [score, setScore] = useState<number | null>(null);
  // Tracks the choice and confirms it with a toast before closing. The close button calls `onDone`
  // directly, so it leaves neither an event nor a toast.
  const postpone = () => {
    trackEvent('NPS Ask Me Later Clicked');
    Toast.show({
      variant: 'success',
      description:
        'Thanks for letting us know, we will be sure to wait before showing this survey again.',
    });
    onDone();
  };
  return (
    <Box ph={3} pb={3} gap={2}>
      <Box alignItems="center">
        <HeartPicture />
      </Box>
      <Text.LabelLarge
        align="center"
        weight="demibold"
        accessibilityRole="header"
      >{`How likely are you to recommend ${appName} to a friend?`}</Text.LabelLarge>
      <ScoreSelector selectedScore={score} onSelectScore={setScore} />
      <Row justifyContent="space-between">
        <Text.CaptionRegular color="qz-color-text-subtle">0 – Not Likely</Text.CaptionRegular>
        <Text.CaptionRegular color="qz-color-text-subtle">
          10 – Extremely Likely
        </Text.CaptionRegular>
      </Row>
      <Button
        label="Continue"
        variant="secondary"
        isDisabled={score === null}
        onPress={() => score !== null && onContinue(score)}
      />
      <Box alignItems="center">
        <Link label="Ask me later" onPress={() => once(postpone)} />
      </Box>
      <Box position="absolute" top={0} right={8}>
        <CloseButton_Deprecated onPress={onDone} />
      </Box>
    </Box>
  );
}
