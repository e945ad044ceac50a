import type { Resolvers } from '../../schema.generated.ts';
import { AD_CHANNELS } from './adChannels.ts';

const resolvers: Resolvers = {
  RootQueryType: {
    adChannels: () => AD_CHANNELS,
    adCampaigns: (_, { channelSlug }) =>
      AD_CHANNELS.find(({ slug }) => slug === channelSlug)?.campaigns ?? [],
  },
};

export default resolvers;
