import assert from 'node:assert/strict';
import { test } from 'node:test';
import { openTestHousehold } from '../../testHousehold.ts';
import { findRhythm } from './findRhythm.ts';

test('a rhythm is found through weekends that move a payday, and none where there is none', () => {
  const cases: [string, string | undefined][] = [
    ['01-08 01-15 01-21 01-29', 'weekly'],
    ['01-08 01-22 02-04 02-19', 'biweekly'],
    ['01-15 01-29 02-15 02-26 03-15 03-31', 'semimonthly'],
    ['01-29 02-26 03-31', 'monthly'],
    ['01-08 01-08', undefined],
    ['01-08 01-11 03-02', undefined],
  ];
  for (const [days, schedule] of cases) {
    assert.equal(findRhythm(days.split(' ').map((day) => `2027-${day}`))?.schedule, schedule, days);
  }
});

const SUBMIT = `mutation ($ids: [ID!]!) { found: submitIncomeTransactions(input: { transactionIds: $ids }) {
  recurringIncomes { name payrollSchedule averageMonthlyAmountCents predictedNextPayDate }
  aperiodicIncomes { name } } }`;

const STORE = `mutation ($ids: [ID!]!) { stored: submitManualIncomeRules(input: { recurringIncomes: [],
  aperiodicIncomes: [{ name: "Pay", amount: 1, transactionIds: $ids }] }) { success } }`;

const STATE = `{ viewer { shouldShowManualIncome
  subscriptions(filterPayrollMode: only) { edges { node { custom_name frequency } } }
  transactions(query: "Brightwater", first: 1) { edges { node { date category { iconKey } subscription { isIncome } } } } } }`;

test('deposits become one paycheck only when the rules are sent, and later ones follow', async () => {
  const { as, moveTo } = openTestHousehold('2027-03-20');
  const payday = as('payday');
  const { viewer } = await payday.ask('{ viewer { incomeAccounts { id } } }');
  const timeline = `query ($ids: [ID!]!) { viewer { transactionsTimeline(accountIds: $ids) {
    timeline { month transactions { id shortName } } } } }`;
  const accounts = { ids: viewer.incomeAccounts.map(({ id }: { id: string }) => id) };
  const months = (await payday.ask(timeline, accounts)).viewer.transactionsTimeline.timeline;
  assert.equal(months[0].month, 'March 2027');
  const ids = months
    .flatMap(({ transactions }: { transactions: unknown[] }) => transactions)
    .filter(({ shortName }: { shortName: string }) => shortName === 'Brightwater Design')
    .map(({ id }: { id: string }) => id);

  const before = await payday.ask(STATE);
  assert.equal(before.viewer.shouldShowManualIncome, true);
  assert.deepEqual((await payday.ask(SUBMIT, { ids })).found.recurringIncomes, [
    {
      name: 'Brightwater Design',
      payrollSchedule: 'biweekly',
      averageMonthlyAmountCents: 371_670,
      predictedNextPayDate: '2027-03-26',
    },
  ]);
  assert.equal((await payday.ask(SUBMIT, { ids: [ids[0]] })).found.aperiodicIncomes.length, 1);
  assert.deepEqual(await payday.ask(STATE), before);

  for (const [source, variables] of [
    [SUBMIT, { ids }],
    [STORE, { ids }],
    [timeline, accounts],
  ] as const) {
    assert.equal(await as('new').refusal(source, variables), 'VALIDATION_FAILED');
  }

  await payday.ask(STORE, { ids });
  assert.equal((await payday.ask(STORE, { ids })).stored.success, true);
  moveTo('2027-03-27');
  assert.deepEqual((await payday.ask(STATE)).viewer, {
    shouldShowManualIncome: false,
    subscriptions: { edges: [{ node: { custom_name: 'Brightwater Design', frequency: 26 } }] },
    transactions: {
      edges: [
        {
          node: {
            date: '2027-03-26',
            category: { iconKey: 'income' },
            subscription: { isIncome: true },
          },
        },
      ],
    },
  });
});
