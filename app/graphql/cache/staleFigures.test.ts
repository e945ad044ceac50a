import { fork, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { globSync } from 'node:fs';
import path from 'node:path';
import { Client, formatDocument, makeResult, type TypedDocumentNode } from '@urql/core';
import { print, type OperationDefinitionNode } from 'graphql';
import { filter, fromPromise, mergeMap, pipe } from 'wonka';
import { createCacheExchange } from '~/graphql/exchanges/createCacheExchange';
import {
  OPEN_SCREENS,
  OUT_OF_REACH,
  type Change,
  type Fields,
} from '../../../e2e/support/changeSituations.ts';

type Document = TypedDocumentNode<Fields, Fields>;

/** Fields whose value is new in every response. The test does not compare them. */
const ALWAYS_NEW = /(?:Url|Token|lastUpdatedAt)$/;

/**
 * Queries that the test skips. The app always sends them to the service, even if the cache has
 * their data.
 */
const ALWAYS_ASKED = new Set([
  'BasicCreditData',
  'CreditReport',
  'MasterAccountPollerQuerier',
  'MasterAccountSyncStatus',
  'NotificationFeedEvents',
  'VelmorRecentEventsScreen',
]);

const root = path.join(__dirname, '../../..');
const documents = globSync('app/**/*.generated.ts', { cwd: root })
  .flatMap((file) => Object.entries(require(path.join(root, file)) as Record<string, Document>))
  .filter(([name]) => name.endsWith('Document'))
  .map(([, document]) => document);

const operationOf = (document: Document) => document.definitions[0] as OperationDefinitionNode;

/** Mutations by field name, such as `renameTransaction`. */
const mutations = new Map(
  documents.flatMap((document): [string, Document][] => {
    const { operation, selectionSet } = operationOf(document);
    const [first] = selectionSet.selections;
    return operation === 'mutation' && first?.kind === 'Field'
      ? [[first.name.value, document]]
      : [];
  }),
);

/** Returns the first difference between cached data and the service's data, or an empty list. */
function findStale(kept: unknown, fresh: unknown, place: string): string[] {
  if (kept === fresh || ALWAYS_NEW.test(place)) return [];
  if (typeof kept !== 'object' || typeof fresh !== 'object' || !kept || !fresh) {
    return [`${place}: shows ${JSON.stringify(kept)} instead of ${JSON.stringify(fresh)}`];
  }
  const fields = new Set([...Object.keys(kept), ...Object.keys(fresh)]);
  // Ignores `__typename`, because the service's data always contains it, but the cached data does
  // not.
  fields.delete('__typename');
  for (const field of fields) {
    const [kepts, freshes] = [kept as Fields, fresh as Fields];
    const found = findStale(kepts[field], freshes[field], `${place}.${field}`);
    if (found.length) return found;
  }
  return [];
}

/** Waits for the cache's timer, which deletes objects that nothing refers to. */
const sweep = () => new Promise((resolve) => setTimeout(resolve, 1));

const createClient = (answer: (document: object) => Fields | Promise<Fields>): Client =>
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
              Promise.resolve(answer(operation.query)).then((data) =>
                makeResult(operation, { data }),
              ),
            ),
          ),
        ),
    ],
  });

let service: ChildProcess;

beforeAll(() => {
  const env = { ...process.env, TEST_DAY: '2027-03-17', TEST_CLOCK_OFFSET: undefined };
  service = fork(path.join(root, 'e2e/support/tryChanges.ts'), { env, execArgv: [] });
  service.send(documents.map((document) => print(formatDocument(document))));
  // Turns off test mode, in which the cache library does not delete unused objects.
  jest.replaceProperty(process, 'env', { ...process.env, NODE_ENV: 'production' });
});
afterAll(() => service.kill());

test.each([...mutations.keys()].filter((field) => !OUT_OF_REACH.has(field)))(
  'after %s, no screen gets outdated data from the cache',
  async (field) => {
    service.send(field);
    const [{ reply, size, variables: sent, answers }] = (await once(service, 'message')) as [
      Change,
    ];
    if (size <= 0) {
      const [fault = { message: 'the mutation has changed no data' }] = reply.errors ?? [];
      throw new Error(
        `${field} was tried with ${JSON.stringify(sent)}: ${fault.message}. ` +
          'Say in e2e/support/changeSituations.ts what it needs, or that it changes nothing.',
      );
    }
    const questions = answers
      .map((answer) => ({ ...answer, query: documents[answer.document]! }))
      .map((answer) => ({ ...answer, name: operationOf(answer.query).name!.value }))
      .filter(({ name }) => !ALWAYS_ASKED.has(name));
    let isChanged = false;
    let underWay = 0;
    const client = createClient(async (asked) => {
      const { name, operation } = operationOf(asked as Document);
      if (operation === 'mutation') {
        isChanged = true;
        return reply.data!;
      }
      const { before, after } = questions.find((question) => question.name === name!.value)!;
      if (!isChanged) return before;
      underWay += 1;
      await sweep();
      underWay -= 1;
      return after;
    });
    const open = questions.filter(({ name }) => OPEN_SCREENS.has(name));
    const closed = questions.filter((question) => !open.includes(question));
    for (const { query, variables } of closed) await client.query(query, variables).toPromise();
    for (const { query, variables } of open) client.query(query, variables).subscribe(() => {});
    await sweep();
    const { error } = await client.mutation(mutations.get(field)!, sent).toPromise();
    expect(error).toBeUndefined();

    const stale: string[] = [];
    /**
     * Notes outdated data in `stale`. Returns the queries that the cache can no longer answer, so
     * the app would send them again.
     */
    const look = (asked: typeof questions) =>
      asked.filter(({ name, query, variables, after }) => {
        const kept = client.readQuery(query, variables, { requestPolicy: 'cache-only' })?.data;
        if (kept) stale.push(...findStale(kept, after, name));
        return !kept;
      });
    const unknown = look(closed);
    // Waits until the open screens have loaded new data. With this data, the cache may be able to
    // answer the queries in `unknown`, so the test checks them again.
    do await sweep();
    while (underWay > 0);
    look([...unknown, ...open]);
    expect(stale).toEqual([]);
  },
  60_000,
);
