/*
 * Decides where a user who opens enrollment goes next. It loads the subscription, then either
 * leaves through `onSuccess` or `onQuestions`, or shows the lockout or intro screen.
 */
import { ScreenLoader } from '~/component-library';
import { BUREAU_SUPPORT_NUMBER } from '~/config/creditPhoneNumbers';
import { useQuery } from '~/graphql/useQuery';
import { useCreditScoreState } from '~/state/credit/useCreditScoreState';
import { CreditScoreEnrollIntroForkDocument } from './CreditScoreEnrollIntroFork.generated';
import { CreditScoreEnrollIntroLockoutScreen } from './CreditScoreEnrollIntroLockoutScreen';
import { CreditScoreEnrollIntroScreen2023 } from './CreditScoreEnrollIntroScreen2023';
import { useLeaveOnce } from './useLeaveOnce';

interface Props {
  onContinue: (given: { supportPhoneNumber: string | null }) => void;
  onQuestions: () => void;
  onSuccess: () => void;
}

export function CreditScoreEnrollIntroFork({ onContinue, onQuestions, onSuccess }: Props) {
  // Always loads the enrollment status, because answered questions and lockouts change it without
  // updating the cache.
  const [{ data, fetching }] = useQuery({
    query: CreditScoreEnrollIntroForkDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const { isLockedOut, velmorCreditEnrollmentStatus } = useCreditScoreState();
  const subscription = data?.viewer?.experianSubscription;
  // Also true while a refetch runs over existing data, so no decision is made on an old status.
  const isLoading = !data || fetching;
  const mayGoOn = !isLoading && !isLockedOut && !!subscription;
  // The two conditions exclude each other: a verified user goes to `onSuccess`, and an enrolled
  // but unverified one to `onQuestions`. As hooks, both calls must stay above the early returns.
  useLeaveOnce(mayGoOn && subscription.isVerifiedWithExperian, onSuccess);
  useLeaveOnce(
    mayGoOn && subscription.isEnrolledWithExperian && !subscription.isVerifiedWithExperian,
    onQuestions,
  );

  if (isLoading) return <ScreenLoader loading />;
  if (isLockedOut) return <CreditScoreEnrollIntroLockoutScreen />;
  // Renders nothing while `onSuccess` takes the user away, so the intro does not flash up.
  if (subscription?.isVerifiedWithExperian) return null;
  // Null tells the next step that it has to load the number itself.
  const supportPhoneNumber = velmorCreditEnrollmentStatus
    ? BUREAU_SUPPORT_NUMBER.dial
    : (subscription?.supportPhoneNumber ?? null);
  return <CreditScoreEnrollIntroScreen2023 onContinue={() => onContinue({ supportPhoneNumber })} />;
}
