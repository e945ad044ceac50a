import type { Backstage } from '../Stop.ts';
import { fill, nothing, open, press, see, type Tour } from '../steps.ts';

const PROTECTED = 'protected@example.com';

const withRate = (rate: string) => [
  open('AppModal_KTVRefiType'),
  press(/Refinance my home/),
  fill('Mortgage Rate', rate),
  press('Continue'),
];

/** Links a policy as its page would, and lets the search take so long. */
const withPolicy =
  (policy: string, afterMs = 0) =>
  async ({ service }: Backstage) => {
    const user = 'sam@example.com';
    await service('POST', '/test/insurance/link', { user, policy });
    await service('POST', '/test/insurance/endSearch', { user, afterMs });
    return [open('AppModal_Trellis')];
  };

export const tour: Tour = {
  AppModal_AdvertiserDisclosure: {},
  AppModal_PartnershipOffers: [
    {},
    { name: 'deals', variants: { 'partnerships-screen-naming': 'deals' } },
  ],

  AppModal_KTVRefiType: { hosts: 'the steps of the mortgage check' },
  MortgageRefinance_RefiType: { steps: [open('AppModal_KTVRefiType')] },
  MortgageRefinance_MortgageRate: { steps: [...withRate('21'), see(/^Rate must be/)] },
  MortgageRefinance_RefiQualified: { steps: withRate('7'), changesData: true },
  MortgageRefinance_RefiUnqualified: { steps: withRate('.') },

  AppModal_Arbor: { hosts: 'the energy partner’s introduction and page' },
  Arbor_Information: { steps: [open('AppModal_Arbor')] },
  Arbor_Webview: { steps: [open('AppModal_Arbor', { openStraightToWebview: true })] },

  AppModal_TrellisOfferIntro: [{}, { name: 'without a bill', user: 'new@example.com' }],
  AppModal_Trellis: { hosts: 'the steps to car insurance quotes' },
  Trellis_Offer: [
    { steps: [open('AppModal_Trellis'), see('Take me to Savvy')] },
    { name: 'link pane', steps: [open('AppModal_Trellis'), press('Take me to Savvy')] },
    {
      name: 'link pane without a close button',
      variants: { 'trellis-navigation-x-removal': 'on', 'trellis-native-flow-intro-screen': 'off' },
      steps: [open('AppModal_Trellis')],
    },
  ],
  Trellis_Loading: {
    steps: async (backstage) => [
      ...(await withPolicy('slow', 600_000)(backstage)),
      open('Trellis_Loading'),
    ],
    changesData: true,
    isWaiting: true,
  },
  Trellis_Quotes: [
    { steps: withPolicy('usual'), changesData: true },
    { name: 'best plan', steps: withPolicy('cheapest'), changesData: true },
  ],
  Trellis_TrellisWebview: { steps: [open('AppModal_Trellis'), open('Trellis_TrellisWebview')] },

  AppModal_Insurify: { hosts: 'the insurance partner’s introduction and page' },
  Insurify_Intro: { steps: [open('AppModal_Insurify')] },
  Insurify_Webview: { steps: [open('AppModal_Insurify'), press('Take me to Insurify')] },

  AppModal_FendWell: [
    {},
    { name: 'fees', user: PROTECTED, steps: [open('AppModal_FendWell'), see('Fee Refunds')] },
    { name: 'history', user: PROTECTED, params: { showHistory: true } },
    { name: 'nothing to protect', user: 'new@example.com' },
  ],
  AppModal_FendWellDisable: {
    params: { name: 'Insurance Scanner Protection', onDisable: nothing },
  },
  AppModal_FendWellDisableWithPending: { params: { onDisable: nothing } },
  AppModal_FendWellEnable: { steps: [open('AppModal_FendWell'), press('Protect Xfinity')] },
  AppModal_FendWellInfo: { steps: [open('AppModal_FendWell'), press('About Electric Saver')] },
};
