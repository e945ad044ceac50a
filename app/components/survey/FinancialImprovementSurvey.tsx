/*
 * Asks the survey question and offers three answer buttons. A press opens the feedback sheet,
 * reports the answer to analytics and then sends it to the server, in that order. The parent
 * supplies the user's age, which selects the cadence stored with the answer, and the function that
 * opens the sheet.
 */
import { Box, Button, CardText, Row } from '~/component-library';
import { submitFinancialImprovementSurvey } from '~/mutations/feedback/submitFinancialImprovementSurvey';
import {
  getFinancialImprovementSurveyCadence,
  type SurveySentiment,
  userSentimentSurveyPrompt,
} from '~/models/survey/surveyAnswers';
import { trackFinancialImprovementSurveyAnswerSubmitted } from '~/analytics/trackFinancialImprovementSurveyAnswerSubmitted';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';

interface Props {
  userAgeInDays: number;
  openSurveyFeedbackSheet: (userSentiment: SurveySentiment) => void;
}

/**
 * Each pair holds the sentiment that is submitted and the label that is shown. The buttons appear
 * in this order.
 */
const ANSWERS = [
  ['disagree', 'Disagree'],
  ['neutral', 'Neutral'],
  ['agree', 'Agree'],
] as const;

const FinancialImprovementSurveyButton = ({
  buttonText,
  onPress,
}: {
  buttonText: string;
  onPress: () => void;
}) => (
  <Box flexGrow={1}>
    <Button variant="secondary" size="medium" label={buttonText} onPress={onPress} />
  </Box>
);

export function FinancialImprovementSurvey({ userAgeInDays, openSurveyFeedbackSheet }: Props) {
  // Only the function that runs a task is used here. The busy state in the first position is
  // skipped, so the buttons don't change while an answer is being sent.
  const [, run] = useBusy();

  // The sheet opens before the request starts, so the user doesn't wait for the network. A failed
  // request is caught and logged as a warning: the promise still resolves, and the sheet is not
  // affected.
  async function answer(userSentiment: SurveySentiment): Promise<void> {
    openSurveyFeedbackSheet(userSentiment);
    trackFinancialImprovementSurveyAnswerSubmitted({ userSentiment, userAgeInDays, source: 'app' });
    await submitFinancialImprovementSurvey({
      surveySentiment: userSentiment,
      source: 'app',
      cadence: getFinancialImprovementSurveyCadence(userAgeInDays),
      question: userSentimentSurveyPrompt,
    }).catch((error: unknown) => logger.warn('A survey answer was not kept', { error }));
  }

  return (
    <>
      <CardText headline={userSentimentSurveyPrompt} />
      <Row ph={2} pb={3} gap={1}>
        {ANSWERS.map(([sentiment, label]) => (
          <FinancialImprovementSurveyButton
            key={sentiment}
            buttonText={label}
            onPress={() => void run(() => answer(sentiment))}
          />
        ))}
      </Row>
    </>
  );
}
