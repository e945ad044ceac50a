/*
 * Renders single feed items on the notifications route and checks which amount and which button
 * they show. The two builders supply the part of an event that differs between bills and fees, and
 * the tests add the kind, the name and the time.
 */
import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { NotificationsFeedActionItem } from './NotificationsFeedActionItem';

type Event = ComponentProps<typeof NotificationsFeedActionItem>['feedEvent'];

/**
 * `more` is spread last, so `{ isNegotiable: false }` replaces the default.
 */
const bill = (more = {}) => ({
  isRefundable: false,
  subscription: {
    id: 's',
    custom_name: 'Cable',
    isNegotiable: true,
    colors: { base: '#336699' },
    ...more,
  },
});
const fee = (isRefundable: boolean, feeRefundRequest: object | null = null) => ({
  isRefundable,
  transaction: { id: 't', amount: 3500, feeRefundRequest },
  account: { id: 'a', institution: { id: 'i' } },
});

// The event was stored with 9900 cents, but its transaction now has 3500, so the text must say
// $35.00 and not $99.00.
test('a notification about a pending transaction shows the final amount once it is known', async () => {
  const feedEvent = {
    timestamp: '2027-03-01T12:00:00Z',
    data: { kind: 'large_transaction', name: 'Cable', amount: 9900 },
    ...fee(false),
  } as unknown as Event;
  await renderScreen(() => <NotificationsFeedActionItem feedEvent={feedEvent} />, {
    route: Route.AppModal_Notifications,
  });
  expect(screen.getByText(/You spent \$35\.00 at Cable/)).toBeOnTheScreen();
});

test.each([
  ['bill_due', bill(), 'Lower this bill'],
  ['price_increase', bill(), 'Lower this bill'],
  ['bill_due', bill({ isNegotiable: false }), null],
  ['negotiation_finished', bill(), null],
  ['bank_fee', fee(true), 'Ask for a refund'],
  ['bank_fee', fee(true, { id: 'r' }), null],
  ['bank_fee', fee(false), null],
])(
  'a notification of the kind %s has a button only if a bill can be lowered or a fee refunded',
  async (kind, { isRefundable, ...about }, label) => {
    // `isRefundable` goes into `data` because the item reads it there, while the subscription,
    // transaction and account belong to the event itself.
    const feedEvent = {
      id: 'e',
      timestamp: '2027-03-01T12:00:00Z',
      data: { kind, name: 'Cable', isRefundable },
      ...about,
    } as unknown as Event;
    await renderScreen(() => <NotificationsFeedActionItem feedEvent={feedEvent} />, {
      route: Route.AppModal_Notifications,
    });
    const buttons = screen.queryAllByText(/^(Lower this bill|Ask for a refund)$/);
    // Compares the whole list, so a second button fails the test too, and a `null` label means
    // that neither button is there.
    expect(buttons.map(({ props }) => props.children as string)).toEqual(label ? [label] : []);
  },
);
