import { createHash } from 'node:crypto';
import { waitFor } from '@testing-library/react-native';
import { gql, type OperationResult } from '@urql/core';
import { createClientForSessionCacheKey } from './createClientForSessionCacheKey';
import { createMutation } from './createMutation';
import { executeGraphQLQuery } from './executeGraphQLQuery';
import { getClient } from './getClient';
import { mutate } from './mutate';

interface Body {
  operationName: string;
  query?: string;
  variables: object;
  extensions: { persistedQuery: { sha256Hash: string } };
}

const QUERY = gql`
  query Accounts {
    viewer {
      id
      name
    }
  }
`;
const MUTATION = gql<
  { setTransactionNote: { transaction: { note: string } } },
  { input: { transactionNodeId: string; note: string } }
>`
  mutation SetNote($input: SetTransactionNoteInput!) {
    setTransactionNote(input: $input) {
      transaction {
        id
        note
      }
    }
  }
`;
const input = { transactionNodeId: 't1', note: 'Lunch' };
const answers: Record<string, object> = {
  Accounts: { data: { viewer: { __typename: 'User', id: '1', name: 'Jo' } } },
  SetNote: {
    data: {
      setTransactionNote: {
        __typename: 'Payload',
        transaction: { __typename: 'Transaction', id: 't1', note: 'Lunch' },
      },
    },
  },
};

const fetchMock = jest.spyOn(globalThis, 'fetch');
const bodies = (): Body[] =>
  fetchMock.mock.calls.map(([, options]) => JSON.parse(options?.body as string) as Body);
const json = (body: object) =>
  new Response(JSON.stringify(body), { headers: { 'content-type': 'application/json' } });

let session = 0;
beforeEach(() => {
  createClientForSessionCacheKey(`session ${(session += 1)}`, false);
  fetchMock.mockReset();
  fetchMock.mockImplementation(async (_url, options) => {
    const { operationName } = JSON.parse(options?.body as string) as Body;
    return json(answers[operationName] ?? {});
  });
});

test('each session has its own GraphQL client with an empty cache, and so does demo mode', async () => {
  const own = createClientForSessionCacheKey('a', false);
  expect(createClientForSessionCacheKey('a', false)).toBe(own);
  expect(getClient()).toBe(own);
  await executeGraphQLQuery(QUERY);
  expect(own.readQuery(QUERY, {}, { requestPolicy: 'cache-only' })?.data).toBeTruthy();
  for (const [key, isScrambled] of [
    ['a', true],
    ['b', false],
  ] as const) {
    const next = createClientForSessionCacheKey(key, isScrambled);
    expect(next).not.toBe(own);
    expect(getClient()).toBe(next);
    expect(next.readQuery(QUERY, {}, { requestPolicy: 'cache-only' })?.data).toBeFalsy();
  }
});

test('if the GraphQL client is replaced during a mutation, the new client still loads the changed data', async () => {
  const TOTAL = gql`
    query Total {
      viewer {
        id
        transactionAmountSum(type: spent)
      }
    }
  `;
  const IGNORE = gql`
    mutation Ignore($input: SetTransactionIgnoredInput!) {
      setTransactionIgnored(input: $input) {
        transaction {
          id
        }
      }
    }
  `;
  let spent = 900;
  let answerChange = (): void => {};
  fetchMock.mockImplementation(async (_url, options) => {
    const { operationName } = JSON.parse(options?.body as string) as Body;
    if (operationName === 'Total')
      return json({
        data: { viewer: { __typename: 'User', id: '1', transactionAmountSum: spent } },
      });
    await new Promise<void>((resolve) => (answerChange = resolve));
    spent = 400;
    const transaction = { __typename: 'Transaction', id: 't1' };
    return json({
      data: { setTransactionIgnored: { __typename: 'Payload', transaction } },
    });
  });
  createClientForSessionCacheKey('before', false, 'sam');
  const change = mutate(IGNORE, { input: { transactionNodeId: 't1' } });
  await waitFor(() => expect(bodies()).toHaveLength(1));
  const next = createClientForSessionCacheKey('after', false, 'sam');
  let shown: OperationResult | undefined;
  next.query(TOTAL, {}).subscribe((result) => (shown = result));
  await waitFor(() => expect(shown?.data?.viewer.transactionAmountSum).toBe(900));
  answerChange();
  await change;
  await waitFor(() => expect(shown?.data?.viewer.transactionAmountSum).toBe(400));
});

test('queries are sent as hashes, or as full text if the service does not know the hash', async () => {
  fetchMock.mockResolvedValueOnce(json({ errors: [{ message: 'PersistedQueryNotFound' }] }));
  const { data } = await executeGraphQLQuery<{ viewer: { name: string } }>(QUERY);
  expect(data?.viewer.name).toBe('Jo');
  const [asked, told] = bodies();
  expect(asked?.query).toBeUndefined();
  expect(
    createHash('sha256')
      .update(told?.query ?? '')
      .digest('hex'),
  ).toBe(asked?.extensions.persistedQuery.sha256Hash);
  expect(fetchMock.mock.calls.map(([, options]) => options?.method)).toEqual(['POST', 'POST']);
});

describe('without a connection', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  });
  afterEach(() => jest.useRealTimers());

  test.each([
    ['a query is tried three times', () => executeGraphQLQuery(QUERY), 3],
    [
      'a mutation is sent only once',
      () => mutate(MUTATION, { input }).catch((error: unknown) => ({ error })),
      1,
    ],
  ])('requests without a response: %s', async (_case, run, attempts) => {
    const result = run();
    await jest.advanceTimersByTimeAsync(15_000);
    expect((await result).error).toMatchObject({ message: 'Network request failed' });
    expect(fetchMock).toHaveBeenCalledTimes(attempts);
  });
});

describe('a response without data', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each<[number, Record<string, string>, number]>([
    [401, {}, 1],
    [403, {}, 1],
    [503, { 'x-carvolin-maintenance': 'on' }, 1],
    // 502 means that a gateway could not reach the service, so another try may succeed.
    [502, {}, 3],
  ])(
    'if responses have the status %i and the headers %j, a query fails after %i request(s)',
    async (status, headers, attempts) => {
      fetchMock.mockImplementation(async () => new Response('<html>', { status, headers }));
      const result = executeGraphQLQuery(QUERY);
      await jest.advanceTimersByTimeAsync(15_000);
      expect((await result).error?.response.status).toBe(status);
      const requests = fetchMock.mock.calls.filter(([url]) => (url as string).endsWith('/graphql'));
      expect(requests).toHaveLength(attempts);
    },
  );
});

test('a query is sent again if its connection stops responding', async () => {
  jest.useFakeTimers();
  fetchMock.mockImplementationOnce(
    (_url, options) =>
      new Promise((_resolve, reject) => {
        options?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  const result = executeGraphQLQuery(QUERY);
  await jest.advanceTimersByTimeAsync(35_000);
  jest.useRealTimers();
  expect((await result).data).toMatchObject({ viewer: { name: 'Jo' } });
});

describe('createMutation', () => {
  test('a mutation’s GraphQL document is loaded only when the mutation is first sent', async () => {
    const load = jest.fn(() => MUTATION);
    const setNote = createMutation(load);
    expect(load).not.toHaveBeenCalled();
    const { data } = await setNote(input);
    expect(data?.setTransactionNote.transaction.note).toBe('Lunch');
    expect(bodies()[0]?.variables).toEqual({ input });
    expect([setNote.name, setNote.query]).toEqual(['mutation(SetNote)', MUTATION]);
    expect(load).toHaveBeenCalledTimes(1);
  });

  test('a mutation’s `wrap` function can convert the mutation’s arguments and its result', async () => {
    const setNote = createMutation(() => ({
      query: MUTATION,
      wrap: (run) => async (note: string) => {
        const { data } = await run({ input: { ...input, note }, otherTransactionIds: ['t2'] });
        return data?.setTransactionNote.transaction.note === 'Lunch';
      },
    }));
    await expect(setNote('Lunch')).resolves.toBe(true);
    expect(bodies()[0]?.variables).toEqual({ input });
  });

  test('a refused mutation throws an error with the service’s message', async () => {
    const errors = [{ message: 'Too long', extensions: { code: 'VALIDATION_FAILED' } }];
    fetchMock.mockResolvedValue(json({ errors, data: null }));
    await expect(createMutation(() => MUTATION)(input)).rejects.toMatchObject({
      message: 'Too long',
    });
  });
});
