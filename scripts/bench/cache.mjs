// Compares the speed of the app's GraphQL cache with that of the same cache library without the
// app's additions. Run `npm run codegen` first, then: `npx node scripts/bench/cache.mjs`.

import '../lib/appModules.mjs';

process.env.NODE_ENV = 'production';

const { Client, gql, makeResult } = await import('@urql/core');
const { cacheExchange } = await import('@urql/exchange-graphcache');
const { filter, fromPromise, fromValue, mergeMap, pipe } = await import('wonka');
const { createCacheExchange } = await import('~/graphql/exchanges/createCacheExchange');
const { dedupExchange } = await import('~/graphql/exchanges/dedupExchange');
const { featureFlagExchange } = await import('~/graphql/exchanges/featureFlagExchange');
const { requestPolicyExchange } = await import('~/graphql/exchanges/requestPolicyExchange');

const TRANSACTIONS = 10_000;
const PAGE = 50;
const ROUNDS = 12;
/**
 * The number of times that a short step is repeated. A single one could not be measured, because
 * the clock for processor time advances only every few milliseconds.
 */
const TURNS = 400;
const ALLOWED = 1.1;

const PAGE_QUERY = gql`
  query Page($first: Int, $after: String) {
    viewer {
      id
      transactions(first: $first, after: $after) {
        edges {
          cursor
          node {
            id
            shortName
            amount
            date
            note
            colors {
              base
              light
            }
            category {
              id
              label
              iconKey
            }
            account {
              id
              name
              institution {
                id
                name
              }
            }
          }
        }
        pageInfo {
          hasNextPage
          endCursor
        }
      }
    }
  }
`;
const SET_NOTE = gql`
  mutation SetNote($input: SetTransactionNoteInput!) {
    setTransactionNote(input: $input) {
      transaction {
        id
        note
      }
    }
  }
`;

const transaction = (index) => ({
  __typename: 'Transaction',
  id: `t${index}`,
  shortName: `Merchant ${index % 400}`,
  amount: (index * 37) % 20_000,
  date: `2026-${String((index % 12) + 1).padStart(2, '0')}-15`,
  note: null,
  colors: { __typename: 'Colors', base: 'blue', light: 'sky' },
  category: {
    __typename: 'TransactionCategory',
    id: `c${index % 30}`,
    label: `Category ${index % 30}`,
    iconKey: 'shopping',
  },
  account: {
    __typename: 'Account',
    id: `a${index % 6}`,
    name: `Account ${index % 6}`,
    institution: { __typename: 'Institution', id: `i${index % 3}`, name: 'Bank' },
  },
});

const pages = Array.from({ length: TRANSACTIONS / PAGE }, (_page, page) => ({
  __typename: 'RootQueryType',
  viewer: {
    __typename: 'User',
    id: 'u1',
    transactions: {
      __typename: 'TransactionConnection',
      edges: Array.from({ length: PAGE }, (_edge, row) => ({
        __typename: 'TransactionEdge',
        cursor: `${page}-${row}`,
        node: transaction(page * PAGE + row),
      })),
      pageInfo: { __typename: 'PageInfo', hasNextPage: true, endCursor: String(page) },
    },
  },
}));

const answer = ({ kind, variables }) =>
  kind === 'query'
    ? pages[Number(variables.after)]
    : {
        __typename: 'Mutation',
        setTransactionNote: {
          __typename: 'SetTransactionNotePayload',
          transaction: { __typename: 'Transaction', id: 't1', note: variables.input.note },
        },
      };

const later = (value) => new Promise((resolve) => setImmediate(resolve, value));

const serviceExchange = () => (operations$) =>
  pipe(
    operations$,
    filter(({ kind }) => kind !== 'teardown'),
    mergeMap((operation) => {
      const result = makeResult(operation, { data: answer(operation) });
      // Delays the response to a mutation, so that each cache first shows its optimistic result.
      // With a real service, the response also arrives later.
      return operation.kind === 'query' ? fromValue(result) : fromPromise(later(result));
    }),
  );

// The schema's names for its root types. By default, the cache library expects other names, such as
// `Query`.
const __schema = {
  queryType: { name: 'RootQueryType' },
  mutationType: { name: 'Mutation' },
  subscriptionType: { name: 'GqlSubscription' },
};
/**
 * The result that the bare cache shows before the response arrives. The app's cache also shows one,
 * so both do the same work.
 */
const setTransactionNote = ({ input }) => ({
  __typename: 'SetTransactionNotePayload',
  transaction: { __typename: 'Transaction', id: input.transactionNodeId, note: input.note },
});
const CHAINS = {
  bare: () => [cacheExchange({ schema: { __schema }, optimistic: { setTransactionNote } })],
  app: () => [
    dedupExchange,
    requestPolicyExchange({ ttl: 3_600_000 }),
    createCacheExchange(false),
    featureFlagExchange,
  ],
};

/**
 * Returns the processor time that `run` uses, in milliseconds. The time in which the processor does
 * other work does not count.
 */
const time = async (run) => {
  const start = process.threadCpuUsage();
  await run();
  return process.threadCpuUsage(start).user / 1000;
};

async function measure(exchanges) {
  const client = new Client({
    url: 'http://localhost',
    exchanges: [...exchanges, serviceExchange],
    preferGetMethod: false,
  });
  const variables = (page) => ({ first: PAGE, after: String(page) });
  const write = await time(async () => {
    for (let page = 0; page < pages.length; page += 1) {
      await client.query(PAGE_QUERY, variables(page)).toPromise();
    }
  });
  const read = await time(async () => {
    for (let turn = 0; turn < TURNS; turn += 1) {
      client.readQuery(PAGE_QUERY, variables(turn % pages.length));
    }
  });

  let note = '';
  let seen = () => {};
  const watcher = client.query(PAGE_QUERY, variables(0)).subscribe(({ data }) => {
    if (data.viewer.transactions.edges[1].node.note === note) seen();
  });
  let shown = 0;
  let settled = 0;
  for (let turn = 0; turn < TURNS; turn += 1) {
    note = `Note ${turn}`;
    const isShown = new Promise((resolve) => (seen = resolve));
    let isDone;
    const untilShown = await time(() => {
      const input = { transactionNodeId: 't1', note };
      isDone = client.mutation(SET_NOTE, { input }).toPromise();
      return isShown;
    });
    shown += untilShown;
    settled += untilShown + (await time(() => isDone.then(later)));
  }
  watcher.unsubscribe();
  return { write, read: read / TURNS, shown: shown / TURNS, settled: settled / TURNS };
}

const LABELS = {
  write: `write ${TRANSACTIONS} transactions in pages of ${PAGE}`,
  read: 'read one page again',
  shown: 'one mutation until a watching query shows it',
  settled: 'the same until the service has answered',
};
const samples = { bare: [], app: [] };
for (let round = 0; round < ROUNDS + 2; round += 1) {
  // Alternates the order, so that both caches run under the same conditions. The first two rounds
  // only warm up the code.
  for (const name of round % 2 ? ['bare', 'app'] : ['app', 'bare']) {
    globalThis.gc?.();
    const sample = await measure(CHAINS[name]());
    if (round >= 2) samples[name].push(sample);
  }
}
/**
 * Returns the shortest time of a step, because other work on the machine may have slowed down the
 * other rounds.
 */
const best = (name, step) => Math.min(...samples[name].map((sample) => sample[step]));

for (const [step, label] of Object.entries(LABELS)) {
  const [bare, app] = [best('bare', step), best('app', step)];
  const ratio = app / bare;
  const verdict = ratio <= ALLOWED ? 'ok' : 'too much';
  console.log(
    `${label}: ${app.toFixed(3)} ms, bare ${bare.toFixed(3)} ms, ${ratio.toFixed(2)} times, ${verdict}`,
  );
}
