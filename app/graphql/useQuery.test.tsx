import { act, render, renderHook } from '@testing-library/react-native';
import { CombinedError, gql, type Client } from '@urql/core';
import { Component, type ReactNode } from 'react';
import { Text } from 'react-native';
import { monitoring } from '~/platform/monitoring/monitoring';
import { changeNetwork } from '~/platform/network/network.fake';
import { endFirstRender, expectFirstRender } from '~/utilities/timing/firstRender';
import { markSameSession } from './clientSessions';
import { GraphQLProvider } from './GraphQLProvider';
import { useRetry } from './query/useRetry';
import { createCacheClient } from './tests/createCacheClient';
import { useEnhancedQuery } from './useEnhancedQuery';
import { useFormQuery } from './useFormQuery';
import { useQuery } from './useQuery';

const QUERY = gql<{ thing: { name: string } }, { id: string }>`
  query Thing($id: ID!) {
    thing(id: $id) {
      id
      name
    }
  }
`;

let names: Record<string, string>;
const setUp = (thing?: () => unknown) =>
  createCacheClient({
    Thing: ({ id }: { id: string }) =>
      thing?.() ?? { thing: { __typename: 'Thing', id, name: names[id] } },
  });

const wrap = (client: Client) =>
  function Wrapper({ children }: { children: ReactNode }) {
    return <GraphQLProvider client={client}>{children}</GraphQLProvider>;
  };

interface Props {
  id: string;
  pause?: boolean;
}

beforeEach(() => {
  names = { a: 'Anna', b: 'Ben' };
  (monitoring as never as { reset(): void }).reset();
});

/** Renders a screen with the query, and records each state that it shows. */
async function follow(client: Client, initialProps: Props = { id: 'a' }) {
  const rendered: string[] = [];
  const hook = await renderHook(
    ({ id, pause }: Props) => {
      const query = useQuery({ query: QUERY, variables: { id }, pause });
      const [{ data, previousData, fetching, stale }] = query;
      const previous = previousData && `not ${previousData.thing.name}`;
      rendered.push(
        [data?.thing.name ?? previous, fetching && 'fetching', stale && 'stale']
          .filter(Boolean)
          .join(' '),
      );
      return query;
    },
    { initialProps, wrapper: wrap(client) },
  );
  return {
    ...hook,
    drawn: rendered,
    distinct: () => rendered.filter((text, at) => text !== rendered[at - 1]),
  };
}

test('cached data is visible on the first render', async () => {
  const { client, getSentNames } = setUp();
  await act(() => client.query(QUERY, { id: 'a' }).toPromise());
  const { distinct } = await follow(client);
  expect(distinct()).toEqual(['Anna']);
  expect(getSentNames()).toEqual(['Thing']);
});

test('a screen sends its query only after the app’s first screen has become visible', async () => {
  const { client, getSentNames } = setUp();
  expectFirstRender();
  const { distinct } = await follow(client);
  expect([distinct(), getSentNames()]).toEqual([['fetching'], []]);
  const { unmount } = await follow(client, { id: 'b' });
  await unmount();
  await act(async () => {
    endFirstRender();
    await new Promise((resolve) => setTimeout(resolve, 300));
  });
  expect([distinct(), getSentNames()]).toEqual([['fetching', 'Anna'], ['Thing']]);
});

test('a query is sent again only if its variables change, and `data` always matches the variables', async () => {
  const { client, sent } = setUp();
  const { distinct, rerender, result } = await follow(client);
  await rerender({ id: 'a' });
  expect(sent).toHaveLength(1);
  await rerender({ id: 'b' });
  expect(distinct()).toEqual(['fetching', 'Anna', 'not Anna fetching stale', 'Ben']);
  expect(result.current[0].operation?.variables).toEqual({ id: 'b' });
  await rerender({ id: 'c', pause: true });
  expect(result.current[0]).toMatchObject({ previousData: { thing: { name: 'Ben' } } });
  await rerender({ id: 'b', pause: true });
  expect(result.current[0]).toMatchObject({ data: { thing: { name: 'Ben' } } });
});

test.each([
  [
    'never shows the previous user’s data to the next user, not even for a moment',
    false,
    [undefined, 'Carla'],
  ],
  ['keeps the same user’s data until new data arrives', true, ['Anna', 'Carla']],
])('when the cache is replaced, a screen %s', async (_, isSameUser, expected) => {
  const first = setUp();
  let client = first.client;
  const drawn: (string | undefined)[] = [];
  const Screen = () => {
    const [{ data }] = useQuery({ query: QUERY, variables: { id: 'a' } });
    drawn.push(data?.thing.name);
    return <Text>{data?.thing.name}</Text>;
  };
  const tree = () => (
    <GraphQLProvider client={client}>
      <Screen />
    </GraphQLProvider>
  );
  const { rerender } = await render(tree());
  names['a'] = 'Carla';
  client = setUp().client;
  if (isSameUser) markSameSession(first.client, client);
  drawn.length = 0;
  await rerender(tree());
  expect([...new Set(drawn)]).toEqual(expected);
});

test('a form never shows cached data, not even if the service does not respond', async () => {
  let answer: (() => Error) | undefined;
  const { client, hold } = setUp(() => answer?.());
  await follow(client);
  const open = async () => {
    const drawn: (string | undefined)[] = [];
    const { result } = await renderHook(
      () => {
        const query = useFormQuery({ query: QUERY, variables: { id: 'a' }, isEssential: false });
        drawn.push(query[0].data?.thing.name);
        return query;
      },
      { wrapper: wrap(client) },
    );
    return { drawn, result };
  };
  names['a'] = 'Anne';
  const release = hold('Thing');
  const { drawn, result } = await open();
  expect(drawn.filter(Boolean)).toEqual([]);
  expect(result.current[0].fetching).toBe(true);
  await act(async () => release());
  expect(drawn.at(-1)).toBe('Anne');
  // The form keeps its data during another request, and also if that request fails.
  answer = () => new Error('Down');
  await act(async () => result.current[1]());
  expect([...new Set(drawn)]).toEqual([undefined, 'Anne']);
  expect((await open()).drawn.filter(Boolean)).toEqual([]);
});

test('a refetch asks the service, even if the query is paused', async () => {
  const { client, getSentNames } = setUp();
  const { distinct, result } = await follow(client, { id: 'a', pause: true });
  expect(getSentNames()).toEqual([]);
  await act(async () => result.current[1]());
  names['a'] = 'Anne';
  await act(async () => result.current[1]());
  expect(distinct()).toEqual(['', 'fetching', 'Anna', 'Anna fetching stale', 'Anne']);
});

test('a refetch function from before the cache was cleared still refreshes the screen', async () => {
  const first = setUp();
  let { client } = first;
  const { result, rerender } = await renderHook(
    () => useQuery({ query: QUERY, variables: { id: 'a' } }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <GraphQLProvider client={client}>{children}</GraphQLProvider>
      ),
    },
  );
  const [, refetch] = result.current;
  client = setUp().client;
  markSameSession(first.client, client);
  await rerender({});
  names['a'] = 'Anne';
  await act(async () => refetch());
  expect(result.current[0].data?.thing.name).toBe('Anne');
});

test('a change to the data does not reload the query of a closed screen', async () => {
  const sum = { viewer: { __typename: 'User', id: 'u', transactionAmountSum: 900 } };
  const { client, getSentNames } = createCacheClient({
    Sum: () => sum,
    Change: () => ({ setTransactionsIgnored: { __typename: 'Payload' } }),
  });
  const { result, unmount } = await renderHook(
    () => useQuery({ query: gql('query Sum { viewer { id transactionAmountSum(type: spent) } }') }),
    { wrapper: wrap(client) },
  );
  await act(async () => {});
  await unmount();
  await act(async () => result.current[1]());
  const change = gql('mutation Change { setTransactionsIgnored(input: {}) { __typename } }');
  await act(() => client.mutation(change, {}).toPromise());
  await act(async () => {});
  expect(getSentNames()).toEqual(['Sum', 'Sum', 'Change']);
});

test('an amount that cannot be refreshed stays visible, and reloads when the connection returns', async () => {
  let answer: object | Error = { transactionAmountSum: 900 };
  const { client } = createCacheClient({
    Sum: () =>
      answer instanceof Error ? answer : { viewer: { __typename: 'User', id: 'u', ...answer } },
    Change: () => ({ setTransactionsIgnored: { __typename: 'Payload' } }),
  });
  const query = gql('query Sum { viewer { id transactionAmountSum(type: spent) } }');
  const { result } = await renderHook(() => useQuery({ query }), { wrapper: wrap(client) });
  await act(async () => {});
  answer = new Error('Down');
  const change = gql('mutation Change { setTransactionsIgnored(input: {}) { __typename } }');
  await act(() => client.mutation(change, {}).toPromise());
  await act(async () => {});
  expect(result.current[0].data).toMatchObject({ viewer: { transactionAmountSum: 900 } });
  answer = { transactionAmountSum: 400 };
  // Null means that the phone can't tell whether the network reaches the internet. The query is
  // repeated in this case, too.
  await act(async () => changeNetwork(null));
  await act(async () => {});
  expect(result.current[0].data).toMatchObject({ viewer: { transactionAmountSum: 400 } });
});

test('a failed query recovers on all screens that use it, including one that opened later', async () => {
  const user = { __typename: 'User', id: 'u' };
  let answer: object | Error = new Error('Down');
  const { client } = createCacheClient({
    Sum: () => answer,
    Name: () => ({ viewer: { ...user, name: 'Jo' } }),
  });
  const query = gql('query Sum { viewer { id transactionAmountSum(type: spent) } }');
  const read = () => renderHook(() => useQuery({ query }), { wrapper: wrap(client) });
  const readers = [await read()];
  await act(async () => {});
  // The failed query `Sum` reads the same user as `Name`, so the response to `Name` makes the cache
  // run `Sum` again.
  await act(() => client.query(gql('query Name { viewer { id name } }'), {}).toPromise());
  readers.push(await read());
  await act(async () => {});
  answer = { viewer: { ...user, transactionAmountSum: 400 } };
  await act(async () => changeNetwork(true));
  await act(async () => {});
  for (const { result } of readers)
    expect(result.current[0].data).toEqual({ viewer: { id: 'u', transactionAmountSum: 400 } });
});

test('a failed query is repeated after increasing pauses, which start over after a success', async () => {
  jest.useFakeTimers();
  const retry = jest.fn();
  const fail = () => new CombinedError({ networkError: new Error('offline') });
  const { rerender } = await renderHook(
    ({ error }: { error: CombinedError | undefined }) => useRetry(error, retry),
    { initialProps: { error: fail() } },
  );
  const retriesWithin = async (seconds: number) => {
    retry.mockClear();
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    return retry.mock.calls.length;
  };
  expect(await retriesWithin(10)).toBe(1);
  await rerender({ error: fail() });
  expect(await retriesWithin(19)).toBe(0);
  expect(await retriesWithin(1)).toBe(1);
  await rerender({ error: undefined });
  await rerender({ error: fail() });
  expect(await retriesWithin(10)).toBe(1);
  jest.useRealTimers();
});

test('`refetching` ends with the response, even if the data has not changed', async () => {
  const { client, hold } = setUp();
  const { result } = await renderHook(
    () => useEnhancedQuery({ query: QUERY, variables: { id: 'a' } }),
    { wrapper: wrap(client) },
  );
  const release = hold('Thing');
  await act(async () => result.current[1]());
  expect(result.current[0]).toMatchObject({ refetching: true, data: { thing: { name: 'Anna' } } });
  await act(async () => release());
  expect(result.current[0]).toMatchObject({ refetching: false, fetching: false });
});

describe('error boundaries', () => {
  class Boundary extends Component<{ children: ReactNode }, { error?: Error }> {
    override state: { error?: Error } = {};
    static getDerivedStateFromError = (error: Error) => ({ error });
    override render() {
      return this.state.error ? <Text>caught</Text> : this.props.children;
    }
  }
  const coded = (code?: string) => Object.assign(new Error('No'), { extensions: { code } });

  test.each([
    [
      'reaches the error boundary if the page needs its data and the error has a code',
      coded('ACCESS_NOT_GRANTED'),
      true,
      'caught',
    ],
    [
      'stays out of the error boundary if the page does not need its data',
      coded('ACCESS_NOT_GRANTED'),
      false,
      'own',
    ],
    [
      'always reaches the error boundary if the app must be updated',
      coded('APP_UPDATE_REQUIRED'),
      false,
      'caught',
    ],
    [
      'stays out of the error boundary if it ends the session',
      coded('GRAPHQL_REQUIRES_AUTHENTICATION'),
      true,
      'own',
    ],
    ['stays out of the error boundary if its error has no code', coded(), true, 'own'],
  ])('a failed query %s', async (_case, error, isEssential, expected) => {
    const silence = jest.spyOn(console, 'error').mockImplementation(() => {});
    const Screen = () => {
      const [state] = useQuery({ query: QUERY, variables: { id: 'a' }, isEssential });
      return <Text>{state.error instanceof CombinedError ? 'own' : 'loading'}</Text>;
    };
    const Wrapper = wrap(setUp(() => error).client);
    const screen = await render(
      <Wrapper>
        <Boundary>
          <Screen />
        </Boundary>
      </Wrapper>,
    );
    await act(async () => {});
    expect(screen.getByText(expected)).toBeTruthy();
    silence.mockRestore();
  });
});

test('monitoring records how long a query takes, and whether it was abandoned', async () => {
  const harness = setUp();
  const calls = () =>
    (monitoring as never as { calls: { method: string; args: unknown[] }[] }).calls.map(
      ({ method, args }) => `${method} ${String(args[0])} ${String(args[1])}`,
    );
  await follow(harness.client);
  expect(calls()).toEqual(['startResource useQuery:Thing GET', 'stopResource useQuery:Thing 200']);
  harness.hold('Thing');
  const { unmount } = await follow(harness.client, { id: 'b' });
  await unmount();
  expect(calls().slice(2)).toEqual([
    'startResource useQuery:Thing GET',
    'stopResource useQuery:Thing 499',
  ]);
});
