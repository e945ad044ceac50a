/*
 * Decides what the user sees after a cancellation: once, for a suitable cohort, the education
 * screen, otherwise a celebration with confetti. The cohort, the subscription and the negotiable
 * bills come from one query, and a loader covers the screen until it has settled. Showing the
 * education marks it as dismissed, so the earlier dismissed value has to be held in state for the
 * current visit.
 */
import { useEffect, useState } from 'react';
import {
  Box,
  Button,
  Chip,
  ScreenLoader,
  ScreenTitle,
  useConfetti,
  useReducedMotion,
} from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';
import { useQuery } from '~/graphql/useQuery';
import { isCancelledByGymLetter } from '~/models/cancellation/getCancelSubscriptionIntroRoute';
import { getMonthlySaving } from '~/models/cancellation/savings';
import type { SuccessParams } from '~/navigation/helpers/cancellation/cancellationParams';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { dismiss } from '~/state/dismissibles/dismiss';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import { useCancelSubscriptionIsOnboarding } from '../CancelSubscriptionOnboardingContext';
import { BottomSection, showNegotiableSubscriptions, type Negotiable } from './BottomSection';
import { CancelSubscriptionSuccessDocument } from './CancelSubscriptionSuccess.generated';
import { CancelSubscriptionSuccessEducation } from './CancelSubscriptionSuccessEducation';
import { isEducationVariant } from './EDUCATION';

const LETTER_TITLE = 'Next steps: Keep an eye out for a Cancellation email from Planet Fitness';

/**
 * A title from the parameters wins over both built-in ones. For a letter the description is left
 * out completely, even if a subtitle was passed.
 */
function Celebration({
  isLetter,
  displayName,
  title,
  subtitle,
  fragment,
}: SuccessParams & Negotiable & { isLetter: boolean }) {
  const closeModal = useCloseModal();
  // No confetti starts by itself when the user prefers reduced motion.
  const { confettiNode } = useConfetti({ startImmediately: !useReducedMotion() });
  // With the name "Gym" this begins "We’re working on your Gym Cancellation"; without one the
  // extra space goes too, giving "on your Cancellation".
  const working = `We’re working on your ${displayName ? `${displayName} ` : ''}Cancellation. It may take up to 10 days for a Cancellation to complete.`;
  return (
    <>
      <PageWithFooter
        footer={
          <Button
            width="full-width"
            variant={showNegotiableSubscriptions(fragment) ? 'secondary' : 'primary'}
            label="Done"
            onPress={closeModal}
          />
        }
      >
        <Box flexGrow={1} ph={3} pv={4} gap={2} justifyContent="center">
          {isLetter && (
            <Chip
              alignSelf="flex-start"
              variant="secondary"
              label="Cancellation letter is on the way"
            />
          )}
          <ScreenTitle
            p={0}
            align={isLetter ? 'left' : 'center'}
            title={title ?? (isLetter ? LETTER_TITLE : 'We’re on it!')}
            description={isLetter ? undefined : (subtitle ?? working)}
          />
        </Box>
        <BottomSection fragment={fragment} />
      </PageWithFooter>
      {confettiNode}
    </>
  );
}

export function CancelSubscriptionSuccessScreen({ params }: { params: SuccessParams }) {
  const { subscriptionId = null } = params;
  const isOnboarding = useCancelSubscriptionIsOnboarding();
  // Keeps the value from when the screen opened, because showing the education screen changes it.
  const [wasEducated] = useState(useDismissedValue('educationalGuidanceCancellationSuccess'));
  // Without a subscription id, withSubscription is false, and the screen then works from the
  // parameters alone.
  const [{ data, stale, fetching }] = useQuery({
    query: CancelSubscriptionSuccessDocument,
    variables: { subscriptionId, withSubscription: subscriptionId !== null },
    isEssential: true,
  });
  const viewer = data?.viewer;
  // Turns a slug such as "educational-guidance_tags" into "tags", the form used as a key in
  // EDUCATION. Without a cohort slug the result is undefined.
  const variant = viewer?.educationalGuidanceCohort.slug?.replace('educational-guidance_', '');
  const subscription = viewer?.subscription;
  const isLetter = isCancelledByGymLetter(subscription?.service);
  // The education screen only says that a cancellation may take days. It must not replace a result
  // that is already known.
  const hasOwnResult = Boolean(params.title) || isLetter;
  // Onboarding, an earlier viewing and an already known result each rule out the education screen
  // on their own.
  const canEducate = !isOnboarding && !wasEducated && !hasOwnResult;
  // An unknown cohort gives null, so the celebration appears instead of an education screen
  // without texts.
  const education = canEducate && isEducationVariant(variant) ? variant : null;
  // Stands before the early returns because hooks must run in the same order on every render. The
  // dismissal does not hide the education screen now being shown, since wasEducated keeps its
  // first value; it takes effect when the screen is next opened.
  useEffect(() => {
    if (education) dismiss('educationalGuidanceCancellationSuccess');
  }, [education]);

  // Waits for the settled answer, so that the user does not see one result screen replaced by
  // another when fresh data arrives.
  if (!data || stale || fetching) return <ScreenLoader loading />;
  if (education) {
    return (
      <CancelSubscriptionSuccessEducation
        variant={education}
        savingsAmount={getMonthlySaving(subscription)}
      />
    );
  }
  // The name from the parameters comes first, then the user's own name, then the service's. An
  // empty string counts as missing at each step.
  return (
    <Celebration
      {...params}
      displayName={params.displayName || subscription?.custom_name || subscription?.service?.name}
      isLetter={isLetter}
      fragment={viewer}
    />
  );
}
