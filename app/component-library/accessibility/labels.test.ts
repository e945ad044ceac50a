/*
 * Checks the spoken labels and the test ids that are derived from labels. The second table calls
 * the functions while it is being built, so its rows hold finished texts, and an exception in one
 * of them stops the whole file instead of failing a single row.
 */
import { getAccountAccessibilityLabel } from './getAccountAccessibilityLabel';
import { getProgressRingAccessibilityLabel } from './getProgressRingAccessibilityLabel';
import { getTransactionAccessibilityLabel } from './getTransactionAccessibilityLabel';
import { toAccessibilityLabel } from './toAccessibilityLabel';
import { toTestID } from './toTestID';

// Each run of other characters becomes one underscore, as " & " does in "Agree & Continue", and
// none remains at the ends. A label without letters or digits gives undefined, not an empty id.
test.each([
  ['Continue', 'continue'],
  ['Agree & Continue', 'agree_continue'],
  ["I'll do this later", 'i_ll_do_this_later'],
  ['Yes, I got a refund!', 'yes_i_got_a_refund'],
  ['No, don’t cancel my negotiation', 'no_don_t_cancel_my_negotiation'],
  ['Requesting...', 'requesting'],
  ['Two\nlines', 'two_lines'],
  ['…', undefined],
  [undefined, undefined],
])('the test id for the label %j is %j', (label, expected) => {
  expect(toTestID(label)).toBe(expected);
});

// In the inline transaction, the posted date June 20 replaces June 16, the flag gives "pending",
// -2450 cents are spoken as +$24.50, and the long name replaces "Corner Cafe". In the detail view,
// `isPending` is ignored, the short name is used, and the long name is left out because
// `showLongName` is not set.
test.each([
  [toAccessibilityLabel('Two\nlines'), 'Two lines'],
  [toAccessibilityLabel('Two\nlines', { newlines: 'keep' }), 'Two\nlines'],
  [toAccessibilityLabel('MY mONEY', { textTransform: 'capitalize' }), 'My Money'],
  [toAccessibilityLabel(undefined), undefined],
  [
    getAccountAccessibilityLabel({ bankName: 'Harbor', last4: '4021' }),
    'Harbor account ending on 4 0 2 1',
  ],
  [
    getProgressRingAccessibilityLabel({
      category: 'dining_drinks',
      value: '$3',
      description: 'over',
    }),
    'Transaction category: dining drinks $3 which is over',
  ],
  [
    getTransactionAccessibilityLabel({
      transaction: { shortName: 'Corner Cafe', posted_date: '2019-06-20', note: 'Lunch' },
      view: 'inline',
      date: '2019-06-16',
      usePostedDate: true,
      isPending: true,
      amount: -2450,
      longName: 'CORNER CAFE 17',
      showLongName: true,
      transactionTags: [{ tagName: 'Work' }, { tagName: 'Food' }],
    }),
    'Transaction on June 20, 2019 is pending for +$24.50 at CORNER CAFE 17. ' +
      'Full name CORNER CAFE 17. This transaction has a note. Associated tags: Work, Food.',
  ],
  [
    getTransactionAccessibilityLabel({
      transaction: { shortName: 'Cafe', splitParentTransaction: { id: '1' } },
      view: 'detail',
      isPending: true,
      amount: 0,
      longName: 'CAFE 17',
      transactionTags: [],
    }),
    'for $0 at Cafe. This transaction is part of a split.',
  ],
])('the screen reader speaks "%s"', (spoken, expected) => {
  expect(spoken).toBe(expected);
});
