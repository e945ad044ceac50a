/*
 * Asks the server for the user's enrollment status and picks the step that fits it. A user who is
 * not enrolled gets the form, one who is enrolled but not verified gets the security questions,
 * and one who is both leaves through `onSuccess`. Until a status arrives, a loader is shown.
 */
import { useState } from 'react';
import { ScreenLoader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import type { ExperianSubscription } from '~/models/credit/CreditReport';
import type { WithHeader } from '../CreditScreenProps';
import { EnrollScreen } from './EnrollScreen';
import { EnrollScreenDocument } from './EnrollScreen.generated';
import { QuestionsScreen } from './questions/QuestionsScreen';
import type { EnrollOptions } from './useCreditScoreAddressForm';
import { useLeaveOnce } from './useLeaveOnce';

export interface EnrollScreenWithQueryProps
  extends Omit<EnrollOptions, 'supportPhoneNumber'>, WithHeader {
  onEnroll: (supportPhoneNumber: string | null) => void;
  onRequestClose: () => void;
}

type EnrollmentStatus = Pick<
  ExperianSubscription,
  'isEnrolledWithExperian' | 'isVerifiedWithExperian' | 'supportPhoneNumber'
>;

export function EnrollScreenWithQuery({ onEnroll, ...props }: EnrollScreenWithQueryProps) {
  const [{ data, fetching }] = useQuery({
    query: EnrollScreenDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Keeps the first response, because submitting the form changes the status. With the new status,
  // another step would replace the form.
  const [standing, setStanding] = useState<EnrollmentStatus>();
  const answered = fetching ? undefined : data?.viewer?.experianSubscription;
  // Setting state during render makes React render again at once. The `!standing` check stops this
  // after one pass and keeps later answers from replacing the first.
  if (answered && !standing) setStanding(answered);
  useLeaveOnce(
    !!standing?.isEnrolledWithExperian && standing.isVerifiedWithExperian,
    props.onSuccess,
  );

  if (!standing) return <ScreenLoader loading />;
  const { isEnrolledWithExperian, isVerifiedWithExperian, supportPhoneNumber } = standing;
  if (!isEnrolledWithExperian)
    return <EnrollScreen {...props} supportPhoneNumber={supportPhoneNumber} />;
  // A verified user sees nothing here, because `useLeaveOnce` above already leaves the step.
  return isVerifiedWithExperian ? null : (
    <QuestionsScreen {...props} onEnroll={() => onEnroll(supportPhoneNumber)} />
  );
}
