/*
 * Checks that data in the cache does not outlive a mutation that makes it wrong. Each test gives a
 * client a small fake service, whose answers are functions keyed by operation name and often read
 * a shared variable. A first query fills the cache, a mutation changes the variable, and a later
 * result must show the new value. Most mutation answers leave out the changed data, so the cache
 * cannot simply copy it from them.
 */
import { gql, type OperationResult } from '@urql/core';
import { CreditReportDocument } from '~/state/credit/CreditReport.generated';
import { createCacheClient } from '../tests/createCacheClient';
import { settle } from '../tests/runExchange';

const SUM = gql('query Sum { viewer { id transactionAmountSum(type: spent) } }');
/**
 * This query and `Details` read different fields of the same `spendProjection`, which has no id.
 * One can therefore be reloaded while the other's field is still old.
 */
const CURVE = gql('query Curve { viewer { id spendLimit { spendProjection { spendingCurve } } } }');
const DETAILS = gql(`query Details {
  viewer { id spendLimit { spendProjection { actualSpend { amount } } } }
}`);

/** Sets up a household that has spent 900 cents, or 400 cents after the mutation. */
function open(
  mutation = 'setTransactionsIgnored',
  payload: object | null = { __typename: 'Payload' },
) {
  // The answers read this variable when they are called, so queries answered after the mutation
  // get 400.
  let spent = 900;
  const viewer = (fields: object) => ({ viewer: { __typename: 'User', id: '1', ...fields } });
  const projection = (fields: object) =>
    viewer({
      spendLimit: {
        __typename: 'SpendLimit',
        spendProjection: { __typename: 'SpendProjection', ...fields },
      },
    });
  const { client, hold } = createCacheClient({
    Sum: () => viewer({ transactionAmountSum: spent }),
    Curve: () => projection({ spendingCurve: [spent] }),
    Details: () => projection({ actualSpend: [{ __typename: 'AmountOnDate', amount: spent }] }),
    // The amount changes even if `payload` is null. This lets a test combine a refused mutation
    // with data that has changed anyway.
    Change: () => {
      spent = 400;
      return { [mutation]: payload };
    },
  });
  // The mutation's name is put into the query text and also used as the key of the answer, so the
  // two match for any name a test passes.
  const document = gql(`mutation Change { ${mutation}(input: {}) { __typename } }`);
  return { client, hold, change: () => client.mutation(document, {}).toPromise() };
}

it('if a mutation changes a sum while the sum is loading, the cache loads it again', async () => {
  const { client, hold, change } = open();
  let shown: OperationResult | undefined;
  client.query(SUM, {}).subscribe((result) => (shown = result));
  await settle();
  // Begins only after the first answer has arrived, so that 900 is already shown and just the
  // second request is still under way during the mutation.
  const release = hold('Sum');
  client.query(SUM, {}, { requestPolicy: 'network-only' }).subscribe(() => {});
  await change();
  await settle();
  // The held answer arrives after the mutation has finished. It must not be the last word, so the
  // test waits once more before it looks.
  release();
  await settle();
  expect(shown?.data?.viewer.transactionAmountSum).toBe(400);
});

it('the cache reloads data after a refused mutation, because another phone may have caused the refusal', async () => {
  // The null payload stands for the refusal. The cache must not take it as a sign that nothing has
  // changed.
  const { client, change } = open('setTransactionsIgnored', null);
  let shown: OperationResult | undefined;
  client.query(SUM, {}).subscribe((result) => (shown = result));
  await settle();
  await change();
  await settle();
  expect(shown?.data?.viewer.transactionAmountSum).toBe(400);
});

it.each(['setTransactionsIgnored', 'requestDisableAccount'])(
  'a screen that is opened after %s does not show an outdated amount from the cache',
  async (mutation) => {
    const { client, hold, change } = open(mutation);
    // Stays subscribed, like an open screen, while `toPromise` below takes one result and stops,
    // like a screen that has been closed.
    client.query(CURVE, {}).subscribe(() => {});
    await client.query(DETAILS, {}).toPromise();
    // Keeps a request in progress, so that the cache doesn't delete unused objects.
    const release = hold('Sum');
    client.query(SUM, {}).subscribe(() => {});
    await change();
    await settle();
    release();
    await settle();
    // Uses the default request policy, so the cache may answer if it still has the field. An
    // amount of 900 here would mean that the old entry has survived.
    const { data } = await client.query(DETAILS, {}).toPromise();
    expect(data.viewer.spendLimit.spendProjection.actualSpend).toMatchObject([{ amount: 400 }]);
  },
);

it('an open list of loans shows a newly linked account as soon as the credit report contains it', async () => {
  // Contains more fields than the list of loans asks for, because the credit report's query
  // selects them too.
  const listed = {
    __typename: 'CreditAccountAssociation',
    creditAccountUid: 'mortgage',
    account: { __typename: 'Account', id: '2' },
    isIgnored: false,
    isSkippedInOnboarding: false,
  };
  const answer = (fields: object) => ({
    viewer: {
      __typename: 'User',
      id: '1',
      experianSubscription: { __typename: 'ExperianSubscription', ...fields },
    },
  });
  const { client } = createCacheClient({
    // This answer stays empty, so the linked account can reach the open list only through the
    // credit report's answer.
    Loans: () => answer({ accountAssociations: [] }),
    CreditReport: () =>
      answer({
        velmorCreditDataUrl: null,
        nextReportDate: null,
        subscriptionSource: 'velmor',
        accountAliases: [],
        creditAlertCount: 0,
        creditFulfillmentFailures: [],
        accountAssociations: [listed],
      }),
  });
  const loans = gql(`query Loans {
    viewer { id experianSubscription { accountAssociations { creditAccountUid account { id } } } }
  }`);
  let shown: OperationResult | undefined;
  client.query(loans, {}).subscribe((result) => (shown = result));
  await settle();
  // `network-only` makes the request go out even if the cache could answer it.
  await client.query(CreditReportDocument, {}, { requestPolicy: 'network-only' }).toPromise();
  await settle();
  expect(shown?.data?.viewer.experianSubscription.accountAssociations).toMatchObject([
    { creditAccountUid: 'mortgage', account: { id: '2' } },
  ]);
});

it('after the user changes their email address, the household shows the new one', async () => {
  let email = 'old@example.com';
  const user = (fields: object) => ({ __typename: 'User', id: '1', ...fields });
  // The household holds its own copy of the address, in an object without an id. The mutation
  // returns only the `User`, so merging that answer by id does not reach the copy.
  const primaryUser = () => ({ __typename: 'OrganizationMember', email });
  const { client } = createCacheClient({
    Household: () => ({
      viewer: user({
        organization: { __typename: 'Organization', id: '2', primaryUser: primaryUser() },
      }),
    }),
    Change: ({ input }: { input: { email: string } }) => {
      // Assigns the outer `email`, which `primaryUser` reads when the household is requested
      // again.
      ({ email } = input);
      return { updateUser: { __typename: 'UpdateUserPayload', viewer: user({ email }) } };
    },
  });
  const household = gql(
    'query Household { viewer { id organization { id primaryUser { email } } } }',
  );
  // Puts the old address into the cache. Without this step, the last query would go to the service
  // in any case and the test would prove nothing.
  await client.query(household, {}).toPromise();
  const change = gql(`mutation Change($input: UpdateUserInput!) {
    updateUser(input: $input) { viewer { id email } }
  }`);
  await client.mutation(change, { input: { email: 'new@example.com' } }).toPromise();
  const { data } = await client.query(household, {}).toPromise();
  expect(data.viewer.organization.primaryUser.email).toBe('new@example.com');
});

it('after the user stops sharing a household, the partner’s payment cards are no longer offered', async () => {
  const user = (fields: object) => ({ viewer: { __typename: 'User', id: '1', ...fields } });
  // One variable feeds both the list and the default card, so the two disappear together.
  let card: object | null = { __typename: 'CardPaymentMethod', id: 'theirs' };
  const { client } = createCacheClient({
    Cards: () => user({ paymentMethods: card ? [card] : [], defaultPaymentMethod: card }),
    Change: () => {
      card = null;
      // The answer contains the user's id but no card fields, so it does not tell the cache that
      // the cards are gone.
      return { dissolveOrganization: { __typename: 'DissolveOrganizationPayload', ...user({}) } };
    },
  });
  const cards = gql(
    'query Cards { viewer { id paymentMethods { id } defaultPaymentMethod { id } } }',
  );
  await client.query(cards, {}).toPromise();
  const change = gql('mutation Change { dissolveOrganization(input: {}) { viewer { id } } }');
  await client.mutation(change, {}).toPromise();
  const { data } = await client.query(cards, {}).toPromise();
  expect(data.viewer).toMatchObject({ paymentMethods: [], defaultPaymentMethod: null });
});

/**
 * Maps a mutation that changes a name to an object that contains a copy of this name. For example,
 * `editFinancialGoal` renames a goal, and a transaction contains the goal's name.
 */
const REPEATED = {
  editFinancialGoal: {
    __typename: 'Transaction',
    // A function rather than a fixed object, so that the fake service can build it with the old
    // name and later with the new one.
    pairedTransaction: (text: string) => ({ __typename: 'PairedTransaction', text }),
  },
  editCustomTransactionCategoryWithCategoryType: {
    __typename: 'Transaction',
    transactionRules: (text: string) => ({ __typename: 'TransactionRule', id: '2', text }),
  },
  updateUser: {
    __typename: 'Service',
    // This copy sits in a list, unlike the other two, so the final check has to handle both
    // shapes.
    cancellationFields: (text: string) => [{ __typename: 'FormInputFieldV2', id: 'name', text }],
  },
};

it.each(Object.entries(REPEATED))(
  'no screen shows the old name after %s',
  async (mutation, shown) => {
    const { __typename, ...fields } = shown;
    // Takes the first field besides `__typename`, so each entry above needs exactly one. For
    // `updateUser`, `field` is `cancellationFields` and `name` is its function.
    const [[field, name]] = Object.entries(fields) as [[string, (text: string) => object]];
    let text = 'old';
    const viewer = { __typename: 'User', id: '1' };
    const { client } = createCacheClient({
      Screen: () => ({ viewer, node: { __typename, id: '1', [field]: name(text) } }),
      Change: () => {
        text = 'new';
        // The payload holds no name, so the new text can come only from another request for the
        // screen.
        return { [mutation]: { __typename: 'Payload' } };
      },
    });
    const screen = gql(`query Screen { viewer { id } node(id: "1") { id ${field} { text } } }`);
    await client.query(screen, {}).toPromise();
    await client
      .mutation(gql(`mutation Change { ${mutation}(input: {}) { __typename } }`), {})
      .toPromise();
    const { data } = await client.query(screen, {}).toPromise();
    // Wrapping and flattening turns a single object into a list of one and leaves a list as it is,
    // so one expectation fits all entries.
    expect([data.node[field]].flat()).toMatchObject([{ text: 'new' }]);
  },
);
