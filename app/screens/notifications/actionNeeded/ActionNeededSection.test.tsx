/*
 * Tests the section of open problems through its visible texts and buttons, with hand-made viewers
 * instead of a query. The first test covers which tickets appear and where their buttons lead. The
 * other two hold an API answer back in a promise, act while the request is open, and then release
 * the answer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { testMasterAccount } from '~/screens/accounts/linkedAccounts/testMasterAccount';
import { renderScreen } from '~/testing/renderScreen';
import { sleep } from '~/utilities/timing/sleep';
import { ActionNeededSection } from './ActionNeededSection';

const ticket = (name: string, status?: string) => ({
  id: name,
  status,
  subscription: { id: `subscription_${name}`, custom_name: name, colors: { base: '#336699' } },
});

/**
 * Lists that a test does not name default to empty, because the section throws when one is
 * missing. The cast is needed since the plain object does not match the fragment type.
 */
const playViewer = (items: object) =>
  ({
    badgeItems: { accounts: [], negotiationTickets: [], cancellationTickets: [], ...items },
  }) as unknown as ComponentProps<typeof ActionNeededSection>['viewer'];

test('bill negotiations and cancellations that need the user’s input are listed with links to the forms', async () => {
  const viewer = playViewer({
    negotiationTickets: [ticket('Cable')],
    cancellationTickets: [
      ticket('Gym', 'awaiting_confirmation'),
      ticket('Music', 'needs_more_info'),
      ticket('News', 'requested'),
    ],
  });
  const { opened } = await renderScreen(() => <ActionNeededSection viewer={viewer} />, {
    route: Route.AppModal_Notifications,
  });

  // The order is fixed: negotiations first, then cancellations that need information, then those
  // to confirm, although “Gym” comes before “Music” in the input. “News” has another status and
  // must not appear.
  const titles = screen.getAllByText(/More Info Needed$|cancellation$/);
  expect(titles.map(({ children }) => children[0])).toEqual([
    'Bill Negotiation: More Info Needed',
    'Cancellation: More Info Needed',
    'Confirm Gym cancellation',
  ]);

  for (const button of screen.getAllByRole('button', { name: 'Fix This' }))
    await fireEvent.press(button);
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_BillNegotiation,
        params: { mode: 'needsInfo', subscriptionId: 'subscription_Cable' },
      },
      {
        name: Route.AppModal_CancelSubscription,
        params: { mode: 'provideInfo', subscriptionId: 'subscription_Music' },
      },
    ]),
  );
});

test('the buttons for a broken connection are disabled during a fix, and enabled again if the fix fails', async () => {
  // `advanceTimers` lets the fake clock run along with real time, so that waits inside the testing
  // tools still finish.
  jest.useFakeTimers({ advanceTimers: true });
  let fail = () => {};
  const { node } = testMasterAccount({ id: 'm', name: 'Harbor', status: 'error' });
  const viewer = playViewer({ accounts: [node] });
  await renderScreen(() => <ActionNeededSection viewer={viewer} />, {
    route: Route.AppModal_Notifications,
    api: {
      // The request stays open until the test calls `fail`, which keeps the fix in progress while
      // the buttons are checked.
      CreateUpdateLinkToken: () =>
        new Promise<object>((resolve) => (fail = () => resolve(new Error('No')))),
    },
  });
  const getButtons = () => ['Fix Connection', 'Dismiss'].map((name) => screen.getByLabelText(name));
  for (const button of getButtons()) expect(button).toBeEnabled();
  screen.getByText('Harbor is disconnected');
  screen.getByText(/^We can’t update your accounts at Harbor\./);
  await fireEvent.press(screen.getByText('Fix Connection'));
  for (const button of getButtons()) expect(button).toBeDisabled();
  await act(async () => fail());
  // The buttons are released 2000 ms after the flow ends, so the clock has to move that far after
  // `fail`.
  await act(async () => jest.advanceTimersByTime(2000));
  for (const button of getButtons()) expect(button).toBeEnabled();
  jest.useRealTimers();
});

test('two quick taps on “Let us know” open the question about a cancellation only once', async () => {
  const viewer = playViewer({ cancellationTickets: [ticket('Gym', 'awaiting_confirmation')] });
  let answer = (_: object) => {};
  const { opened, service } = await renderScreen(() => <ActionNeededSection viewer={viewer} />, {
    route: Route.AppModal_Notifications,
    api: {
      SubscriptionCancellationLetterDeepLink: () =>
        new Promise<object>((resolve) => (answer = resolve)),
    },
  });
  // The second press arrives while the answer to the first is still held back, which is when the
  // button must ignore it.
  const press = () => fireEvent.press(screen.getByLabelText('Let us know'));
  await press();
  await press();
  const subscription = {
    __typename: 'Subscription',
    id: 'subscription_Gym',
    custom_name: 'Gym',
    frequency: null,
    lastTransaction: null,
    service: null,
  };
  await act(async () => answer({ viewer: { __typename: 'User', id: 'u', subscription } }));
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  // `waitFor` already passes with the first pop-up. The extra 50 ms give an unwanted second one
  // time to show up.
  await act(() => sleep(50));
  expect(opened).toHaveLength(1);
  expect(service.requests[0]?.variables).toEqual({ globalSubscriptionId: 'subscription_Gym' });
});
