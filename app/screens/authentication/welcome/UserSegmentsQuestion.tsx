/*
 * Draws one question with its picture, an explanatory banner and two answer buttons. There is no
 * separate Continue button: pressing an answer stores it and moves on at once.
 */
import { BannerInline, Box, Button, Text } from '~/component-library';
import { setUserSegmentAnswer } from '~/state/stores/userSegment/setUserSegmentAnswer';
import { AuthenticationPage } from '../parts/AuthenticationPage';
import { SEGMENT_PICTURES } from './questionPictures';
import type { UserSegmentQuestion } from './USER_SEGMENT_QUESTIONS';

interface Props {
  values: UserSegmentQuestion;
  onContinue: (choice: { answer: boolean | string }) => void;
}

export function UserSegmentsQuestion({ values, onContinue }: Props) {
  // The capital letter matters, because JSX treats a lowercase tag as a built-in element and not
  // as this variable.
  const Picture = SEGMENT_PICTURES[values.imagePath];
  // Takes the value first and returns the press handler, so each button is bound to its own
  // answer.
  const answer = (value: boolean | string) => () => {
    // The cast is safe, because each question defines an attribute together with its valid values.
    setUserSegmentAnswer(values.userAttribute, value as never);
    // Runs after the answer is stored, so whatever `onContinue` opens can already read it.
    onContinue({ answer: value });
  };
  return (
    <AuthenticationPage
      isCentred
      footer={
        <>
          {[values.answerValue1, values.answerValue2].map(({ text, value }) => (
            <Button
              key={text}
              width="full-width"
              variant="secondary"
              label={text}
              onPress={answer(value)}
            />
          ))}
        </>
      }
    >
      <Picture />
      <Box mt={3} gap={3} width="100%">
        <Text.HeadingRegular align="left" accessibilityRole="header">
          {values.text}
        </Text.HeadingRegular>
        <BannerInline variant="informational" body={values.banner} />
      </Box>
    </AuthenticationPage>
  );
}
