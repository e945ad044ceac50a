/*
 * Maps the screens of the two car insurance partners to the steps that reach them. Most of the
 * quote screens depend on a linked policy, which `withPolicy` arranges through the test service
 * before it opens the modal. The kind of policy and the length of the search decide which screen
 * appears.
 */
import type { ServiceAccess } from '../Stop.ts';
import { open, press, see, type Tour } from '../steps.ts';

/**
 * Links an insurance policy as if the user had chosen it on the partner's page. The search for
 * insurance quotes ends `afterMs` milliseconds later.
 */
const withPolicy =
  (policy: string, afterMs = 0) =>
  async ({ service }: ServiceAccess) => {
    const user = 'sam@example.com';
    // The link and the end of the search must both be arranged before the modal opens. The visit
    // has to run as the user named here, or the policy belongs to somebody else.
    await service('POST', '/test/insurance/link', { user, policy });
    await service('POST', '/test/insurance/endSearch', { user, afterMs });
    return [open('AppModal_Trellis')];
  };

export const tour: Tour = {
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
    {
      name: 'out-of-date policy',
      // `withPolicy` returns a function, so it is called and awaited here to add a press to its
      // steps.
      steps: async (backstage) => [
        ...(await withPolicy('outOfDate')(backstage)),
        press('Update my information'),
      ],
      changesData: true,
    },
  ],
  Trellis_Loading: {
    // Keeps the search going for 600,000 ms, which is ten minutes, so the loading screen does not
    // move on during the visit.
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
};
