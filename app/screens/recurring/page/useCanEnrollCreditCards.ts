import { useAbTest } from '~/experiments/useAbTest';
import { useDismissedValue } from '~/state/dismissibles/useDismissedValue';
import type { SubscriptionRow_ViewerFragment } from './SubscriptionRow_viewer.generated';

/**
 * Whether to offer tracking of credit card payments. Requires a card whose bank reports how much is
 * owed.
 */
export function useCanEnrollCreditCards(viewer: SubscriptionRow_ViewerFragment): boolean {
  const isOffered = useAbTest('liabilityBackedCreditCardSubscriptions');
  const isDismissed = useDismissedValue('creditCardsEnrollmentCard');
  return (
    isOffered &&
    !isDismissed &&
    !viewer.attributes.hasCreditCardExperienceEnabled &&
    viewer.creditAccounts.edges.some(({ node }) =>
      node.institution?.features?.includes('liabilities'),
    )
  );
}
