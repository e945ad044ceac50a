/*
 * Loads the advertising channels and campaigns for the attribution survey.
 */
import { useMemo } from 'react';
import { useQuery } from '~/graphql/useQuery';
import { AdCampaignsDocument, AdChannelsDocument } from './Attribution.generated';

export function useAdChannels(surveyVersion?: string) {
  const [{ data, fetching, error }] = useQuery({
    query: AdChannelsDocument,
    variables: surveyVersion ? { surveyVersion } : {},
    suppressError: true,
  });
  // The list is empty while loading or after a failure, so callers check the other two fields to
  // tell these apart. The memo keeps that empty array the same between renders.
  return useMemo(
    () => ({ adChannels: data?.adChannels ?? [], loadingAdChannels: fetching, error }),
    [data, fetching, error],
  );
}

/** Has the channels in the cache before the survey needs them. */
export function useOnboardingData(): void {
  useAdChannels();
}

export const useDetailedAttributionSurveyData = (adChannel: { slug: string }) =>
  useQuery({ query: AdCampaignsDocument, variables: { channelSlug: adChannel.slug } });
