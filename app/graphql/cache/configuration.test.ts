/*
 * Tests the settings of the normalized cache at two levels. The key functions, the logger and the
 * scrambling helper are called directly, while the later tests send queries through a client with
 * canned answers and look at the data a screen would get. The demo mode tests check patterns and
 * ratios, because the replaced values themselves are not fixed here.
 */
import { gql } from '@urql/core';
import { addLogSink } from '~/utilities/logger/logger';
import { createCacheClient } from '../tests/createCacheClient';
import { settle } from '../tests/runExchange';
import { getLogger } from './getLogger';
import { getObjectKeyConfig } from './getObjectKeyConfig';
import { scrambleSelect } from './scrambleSelect';

// A null key tells Graphcache to store the object within its parent instead of on its own. The
// plan's key joins 12 and 2024-01-01 without a separator, and is null if the month is missing. The
// rows with 0 make sure that a zero counts as a value, which a plain truthiness check would get
// wrong.
test.each([
  ['DebtPaydownMonthlyDetails', { planId: 12, monthStart: '2024-01-01' }, '122024-01-01'],
  ['DebtPaydownMonthlyDetails', { planId: 12 }, null],
  ['Streak', { id: 5 }, 'Streak'],
  ['TransactionReviewContent', { transaction: { id: 't1' } }, 't1'],
  ['TransactionReviewContent', {}, null],
  ['UserJourneyLevelStep', { step: 0 }, '0'],
  ['Account', { id: 0 }, '0'],
  ['Account', { _id: 'abc' }, 'abc'],
  ['Account', {}, null],
  ['SpendingByCategory', { id: 1, transactionCategory: { id: 'c1' } }, null],
])('%s with the fields %j has the cache key %j', (__typename, fields, key) => {
  expect(getObjectKeyConfig()[__typename]?.({ __typename, ...fields } as never)).toBe(key);
});

test('each type of object has its own cache key function, except wrappers such as connections', () => {
  const keys = getObjectKeyConfig();
  // The last two names are no wrappers. JavaScript reads `then` to find out whether an object is a
  // promise, so a function under that name would make the table look like one.
  const parts = [
    'AccountConnection',
    'AccountEdge',
    'PageInfo',
    'SetNotePayload',
    '__Type',
    'then',
  ];
  expect(parts.map((name) => keys[name])).toEqual(parts.map(() => undefined));
  // Repeated reads must give the same function, and different types must not share one.
  expect(keys['Account']).toBe(keys['Account']);
  expect(keys['Account']).not.toBe(keys['Service']);
});

/**
 * Builds a warning in which only the type's name varies. The cases below expect it to be dropped
 * for `CardPaymentMethod` but logged for `Account`.
 */
const memberWarning = (typename: string) =>
  `Invalid undefined: The field at \`a\` is \`undefined\`\n(Caused At: "A" query, Inline Fragment on "${typename}")\nhttps://bit.ly/2XbVrpR#13`;

test.each([
  ['warn', memberWarning('CardPaymentMethod'), []],
  ['warn', memberWarning('Account'), ['warning']],
  ['warn', 'Invalid key', ['warning']],
  ['error', 'A fault', ['error']],
  ['debug', 'No value', []],
] as const)(
  'the cache’s messages reach the app’s log, except debug messages and harmless warnings (%s, %#)',
  (severity, message, levels) => {
    const seen: string[] = [];
    const remove = addLogSink(({ level }) => seen.push(level));
    getLogger()(severity, message);
    // Removed before the assertion, so that a failing case doesn't leave its sink behind for the
    // next ones.
    remove();
    expect(seen).toEqual(levels);
  },
);

test('scrambleSelect returns the same option for equal values', () => {
  const options = ['a', 'b', 'c', 'd', 'e'];
  expect(scrambleSelect(undefined, options)).toBe('a');
  // The two objects are equal but not identical, so the choice must depend on the content.
  expect(scrambleSelect({ x: [1] }, options)).toBe(scrambleSelect({ x: [1] }, options));
  expect(() => scrambleSelect(1, [])).toThrow(new RangeError('options must be non-empty'));
});

const LIST = gql`
  query List {
    viewer {
      id
      accounts {
        id
        name
        displayedBalance
      }
      latest {
        id
        shortName
      }
    }
  }
`;
/**
 * The loan is exactly twice the savings, which the test of the common factor relies on.
 */
const answers = {
  List: () => ({
    viewer: {
      __typename: 'User',
      id: '1',
      accounts: [
        { __typename: 'Account', id: 'a1', name: 'Jo’s savings', displayedBalance: 10_000 },
        { __typename: 'Account', id: 'a2', name: 'Jo’s loan', displayedBalance: 20_000 },
      ],
      latest: [{ __typename: 'Transaction', id: 't1', shortName: 'Rent' }],
    },
  }),
};

test('an object that was loaded in a list is found by its id without a request', async () => {
  const { client, getSentNames } = createCacheClient(answers);
  await client.query(LIST, {}).toPromise();
  const detail = gql`
    query Detail($id: ID!) {
      node(id: $id) {
        id
        ... on Transaction {
          shortName
        }
      }
    }
  `;
  // The `List` query has already stored `t1` under `latest`, so `node` can be resolved from the
  // cache and `Detail` is never sent.
  const { data } = await client.query(detail, { id: 't1' }).toPromise();
  expect(data.node).toEqual({ id: 't1', shortName: 'Rent' });
  expect(getSentNames()).toEqual(['List']);
});

test('demo mode replaces names, and multiplies all amounts of a user by the same factor', async () => {
  const { client } = createCacheClient(answers, { isScrambled: true });
  const { data } = await client.query(LIST, {}).toPromise();
  await settle();
  const [savings, loan] = data.viewer.accounts;
  // Ids must survive the scrambling, because the cache and later queries find objects by them.
  expect(savings.id).toBe('a1');
  expect(JSON.stringify(data)).not.toMatch(/Jo|Rent|10000/);
  // The balances were 10,000 and 20,000, so any common factor keeps the ratio at 2.
  expect(loan.displayedBalance).toBe(savings.displayedBalance * 2);
});

test('demo mode replaces the dollar texts of a bar chart by amounts of a similar size', async () => {
  const held = { __typename: 'BarChartDatum', id: '1', value: '$1,000.00' };
  const { client } = createCacheClient({ Bar: () => ({ held }) }, { isScrambled: true });
  const { data } = await client.query(gql(`query Bar { held { id value } }`), {}).toPromise();
  // Accepts three-digit amounts and those from $1,000.00 to $1,999.00. The original text fits this
  // pattern too, hence the separate check that it has changed.
  expect(data.held.value).toMatch(/^\$(\d{3}|1,\d{3})\.00$/);
  expect(data.held.value).not.toBe(held.value);
});

// Each value contains `Rent` or 10,000 as a marker, which must not be found anywhere in the
// result.
test.each([
  ['the URL of a bank’s picture', 'Institution', 'icon_url', 'https://bank.test/Rent.png'],
  ['the URL of a company’s picture', 'Service', 'square_logo', 'https://company.test/Rent.png'],
  [
    'the data of a notification event',
    'NotificationFeedEvent',
    'data',
    { name: 'Rent', amount: 10_000 },
  ],
  ['the data of a challenge', 'Challenge', 'data', { spend: 10_000, spend_limit: 10_000 }],
  ['the limit of a transaction rule', 'RuleBound', 'value', 10_000],
  ['a property’s estimated value', 'PropertyEstimate', 'estimatedValue', 10_000],
])('demo mode replaces %s', async (_what, __typename, field, value) => {
  const { client } = createCacheClient(
    { Hidden: () => ({ held: { __typename, id: '1', [field]: value } }) },
    { isScrambled: true },
  );
  const { data } = await client.query(gql(`query Hidden { held { id ${field} } }`), {}).toPromise();
  // Without this check, a result that lacks the field would pass the next one.
  expect(JSON.stringify(data)).toContain(field);
  expect(JSON.stringify(data)).not.toMatch(/Rent|10000/);
});
