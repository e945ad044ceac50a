/*
 * Supplies sample inputs for onboarding; the campaign must belong to the radio channel, or the
 * survey refuses the pair.
 */
import type { Probes } from '../../domain.ts';

export default {
  notIds: ['goals.id', 'marketingAdChannelNodeId', 'marketingCampaignNodeId'],
  words: { 'goals.id': ['goal_savings'] },
  values: {
    channelSlug: 'podcast',
    productName: 'velmor_money',
    marketingAdChannelNodeId: 'adChannel_radio',
    marketingCampaignNodeId: 'adCampaign_radio-lakeshore-fm',
  },
} satisfies Probes;
