/*
 * Checks what a screen shows while a mutation is under way and after its response, and which
 * queries the mutation causes to be sent again. Each test goes through `change`, which loads one
 * query into a new client, holds back the mutation's response, records the screen, and then
 * releases the response. The response is held by its operation name, so the mutation in each test
 * must be called `Change`. Tests of optimistic updates read `meanwhile`; tests of the final state
 * read `after` or `refetched`.
 */
import { gql, type OperationResult } from '@urql/core';
import { createCacheClient, type Answers } from '../tests/createCacheClient';
import { settle } from '../tests/runExchange';
import { OPTIMISTIC_NODE_ID } from './OPTIMISTIC_NODE_ID';
import { VIEWER_INACTIVE_SUBSCRIPTIONS_ARGUMENTS } from './subscriptionListArguments';

/**
 * Keeps one id in all answers, so that a viewer in a mutation's response updates the same cached
 * object as the viewer in the query.
 */
const viewer = { __typename: 'User', id: '1' };
/**
 * Wraps plain nodes in a connection: `edges('Subscription', [{ id: 's1' }])` gives a
 * `SubscriptionConnection` with one `SubscriptionEdge`. An empty array gives a connection without
 * edges.
 */
const edges = (type: string, nodes: object[]) => ({
  __typename: `${type}Connection`,
  edges: nodes.map((node) => ({
    __typename: `${type}Edge`,
    cursor: 'c',
    node: { __typename: type, ...node },
  })),
});

/**
 * Loads a screen's query and then sends a mutation. Returns what the screen shows before and after
 * the mutation's response, and which queries were sent again.
 */
async function change(
  query: string,
  mutation: string,
  variables: Record<string, unknown>,
  answers: Answers,
) {
  const harness = createCacheClient(answers);
  const results: OperationResult[] = [];
  // Keeps each result in order, so `results.at(-1)` is what the screen shows at that moment. The
  // query is sent without variables, so tests write ids and arguments into its text.
  harness.client.query(gql(query), {}).subscribe((result) => results.push({ ...result }));
  await settle();
  // Must come after the query has loaded and before the mutation is sent, or there would be no
  // moment at which only the optimistic result is visible.
  const release = harness.hold('Change');
  // Isn't awaited yet, because the promise can't resolve before `release` is called.
  const answer = harness.client.mutation(gql(mutation), variables).toPromise();
  await settle();
  const meanwhile = results.at(-1)?.data;
  // By now the held mutation has been sent and counted, so the names after this position are only
  // those of operations that its response set off.
  const before = harness.sent.length;
  release();
  const { data, error } = await answer;
  // Waits once more, because the mutation's promise can resolve before the queries it made stale
  // have been answered.
  await settle();
  const refetched = harness.getSentNames().slice(before);
  return { meanwhile, after: results.at(-1)?.data, refetched, data, error };
}

test.each([
  [{ includeInNetWorth: false }, ['Everyday', 'checking', false]],
  [{ customName: 'Bills' }, ['Bills', 'checking', true]],
  [{ customType: 'saving' }, ['Everyday', 'saving', true]],
])(
  'the account update %j is visible before the service responds, and changes no other value',
  async (input, shown) => {
    // The service answers with this same unchanged account, so a new value in `meanwhile` can only
    // come from the optimistic update. Each input changes one field, and the other two must keep
    // the values given here.
    const account = {
      __typename: 'Account',
      id: 'a1',
      name: 'Everyday',
      customType: 'checking',
      includeInNetWorth: true,
    };
    const { meanwhile } = await change(
      'query Account { node(id: "a1") { id ... on Account { name customType includeInNetWorth } } }',
      `mutation Change($input: UpdateAccountInput!) {
      updateAccount(input: $input) { account { id name customType includeInNetWorth } }
    }`,
      { input: { accountId: 'a1', ...input } },
      {
        Account: () => ({ node: account }),
        Change: () => ({ updateAccount: { __typename: 'Payload', account } }),
      },
    );
    const { name, customType, includeInNetWorth } = meanwhile.node;
    expect([name, customType, includeInNetWorth]).toEqual(shown);
  },
);

describe('manual balances in an account’s history', () => {
  const HISTORY = `query History {
    node(id: "a1") {
      id
      ... on Account {
        balanceHistory(interval: day) {
          edges { node { id date balanceCents: displayedBalance } }
        }
      }
    }
  }`;
  // Gives the amount under both names, because the query requests `displayedBalance` under the
  // alias `balanceCents`.
  const rows = [
    { id: 'b1', date: '2026-01-31', displayedBalance: 100, balanceCents: 100 },
    { id: 'b2', date: '2026-02-28', displayedBalance: 200, balanceCents: 200 },
  ];
  // A payload of `null` makes the mutation's field null, which stands for a refusal. Leaving the
  // payload out gives an empty but successful one, since the default applies only to `undefined`.
  const answers = (field: string, payload: object | null = {}) => ({
    History: () => ({
      node: { __typename: 'Account', id: 'a1', balanceHistory: edges('AccountBalance', rows) },
    }),
    Change: () => ({ [field]: payload && { __typename: 'Payload', ...payload } }),
  });
  const run = (field: string, input: object, payload?: object | null) => {
    // Derives the input type from the field: `createManualAccountBalance` becomes
    // `CreateManualAccountBalanceInput`.
    const type = `${field[0]?.toUpperCase()}${field.slice(1)}Input`;
    const text = `mutation Change($input: ${type}!) { ${field}(input: $input) { __typename } }`;
    // Passes the account's id beside the input, although the mutation doesn't declare it. The
    // inputs for updating and deleting name only the balance, so nothing else in the variables
    // says whose history changes.
    return change(HISTORY, text, { input, accountNodeId: 'a1' }, answers(field, payload));
  };
  // Joins the values of each row in the order in which `HISTORY` selects them, as in `b1
  // 2026-01-31 100`. Adding or moving a field in that query changes these strings.
  const shown = (data: { node: { balanceHistory: { edges: { node: object }[] } } }) =>
    data.node.balanceHistory.edges.map(({ node }) => Object.values(node).join(' '));
  const first = 'b1 2026-01-31 100';
  const second = 'b2 2026-02-28 200';

  // The new balance has no id from the service yet, so its row carries `OPTIMISTIC_NODE_ID`. The
  // update changes the date and the amount of `b1` in place, and the deletion leaves only `b2`.
  test.each([
    [
      'createManualAccountBalance',
      { accountNodeId: 'a1', date: '2026-03-31', valueCents: 300 },
      [first, second, `${OPTIMISTIC_NODE_ID} 2026-03-31 300`],
    ],
    [
      'updateManualAccountBalance',
      { accountBalanceNodeId: 'b1', date: '2026-01-30', valueCents: 150 },
      ['b1 2026-01-30 150', second],
    ],
    ['deleteManualAccountBalance', { accountBalanceNodeId: 'b1' }, [second]],
  ])(
    '%s changes the account’s balance history before the service responds',
    async (field, input, expected) => {
      const { meanwhile } = await run(field, input);
      expect(shown(meanwhile)).toEqual(expected);
    },
  );

  test('a deleted balance returns to the history if the service refuses the deletion', async () => {
    // The row is gone while the response is held, and is back once the field has come back as
    // null.
    const { meanwhile, after } = await run(
      'deleteManualAccountBalance',
      { accountBalanceNodeId: 'b1' },
      null,
    );
    expect(shown(meanwhile)).toEqual([second]);
    expect(shown(after)).toEqual([first, second]);
  });
});

describe('excluding assets from the net worth', () => {
  // Selects `assetType` as well, because the house and the car have the same `type`,
  // `assetWithLoan`, and only `assetType` tells them apart.
  const NET_WORTH = `query NetWorth {
    viewer {
      id
      netWorth {
        assets { id type includeInNetWorth ... on AssetWithLoanNetWorthAsset { assetType } }
        debts { id type includeInNetWorth }
      }
    }
  }`;
  // Every item starts as included, so an excluded one in `meanwhile` was changed by the optimistic
  // update.
  const asset = (__typename: string, id: string, more: object) => ({
    __typename,
    id,
    includeInNetWorth: true,
    ...more,
  });
  const answers = {
    NetWorth: () => ({
      viewer: {
        ...viewer,
        netWorth: {
          __typename: 'NetWorth',
          assets: [
            asset('AssetWithLoanNetWorthAsset', 'home', {
              type: 'assetWithLoan',
              assetType: 'property',
            }),
            asset('AssetWithLoanNetWorthAsset', 'car', {
              type: 'assetWithLoan',
              assetType: 'vehicle',
            }),
            asset('AccountNetWorthAsset', 'bank', { type: 'checking' }),
          ],
          debts: [
            asset('LoanAccountNetWorthDebt', 'mortgage', { type: 'mortgage' }),
            asset('CreditCardAccountNetWorthDebt', 'card', { type: 'credit' }),
          ],
        },
      },
    }),
    // Returns nothing about the net worth, so the cache has to work out by itself which items the
    // change affects.
    Change: () => ({ toggleBatchIncludeInNetWorth: { __typename: 'Payload' } }),
  };
  const CHANGE = `mutation Change($input: ToggleBatchIncludeInNetWorthInput!) {
    toggleBatchIncludeInNetWorth(input: $input) { __typename }
  }`;

  // `home` excludes the asset whose `assetType` is `property` together with the mortgage, but
  // neither the car nor the credit card. `checking` matches the `type` of the bank account. `boat`
  // matches nothing here and must leave every item included.
  test.each([
    ['home', ['home', 'mortgage']],
    ['checking', ['bank']],
    ['boat', []],
  ])(
    'excluding the type "%s" from the net worth excludes its assets and the debts on them at once',
    async (assetType, expected) => {
      const input = { assetType, includeInNetWorth: false };
      const { meanwhile } = await change(NET_WORTH, CHANGE, { input }, answers);
      const { assets, debts } = meanwhile.viewer.netWorth;
      // Puts assets before debts, which is the order the expected ids follow.
      const excluded = [...assets, ...debts].filter((item) => !item.includeInNetWorth);
      expect(excluded.map(({ id }) => id)).toEqual(expected);
    },
  );
});

test('a deleted subscription disappears from every list at once, and the lists load again', async () => {
  // Arguments are part of a field's key in the cache, so `all` and `inactive` are two separate
  // lists. Building the second from the shared constant keeps its key equal to that of the list
  // the constant describes.
  const { first, active, visible } = VIEWER_INACTIVE_SUBSCRIPTIONS_ARGUMENTS;
  const lists = `query Lists {
    viewer {
      id
      all: subscriptions(first: ${first}, visible: true) { edges { node { id } } }
      inactive: subscriptions(first: ${first}, active: ${active}, visible: ${visible}) {
        edges { node { id } }
      }
    }
  }`;
  const mutation = `mutation Change($input: DeleteSubscriptionInput!) {
    deleteSubscription(input: $input) { deletedId }
  }`;
  const { meanwhile, refetched } = await change(
    lists,
    mutation,
    { input: { subscriptionId: 's1' } },
    {
      // `s1` is in both lists and `s2` in only one, so the test notices if the deletion reaches
      // just one list or removes too much.
      Lists: () => ({
        viewer: {
          ...viewer,
          all: edges('Subscription', [{ id: 's1' }, { id: 's2' }]),
          inactive: edges('Subscription', [{ id: 's1' }]),
        },
      }),
      Change: () => ({ deleteSubscription: { __typename: 'Payload', deletedId: 's1' } }),
    },
  );
  // `toMatchObject` ignores additional properties but compares arrays by length, so an `s1` left
  // in either list would fail.
  expect(meanwhile.viewer).toMatchObject({
    all: { edges: [{ node: { id: 's2' } }] },
    inactive: { edges: [] },
  });
  // Both lists belong to one query, so it is sent once, not once for each list.
  expect(refetched).toEqual(['Lists']);
});

test.each([
  [true, 'new'],
  [false, 'old'],
])(
  'after a payment method is added with `makeDefault` %s, the default is the %s one',
  async (makeDefault, id) => {
    const card = (cardId: string) => ({ __typename: 'CardPaymentMethod', id: cardId });
    const query = `query Methods {
    viewer { id paymentMethods { id } defaultPaymentMethod { id } }
  }`;
    const mutation = `mutation Change($input: AddStripePaymentMethodInput!) {
    addStripePaymentMethod(input: $input) { paymentMethod { id } viewer { id defaultPaymentMethod { id } } }
  }`;
    // The response contains the new card but not the list of cards, and `Methods` knows only
    // `old`. The list `old`, `new` therefore shows that the cache itself added the card. The
    // default, in contrast, comes from the viewer in the response.
    const { after } = await change(
      query,
      mutation,
      { input: { stripeSourceId: 'tok', makeDefault } },
      {
        Methods: () => ({
          viewer: { ...viewer, paymentMethods: [card('old')], defaultPaymentMethod: card('old') },
        }),
        Change: () => ({
          addStripePaymentMethod: {
            __typename: 'Payload',
            paymentMethod: card('new'),
            viewer: { ...viewer, defaultPaymentMethod: card(makeDefault ? 'new' : 'old') },
          },
        }),
      },
    );
    expect(after.viewer.paymentMethods.map((method: { id: string }) => method.id)).toEqual([
      'old',
      'new',
    ]);
    expect(after.viewer.defaultPaymentMethod.id).toBe(id);
  },
);

describe('optimistic results', () => {
  // Caches one object with the id 7, sends a mutation for it and returns the object as shown
  // before the response. `cached` needs a value for each field in `fields`, because the query
  // selects them all.
  const run = async (
    type: string,
    cached: Record<string, unknown>,
    field: string,
    input: object,
    fields: string,
  ) => {
    const entity = { __typename: type, id: '7', ...cached };
    const query = `query Screen { viewer { id thing { id ${fields} } } }`;
    const inputType = `${field[0]?.toUpperCase()}${field.slice(1)}Input`;
    // Derives the payload's field from the type: `BudgetPlan` gives `budgetPlan`. A
    // `FinancialGoal` is the exception and is returned as `goal`.
    const key = `${type[0]?.toLowerCase()}${type.slice(1)}`.replace('financialGoal', 'goal');
    // Selects the same fields as the query, because graphcache writes an optimistic result only
    // for fields that the mutation selects.
    const mutation = `mutation Change($input: ${inputType}!) {
      ${field}(input: $input) { ${key} { id ${fields} } }
    }`;
    const { meanwhile } = await change(
      query,
      mutation,
      { input },
      {
        Screen: () => ({ viewer: { ...viewer, thing: entity } }),
        // Answers with the old values, so an expected new value can't come from the service.
        Change: () => ({ [field]: { __typename: 'Payload', [key]: entity } }),
      },
    );
    return meanwhile.viewer.thing;
  };

  // An empty name is a name and is shown as such. Only `null` removes the custom name, and
  // `shortName` then keeps its cached value, `Rent`, since the new one isn't known yet.
  test.each([
    [{ customName: 'Mum’s rent' }, { custom_name: 'Mum’s rent', shortName: 'Mum’s rent' }],
    [{ customName: '' }, { custom_name: '', shortName: '' }],
    [{ customName: null }, { custom_name: null, shortName: 'Rent' }],
  ])('renameTransaction with %j shows %j before the service responds', async (input, expected) => {
    const cached = { custom_name: 'Old', shortName: 'Rent' };
    const fields = 'custom_name shortName';
    const all = { transactionNodeId: '7', ...input };
    const shown = await run('Transaction', cached, 'renameTransaction', all, fields);
    expect(shown).toMatchObject(expected);
  });

  test('editBudgetPlan shows the expected bills if the user has set no amount for bills', async () => {
    const item = (name: string, amounts: object) => ({ __typename: name, ...amounts });
    const cached = {
      expected_bills: 500,
      earningsBudgetItem: item('EarningsBudgetItem', { targetAmount: 900 }),
      billsAndUtilitiesBudgetItem: item('BillsAndUtilitiesBudgetItem', { targetAmount: 400 }),
    };
    const fields = `expected_bills earningsBudgetItem { targetAmount }
      billsAndUtilitiesBudgetItem { targetAmount }`;
    // Sets the income to 0 and leaves out the amount for bills. The 0 must count as an amount, so
    // earnings go from 900 to 0, while the missing amount makes bills go from 400 to the 500 in
    // `expected_bills`.
    const input = { budgetPlanId: '7', custom_income: 0 };
    const shown = await run('BudgetPlan', cached, 'editBudgetPlan', input, fields);
    expect(shown).toMatchObject({
      earningsBudgetItem: { targetAmount: 0 },
      billsAndUtilitiesBudgetItem: { targetAmount: 500 },
    });
  });

  const milestones = {
    __typename: 'GoalMilestones',
    goalCreated: { __typename: 'GoalMilestone', progressPercent: 100 },
  };
  // Expected after both changes of `config`: replacing the settings must not lose the milestones
  // that are already cached.
  const kept = { milestones: { goalCreated: { progressPercent: 100 } } };
  // The fields of `config` depend on its type, so its `__typename` decides which of these
  // fragments apply.
  const goalFields = `name totalCentsToSave desiredAchievedDate pausedAt
    config { __typename ... on SavingsGoalConfig { milestones { goalCreated { progressPercent } } }
      ... on AutomatedSavingsGoalConfig { riskTolerance }
      ... on CustomSavingsGoalConfig { transferConfig { transferCadence } } }`;

  // Fields that the input leaves out stay as cached, as `pausedAt` does when only the name
  // changes. Pausing sets the current time, so the test checks only that it starts with `20`,
  // which the cached `then` doesn't. The date keeps the day as written: midnight on 1 March at
  // +09:00 is 15:00 on 28 February in UTC, so a conversion to UTC would show the wrong day. The
  // last case also turns an automated goal into a custom one.
  test.each([
    [{ name: 'Trip' }, { name: 'Trip', pausedAt: 'then', config: { riskTolerance: 'comfy' } }],
    [{ pause: false }, { name: 'Car', pausedAt: null }],
    [{ pause: true }, { pausedAt: expect.stringMatching(/^20/) }],
    [
      { desiredAchievedDate: '2031-03-01T00:00:00.000+09:00' },
      { desiredAchievedDate: '2031-03-01' },
    ],
    [
      { config: { automatedSavings: { savingsRiskTolerance: 'aggressive' } } },
      { config: { riskTolerance: 'aggressive', ...kept } },
    ],
    [
      { config: { customSaving: { monthlySavingsCents: 5000, transferCadence: 'weekly' } } },
      { config: { transferConfig: { transferCadence: 'weekly' }, ...kept } },
    ],
  ])('editFinancialGoal with %j shows the change at once', async (input, expected) => {
    const cached = {
      name: 'Car',
      totalCentsToSave: 100,
      desiredAchievedDate: null,
      pausedAt: 'then',
      config: { __typename: 'AutomatedSavingsGoalConfig', riskTolerance: 'comfy', milestones },
    };
    const all = { goalId: '7', ...input };
    const shown = await run('FinancialGoal', cached, 'editFinancialGoal', all, goalFields);
    expect(shown).toMatchObject(expected);
  });
});

describe('the sums of a category', () => {
  const SUMS = `query Sums {
    viewer {
      id
      transactionMetaCategory(metaCategoryName: spent) { id transactionAmountSum }
    }
  }`;

  test.each([
    'setTransactionCategory',
    'changeTransactionDate',
    'setTransactionIgnored',
    'setTransactionTaxDeductible',
    'splitTransaction',
  ])('the sums of a category load again after %s', async (field) => {
    // Counts how often the query is answered: the first load shows 1 and a reload shows 2.
    let sum = 0;
    const spent = { __typename: 'TransactionMetaCategoryNode', id: 'spent' };
    const { after } = await change(
      SUMS,
      `mutation Change($input: Input!) { ${field}(input: $input) { __typename } }`,
      { input: {} },
      {
        Sums: () => ({
          viewer: {
            ...viewer,
            transactionMetaCategory: { ...spent, transactionAmountSum: (sum += 1) },
          },
        }),
        Change: () => ({ [field]: { __typename: 'Payload' } }),
      },
    );
    // A 1 would mean that the old sum is still shown, and a 3 that the query was sent twice.
    expect(after.viewer.transactionMetaCategory.transactionAmountSum).toBe(2);
  });
});

describe('reloading other screens after a transaction changes', () => {
  const ofTransaction = (fields: string) =>
    `node(id: "t1") { id ... on Transaction { ${fields} } }`;
  // Each entry is the content of a separate query. The order matters, because the expected strings
  // below list the names in this order.
  const SCREENS = {
    related: ofTransaction('relatedTransactions(first: 200) { edges { node { id } } }'),
    bars: ofTransaction('monthlyTransactionsBarChartData(numMonths: 12) { height }'),
    recurring: 'viewer { id subscriptions(active: true) { edges { node { id } } } }',
    goals: 'viewer { id financialGoalFeature { financialInfo { monthlyExpensesCents } } }',
  };
  // Serves all four queries: each takes the part it selects, either from `viewer` or from `node`.
  const answer = {
    viewer: {
      ...viewer,
      subscriptions: edges('Subscription', [{ id: 's1' }]),
      financialGoalFeature: {
        __typename: 'FinancialGoalFeature',
        financialInfo: { __typename: 'FinancialGoalUserInfo', monthlyExpensesCents: 1 },
      },
    },
    node: {
      __typename: 'Transaction',
      id: 't1',
      relatedTransactions: edges('Transaction', [{ id: 't1' }]),
      monthlyTransactionsBarChartData: [{ __typename: 'BarChartDatum', height: 1 }],
    },
  };

  // The rows reflect the groups in `transactions.ts`. `setTransactionIgnored` doesn't reload
  // `recurring`, because its groups lack `subscription`, which those of `splitTransaction`
  // include. A new category leaves the transaction lists alone, so of these screens only `goals`
  // loads again.
  test.each([
    ['splitTransaction', 'related, bars, recurring, goals'],
    ['setTransactionIgnored', 'related, bars, goals'],
    ['addManualTransaction', 'related, bars, recurring, goals'],
    ['changeTransactionDate', 'related, bars, recurring, goals'],
    ['undoRecentBulkTransactionOverrides', 'related, bars, recurring, goals'],
    ['setTransactionCategory', 'goals'],
    ['renameTransaction', 'nothing'],
  ])('after %s, these queries load again: %s', async (field, expected) => {
    const stale: string[] = [];
    for (const [name, fields] of Object.entries(SCREENS)) {
      // Each screen gets its own client and cache, so a reload of one can't hide or cause that of
      // another.
      const { refetched } = await change(
        `query Screen { ${fields} }`,
        `mutation Change($input: Input!) { ${field}(input: $input) { __typename } }`,
        { input: {} },
        { Screen: () => answer, Change: () => ({ [field]: { __typename: 'Payload' } }) },
      );
      // All the queries are called `Screen`, so the test records the key of the entry instead of
      // the name that was sent.
      if (refetched.length) stale.push(name);
    }
    // An empty list becomes `nothing`, so that the last row has a readable title.
    expect(stale.join(', ') || 'nothing').toBe(expected);
  });
});

test.each([
  ['started', []],
  ['completed', ['Dashboard']],
  ['rated', ['Dashboard']],
])(
  'the dashboard’s articles load again only if an article is completed or rated (this one: %s)',
  async (eventType, asked) => {
    const content = { __typename: 'FinancialEducationCenter', contentSets: [] };
    // The two queries differ only in the argument. The updater skips the field without arguments,
    // so the library must stay as it is even when an article is completed or rated.
    for (const [name, field] of [
      ['Dashboard', 'financialEducationCenter(finEdViewportEvents: "seen")'],
      ['Library', 'financialEducationCenter'],
    ] as const) {
      const { refetched } = await change(
        `query ${name} { viewer { id ${field} { contentSets { id } } } }`,
        `mutation Change($input: CreateFinancialEducationCenterEventInput!) {
        createFinancialEducationCenterEvent(input: $input) { __typename }
      }`,
        { input: { eventType } },
        {
          // An empty list of articles is enough, because the test looks only at which query is
          // sent again.
          [name]: () => ({ viewer: { ...viewer, financialEducationCenter: content } }),
          Change: () => ({ createFinancialEducationCenterEvent: { __typename: 'Payload' } }),
        },
      );
      // `asked` applies to the dashboard alone; the library expects no reload for any of the three
      // events.
      expect(refetched).toEqual(name === 'Dashboard' ? asked : []);
    }
  },
);
