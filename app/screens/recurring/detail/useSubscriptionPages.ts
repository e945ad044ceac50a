import { useMemo, useState } from 'react';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import {
  SubscriptionScreenLiabilityTransactionsDocument,
  type SubscriptionScreenQuery,
  type SubscriptionScreenQuery_SubscriptionDetailsFragment,
  SubscriptionScreenQuery_SubscriptionDetailsFragmentDoc,
  SubscriptionScreenTransactionsDocument,
} from './SubscriptionScreen.generated';

export type DetailViewer = NonNullable<SubscriptionScreenQuery['viewer']>;
export type Details = SubscriptionScreenQuery_SubscriptionDetailsFragment;

/**
 * Loads the payments to a credit card. The query also returns refunds for purchases, which are
 * removed here.
 */
function useCardPayments(card: Details['liabilityAccount'] | undefined) {
  const [{ data }] = useQuery({
    query: SubscriptionScreenLiabilityTransactionsDocument,
    variables: { accountIds: card ? [card.id] : [] },
    pause: !card,
    isEssential: true,
  });
  const credits = card && data?.viewer?.transactions;
  return useMemo(
    () =>
      credits && {
        ...credits,
        edges: credits.edges.filter(
          ({ node }) => !/refund/i.test(node.transactionType?.name ?? ''),
        ),
      },
    [credits],
  );
}

function useChargeTransactions(id: string, withRelated: boolean) {
  const [{ data }] = useQuery({
    query: SubscriptionScreenTransactionsDocument,
    variables: { id, withRelated },
    isEssential: true,
  });
  return data?.viewer?.subscription?.transactions;
}

/**
 * Returns the pages of a charge's screen: one for each charge from the same company, then one for
 * all of them together.
 */
export function useSubscriptionPages(
  openedId: string,
  subscription: DetailViewer['subscription'] | undefined,
) {
  const related = subscription?.relatedSubscriptions;
  const charges = useMemo(
    () => getFragment(SubscriptionScreenQuery_SubscriptionDetailsFragmentDoc, related ?? []),
    [related],
  );
  // Stores the id of the charge, because its index changes when the user deletes another charge.
  const [chosenId, setChosenId] = useState<string>();
  const isJoint = chosenId === 'all' && charges.length > 1;
  const find = (id: string | undefined) => charges.find((charge) => charge.id === id);
  const charge = find(chosenId) ?? find(openedId);

  const card = isJoint ? undefined : charge?.liabilityAccount;
  const payments = useCardPayments(card);
  const charged = useChargeTransactions(charge?.id ?? openedId, isJoint);

  return {
    charges,
    charge,
    isJoint,
    index: isJoint ? charges.length : charges.findIndex((other) => other === charge),
    select: (index: number) => setChosenId(charges[index]?.id ?? 'all'),
    /** Undefined while loading. */
    transactions: card ? payments : charged,
    barChartData:
      (isJoint
        ? subscription?.relatedSubscriptionsMonthlyTransactionsBarChartData
        : charge?.monthlyTransactionsBarChartData) ?? [],
  };
}

export type SubscriptionPages = ReturnType<typeof useSubscriptionPages>;
