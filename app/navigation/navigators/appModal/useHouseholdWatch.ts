import type { CombinedError } from '@urql/core';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { useRetry } from '~/graphql/query/useRetry';
import { goOnInOtherHousehold } from '~/navigation/helpers/goOnInOtherHousehold';
import { clearCache } from '~/state/clearCache';
import { useRedux } from '~/state/store/useRedux';
import { useAppStateListener } from '~/utilities/react/useAppStateListener';
import { whenIdle } from '~/utilities/timing/whenIdle';
import { UseHouseholdWatchDocument } from './UseHouseholdWatch.generated';

/**
 * An invitation is accepted in a browser, and a sharing may end on another phone: whoever comes back
 * finds the household that they then belong to, with the money of those who share it.
 */
export function useHouseholdWatch(): void {
  const userId = useRedux(({ session }) => session.userId);
  // With a cleared cache the screens are as new as the household that is then found.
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
    if (before.householdId !== householdId) await goOnInOtherHousehold();
    // A partner has maybe just changed something.
    else if (before.partner || partner) clearCache();
  }, [userId, since]);

  const lookFirst = useEffectEvent(() => void look());
  useEffect(() => whenIdle(() => lookFirst()), [since]);
  // In a dead spot the money of a partner who has left would stay until the app is next taken up.
  useRetry(error, look);
  useAppStateListener((state) => {
    if (state === 'active') void look();
  });
}
