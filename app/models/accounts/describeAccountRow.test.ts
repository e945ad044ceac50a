/*
 * Checks the texts of an account's row in a list and the short name used for an account within a
 * sentence. The row test passes a fixed `now`, so due dates can be compared with a known moment.
 */
import { DateTime } from 'luxon';
import { describeAccountRow } from './describeAccountRow';
import { formatShortAccountLabel } from './formatShortAccountLabel';

const due = (adjustedNextPaymentDueDate: string) => ({
  liabilityDetails: { adjustedNextPaymentDueDate },
});

// A due date replaces the bank's name only if it is later than `now`. The Apple Card row has one
// too, but its fixed texts win.
test.each([
  [due('2027-03-10'), '$12', '•••1234 | Pinecrest'],
  [due('2027-03-11'), '$12', 'Due Mar 11 | •••1234'],
  [{ number: null, displayedBalance: null }, '-', 'Pinecrest'],
  [{ source: 'applecard_csv', ...due('2027-03-11') }, 'N/A', 'Goldman Sachs'],
])('an account with %j shows "%s" and the description "%s"', (fields, value, description) => {
  const account = {
    source: 'plaid',
    number: '1234',
    displayedBalance: 1249,
    liabilityDetails: null,
    ...fields,
  };
  // March 10 is parsed as midnight, exactly this moment, so a payment due that day is not shown.
  const now = DateTime.fromISO('2027-03-10T00:00');
  expect(describeAccountRow(account, 'Pinecrest', now)).toEqual({ value, description });
});

test.each([
  ['Everyday', '4821', 'Everyday ···4821'],
  [null, '4821', 'account ···4821'],
  ['Everyday', null, 'Everyday account'],
  [null, null, 'your account'],
])(
  'an account with the name "%s" and the number "%s" is called "%s" in a sentence',
  (accountName, accountNumber, label) => {
    expect(formatShortAccountLabel({ accountName, accountNumber })).toBe(label);
  },
);
