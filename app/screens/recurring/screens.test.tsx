import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { setAppState } from '~/state/slices/appState/setAppState';
import { renderScreen } from '~/testing/renderScreen';
import { EditFreeTrialForm } from './trials/EditFreeTrialForm';
import { PaydayViewItems } from './upcoming/payday/PaydayViewItems';
import type { UpcomingItem } from './upcoming/UpcomingItem';
import { UpcomingSubscriptions } from './upcoming/UpcomingSubscriptions';

afterEach(() => jest.restoreAllMocks());

test('a trial that is not found says so, and its form closes', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const onRequestClose = jest.fn();
  const Form = () => (
    <EditFreeTrialForm
      subscriptionId="gone"
      onRequestClose={onRequestClose}
      setNavigationOptions={() => {}}
    />
  );
  await renderScreen(Form, {
    route: Route.AppModal_EditFreeTrial,
    api: { EditTrialForm: { viewer: { __typename: 'User', id: 'user', subscription: null } } },
  });
  await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ variant: 'warning' }));
});

test('the payday view folds up many charges before a distant paycheck, and reveals later ones by four', async () => {
  const charges = (name: string, count: number) =>
    Array.from({ length: count }, (_, index) => {
      const subscription = { id: name, custom_name: name, colors: {}, minimumDue: null };
      return { id: `${name}${index}`, chargeDate: '2026-03-05', subscription } as UpcomingItem;
    });
  const before = charges('Before', 3);
  const Items = () => (
    <PaydayViewItems
      viewer={{}}
      visibleItems={before}
      itemsBeforePaycheck={before}
      itemsAfterPaycheck={charges('After', 9)}
      paycheck={null}
      isPaycheckWithinSevenDays={false}
    />
  );
  await renderScreen(Items, { route: Route.Recurring_Upcoming });
  const count = (name: string) => screen.queryAllByText(name).length;
  expect([count('Before'), count('After')]).toEqual([0, 0]);

  await fireEvent.press(screen.getByText('See 3 More'));
  expect(count('Before')).toBe(3);
  for (const revealed of [4, 8, 9]) {
    await fireEvent.press(screen.getByText('see more'));
    expect(count('After')).toBe(revealed);
  }
  expect(count('see more')).toBe(0);
});

const showUpcomingWithoutBank = async (charges: number) => {
  const none = { __typename: 'Connection', edges: [] };
  const cohort = { __typename: 'Cohort', slug: 'off' };
  const own = {
    __typename: 'SubscriptionEdge',
    node: { __typename: 'Subscription', id: 'subscription_1' },
  };
  const viewer = {
    __typename: 'User',
    id: 'user',
    attributes: { __typename: 'UserAttributes', id: 'user', hasCreditCardExperienceEnabled: false },
    masterAccounts: none,
    checkingAccounts: none,
    creditAccounts: none,
    subscriptionDismissedOffers: none,
    activeCharges: { ...none, edges: Array(charges).fill(own) },
    subscriptionGroupCounts: { __typename: 'SubscriptionGroupCounts', negotiable: 0 },
    blurredInsights: cohort,
    cancellationActiveActionsRedesignCohort: cohort,
    upcomingSubscriptionCharges: {
      __typename: 'UpcomingSubscriptionCharges',
      recentItems: [],
      visibleItems: [],
      itemsBeforePaycheck: [],
      itemsAfterPaycheck: [],
      paycheck: null,
      isPaycheckWithinSevenDays: false,
    },
  };
  await renderScreen(UpcomingSubscriptions, {
    route: Route.Recurring_Upcoming,
    api: { UpcomingSubscriptionsMonitored: { viewer } },
  });
};

test.each([
  ['asks for one', 0, 'Find your subscriptions'],
  ['looks ahead once the user has added a charge', 1, 'A quiet week'],
])('without a bank, the upcoming tab %s', async (_, charges, text) => {
  await showUpcomingWithoutBank(charges);
  expect(await screen.findByText(text)).toBeTruthy();
});

test('the upcoming tab of an app that was left open counts from the new day', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(new Date(2026, 1, 7, 22).getTime());
  await showUpcomingWithoutBank(1);
  expect(await screen.findByLabelText(/^Today, .*7/)).toBeTruthy();

  await act(() => setAppState('background'));
  clock.mockReturnValue(new Date(2026, 1, 8, 7).getTime());
  await act(() => setAppState('active'));
  expect(screen.getByLabelText(/^Today, .*8/)).toBeTruthy();
});
