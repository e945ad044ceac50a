/*
 * Checks the title and message for sample events of several kinds. Amounts go in as cents and come
 * out as dollars, so 4250 must read $42.50.
 */
import { describeFeedEvent } from './describeFeedEvent';

test('the message for a due bill shows its exact day, and says if the amount is an estimate', () => {
  const event = { kind: 'bill_due', name: 'Water', amount: 4250, dueDate: '2027-03-01' };
  expect(describeFeedEvent(event)).toEqual({
    title: 'Bill due: Water',
    message: '$42.50 due Mar 1.',
  });
  expect(describeFeedEvent({ ...event, isEstimate: true }).message).toBe('About $42.50 due Mar 1.');
});

// The rows include both outcomes of the kinds that branch on their amount: a negotiation with 0
// has failed, and a ticket with `null` is canceled without money back. The last row has a kind
// without a text of its own, so its name becomes the title and the message asks for an update.
test.each([
  [
    { kind: 'balance_alert', name: 'Checking', direction: 'below', amount: 4321, threshold: 5000 },
    'Checking went below $50.00',
    'Its balance was $43.21.',
  ],
  [
    { kind: 'price_increase', name: 'Films', amount: 1599, previousAmount: 1299 },
    'Price increase for Films',
    'You were charged $15.99, up from $12.99.',
  ],
  [
    { kind: 'negotiation_finished', name: 'Phone', amount: 12_050 },
    'We lowered your Phone bill',
    'You save $120.50 in the first year.',
  ],
  [
    { kind: 'negotiation_finished', name: 'Phone', amount: 0 },
    'We couldn’t lower your Phone bill',
    'We found no savings, so you pay nothing.',
  ],
  [
    { kind: 'ticket_finished', name: 'Gym', amount: 4550 },
    'Gym is canceled',
    'We canceled it and got you $45.50 back.',
  ],
  [
    { kind: 'ticket_finished', name: 'Gym', amount: null },
    'Gym is canceled',
    'We canceled it for you.',
  ],
  [{ kind: 'newer', name: 'News' }, 'News', 'Update the app to see more about this.'],
])('the event %j has the title “%s” and the message “%s”', (event, title, message) => {
  expect(describeFeedEvent(event)).toEqual({ title, message });
});
