import { deleteSubscription } from '~/mutations/recurring/deleteSubscription';
import { markSubscriptionActive } from '~/mutations/recurring/markSubscriptionActive';
import { markSubscriptionPaid } from '~/mutations/recurring/markSubscriptionPaid';
import { markSubscriptionUserNotRecognized } from '~/mutations/recurring/markSubscriptionUserNotRecognized';
import { openModal } from '~/navigation/helpers/openModal';
import { onSelectAction } from './onSelectAction';
import { promptForAction } from './promptForAction';
import { type ActionSubscription, SubscriptionActionId } from './SUBSCRIPTION_ACTIONS';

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

const subscription = {
  id: 'subscription_7',
  _id: 7,
  custom_name: 'Gym',
  service_type: 'bill',
  has_active_trial: false,
} as unknown as ActionSubscription;

const select = (id: SubscriptionActionId, more = {}) =>
  onSelectAction(id, { ...subscription, ...more }, 'list', 'Money', 'screen', '2027-02-28')();

test.each([
  [SubscriptionActionId.MARK_AS_PAID, markSubscriptionPaid, 'Gym for February 28'],
  [SubscriptionActionId.ACTIVATE, markSubscriptionActive, 'back on your list'],
  [
    SubscriptionActionId.NOT_RECOGNIZED_BY_USER,
    markSubscriptionUserNotRecognized,
    'This doesn’t stop the charges',
  ],
  [SubscriptionActionId.DELETE_INACTIVE, deleteSubscription, 'Its transactions stay'],
])('%s asks first, and then does just that', async (id, mutation, words) => {
  select(id);
  const { action, message } = jest.mocked(promptForAction).mock.lastCall![0];
  expect(message).toContain(words);
  expect(mutation).not.toHaveBeenCalled();
  await action();
  expect(mutation).toHaveBeenCalledWith(
    expect.objectContaining({ subscriptionId: 'subscription_7' }),
  );
});

test.each([
  [true, 'AppModal_EditFreeTrial', { subscriptionId: 'subscription_7' }],
  [false, 'AppModal_EditSubscription', { subscriptionId: 7 }],
])('with a running trial %s, editing opens %s', (has_active_trial, route, params) => {
  select(SubscriptionActionId.EDIT, { has_active_trial });
  expect(openModal).toHaveBeenLastCalledWith(route, params);
});
