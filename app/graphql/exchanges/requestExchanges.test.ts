import { CombinedError, makeOperation } from '@urql/core';
import { alertPromptToUnscramble } from '~/navigation/helpers/canNavigateIfScrambled';
import { monitoring } from '~/platform/monitoring/monitoring';
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { TokenRefreshError } from '~/sso/TokenRefreshError';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { configureGraphQL } from '../configureGraphQL';
import { makeTestOperation, runExchange, settle } from '../tests/runExchange';
import { dedupExchange } from './dedupExchange';
import { featureFlagExchange } from './featureFlagExchange';
import { headersExchange } from './headersExchange';
import { lastChoiceExchange } from './lastChoiceExchange';
import { requestPolicyExchange } from './requestPolicyExchange';
import { scrambledMutationBlockerExchange } from './scrambledMutationBlockerExchange';
import { secureMutationUrlExchange } from './secureMutationUrlExchange';

jest.mock('~/navigation/helpers/canNavigateIfScrambled', () => ({
  alertPromptToUnscramble: jest.fn(),
}));

const resetAll = (): void => {
  for (const kit of [monitoring, CarvolinManager]) (kit as never as { reset(): void }).reset();
};

let log: LogEntry[];
let removeSink: () => void;

beforeEach(() => {
  resetAll();
  jest.useFakeTimers();
  log = [];
  removeSink = addLogSink((entry) => log.push(entry));
});
afterEach(() => {
  removeSink();
  jest.useRealTimers();
});

const query = makeTestOperation('query Accounts { viewer { id } }');
const mutation = makeTestOperation('mutation Rename { rename { id } }');

describe('dedupExchange', () => {
  test('dedupExchange sends a query only once while it is in progress, but sends every mutation', async () => {
    const { next, sent } = runExchange(dedupExchange);
    [query, query, mutation, mutation].forEach(next);
    expect(sent).toEqual([query, mutation, mutation]);
    await settle();
    next(query);
    expect(sent).toHaveLength(4);
  });

  test('dedupExchange sends a canceled query again', () => {
    const { next, sent } = runExchange(dedupExchange, () => undefined);
    next(query);
    next(makeOperation('teardown', query));
    next(query);
    expect(sent.map(({ kind }) => kind)).toEqual(['query', 'teardown', 'query']);
  });
});

test('a change waits for the response to the previous change of the same object, but only for 5 seconds', async () => {
  const answers: (() => void)[] = [];
  const { next, sent, results } = runExchange(
    lastChoiceExchange,
    () => new Promise((resolve) => answers.push(() => resolve({}))),
  );
  const file = (transactionNodeId: string, categoryId: string, name = 'SetCategory') =>
    makeTestOperation(`mutation ${name} { a }`, {
      variables: { input: { transactionNodeId, categoryId } },
    });
  const [first, second, third] = ['pets', 'food', 'pets'].map((category) => file('t1', category));
  const others = [file('t2', 'pets'), file('t1', 'pets', 'Other'), query, mutation, mutation];
  for (const operation of [first, second, third, ...others]) next(operation!);
  expect(sent).toEqual([first, ...others]);
  answers[0]!();
  await settle();
  expect(sent.slice(6)).toEqual([second]);
  answers[6]!();
  await settle();
  answers[7]!();
  await settle();
  expect(results.map(({ operation }) => operation)).toEqual([first, second, third]);
  next(second!);
  expect(sent).toHaveLength(9);
  next(third!);
  jest.advanceTimersByTime(4999);
  expect(sent).toHaveLength(9);
  jest.advanceTimersByTime(1);
  expect(sent.slice(9)).toEqual([third]);
});

describe('requestPolicyExchange', () => {
  const ttl = 3_600_000;
  const networkError = new CombinedError({ networkError: new Error('offline') });
  const refusal = new CombinedError({ graphQLErrors: ['No'] });
  const fromCache = makeOperation('query', query, { meta: { cacheOutcome: 'hit' } });

  test.each([
    ['answered within the last hour uses only the cache', {}, ttl - 1, 'cache-first'],
    ['answered more than an hour ago also asks the service', {}, ttl + 1, 'cache-and-network'],
    [
      'answered only by the cache also asks the service',
      { operation: fromCache },
      0,
      'cache-and-network',
    ],
    [
      'that failed without a connection also asks the service',
      { error: networkError },
      0,
      'cache-and-network',
    ],
    ['refused by the service uses only the cache', { error: refusal }, 0, 'cache-first'],
  ])('when run again, a query %s', async (_case, answer, wait, expected) => {
    const { next, sent } = runExchange(requestPolicyExchange({ ttl }), () => answer);
    next(query);
    await settle();
    jest.advanceTimersByTime(wait);
    next(query);
    expect(sent.map(({ context }) => context.requestPolicy)).toEqual([
      'cache-and-network',
      expected,
    ]);
  });

  test('requestPolicyExchange does not change a query that may only use the cache', () => {
    const { next, sent } = runExchange(requestPolicyExchange({ ttl }));
    const cacheOnly = makeOperation('query', query, { requestPolicy: 'cache-only' });
    next(cacheOnly);
    expect(sent).toEqual([cacheOnly]);
  });
});

test('in demo mode, each mutation gets an empty result at once and shows an alert', async () => {
  const { next, sent, results } = runExchange(scrambledMutationBlockerExchange);
  [mutation, query, mutation].forEach(next);
  expect(sent).toEqual([query]);
  expect(results).toHaveLength(2);
  expect(results[0]).toMatchObject({ operation: mutation, stale: false, hasNext: false });
  expect(results[0]).toMatchObject({ data: undefined, error: undefined });
  expect(log.map(({ message, context }) => [message, context])).toEqual(
    Array(2).fill(['Mutation not allowed when scrambled', { mutationName: 'Rename' }]),
  );
  expect(alertPromptToUnscramble).not.toHaveBeenCalled();
  jest.advanceTimersByTime(100);
  expect(alertPromptToUnscramble).toHaveBeenCalledTimes(2);
});

describe('featureFlagExchange', () => {
  const viewerQuery = `query Flags {
    viewer { id library: cohort { slug } dynamicCohort { slug } name }
    deviceCohort { slug }
  }`;
  const slugs = (library: string | null, dynamicCohort: string | null) => ({
    viewer: { library: { slug: library }, dynamicCohort: { slug: dynamicCohort } },
    deviceCohort: { slug: 'device_on' },
  });

  test.each([
    [
      'reports the user’s experiments and variants',
      viewerQuery,
      slugs('fin-ed-library_on', 'a_b_c'),
      [
        ['fin-ed-library', 'on'],
        ['a', 'b'],
      ],
    ],
    [
      'ignores a slug in which the experiment or the variant is empty',
      viewerQuery,
      slugs('_on', 'budget_'),
      [],
    ],
    ['ignores a missing slug and a slug without a variant', viewerQuery, slugs(null, 'plain'), []],
    [
      'reports the device’s experiment',
      'query D { deviceCohort { slug } }',
      { deviceCohort: { slug: 'x_y' } },
      [['x', 'y']],
    ],
    ['ignores a mutation', 'mutation M { cohort { slug } }', { cohort: { slug: 'x_y' } }, []],
  ])('featureFlagExchange %s', async (_case, text, data, expected) => {
    const { next } = runExchange(featureFlagExchange, () => ({ data }));
    next(makeTestOperation(text));
    await settle();
    const { calls } = monitoring as never as { calls: { args: unknown[] }[] };
    expect(calls.map(({ args }) => args)).toEqual(expected);
  });

  test('featureFlagExchange passes on a response without a viewer', async () => {
    const { next, results } = runExchange(featureFlagExchange, () => ({ data: { viewer: null } }));
    next(makeTestOperation(viewerQuery));
    await settle();
    expect(results).toHaveLength(1);
    expect(log.map(({ message }) => message)).toEqual(['Error tracking feature flags']);
  });
});

test.each([
  ['mutation SubmitBillMFA { a }', '/secure-api/graphql'],
  ['query SubmitBillMFA { a }', 'https://api.test/graphql'],
  ['mutation Rename { a }', 'https://api.test/graphql'],
  ['mutation { a }', 'https://api.test/graphql'],
])('the operation "%s" is sent to %s', (text, url) => {
  const { next, sent } = runExchange(secureMutationUrlExchange);
  next(makeTestOperation(text));
  expect(sent[0]?.context.url).toMatch(new RegExp(`${url}$`));
});

describe('headersExchange', () => {
  const link = {
    getUserId: () => null,
    renewAuthorization: async () => null,
    resetSession: jest.fn(),
    enterMaintenanceMode: jest.fn(),
    confirmLostChange: jest.fn(),
  };
  const headersOf = (operation?: { context: { fetchOptions?: unknown } }) =>
    (operation?.context.fetchOptions as { headers: Record<string, string> } | undefined)?.headers;

  test('headersExchange adds headers about the user and the device, and keeps the caller’s headers', async () => {
    CarvolinManager.handleSessionAuthenticated('s1', 1);
    configureGraphQL({ ...link, getAccessToken: async (name) => `token for ${name}` });
    const { next, sent } = runExchange(headersExchange);
    next(makeOperation('query', query, { fetchOptions: () => ({ headers: { Mine: '1' } }) }));
    await settle();
    expect(headersOf(sent[0])).toMatchObject({
      Mine: '1',
      'X-Carvolin-Device-UID': 'test-device',
      'X-Carvolin-Session': 's1',
      'X-Carvolin-Carrier': 'Acme Mobile',
      'X-Carvolin-Timezone': 'America/New_York',
      Authorization: 'Bearer token for Accounts',
    });
  });

  test.each([
    ['fails offline', new TokenRefreshError('offline', 'DEVICE_OFFLINE'), true],
    ['is refused', new TokenRefreshError('refused', 'INVALID_GRANT'), false],
  ])(
    'headersExchange sends the operation without a token if the token request %s',
    async (_case, error, skips) => {
      configureGraphQL({ ...link, getAccessToken: () => Promise.reject(error) });
      const { next, sent } = runExchange(headersExchange);
      next(query);
      await settle();
      expect(headersOf(sent[0])).toMatchObject({ 'X-Carvolin-Session': '0' });
      expect(headersOf(sent[0])).not.toHaveProperty('Authorization');
      expect(sent[0]?.context['skipAuthOnError']).toBe(skips);
    },
  );

  test('headersExchange does not send a query that was canceled while it waited for a token', async () => {
    configureGraphQL({ ...link, getAccessToken: async () => 'token' });
    const { next, sent } = runExchange(headersExchange);
    next(query);
    next(makeOperation('teardown', query));
    await settle();
    expect(sent.map(({ kind }) => kind)).toEqual(['teardown']);
  });
});
