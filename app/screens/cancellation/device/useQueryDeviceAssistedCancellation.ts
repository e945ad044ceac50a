import { useEffect, useEffectEvent, useState } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { CancelSubscriptionDeviceAssistedCancellationScriptDocument } from './CancelSubscriptionDeviceAssistedCancellationScript.generated';
import { verifyScript } from './verifyScript';

/** Hands out only a text that has passed its checksum; a new one is checked anew. */
export function useQueryDeviceAssistedCancellation(serviceId: number, onError: () => void) {
  const [{ data, fetching }] = useQuery({
    query: CancelSubscriptionDeviceAssistedCancellationScriptDocument,
    variables: { serviceId },
    requestPolicy: 'network-only',
    isEssential: true,
  });
  const [verified, setVerified] = useState<Awaited<ReturnType<typeof verifyScript>>>(null);
  const fail = useEffectEvent(onError);
  useEffect(() => {
    if (fetching || !data) return undefined;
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
