/**
 * Provides the channels and campaigns for the survey that asks how a user heard about the app.
 * `CHANNELS` holds the short form, and `AD_CHANNELS` derives the ids, slugs and flags from it
 * once, when the module loads. Ids are built from slugs and names, so renaming an entry changes
 * its id. A channel without campaigns gets an empty list and no detailed question.
 */
interface Channel {
  slug: string;
  name: string;
  noun?: string;
  /**
   * Made-up examples, such as podcasts and stations. The survey lists all podcasts and influencers,
   * but only the first three examples of other channels, because these have no search field.
   */
  campaigns?: string[];
}

const CHANNELS: Channel[] = [
  {
    slug: 'tv-commercial',
    name: 'TV commercial',
    noun: 'channel',
    campaigns: ['Northstar News', 'Hearth & Home', 'Final Whistle Sports', 'Channel Nineteen'],
  },
  { slug: 'friend', name: 'Friend or family' },
  {
    slug: 'podcast',
    name: 'Podcast',
    noun: 'podcast',
    campaigns: [
      'Cents and Sensibility Hour',
      'The Slow Commute',
      'Kitchen Table Ledger',
      'Cold Case Lakeside',
      'Two Dads Talking',
    ],
  },
  {
    slug: 'online-ad',
    name: 'Online ad',
    noun: 'site',
    campaigns: ['A search engine', 'A video site', 'A social network', 'A news site'],
  },
  { slug: 'billboard', name: 'Billboard' },
  {
    slug: 'influencer',
    name: 'Influencer',
    noun: 'influencer',
    campaigns: [
      'Frugal Fenna',
      'Marlo Makes It Work',
      'The Tidy Wallet',
      'Debt-Free Dario',
      'Penny Okonkwo',
    ],
  },
  {
    slug: 'radio',
    name: 'Radio',
    noun: 'station',
    campaigns: ['Lakeshore FM', 'Valley Talk Radio', 'Prairie Public Radio Hour', 'Night Owl AM'],
  },
  { slug: 'subway', name: 'Subway' },
  { slug: 'mail', name: 'Mail' },
  { slug: 'ai-chat', name: 'AI chat' },
  { slug: 'email', name: 'Email' },
  { slug: 'other', name: 'Other' },
];

export const AD_CHANNELS = CHANNELS.map(({ slug, name, noun, campaigns = [] }) => ({
  id: `adChannel_${slug}`,
  slug,
  name,
  detailed_attribution: campaigns.length > 0,
  custom_channel_name: noun ?? null,
  campaigns: campaigns.map((campaign, index) => {
    // Each run of other characters becomes one hyphen, so `Hearth & Home` gives
    // `tv-commercial-hearth-home`. Digits are lost too, so names that differ only in digits would
    // collide. The channel's slug keeps equal names in different channels apart.
    const key = `${slug}-${campaign.toLowerCase().replace(/[^a-z]+/g, '-')}`;
    return {
      id: `adCampaign_${key}`,
      slug: key,
      name: campaign,
      featured: index < 3,
      platform: slug,
    };
  }),
}));
