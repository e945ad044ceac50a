import { setUserTraits } from '~/analytics/setUserTraits';
import type { AdChannelsQuery } from '~/components/onboarding/Attribution.generated';
import { answerAttributionSurvey } from '~/mutations/onboarding/answerAttributionSurvey';
import { getStore } from '~/state/store/getStore';

export type AdChannel = AdChannelsQuery['adChannels'][number];

export interface AdCampaign {
  id: string;
  name: string;
  slug: string;
  featured: boolean;
}

/**
 * The delay before a tapped option is submitted. If the user taps another option during this delay,
 * only the last one is submitted.
 */
export const SELECTION_MS = 250;

export const podcastOrInfluencer = (slug: string) => ['podcast', 'influencer'].includes(slug);
export const tvRadioAd = (slug: string) => ['tv-commercial', 'radio', 'online-ad'].includes(slug);
export const allDetailedChannelMatch = (slug: string) =>
  tvRadioAd(slug) || podcastOrInfluencer(slug);

export const UnknownMarketingAdCampaign: AdCampaign = {
  name: 'I Don’t Remember',
  slug: 'b382b9f2-3e09-4d78-a689-f97cfee91c11',
  id: 'f6acf5ca-d4a8-4af7-9d88-02982558018c',
  featured: false,
};

const isMarketingAdCampaign = (campaign: AdCampaign) => campaign !== UnknownMarketingAdCampaign;

export function sendAdChannel(channel: AdChannel, campaign = UnknownMarketingAdCampaign): void {
  const { userId } = getStore().getState().session;
  if (userId) setUserTraits(userId, { onboarding_source: channel.slug });
  // Ignores a failure, because the user is already on the next screen.
  answerAttributionSurvey({
    marketingAdChannelNodeId: channel.id,
    marketingCampaignNodeId: isMarketingAdCampaign(campaign) ? campaign.id : null,
    surveyVersion: null,
  }).catch(() => undefined);
}
