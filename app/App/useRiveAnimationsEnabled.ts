/*
 * Asks the server whether this manufacturer's devices should show the animations. The result is
 * `undefined` while the request runs, so callers can tell waiting from a refusal.
 */
import { useEffect } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { logger } from '~/utilities/logger/logger';
import { RiveAnimationsEnabledDocument } from './RiveAnimationsEnabled.generated';

/** Some makers' devices draw the animations badly; the server knows which. */
export function useRiveAnimationsEnabled(): boolean | undefined {
  const [{ data, fetching, error }] = useQuery({
    query: RiveAnimationsEnabledDocument,
    variables: { manufacturer: deviceInfo.manufacturer },
    suppressError: true,
  });
  useEffect(() => {
    if (error) logger.error('Error fetching Rive animations enabled status', { error });
  }, [error]);
  // A request that fails without data counts as false.
  return fetching ? undefined : (data?.riveAnimationsEnabled ?? false);
}
