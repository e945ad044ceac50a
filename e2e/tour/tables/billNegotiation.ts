/*
 * Maps the bill negotiation routes to their visits. The lists of steps build on each other in the
 * order of the flow: intro, provider list, account details, fee and confirmation, so a change to
 * an early list moves every later screen that spreads it. Screens that need an answer from a
 * provider are opened directly with sample params on top of the provider list. Variants change
 * which fees are offered, and the awaited text changes with them.
 */
import { fill, nothing, open, press, see, type Tour } from '../steps.ts';

const intro = open('AppModal_BillNegotiation', { mode: 'intro' });
/**
 * Waits for the list, because each longer path goes on by pressing something in it.
 */
const toSelect = [intro, press('Get started'), see('Find your provider')];
/**
 * The provider decides the next screen: Xfinity leads to a login, Verizon Wireless to a form and
 * GEICO, through `toInfo`, to the account details.
 */
const choose = (name: string) => [...toSelect, press(`Tap to select ${name}`)];
const toOtherType = [...toSelect, press(/Can’t find your service/)];
/**
 * GEICO offers a way on without a bill. The details form that follows is filled in by `toFeeWith`.
 */
const toInfo = [...choose('GEICO'), press('I don’t have my bill')];
/**
 * Fills in the details and waits for the fee screen. `usual` is the percentage the screen calls
 * most common, so `toFeeWith(50)` waits for “Most people pick 50%”. The wait therefore also fails
 * if the variant of the visit did not take effect and another percentage is shown.
 */
const toFeeWith = (usual: number) => [
  ...toInfo,
  fill('Name on the account', 'Sam Rivers'),
  fill('Policy number', 'G-4417'),
  press('Continue'),
  see(`Most people pick ${usual}%`),
];
/**
 * For the default and for the variants whose common choice stays at 40%. The visits with the
 * variants `off` and `min-35` need `toFeeWith(50)` instead.
 */
const toFee = toFeeWith(40);
/**
 * Covers the confirmation as a screen of its own. With `bill-negotiation-reduce-friction` on,
 * Continue skips it, so that visit starts from `toFee`.
 */
const toConfirm = [...toFee, press('Continue'), see('Confirm our fee')];
const serviceId = 'service_xfinity';

export const tour: Tour = {
  AppModal_BillNegotiation: { hosts: 'the steps of lowering a bill' },
  BillNegotiation_Intro: { steps: [intro] },
  BillNegotiation_Select: { steps: toSelect },
  BillNegotiation_Fork: [
    { name: 'form', steps: [...choose('Verizon Wireless'), see('Turn on FendWell')] },
    { name: 'login', steps: [...choose('Xfinity'), see('Sign in to Xfinity')] },
  ],
  BillNegotiation_TakePhoto: { steps: [...choose('Xfinity'), press('Upload my bill instead')] },
  BillNegotiation_Info: { steps: toInfo },
  BillNegotiation_CredentialsLoading: {
    steps: [...toSelect, open('BillNegotiation_CredentialsLoading', { serviceId })],
    isWaiting: true,
  },
  BillNegotiation_MFALoading: {
    steps: [...toSelect, open('BillNegotiation_MFALoading', { serviceId })],
    isWaiting: true,
  },
  BillNegotiation_MFA: {
    steps: [
      ...toSelect,
      open('BillNegotiation_MFA', {
        purpose: 'bill_negotiation',
        subscription: { id: 'subscription_1', service: { id: serviceId, name: 'Xfinity' } },
        mfaChallenges: {
          mfaRequestId: '1',
          challenges: [{ id: '1', type: 'code', prompt: 'Enter the code that was emailed to you' }],
        },
      }),
    ],
  },
  BillNegotiation_PayWhatsFair: [
    { steps: toFee },
    {
      name: 'custom',
      variants: { 'bill-negotiation-percentage-cut-v1': 'off' },
      steps: [...toFeeWith(50), press('Choose custom amount')],
    },
    {
      name: 'lower choices',
      variants: { 'bill-negotiation-percentage-cut-v1': 'default-30-40-50' },
      steps: toFee,
    },
    {
      name: 'higher choices',
      variants: { 'bill-negotiation-percentage-cut-v1': 'min-35' },
      steps: toFeeWith(50),
    },
    {
      name: 'higher minimum',
      variants: { 'bill-negotiation-percentage-cut-v1': 'default-35-40-50-min-35' },
      steps: [...toFee, press('Choose custom amount')],
    },
  ],
  BillNegotiation_PayWhatsFairConfirmFee: { steps: toConfirm },
  AppModal_BillNegotiationPayWhatsFairConfirmation: [
    { steps: [...toConfirm, press('Agree and continue')] },
    {
      name: 'right after the fee',
      variants: { 'bill-negotiation-reduce-friction': 'on' },
      steps: [...toFee, press('Continue')],
    },
  ],
  BillNegotiation_Success: {
    steps: [
      ...toSelect,
      open('BillNegotiation_Success', {
        billNegotiationData: { serviceName: 'Verizon Wireless' },
        paymentInfo: { type: 'paid', cutPercent: 40 },
        paymentMethod: { __typename: 'AndroidPay', id: 'AndroidPay' },
      }),
    ],
  },
  BillNegotiation_NeedsInfo: {
    changesData: true,
    // Creates the negotiation first and only then looks up its subscription, since the screen
    // needs the id. Both calls finish before the app takes its first step.
    steps: async ({ ask, service }) => {
      await service('POST', '/test/billNegotiation/start', {
        user: 'sam@example.com',
        name: 'GEICO',
        status: 'needs_more_info',
      });
      const { viewer } = await ask(
        '{ viewer { subscriptions(query: "GEICO") { edges { node { id } } } } }',
      );
      // Takes the first match for GEICO. If the query finds none, reading `.node` throws and the
      // visit fails before the app opens anything.
      return [
        open('AppModal_BillNegotiation', {
          mode: 'needsInfo',
          subscriptionId: viewer.subscriptions.edges[0].node.id,
        }),
        see('Provide Information'),
      ];
    },
  },
  BillNegotiation_OtherType: { steps: toOtherType },
  BillNegotiation_OtherService: {
    steps: [...toOtherType, press('Tap to select Cable / Internet')],
  },
  BillNegotiation_OtherMedical: { steps: [open('AppModal_BillNegotiation', { mode: 'goodbill' })] },
  BillNegotiation_Unsupported: { steps: [...toOtherType, press('Tap to select Other')] },
  AppModal_BillNegotiationFeedbackSurveySheet: { params: { emoji: 'unamused' } },
  AppModal_MembershipAddressInput: {
    params: {
      serviceName: 'Planet Fitness',
      ids: {},
      submitAddress: nothing,
      navigateToCancelSubscriptionNotCancellable: nothing,
    },
  },
};
