import { useEffect, useEffectEvent } from 'react';
import { trackAnonymousCohort } from '~/analytics/trackAnonymousCohort';
import { useQuery } from '~/graphql/useQuery';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { logger } from '~/utilities/logger/logger';
import { DeviceCohortDocument } from './DeviceCohort.generated';
import { isEligible, type Eligibility } from './isEligible';

interface DeviceCohortOptions {
  disabled?: boolean;
  /** If set, the query runs only if the device meets these conditions when the component mounts. */
  eligibility?: Eligibility;
  /** Whether this query assigns a variant to a device that has none. */
  placeInCohort?: boolean;
}

/** Experiments whose variant was already reported to analytics since the app started. */
const reported = new Set<string>();

/**
 * Returns the variant that the service has assigned to this device, even before the user signs in.
 */
export function useDeviceCohortSlug(
  experimentSlug: string,
  { disabled = false, eligibility, placeInCohort = true }: DeviceCohortOptions = {},
): string | null {
  const [{ data }, refetch] = useQuery({
    query: DeviceCohortDocument,
    variables: {
      experimentSlug,
      deviceUid: deviceInfo.uniqueId,
      isTestUser: false,
      placeInCohort,
    },
    pause: disabled || eligibility !== undefined,
    // Does not set `isEssential`. Otherwise, a failed query would replace the whole screen with an
    // error page.
  });

  const askWhenEligible = useEffectEvent(async () => {
    if (disabled || !eligibility) return;
    try {
      if (await isEligible(eligibility)) refetch();
    } catch (error) {
      logger.warn('Error checking the eligibility for an experiment', { error, experimentSlug });
    }
  });
  useEffect(() => void askWhenEligible(), []);

  const slug = data?.deviceCohort?.slug ?? null;
  const hasAnswer = Boolean(data);
  useEffect(() => {
    if (!hasAnswer || !placeInCohort || reported.has(experimentSlug)) return;
    reported.add(experimentSlug);
    trackAnonymousCohort(experimentSlug, slug ?? 'unknown');
  }, [hasAnswer, placeInCohort, experimentSlug, slug]);

  return disabled ? null : slug;
}
