import { memo } from 'react';
import { Box, Button, Card, CardText, CardTitle, Row } from '~/component-library';
import { submitFinancialImprovementSurvey } from '~/mutations/engagement/submitFinancialImprovementSurvey';
import {
  getFinancialImprovementSurveyCadence,
  type SurveySentiment,
  userSentimentSurveyPrompt,
} from '~/navigation/helpers/engagement/surveyAnswers';
import { trackFinancialImprovementSurveyAnswerSubmitted } from '~/navigation/helpers/engagement/trackFinancialImprovementSurveyAnswerSubmitted';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { dismissSurvey } from './surveyActions';
import {
  type SurveyViewer,
  useFinancialImprovementSurveyCard,
} from './useFinancialImprovementSurveyCard';

const ANSWERS = [
  ['disagree', 'Disagree'],
  ['neutral', 'Neutral'],
  ['agree', 'Agree'],
] as const;

async function answerSurvey(userSentiment: SurveySentiment, userAgeInDays: number): Promise<void> {
  const answer = { userSentiment, userAgeInDays, source: 'app' } as const;
  void openModal(Route.AppModal_FinancialImprovementSurveyFeedback, answer);
  trackFinancialImprovementSurveyAnswerSubmitted(answer);
  await submitFinancialImprovementSurvey({
    surveySentiment: userSentiment,
    source: answer.source,
    cadence: getFinancialImprovementSurveyCadence(userAgeInDays),
    question: userSentimentSurveyPrompt,
  }).catch((error: unknown) => logger.warn('A survey answer was not kept', { error }));
}

export const FinancialImprovementSurveyCard = memo(function FinancialImprovementSurveyCard({
  viewer,
}: {
  viewer: SurveyViewer;
}) {
  const { userAgeInDays, shouldShowSurvey } = useFinancialImprovementSurveyCard(viewer);
  const [, run] = useBusy();
  if (!shouldShowSurvey) return null;
  return (
    <Card
      mh={2}
      mb={3}
      title={
        <CardTitle
          title="Help Us Improve Velmor Money"
          rightContent="dismissable"
          onPress={() => dismissSurvey(userAgeInDays)}
        />
      }
      text={<CardText headline={userSentimentSurveyPrompt} />}
      slot={
        <Row ph={2} pb={3} gap={1}>
          {ANSWERS.map(([sentiment, label]) => (
            <Box key={sentiment} flexGrow={1}>
              <Button
                variant="secondary"
                size="medium"
                label={label}
                onPress={() => void run(() => answerSurvey(sentiment, userAgeInDays))}
              />
            </Box>
          ))}
        </Row>
      }
    />
  );
});
