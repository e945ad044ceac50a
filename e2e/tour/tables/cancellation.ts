/*
 * Maps the cancellation routes to their visits. Most start from `search` and choose a subscription
 * by name, because the kind of service decides which screen comes next. The form and success
 * screens are opened directly instead, with an id looked up when the visit starts. Two visits
 * first put the service into a certain state, a running cancellation or a ticket that needs
 * information, and only then return their steps.
 */
import type { ServiceAccess } from '../Stop.ts';
import { fill, nothing, open, press, see, type Tour } from '../steps.ts';

/**
 * Also lies beneath the screens opened directly, so that the modal's navigator is there before one
 * of its routes is opened.
 */
const search = [
  open('AppModal_CancelSubscription', { mode: 'search' }),
  see('Choose a subscription'),
];
/**
 * Types the name first, so that the row to press is among the results. The name must match the
 * row's label in full.
 */
const choose = (name: string) => [
  ...search,
  fill('Search all subscriptions', name),
  press(`Tap to select ${name}`),
];
/**
 * The app does not know which service this subscription belongs to, so it asks for the name
 * instead of showing an intro.
 */
const toServiceSearch = [...choose('Bright Box Club'), see('What is the name of this service?')];
/**
 * Goes on to the question about the type of service. From there, Insurance leads to the screen for
 * kinds that cannot be cancelled.
 */
const toType = [
  ...toServiceSearch,
  fill('Enter service name...', 'Bright Box'),
  press('Tap to select Bright Box'),
];

/**
 * Can use `success`, which is declared further down, because it is called only while `tour` is
 * built, after that constant has its value. `guided('tags')` gives a visit named `tags` with the
 * variant set to `tags`.
 */
const guided = (variant: string) => ({
  name: variant,
  variants: { 'educational-guidance': variant },
  steps: success('Netflix'),
});

/**
 * Returns both ids, as the routes differ: the form, success and code screens take the number
 * `_id`, while the mutation and the `provideInfo` mode take the string `id`.
 */
async function find({ ask }: ServiceAccess, name: string): Promise<{ id: string; _id: number }> {
  const { viewer } = await ask(
    `{ viewer { subscriptions(query: "${name}") { edges { node { id _id } } } } }`,
  );
  // The first match counts, so the name should be distinct enough to find one subscription. No
  // match makes this line throw.
  return viewer.subscriptions.edges[0].node;
}

/**
 * Returns a function, so the lookup waits until the visit is resolved. The type of `route` admits
 * just the two routes that take a numeric `subscriptionId`.
 */
function at(route: 'CancelSubscription_Form' | 'CancelSubscription_Success', name: string) {
  return async (backstage: ServiceAccess) => [
    ...search,
    open(route, { subscriptionId: (await find(backstage, name))._id }),
  ];
}

const toForm = (name: string) => at('CancelSubscription_Form', name);
const success = (name: string) => at('CancelSubscription_Success', name);

/**
 * Turns the guidance off, so that the plain success screens are shown. The five guided visits each
 * set the same variant to another value.
 */
const unguided = { 'educational-guidance': 'off' };

export const tour: Tour = {
  AppModal_CancelSubscription: { hosts: 'the steps of a cancellation' },
  CancelSubscription_Search: { steps: search },
  CancelSubscription_Intro: [
    { steps: choose('Netflix') },
    { name: 'on the phone', steps: choose('Peacock') },
    {
      name: 'not on the phone',
      variants: { 'device-assisted-cancellations': 'off' },
      steps: choose('Peacock'),
    },
  ],
  CancelSubscription_IntroPlanetFitness: { steps: choose('Planet Fitness') },
  CancelSubscription_ServiceSearch: { steps: toServiceSearch },
  CancelSubscription_ChooseType: { steps: toType },
  CancelSubscription_NotCancellable: [
    { name: 'kind', steps: [...toType, press('Insurance')] },
    { name: 'service', steps: choose('Verizon Wireless') },
  ],
  CancelSubscription_Form: [
    { name: 'login', steps: toForm('Netflix') },
    { name: 'concierge', steps: toForm('Adobe Creative Cloud') },
    { name: 'letter', steps: [...choose('Planet Fitness'), press('Send the letter for me')] },
  ],
  CancelSubscription_HandleMFA: {
    changesData: true,
    // Requests the cancellation through the service rather than the form, then opens the code
    // screen for it. The request must come first, since the code is asked for only once a
    // cancellation is under way.
    async steps(backstage) {
      const { id, _id } = await find(backstage, 'Netflix');
      await backstage.ask(`mutation { requestCancelV3(input: { nodeId: "${id}", details: { terms: true }, handleMFA: true,
        subscriptionCredentials: { login: "code", password: "right" } }) { handleMFA } }`);
      return [
        ...search,
        open('CancelSubscription_HandleMFA', { subscriptionId: _id }),
        // Waits until the cancellation bot has asked for a code, which takes a while.
        see('Enter your verification code'),
      ];
    },
  },
  CancelSubscription_ProvideInfo: {
    changesData: true,
    // Moves the ticket to `needs_more_info` before the modal opens in the mode that answers it.
    // This modal opens by itself, without `search` beneath it.
    async steps(backstage) {
      const name = 'Adobe Creative Cloud';
      await backstage.service('POST', '/test/cancellation/ticket', {
        user: 'sam@example.com',
        name,
        status: 'needs_more_info',
      });
      const { id } = await find(backstage, name);
      return [open('AppModal_CancelSubscription', { mode: 'provideInfo', subscriptionId: id })];
    },
  },
  CancelSubscription_SelfOnlineInstructions: { steps: choose('iCloud+') },
  CancelSubscription_LetsCancelTogether: { steps: choose('Amazon Prime') },
  CancelSubscription_DeviceAssistedCancellation: {
    steps: [...choose('Peacock'), press('Cancel this for me')],
  },
  CancelSubscription_AlreadyCancelled: {
    steps: [
      ...search,
      open('CancelSubscription_AlreadyCancelled', { serviceAvailableUntil: '2031-03-07' }),
    ],
  },
  CancelSubscription_Success: [
    { variants: unguided, steps: success('Netflix') },
    { name: 'letter', variants: unguided, steps: success('Planet Fitness') },
    ...['tags', 'payday', 'goals', 'bill-negotiation', 'upcoming'].map(guided),
  ],
  AppModal_ResetServicePasswordSheet: { params: { onContinue: nothing } },
  CancelSubscription_LetterUserResponseYes: {
    params: {
      serviceName: 'Planet Fitness',
      subscription: { frequency: 12, lastTransaction: { amount: 1500 } },
    },
  },
  CancelSubscription_LetterUserResponseNo: { params: { serviceName: 'Planet Fitness' } },
};
