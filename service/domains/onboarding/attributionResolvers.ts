/*
 * Lists the survey's channels and campaigns, and saves the user's answer as a JSON setting.
 */
import type { Resolvers } from '../../schema.generated.ts';
import { change, requireFound } from '../../support/change.ts';
import { saveSetting } from '../../support/settings.ts';
import { AD_CHANNELS } from './adChannels.ts';

const resolvers: Resolvers = {
  RootQueryType: {
    adChannels: () => AD_CHANNELS,
    // An unknown channel gives an empty list, not an error.
    adCampaigns: (_, { channelSlug }) =>
      AD_CHANNELS.find(({ slug }) => slug === channelSlug)?.campaigns ?? [],
  },
  Mutation: {
    answerAttributionSurvey(_, { input }, context) {
      change(context, () => {
        const channel = requireFound(
          AD_CHANNELS.find(({ id }) => id === input.marketingAdChannelNodeId),
          'marketingAdChannelNodeId',
        );
        // Searches only the chosen channel, so a campaign of another channel is refused.
        const campaign = channel.campaigns.find(({ id }) => id === input.marketingCampaignNodeId);
        // The campaign is optional. Choosing just `friend` saves the channel `friend` with a null
        // campaign.
        if (input.marketingCampaignNodeId != null)
          requireFound(campaign, 'marketingCampaignNodeId');
        const answer = { channel: channel.slug, campaign: campaign?.slug ?? null };
        saveSetting(context, 'attribution_survey', JSON.stringify(answer));
      });
      return { clientMutationId: input.clientMutationId ?? null };
    },
  },
};

export default resolvers;
