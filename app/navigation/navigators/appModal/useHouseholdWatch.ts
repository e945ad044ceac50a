import type { CombinedError } from '@urql/core';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { useRetry } from '~/graphql/query/useRetry';
import { switchHousehold } from '~/navigation/helpers/switchHousehold';
import { clearCache } from '~/state/clearCache';
import { useRedux } from '~/state/store/useRedux';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';
import { whenIdle } from '~/utilities/timing/whenIdle';
import { UseHouseholdWatchDocument } from './UseHouseholdWatch.generated';

/**
 * Checks at each return to the app whether the user has joined or left a shared household. The user
 * may have accepted an invitation in a browser, or the partner may have ended the sharing.
 */
export function useHouseholdWatch(): void {
  const userId = useRedux(({ session }) => session.userId);
  // Changes whenever the cache is cleared. All data reloads after that, so the hook does not have
  // to react to a new household.
  const cacheKey = useRedux(({ session }) => session.graphQLCacheKey);
  const since = `${userId} ${cacheKey}`;
  const known = useRef<{ since: string; householdId: string; partner: string | null }>(null);

  const [error, setError] = useState<CombinedError>();

  const look = useCallback(async (): Promise<void> => {
    if (!userId) return;
    const options = { requestPolicy: 'network-only' } as const;
    const { data, error: failure } = await executeGraphQLQuery(
      UseHouseholdWatchDocument,
      {},
      options,
    );
    setError(failure);
    const organization = data?.viewer?.organization;
    if (!organization) return;
    const { id: householdId, secondaryInviteStatus, secondaryUser } = organization;
    const partner = (secondaryInviteStatus === 'ACCEPTED' && secondaryUser?.email) || null;
    const before = known.current;
    known.current = { since, householdId, partner };
    if (before?.since !== since) return;
    if (before.householdId !== householdId) await switchHousehold();
    // The partner who shares the household may have changed any data, so all of it loads again.
    else if (before.partner || partner) clearCache();
  }, [userId, since]);

  const lookFirst = useEffectEvent(() => void look());
  useEffect(() => whenIdle(() => lookFirst()), [since]);
  // Repeats a failed check when the connection returns, so that the money of a former household
  // partner does not stay visible.
  useRetry(error, look);
  useAppStateListener((state) => {
    if (state === 'active') void look();
  });
}
