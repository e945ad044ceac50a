/*
 * Checks what each selected action leads to: a confirmation with a request behind it, a modal
 * route, or an external link. Mutations, `openModal` and `promptForAction` are mocks, so no prompt
 * appears. The tests take the `action` that a handler passed to the prompt and run it themselves,
 * as if the user had confirmed.
 */
import { Toast } from '~/component-library';
import { deleteSubscription } from '~/mutations/recurring/deleteSubscription';
import { markSubscriptionActive } from '~/mutations/recurring/markSubscriptionActive';
import { markSubscriptionPaid } from '~/mutations/recurring/markSubscriptionPaid';
import { markSubscriptionUserNotRecognized } from '~/mutations/recurring/markSubscriptionUserNotRecognized';
import { openModal } from '~/navigation/helpers/openModal';
import { externalLinks } from '~/platform/externalLinks/externalLinks.fake';
import { onSelectAction } from './onSelectAction';
import { promptForAction } from './promptForAction';
import { type ActionSubscription, SubscriptionActionId } from './SUBSCRIPTION_ACTIONS';

// Jest hoists these mocks above the imports, so `onSelectAction` receives them when it loads.
jest.mock('~/mutations/recurring/deleteSubscription', () => ({ deleteSubscription: jest.fn() }));
jest.mock('~/mutations/recurring/markSubscriptionActive', () => ({
  markSubscriptionActive: jest.fn(),
}));
jest.mock('~/mutations/recurring/markSubscriptionPaid', () => ({
  markSubscriptionPaid: jest.fn(),
}));
jest.mock('~/mutations/recurring/markSubscriptionUserNotRecognized', () => ({
  markSubscriptionUserNotRecognized: jest.fn(),
}));
jest.mock('~/navigation/helpers/openModal', () => ({ openModal: jest.fn() }));
jest.mock('./promptForAction', () => ({ promptForAction: jest.fn() }));

const show = jest.spyOn(Toast, 'show').mockImplementation();

/**
 * `id` and `_id` differ on purpose for the checks below: they show which of the two a handler
 * passes on. The cast allows leaving out fields that these tests don't need.
 */
const subscription = {
  id: 'subscription_7',
  _id: 7,
  custom_name: 'Gym',
  service_type: 'bill',
  has_active_trial: false,
} as unknown as ActionSubscription;

/**
 * The trailing call runs the handler that `onSelectAction` returns. `more` overrides fields of the
 * charge for one case.
 */
const select = (id: SubscriptionActionId, more = {}) =>
  onSelectAction(id, { ...subscription, ...more }, 'list', 'Money', 'screen', '2027-02-28')();

// Each row holds the action, its mutation, a part of the prompt's message, and the toast's title
// and description. No two rows share a mutation, so a call made by an earlier row can't break the
// check that nothing was sent yet.
test.each([
  [
    SubscriptionActionId.MARK_AS_PAID,
    markSubscriptionPaid,
    'Gym for February 28',
    ['Marked as Paid', 'Gym for February 28 is paid.'],
  ],
  [
    SubscriptionActionId.ACTIVATE,
    markSubscriptionActive,
    'back on your list',
    ['Bill Activated', 'Gym is back on your list.'],
  ],
  [
    SubscriptionActionId.NOT_RECOGNIZED_BY_USER,
    markSubscriptionUserNotRecognized,
    'This doesn’t stop the charges',
    ['Bill Removed', 'Gym is no longer on your list.'],
  ],
  [
    SubscriptionActionId.DELETE_INACTIVE,
    deleteSubscription,
    'Its transactions won’t be deleted',
    ['Bill Removed', 'Gym is no longer on your list.'],
  ],
])(
  'the action %s asks for confirmation, then sends its request and shows a success message',
  async (id, mutation, words, [title, description]) => {
    select(id);
    // The latest call belongs to the `select` just above. Its `action` stands for the press on the
    // confirming button.
    const { action, message } = jest.mocked(promptForAction).mock.lastCall![0];
    expect(message).toContain(words);
    // Selecting alone must not send anything.
    expect(mutation).not.toHaveBeenCalled();
    await action();
    // Only marking as paid has to pass the date of the charge.
    expect(mutation).toHaveBeenCalledWith(
      expect.objectContaining({
        subscriptionId: 'subscription_7',
        ...(id === SubscriptionActionId.MARK_AS_PAID && { chargeDate: '2027-02-28' }),
      }),
    );
    expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ title, description }));
  },
);

// The trial modal expects the string `id`, while the general edit modal expects the numeric `_id`.
test.each([
  [true, 'AppModal_EditFreeTrial', { subscriptionId: 'subscription_7' }],
  [false, 'AppModal_EditSubscription', { subscriptionId: 7 }],
])('if `has_active_trial` is %s, editing a charge opens %s', (has_active_trial, route, params) => {
  select(SubscriptionActionId.EDIT, { has_active_trial });
  expect(openModal).toHaveBeenLastCalledWith(route, params);
});

test('an action on a charge opens a page of the app, or the app store that bills the charge', async () => {
  const storeUrl = 'https://store.example/subscriptions';
  await select(SubscriptionActionId.MANAGE_BUNDLED_SUBSCRIPTION, {
    bundledSubscriptionType: { storeUrl },
  });
  // Comparing the whole list also proves that the link was opened exactly once.
  expect(externalLinks.calls.map(({ args }) => args[0])).toEqual([storeUrl]);
  // `openBillNegotiationIntro` isn't mocked here, so the second row also covers the route and the
  // `intro` mode that it passes to `openModal`.
  for (const [id, route, params] of [
    [SubscriptionActionId.CANCEL_SUBSCRIPTION, 'CancelSubscription', { mode: 'default' }],
    [SubscriptionActionId.LOWER_THIS_BILL, 'BillNegotiation', { mode: 'intro' }],
    [SubscriptionActionId.REMOVE_FROM_LIST, 'SubscriptionRemovalOptions', {}],
  ] as const) {
    await select(id);
    expect(openModal).toHaveBeenLastCalledWith(
      `AppModal_${route}`,
      expect.objectContaining({
        ...params,
        subscription: expect.objectContaining({ id: 'subscription_7' }),
      }),
    );
  }
});
