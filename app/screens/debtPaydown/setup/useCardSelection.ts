/*
 * Loads the user's cards, keeps track of which are selected and lets the user link more. The
 * selection is stored in reverse, as the ids of deselected cards, and is filled once when the
 * first load ends. Until then the hook reports itself as busy. Linking an account reloads the
 * query, and the new cards then join the list.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { useMasterAccountStatus } from '~/components/linking/useMasterAccountStatus';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { enrollInLiabilityEntitlement } from '~/mutations/recurring/enrollInLiabilityEntitlement';
import { logger } from '~/utilities/logger/logger';
import { useBusy } from '~/utilities/react/useBusy';
import { debtPaydownPlanOnboarding } from '../shared/debtPaydownPlanOnboarding';
import { DebtPaydownConfirmCardAccountsDocument } from './SetUp.generated';

const reportToggle = () => trackEvent('Debt Paydown Toggle Tapped');

/** Returns the user's credit cards, lowest balance first, and which of them are selected. */
export function useCardSelection(entryPoint: string | undefined) {
  const [{ data, fetching }, refetch] = useQuery({
    query: DebtPaydownConfirmCardAccountsDocument,
    isEssential: true,
  });
  const nodes = useMemoizedNodesFromConnection(data?.viewer?.accounts);
  const { isAnyMasterAccountWaiting } = useMasterAccountStatus(data?.viewer);
  // Copies the nodes because `sort` changes its array in place. An unknown balance sorts as 0.
  const cards = [...nodes].sort((a, b) => (a.currentBalance ?? 0) - (b.currentBalance ?? 0));
  const chosenBefore = useAtomValue(debtPaydownPlanOnboarding.userAccountList);
  // Null means that the initial selection has not been made yet. Storing the deselected ids makes
  // a newly linked card selected from the start.
  const [unticked, setUnticked] = useState<string[] | null>(null);
  const [isLinking, setIsLinking] = useState(false);
  const { connectNewMasterAccount } = useConnectAccount();
  const [isAdding, run] = useBusy();
  const isBusy = fetching || isLinking || unticked === null;

  // Kept in state so that the effect below can send the events, since rendering itself should have
  // no side effects.
  const [emptyCount, setEmptyCount] = useState(0);
  // Sets state during rendering, so React renders again before it shows a list with the wrong
  // selection. The null check ends the loop, because `unticked` is an array from then on.
  if (!fetching && unticked === null) {
    // Deselects cards without a balance, except those that are already in the plan. Otherwise, the
    // next step would remove them from the plan.
    const empty = cards.filter(
      ({ id, currentBalance }) =>
        currentBalance === 0 && !chosenBefore.some(({ account }) => account.id === id),
    );
    setUnticked(empty.map(({ id }) => id));
    setEmptyCount(empty.length);
  }
  // Reports one toggle per automatically deselected card, as if the user had tapped each. Three
  // empty cards send three events.
  useEffect(() => {
    for (let count = 0; count < emptyCount; count += 1) reportToggle();
  }, [emptyCount]);

  // Waits until the list is settled, so the event doesn't report 0 cards during loading. It is
  // sent again when linking ends or the number of cards changes.
  useEffect(() => {
    if (isBusy) return;
    trackEvent('Debt Paydown Onboarding Select Debts Screen Viewed', {
      numberOfDebts: cards.length,
      entryPoint,
    });
  }, [isBusy, cards.length, entryPoint]);

  // Runs when the screen mounts, well ahead of the goals step, which shows minimum payments that
  // depend on this. A failure is only logged, so the user can continue.
  useEffect(() => {
    enrollInLiabilityEntitlement({}).catch((error: unknown) =>
      logger.error('Failed to enroll in liability entitlement during debt paydown onboarding', {
        error,
      }),
    );
  }, []);

  return {
    cards,
    ticked: cards.filter(({ id }) => !unticked?.includes(id)),
    isBusy,
    isAdding,
    isAnyMasterAccountWaiting,
    // Removes the id if the card was deselected and adds it otherwise.
    toggle: (id: string) => {
      reportToggle();
      setUnticked((ids) =>
        ids?.includes(id) ? ids.filter((other) => other !== id) : [...(ids ?? []), id],
      );
    },
    addCards: () =>
      void run(() =>
        connectNewMasterAccount({
          institutionConnectPurpose: 'transactions',
          shouldPromptForAnotherLink: false,
          onLoading: setIsLinking,
          // Loads the list again, since the cards of the new account are not in the earlier
          // result.
          onSuccess: () => refetch(),
        }),
      ),
  };
}
