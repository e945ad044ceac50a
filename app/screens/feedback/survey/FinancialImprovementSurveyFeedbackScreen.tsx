/*
 * Asks for a free-text comment after the user has given a sentiment, and ends the survey in one of
 * three ways: a comment is saved, the user declines, or the screen is left. A single ref records
 * whether an ending was already handled, so that the unmount cleanup doesn't report a second one.
 * A saved comment leads to the confirmation screen, which closes this one later.
 */
import { useEffect, useRef } from 'react';
import { Box, Button, Input, Link, Text, useForm } from '~/component-library';
import { closeSurveyWindows } from '~/components/survey/closeSurveyWindows';
import {
  trackFinancialImprovementSurveyDismissed,
  trackFinancialImprovementSurveyFreeResponseSubmitted,
} from '~/components/survey/trackSurvey';
import { submitFinancialImprovementSurvey } from '~/mutations/feedback/submitFinancialImprovementSurvey';
import {
  getFinancialImprovementSurveyCadence,
  type SurveySentiment,
} from '~/models/survey/surveyAnswers';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { sendOrAlert } from '../sendOrAlert';

interface Props {
  userAgeInDays: number;
  userSentiment: SurveySentiment;
  source: 'app' | 'email';
  onRequestClose: () => void;
}

export function FinancialImprovementSurveyFeedbackScreen({
  userAgeInDays,
  userSentiment,
  source,
  onRequestClose,
}: Props) {
  // A ref, not state: the unmount cleanup and the async submit must read the current value, not
  // the one captured by their render.
  const isUnanswered = useRef(true);
  // The user has already answered the first question, so leaving without a comment still completes
  // the survey.
  useEffect(
    () => () => {
      if (isUnanswered.current) closeSurveyWindows(userAgeInDays, 'completed');
    },
    [userAgeInDays],
  );

  const { formProps, values, handleSubmit, isSubmitting } = useForm({
    inputs: { userFeedback: Input.Text.config() },
    async onSubmit({ userFeedback }) {
      // After a saved answer or a refusal, another submit sends nothing.
      if (!isUnanswered.current) return;
      const cadence = getFinancialImprovementSurveyCadence(userAgeInDays);
      const input = {
        surveySentiment: userSentiment,
        surveyFeedback: userFeedback,
        source,
        cadence,
      };
      // On failure sendOrAlert has already reported the error. The ref stays true, so the user can
      // submit again, and leaving still counts as completed.
      if (
        !(await sendOrAlert(
          'submitFinancialImprovementSurvey',
          input,
          submitFinancialImprovementSurvey,
        ))
      )
        return;
      // Set only once the answer is saved, and before the windows close, so that the cleanup finds
      // nothing left to do.
      isUnanswered.current = false;
      trackFinancialImprovementSurveyFreeResponseSubmitted({
        userAgeInDays,
        userSentiment,
        userFeedback,
        source,
      });
      // This screen stays open underneath: its own close callback goes to the confirmation screen,
      // which calls it when the user leaves.
      void openModal(Route.AppModal_FinancialImprovementSurveyConfirmation, {
        onCloseConfirmationScreen: onRequestClose,
      });
      closeSurveyWindows(userAgeInDays, 'completed');
    },
  });
  const decline = () => {
    if (isUnanswered.current) {
      trackFinancialImprovementSurveyDismissed();
      closeSurveyWindows(userAgeInDays, 'dismissed');
    }
    // Must precede the close, or the cleanup at unmount would report "completed" after
    // "dismissed".
    isUnanswered.current = false;
    onRequestClose();
  };
  // "agree" gives "How have we helped you make…"; any other sentiment gives "How could we help you
  // make…".
  const question = `How ${userSentiment === 'agree' ? 'have we helped' : 'could we help'} you make smarter financial decisions?`;

  return (
    <Box p={3} gap={2}>
      <Text.LabelLarge accessibilityRole="header">{question}</Text.LabelLarge>
      <Input.Text
        formProps={formProps.userFeedback}
        placeholder="Write your answer here..."
        accessibilityLabel="Your answer"
        multiline
        minHeight={120}
        scrollEnabled={false}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
      />
      <Button
        label="Share feedback"
        isLoading={isSubmitting}
        isDisabled={values.userFeedback === ''}
        onPress={() => void handleSubmit()}
      />
      <Box alignItems="center">
        <Link label="I prefer not to answer" isDisabled={isSubmitting} onPress={decline} />
      </Box>
    </Box>
  );
}
