/*
 * Fetches the script of one service, checks it with `verifyScript`, and hands out the script and
 * its settings together once both are accepted. `fetching` covers the check as well as the
 * request. It stays true after a refusal, which the caller learns through `onError`.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { CancelSubscriptionDeviceAssistedCancellationScriptDocument } from './CancelSubscriptionDeviceAssistedCancellationScript.generated';
import { verifyScript } from './verifyScript';

/** Loads the cancellation script. Returns it only after its checksum has been verified. */
export function useQueryDeviceAssistedCancellation(serviceId: number, onError: () => void) {
  const [{ data, fetching }] = useQuery({
    query: CancelSubscriptionDeviceAssistedCancellationScriptDocument,
    variables: { serviceId },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const [verified, setVerified] = useState<Awaited<ReturnType<typeof verifyScript>>>(null);
  // Calls the latest `onError` without making it a dependency, since a new function on each render
  // would otherwise repeat the check.
  const fail = useEffectEvent(onError);
  useEffect(() => {
    if (fetching || !data) return undefined;
    // Drops the result of a check that ends after unmounting or after newer data has arrived.
    let isCurrent = true;
    void verifyScript(data.service, serviceId).then((result) => {
      if (!isCurrent) return;
      setVerified(result);
      if (!result) fail();
    });
    return () => {
      isCurrent = false;
    };
  }, [data, fetching, serviceId]);
  return {
    fetching: !verified,
    script: verified?.script ?? null,
    config: verified?.config ?? null,
  };
}
