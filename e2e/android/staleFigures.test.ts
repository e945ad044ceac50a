/*
 * Checks that a cache filled by the app's own queries holds no outdated values after a mutation.
 * One household, opened before the tests, answers all requests, while each test creates its own
 * client. A test first collects ids, then runs the queries whose required variables it can fill,
 * and then sends one mutation through the same client. Finally, it reads those queries from the
 * cache alone and compares each result with an answer requested past the cache. The order matters:
 * queries that run after the mutation would store new values and prove nothing.
 */
import { globSync } from 'node:fs';
import path from 'node:path';
import { Client, makeResult, type TypedDocumentNode } from '@urql/core';
import { print, type OperationDefinitionNode } from 'graphql';
import { DateTime } from 'luxon';
import { filter, fromPromise, mergeMap, pipe } from 'wonka';
import { createCacheExchange } from '~/graphql/exchanges/createCacheExchange';
import type { Backstage } from '../tour/Stop.ts';
import { openHousehold, type Household } from './household.ts';

type Fields = Record<string, unknown>;
type Document = TypedDocumentNode<Fields, Fields>;
type Ids = Awaited<ReturnType<typeof findIds>>;

/** The service signs or dates these anew for each answer. */
const ALWAYS_NEW = /(?:Url|lastUpdatedAt)$/;

const thisMonth = DateTime.now().startOf('month');

function readDocuments(): Document[] {
  const root = path.join(__dirname, '../..');
  // The paths found are relative to `root`, so each needs `root` again before `require` can load
  // it.
  return globSync('app/**/*.generated.ts', { cwd: root })
    .flatMap((file) => Object.entries(require(path.join(root, file)) as Record<string, Document>))
    .filter(([name]) => name.endsWith('Document'))
    .map(([, document]) => document);
}

/**
 * Reads only the first definition, so a document must list its operation before its fragments. The
 * cast does not check this at run time.
 */
const operationOf = (document: Document) => document.definitions[0] as OperationDefinitionNode;

/**
 * Searches by the first root field, not by the operation's own name. A mutation that selects
 * `field` in second place is not found.
 */
function findMutation(documents: Document[], field: string): Document {
  const found = documents.find((document) => {
    const [first] = operationOf(document).selectionSet.selections;
    return first?.kind === 'Field' && first.name.value === field;
  });
  if (!found) throw new Error(`The app never sends ${field}`);
  return found;
}

/**
 * The keys of the result have two uses: `CHANGES` reads them, and `fillIn` looks up required `ID!`
 * variables by the same names. Renaming a key therefore also changes which queries take part.
 */
async function findIds(ask: Backstage['ask']) {
  const { viewer } = await ask(`{ viewer {
    transactions(first: 1, ltDate: "${thisMonth.toISODate()}", metaCategory: spent) {
      edges { node { id category { id } } }
    }
    subscriptions(first: 1, active: true, visible: true) { edges { node { id } } }
    accounts(first: 1) { edges { node { id } } }
    transactionCategories { id }
    budgetPlan(month: "${thisMonth.toISODate()}") { id }
    netWorth { assets { ... on AssetWithLoanNetWorthAsset { assetNodeId } } }
    financialGoalFeature { goals { id } }
    savingsPlanAccounts(first: 1) { edges { node { savingsPlan { id } } } }
  } }`);
  const purchase = viewer.transactions.edges[0].node;
  // Picks a category other than the purchase's current one. Otherwise, `setTransactionCategory`
  // would change nothing.
  const isAnother = ({ id }: { id: string }) => id !== purchase.category.id;
  return {
    transactionId: purchase.id as string,
    transactionCategoryId: viewer.transactionCategories.find(isAnother).id as string,
    subscriptionId: viewer.subscriptions.edges[0].node.id as string,
    accountId: viewer.accounts.edges[0].node.id as string,
    budgetPlanId: viewer.budgetPlan.id as string,
    assetId: viewer.netWorth.assets.find(({ assetNodeId }: Fields) => assetNodeId).assetNodeId,
    goalId: viewer.financialGoalFeature.goals[0].id as number,
    savingsPlanNodeId: viewer.savingsPlanAccounts.edges[0].node.savingsPlan.id as string,
  };
}

/** This month's variables for a query, or null for one that asks for something else. */
function fillIn(document: Document, ids: Ids): Fields | null {
  const variables: Fields = {};
  for (const { variable, type } of operationOf(document).variableDefinitions ?? []) {
    // Leaves out optional variables, so a query without required ones gets an empty object, which
    // still counts as filled in.
    if (type.kind !== 'NonNullType') continue;
    const name = variable.name.value;
    // Names like `endDate` get the first day of next month, all others that of this month. In
    // January 2027, `startDate` becomes 2027-01-01 and `endDate` 2027-02-01.
    const isEnd = /^(?:end|lt|next)|LtDate$/.test(name);
    const values: Fields = {
      'Date!': thisMonth.plus({ months: isEnd ? 1 : 0 }).toISODate(),
      'Boolean!': true,
      'Int!': 30,
      'ID!': (ids as Fields)[name],
    };
    variables[name] = values[print(type)];
    // Gives up on an `ID!` whose name is not in `ids` and on a type without an entry above, such
    // as a list or an enum.
    if (variables[name] === undefined) return null;
  }
  return variables;
}

/** The first place at which what is kept differs from what the service answers. */
function findStale(kept: unknown, fresh: unknown, place: string): string[] {
  // The pattern tests the end of the path, so a matching field is skipped together with everything
  // inside it.
  if (kept === fresh || ALWAYS_NEW.test(place)) return [];
  if (typeof kept !== 'object' || typeof fresh !== 'object' || !kept || !fresh) {
    return [`${place}: ${JSON.stringify(kept)} is ${JSON.stringify(fresh)}`];
  }
  // Takes the keys of both sides, so that a field missing from one of them counts as a difference.
  // Arrays are compared by index: `[1]` against `[1, 2]` gives `….1: undefined is 2`.
  const fields = new Set([...Object.keys(kept), ...Object.keys(fresh)]);
  for (const field of fields) {
    const [kepts, freshes] = [kept as Fields, fresh as Fields];
    const found = findStale(kepts[field], freshes[field], `${place}.${field}`);
    if (found.length) return found;
  }
  return [];
}

/**
 * The second exchange ends the chain by calling `ask`, so it never fetches the `url`. A rejected
 * request becomes a result with an `error`, which the caller can check.
 */
const createClient = (ask: Backstage['ask']): Client =>
  new Client({
    url: 'https://api.test/graphql',
    exchanges: [
      createCacheExchange(false),
      () => (operations$) =>
        pipe(
          operations$,
          filter(({ kind }) => kind !== 'teardown'),
          mergeMap((operation) =>
            fromPromise(
              ask(print(operation.query), operation.variables as object).then(
                (data) => makeResult(operation, { data }),
                (error: Error) => makeResult(operation, { data: null, errors: [error] }),
              ),
            ),
          ),
        ),
    ],
  });

let household: Household;
let documents: Document[];

beforeAll(async () => {
  household = await openHousehold();
  documents = readDocuments();
});
afterAll(() => household.close());

const date = thisMonth.minus({ months: 1 }).toISODate();

/** What users change most. Their answers name little of all that a change moves. */
const CHANGES: Record<string, (ids: Ids) => Fields> = {
  // Each key is the root field that `findMutation` looks for, and each function returns the
  // mutation's `input`.
  setTransactionCategory: ({ transactionId, transactionCategoryId }) => ({
    transactionNodeId: transactionId,
    transactionCategoryNodeId: transactionCategoryId,
  }),
  setTransactionsIgnored: ({ transactionId }) => ({
    transactionNodeIds: [transactionId],
    setIgnored: 'everything',
  }),
  addManualTransaction: ({ transactionCategoryId }) => ({
    name: 'Cash',
    amount: 54_321,
    date,
    transactionCategoryNodeId: transactionCategoryId,
  }),
  attachTransactionsToSubscription: ({ transactionId, subscriptionId }) => ({
    transactionNodeIds: [transactionId],
    subscriptionNodeId: subscriptionId,
  }),
  updateSubscription: ({ subscriptionId }) => ({ id: subscriptionId, amount: 7777, frequency: 12 }),
  deleteSubscription: ({ subscriptionId }) => ({ subscriptionId }),
  editBudgetPlan: ({ budgetPlanId }) => ({ budgetPlanId, custom_income: 600_000 }),
  updateAccount: ({ accountId }) => ({ accountId, includeInNetWorth: false }),
  createAssetValue: ({ assetId }) => ({ assetNodeId: assetId, valueCents: 12_345_600, date }),
  editFinancialGoal: ({ goalId }) => ({ goalId, totalCentsToSave: 999_900 }),
  depositToSavingsPlan: ({ savingsPlanNodeId }) => ({ savingsPlanNodeId, amount: 2500 }),
  updateUser: () => ({ name: 'Samira Haddad' }),
};

test.each(Object.keys(CHANGES))(
  'after %s no screen finds an old figure in the cache',
  async (field) => {
    const { ask } = household.backstageFor('sam@example.com');
    const client = createClient(ask);
    const ids = await findIds(ask);

    const seen: [Document, Fields][] = [];
    for (const document of documents) {
      // Gives `false` for anything but a query and null for a query that cannot be filled in. Both
      // are skipped.
      const variables = operationOf(document).operation === 'query' && fillIn(document, ids);
      if (!variables) continue;
      const { data } = await client.query(document, variables).toPromise();
      if (data) seen.push([document, variables]);
    }
    // Without this minimum, the test would also pass if hardly any query had been answered.
    expect(seen.length).toBeGreaterThan(200);

    const input = CHANGES[field]!(ids);
    const { error } = await client.mutation(findMutation(documents, field), { input }).toPromise();
    // A refused mutation would leave nothing to compare, and the test would pass for the wrong
    // reason.
    expect(error).toBeUndefined();

    const stale: string[] = [];
    for (const [document, variables] of seen) {
      // What the cache no longer answers is asked for again.
      const kept = client.readQuery(document, variables, { requestPolicy: 'cache-only' })?.data;
      const name = operationOf(document).name!.value;
      // Asks the service directly, because a query through the client could update the cache while
      // the loop still reads it.
      if (kept) stale.push(...findStale(kept, await ask(print(document), variables), name));
    }
    expect(stale).toEqual([]);
  },
  300_000,
);
