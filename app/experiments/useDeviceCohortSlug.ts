import { useEffect, useEffectEvent } from 'react';
import { trackAnonymousCohort } from '~/analytics/trackAnonymousCohort';
import { useQuery } from '~/graphql/useQuery';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { logger } from '~/utilities/logger/logger';
import { DeviceCohortDocument } from './DeviceCohort.generated';
import { isEligible, type Eligibility } from './isEligible';

interface DeviceCohortOptions {
  disabled?: boolean;
  /** Asked once; the query runs only when it allows. */
  eligibility?: Eligibility;
  /** Whether a device without a cohort gets one by asking. */
  placeInCohort?: boolean;
}

/** The experiments whose cohort has been reported since the app started. */
const reported = new Set<string>();

/** The variant that the service gave to this device, also before anybody signs in. */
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
    // No screen may fail for want of an experiment.,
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
