/*
 * Checks the wording for single criteria and for combinations of them. Each case pairs a rule with
 * its sentence, or with a pattern if only a part of the sentence matters. Amounts are in cents, so
 * 500 reads as $5.00.
 */
import { describeMatchRules, type RuleCriteria } from './describeMatchRules';

const bound = (value: unknown) => ({ value, inclusive: true });
/**
 * The strings 'Infinity' and '-Infinity' stand for an open end, and equal bounds for a single
 * amount.
 */
const range = (min: unknown, max: unknown) => ({ min: bound(min), max: bound(max) });
/**
 * The name also serves as the id.
 */
const accounts = (...names: string[]) => names.map((name) => ({ id: name, name }));
const service = { id: 's1', name: 'Corner Cafe' };

// The cases with 0 make sure that a zero amount counts as a criterion and is not treated as
// missing. The cases with one, two and three accounts cover each separator: none, "or", and commas
// with a final "or". An empty account list with a remaining account id must not read like a rule
// for all accounts.
test.each<[RuleCriteria, string]>([
  [{ transactionNameContains: 'CAFE' }, 'Name contains CAFE'],
  [{ service }, 'Name exactly matches Corner Cafe'],
  [
    { transactionNameContains: 'CAFE', amountIs: 500 },
    'Name contains CAFE and amount exactly matches $5.00',
  ],
  [{ amountIsLess: 2000 }, 'Amount is less than $20.00'],
  [{ amountIsGreater: 0 }, 'Amount is greater than $0'],
  [{ amountIs: 0 }, 'Amount exactly matches $0'],
  [{ absAmountBetween: range(0, 'Infinity') }, 'Amount greater than $0'],
  [{ absAmountBetween: range(0, 0) }, 'Amount that is $0'],
  [
    { transactionNameIs: 'RENT', amountIsGreater: 2050, accountsIn: accounts('A') },
    expect.stringMatching(
      /^Name exactly matches RENT.*amount is greater than \$20.50 and account is A$/,
    ),
  ],
  [{ amountBetween: { min: 0, max: 1050 } }, 'Amount is between $0 and $10.50'],
  [
    {
      service,
      amountDebitBetween: range(1050, 2075),
      postedDateBetween: range('2026-12-31', 'Infinity'),
    },
    expect.stringMatching(
      /Cafe and amount that is a debit between \$10.50 and \$20.75 and date is after December 31, 2026.$/,
    ),
  ],
  [{ absAmountBetween: range('-Infinity', 5000) }, 'Amount less than $50.00'],
  [{ amountCreditBetween: range(5000, 'Infinity') }, 'Amount that is a credit greater than $50.00'],
  [{ amountDebitBetween: range(5000, 5000) }, 'Amount that is a debit that is $50.00'],
  [{ accountsIn: accounts('A') }, 'Account is A'],
  [{ accountIdIsIn: ['a'], accountsIn: [] }, 'Account is no longer linked'],
  [{ accountsIn: accounts('A', 'B') }, 'Account is either A or B'],
  [
    { service, accountsIn: accounts('A', 'B', 'C') },
    expect.stringMatching(/and account is either A, B, or C$/),
  ],
  [{ postedDateBetween: range('2026-03-05', 'Infinity') }, 'Date is after March 5, 2026.'],
])('the rule %j is described in one sentence', (rules, sentence) => {
  // The parts are joined as they are, so this also checks the spaces between them. Only the space
  // at the end of the last part is trimmed.
  const text = describeMatchRules(rules).map((part) => part.text);
  expect(text.join('').trim()).toEqual(sentence);
});
