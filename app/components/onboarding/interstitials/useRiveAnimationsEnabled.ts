import { useEffect } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { logger } from '~/utilities/logger/logger';
import { useIsIdle } from '~/utilities/react/useIsIdle';
import { RiveAnimationsEnabledDocument } from './RiveAnimationsEnabled.generated';

/**
 * Returns whether animations are enabled, or undefined until that is known. The service disables
 * them for manufacturers whose devices render them badly.
 */
export function useRiveAnimationsEnabled(): boolean | undefined {
  const isIdle = useIsIdle();
  const [{ data, fetching, error }] = useQuery({
    query: RiveAnimationsEnabledDocument,
    pause: !isIdle,
    variables: { manufacturer: deviceInfo.manufacturer },
  });
  useEffect(() => {
    if (error) logger.error('Error fetching Rive animations enabled status', { error });
  }, [error]);
  return !isIdle || fetching ? undefined : (data?.riveAnimationsEnabled ?? false);
}
