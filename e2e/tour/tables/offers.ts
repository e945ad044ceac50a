/*
 * Maps the partner offers, the mortgage check and the energy partner's screens to the steps that
 * reach them.
 */
import { fill, open, press, see, type Tour } from '../steps.ts';

/**
 * The rate decides the outcome: '7' qualifies, '.' does not, and '21' is refused with a message,
 * so that visit stays on the rate page.
 */
const withRate = (rate: string) => [
  open('AppModal_KTVRefiType'),
  press(/Refinance my home/),
  fill('Mortgage Rate', rate),
  press('Continue'),
];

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
};
