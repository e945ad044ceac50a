/*
 * Takes an enrolled user through the security questions and decides when to leave them.
 * `useQuestions` supplies the status from the server, while `outcome` records what the user has
 * done since on this screen. Together they yield `mustEnroll` or `isVerified`, and `useLeaveOnce`
 * then calls `onEnroll` or `onSuccess`. An error that requires support shows an alert in place of
 * the questions.
 */
import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { Box, HeaderArrow, ScreenLoader } from '~/component-library';
import { disenrollVelmorExperianUser } from '~/mutations/credit/disenrollVelmorExperianUser';
import { useBusy } from '~/utilities/react/useBusy';
import { useEffectOnce } from '~/utilities/react/useEffectOnce';
import type { WithHeader } from '../../CreditScreenProps';
import { useAlertErrorHandling } from '../../useAlertErrorHandling';
import { useLeaveOnce } from '../useLeaveOnce';
import { QuestionsScreenInner } from './QuestionsScreenInner';
import { useQuestions } from './useQuestions';

function QuestionsScreenStuckError({
  error,
  supportPhoneNumber,
  onRequestClose,
}: {
  error: object;
  supportPhoneNumber: string | null;
  onRequestClose: () => void;
}) {
  const alertError = useAlertErrorHandling({ supportPhoneNumber, onCloseAlert: onRequestClose });
  useEffectOnce(() => alertError(error));
  return <Box flex={1} backgroundColor="qz-color-surface-default" />;
}

const backArrow = (onPress: () => void) => () => <HeaderArrow onPress={onPress} />;

/** Adds a back button that cancels the enrollment and then returns to the form. */
function useSetNavigationHeaders({
  setNavigationOptions,
  onEnroll,
}: WithHeader & { onEnroll: () => void }) {
  const [isDisenrolling, run] = useBusy();
  const alertError = useAlertErrorHandling();
  const showBackArrow = useEffectEvent(() => {
    const goBack = () =>
      run(async () => {
        // If this request fails, `onEnroll` is skipped and an alert appears, so the user stays on
        // the questions and can try again.
        await disenrollVelmorExperianUser({});
        onEnroll();
      }).catch(alertError);
    setNavigationOptions({ headerLeft: backArrow(() => void goBack()) });
  });
  // Sets the header once, before the first paint.
  useLayoutEffect(() => showBackArrow(), []);

  return { isDisenrolling };
}

interface Props extends WithHeader {
  /**
   * Opens the enrollment form again, for example after the back button has canceled the enrollment.
   */
  onEnroll: () => void;
  onSuccess: () => void;
  onRequestClose: () => void;
}

export function QuestionsScreen({
  onEnroll,
  onSuccess,
  onRequestClose,
  setNavigationOptions,
}: Props) {
  const { loading, viewerExists, error, supportPhoneNumber, questions, refetch, ...standing } =
    useQuestions();
  const [outcome, setOutcome] = useState<'verified' | 'disenrolled'>();
  const { isDisenrolling } = useSetNavigationHeaders({
    setNavigationOptions,
    onEnroll: () => setOutcome('disenrolled'),
  });

  // While loading, `useQuestions` can report false for a missing enrollment flag. Without this
  // check, such a user would be sent to the form before the answer arrives.
  const isKnown = !loading && viewerExists;
  const mustEnroll =
    outcome === 'disenrolled' ||
    (isKnown && (!standing.isEnrolledWithExperian || !!error?.code?.includes('TRY_AGAIN')));
  const isVerified = outcome === 'verified' || (isKnown && standing.isVerifiedWithExperian);
  // `mustEnroll` comes first: a user who is verified but not enrolled goes to the form, not to
  // `onSuccess`.
  useLeaveOnce(mustEnroll || isVerified, mustEnroll ? onEnroll : onSuccess);

  // Keeps a loader in place of the questions once the step is decided, so they cannot be answered
  // again.
  if (loading || mustEnroll || isVerified) return <ScreenLoader loading />;
  if (!viewerExists) return null;
  if (error?.code?.includes('CONTACT_SUPPORT'))
    return <QuestionsScreenStuckError {...{ error, supportPhoneNumber, onRequestClose }} />;
  return (
    <>
      <QuestionsScreenInner
        key={questions.map(({ QuestionId }) => QuestionId).join()}
        questions={questions}
        refetch={refetch}
        onSuccess={() => setOutcome('verified')}
      />
      <ScreenLoader loading={isDisenrolling} />
    </>
  );
}
