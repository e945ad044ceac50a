import { useSetAtom } from 'jotai';
import { useLayoutEffect } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { debtPaydownPlanOnboarding } from '../../shared/debtPaydownPlanOnboarding';
import { DebtPaydownCollectCardDataLiabilitiesDocument } from '../SetUp.generated';

/** Adds each card's minimum payment to the list of the setup. */
export function useMinimumPayments(): void {
  const setCards = useSetAtom(debtPaydownPlanOnboarding.userAccountList);
  const [{ data, fetching }] = useQuery({
    query: DebtPaydownCollectCardDataLiabilitiesDocument,
    // The service provides minimum payments only after an earlier step of the setup has enrolled
    // the user. So the cached data may lack them.
    requestPolicy: 'cache-and-network',
    // Not essential, because the user can set goals without the minimum payments. They then appear
    // as "unavailable".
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
