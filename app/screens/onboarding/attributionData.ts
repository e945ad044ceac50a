/*
 * Wraps the queries for ad channels and for the campaigns of one channel.
 */
import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { AD_CAMPAIGNS_QUERY, AD_CHANNELS_QUERY } from '~/components/onboarding/onboardingQueries';

export function useAdChannels(surveyVersion?: string) {
  const [{ data, fetching, error }] = useQuery({
    query: AD_CHANNELS_QUERY,
    variables: surveyVersion ? { surveyVersion } : {},
  });
  // The fallback list is created inside the memo, so it stays the same array until the query
  // result changes, and effects that depend on it do not rerun.
  return useMemo(
    () => ({ adChannels: data?.adChannels ?? [], loadingAdChannels: fetching, error }),
    [data, fetching, error],
  );
}

/** Loads the ad channels into the cache before the survey needs them. */
export function useOnboardingData(): void {
  useAdChannels();
}

export const useDetailedAttributionSurveyData = (adChannel: { slug: string }) =>
  useQuery({
    query: AD_CAMPAIGNS_QUERY,
    variables: { channelSlug: adChannel.slug },
    isEssential: true,
  });
