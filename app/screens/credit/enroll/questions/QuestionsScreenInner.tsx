/*
 * Shows a set of security questions, collects a choice for each and sends them together. The
 * response decides what follows: success ends the check, and further questions replace the ones
 * shown. A lockout has its own alert, while other reported errors show an alert and load a new set
 * through `refetch`. The button is disabled while `submit` runs.
 */
import { useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import {
  BannerInline,
  Box,
  Button,
  SafeAreaBox,
  ScreenTitle,
  ScrollBox,
} from '~/component-library';
import { submitVelmorExperianAnswers } from '~/mutations/credit/submitVelmorExperianAnswers';
import { Route } from '~/navigation/helpers/Route';
import { onEnrollmentChanged } from '~/state/credit/onEnrollmentChanged';
import { syncCreditScoreApi } from '~/state/credit/syncCreditScoreApi';
import { setVelmorCreditEnrollmentStatus } from '~/state/slices/reports/creditActions';
import { useRedux } from '~/state/store/useRedux';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { useWhileMounted } from '~/utilities/react/useWhileMounted';
import { useAlertErrorHandling, useLockoutAlertHandling } from '../../useAlertErrorHandling';
import { QuestionInput } from './QuestionInput';
import type { Question } from './useQuestions';

/**
 * The right answers to the security questions if the debug menu has filled in the enrollment form.
 * “None of the above” is only right if the user has no credit cards or loans.
 */
const TEST_ANSWERS = ['QUINCE ST', 'MADISON', 'None of the above'];

interface Props {
  questions: readonly Question[];
  refetch: () => void;
  onSuccess: () => void;
}

export function QuestionsScreenInner({ questions, refetch, onSuccess }: Props) {
  const isPrefilled = useRedux(({ reports }) => reports.autoFillCreditScoreOnboarding);
  // Follow-up questions from a response. They take the place of `questions` until the parent
  // mounts this component anew, which its key ensures when the question ids change.
  const [further, setFurther] = useState<readonly Question[]>();
  // Maps a `QuestionNumber` to the chosen `AnswerChoiceId`. A second tap on the same question
  // overwrites the first choice.
  const [chosen, setChosen] = useState<Partial<Record<string, string>>>({});
  const [showsBanner, setShowsBanner] = useState(false);
  const [isSending, run] = useBusy();
  const scroller = useRef<ScrollViewInstance>(null);
  // Shows no alert if the user left the questions before the response arrived.
  const alertError = useWhileMounted(useAlertErrorHandling());
  const alertLockout = useWhileMounted(
    useLockoutAlertHandling({ routeNameToClose: Route.AppModal_CreditScoreEnroll }),
  );

  const shown = further ?? questions;
  // The user's own choice wins over a test answer. If neither exists, the result is undefined and
  // the question counts as unanswered.
  const getAnswer = ({ QuestionNumber: number, AnswerOption: options }: Question) =>
    chosen[number] ??
    (isPrefilled
      ? options.find(({ Answer }) => TEST_ANSWERS.includes(Answer))?.AnswerChoiceId
      : undefined);
  const scrollToTop = () => scroller.current?.scrollTo({ y: 0 });

  // Serves both kinds of failure: an error named in the response, which `submit` wraps in an
  // object, and a rejected request, which the button's `catch` passes on.
  function failAndAskAnew(error: unknown): void {
    alertError(error);
    trackEvent('Credit Scores User fetched new set of questions');
    refetch();
  }

  async function submit(): Promise<void> {
    // The credit bureau calls the field `answerNumber`, but expects the id of the choice.
    const answers = shown.map((question) => ({
      questionNumber: question.QuestionNumber,
      answerNumber: getAnswer(question) ?? '',
    }));
    // An unanswered question has become an empty string above. With two questions and one choice,
    // nothing is sent, and the list scrolls up to the banner.
    if (answers.some(({ answerNumber }) => !answerNumber)) {
      setShowsBanner(true);
      return scrollToTop();
    }
    const { success, error, moreQuestions, questionData } = await submitVelmorExperianAnswers({
      answers,
    });
    if (success) {
      // Comes before `onSuccess`, which makes the parent replace the questions with a loader.
      onEnrollmentChanged();
      trackEvent('Credit Score Verified Identity', { product: 'Full Credit Report' });
      return onSuccess();
    }
    // Reached after each response without success, so also when further questions follow.
    syncCreditScoreApi();
    // Unlike the other errors, a lockout does not load new questions.
    if (error === 'LockedOut') {
      alertLockout({});
      setVelmorCreditEnrollmentStatus('LockedOut');
    } else if (error) {
      failAndAskAnew({ message: error });
    } else if (moreQuestions && questionData) {
      setFurther(questionData);
      // Question numbers can repeat between sets. If question 1 was answered with “1 Elm”, that id
      // would otherwise be sent for the new question 1 as well.
      setChosen({});
      scrollToTop();
    } else {
      logger.error('Unexpected response from submitExperianAnswers', { success, moreQuestions });
      alertError({});
    }
  }

  return (
    <ScrollBox ref={scroller} flex={1} backgroundColor="qz-color-surface-default">
      <SafeAreaBox edges={['bottom']}>
        <Box ph={3} pv={2} gap={3}>
          <ScreenTitle
            title="Help Us Confirm Your Identity"
            description="To verify your identity, we need you to answer a few security questions."
          />
          {showsBanner && (
            <BannerInline variant="systemWarning" body="Please answer all questions to continue." />
          )}
          {shown.map((question) => (
            <QuestionInput
              key={question.QuestionId}
              {...question}
              selectedAnswer={getAnswer(question)}
              setSelected={(id) =>
                setChosen((others) => ({ ...others, [question.QuestionNumber]: id }))
              }
            />
          ))}
          <Button
            label="Continue"
            width="full-width"
            isLoading={isSending}
            isDisabled={isSending}
            onPress={() => void run(submit).catch(failAndAskAnew)}
          />
        </Box>
      </SafeAreaBox>
    </ScrollBox>
  );
}
