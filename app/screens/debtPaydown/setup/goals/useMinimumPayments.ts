import { useSetAtom } from 'jotai';
import { useLayoutEffect } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';
import { DebtPaydownCollectCardDataLiabilitiesDocument } from '../SetUp.generated';

/** Writes each card's minimum payment into the set-up's list. */
export function useMinimumPayments(): void {
  const setCards = useSetAtom(debtPaydownPlanOnboarding.userAccountList);
  const [{ data, fetching }] = useQuery({
    query: DebtPaydownCollectCardDataLiabilitiesDocument,
    // What the cache holds may date from before the enrolment.
    requestPolicy: 'cache-and-network',
    // Goals can be set without the minimums, which then read "unavailable".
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
