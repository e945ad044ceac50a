import { fork, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import { globSync } from 'node:fs';
import path from 'node:path';
import { Client, formatDocument, makeResult, type TypedDocumentNode } from '@urql/core';
import { print, type OperationDefinitionNode } from 'graphql';
import { filter, fromPromise, mergeMap, pipe } from 'wonka';
import { createCacheExchange } from '~/graphql/exchanges/createCacheExchange';
import { OUT_OF_REACH, type Change, type Fields } from '../../../e2e/support/changeSituations.ts';

type Document = TypedDocumentNode<Fields, Fields>;

/** The service signs or dates these anew for each answer. */
const ALWAYS_NEW = /(?:Url|Token|lastUpdatedAt)$/;

/** The app asks for these anew each time, whatever the cache holds. */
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

/** By the field that they send. */
const mutations = new Map(
  documents.flatMap((document): [string, Document][] => {
    const { operation, selectionSet } = operationOf(document);
    const [first] = selectionSet.selections;
    return operation === 'mutation' && first?.kind === 'Field'
      ? [[first.name.value, document]]
      : [];
  }),
);

/** The first place at which what is kept differs from what the service answers. */
function findStale(kept: unknown, fresh: unknown, place: string): string[] {
  if (kept === fresh || ALWAYS_NEW.test(place)) return [];
  if (typeof kept !== 'object' || typeof fresh !== 'object' || !kept || !fresh) {
    return [`${place}: ${JSON.stringify(kept)} is ${JSON.stringify(fresh)}`];
  }
  const fields = new Set([...Object.keys(kept), ...Object.keys(fresh)]);
  // Only the cache asks for it.
  fields.delete('__typename');
  for (const field of fields) {
    const [kepts, freshes] = [kept as Fields, fresh as Fields];
    const found = findStale(kepts[field], freshes[field], `${place}.${field}`);
    if (found.length) return found;
  }
  return [];
}

const createClient = (answer: (document: object) => Fields): Client =>
  new Client({
    url: 'https://api.test/graphql',
    exchanges: [
      createCacheExchange(false),
      () => (operations$) =>
        pipe(
          operations$,
          filter(({ kind }) => kind !== 'teardown'),
          mergeMap((operation) =>
            fromPromise(Promise.resolve(makeResult(operation, { data: answer(operation.query) }))),
          ),
        ),
    ],
  });

let service: ChildProcess;

beforeAll(() => {
  const env = { ...process.env, TEST_DAY: '2027-03-17', TEST_CLOCK_OFFSET: undefined };
  service = fork(path.join(root, 'e2e/support/tryChanges.ts'), { env, execArgv: [] });
  service.send(documents.map((document) => print(formatDocument(document))));
});
afterAll(() => service.kill());

test.each([...mutations.keys()].filter((field) => !OUT_OF_REACH.has(field)))(
  'after %s no screen finds an old figure in the cache',
  async (field) => {
    service.send(field);
    const [{ reply, size, variables: sent, moved }] = (await once(service, 'message')) as [Change];
    if (size <= 0) {
      const [fault = { message: 'nothing is another afterwards' }] = reply.errors ?? [];
      throw new Error(
        `${field} was tried with ${JSON.stringify(sent)}: ${fault.message}. ` +
          'Say in e2e/support/changeSituations.ts what it needs, or that it changes nothing.',
      );
    }
    // What is answered as before can't be stale.
    const questions = moved.map((question) => ({
      ...question,
      query: documents[question.document]!,
    }));
    const client = createClient((asked) => {
      const { name, operation } = operationOf(asked as Document);
      if (operation === 'mutation') return reply.data!;
      return questions.find(({ query }) => operationOf(query).name!.value === name!.value)!.before;
    });
    for (const { query, variables } of questions) await client.query(query, variables).toPromise();
    const { error } = await client.mutation(mutations.get(field)!, sent).toPromise();
    expect(error).toBeUndefined();

    const stale = questions.flatMap(({ query, variables, after }) => {
      if (ALWAYS_ASKED.has(operationOf(query).name!.value)) return [];
      // What the cache no longer answers is asked for again.
      const kept = client.readQuery(query, variables, { requestPolicy: 'cache-only' })?.data;
      return kept ? findStale(kept, after, operationOf(query).name!.value) : [];
    });
    expect(stale).toEqual([]);
  },
  60_000,
);
