import { useSetAtom } from 'jotai';
import { useLayoutEffect } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';
import { DebtPaydownCollectCardDataLiabilitiesDocument } from '../SetUp.generated';

/** Adds the minimum payments to the cards that the user has selected for the plan. */
export function useMinimumPayments(): void {
  const setCards = useSetAtom(debtPaydownPlanOnboarding.userAccountList);
  const [{ data, fetching }] = useQuery({
    query: DebtPaydownCollectCardDataLiabilitiesDocument,
    // Reloads cached data, because it may lack the minimum payments. The service returns them only
    // after an earlier step has enabled them for the user.
    requestPolicy: 'cache-and-network',
    // Does not set `isEssential`, because the user can continue without the minimum payments. If
    // they are missing, the cards show "unavailable".
  });
  const accounts = data?.viewer?.accounts;
  const isWaiting = fetching && !accounts;
  useLayoutEffect(() => {
    setCards((cards) =>
      cards.map((card) => ({
        ...card,
        fetching: isWaiting,
        minimumPayment:
          accounts?.edges.find(({ node }) => node.id === card.account.id)?.node
            .liabilityMinimumPayment?.minimumPaymentAmountCents ?? undefined,
      })),
    );
  }, [accounts, isWaiting, setCards]);
}
