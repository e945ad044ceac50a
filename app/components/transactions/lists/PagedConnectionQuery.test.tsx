import { gql } from '@urql/core';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Button, Text } from '~/component-library';
import { markStale } from '~/graphql/markStale';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import type { Connection } from './mergePages';
import { PagedConnectionQuery } from './PagedConnectionQuery';

interface Data {
  viewer: { transactions: Connection<{ id: string }> };
}

const PAGE = gql<Data, { order: string; cursor?: string | null }>`
  query Page($order: String, $cursor: String) {
    viewer {
      id
      transactions(order: $order, after: $cursor) {
        edges {
          node {
            id
          }
        }
        pageInfo {
          endCursor
          hasNextPage
        }
      }
    }
  }
`;

/**
 * Simulates the service, which returns a list page by page. The cursor is the last id of the
 * previous page.
 */
const serve =
  (lists: Record<string, string[]>, size = 2) =>
  ({ order, cursor }: Record<string, unknown>) => {
    const ids = lists[order as string]!;
    const start = cursor ? ids.indexOf(cursor as string) + 1 : 0;
    const page = ids.slice(start, start + size);
    return {
      viewer: {
        __typename: 'User',
        id: 'user',
        transactions: {
          __typename: 'TransactionConnection',
          edges: page.map((id) => ({
            __typename: 'TransactionEdge',
            node: { __typename: 'Transaction', id },
          })),
          pageInfo: {
            __typename: 'PageInfo',
            endCursor: page.at(-1) ?? null,
            hasNextPage: start + size < ids.length,
          },
        },
      },
    };
  };

const getConnection = (data: Data) => data.viewer.transactions;

function List({ isEssential = false }) {
  const [order, setOrder] = useState('date');
  return (
    <>
      <Button label="sort" onPress={() => setOrder('amount')} />
      <PagedConnectionQuery
        query={PAGE}
        variables={{ order }}
        connectionFromQueryData={getConnection}
        isEssential={isEssential}
      >
        {({ connectionNodes, loadNextPage, refetch, ...paging }) => (
          <>
            <Text.LabelRegular testID="ids">
              {connectionNodes ? connectionNodes.map(({ id }) => id).join('') : 'none'}
            </Text.LabelRegular>
            {loadNextPage && <Button label="more" onPress={loadNextPage} />}
            {paging.refetching && <Text.LabelRegular>refetching</Text.LabelRegular>}
            {paging.paginating && <Text.LabelRegular>paginating</Text.LabelRegular>}
            {paging.hasPagingFailed && <Text.LabelRegular>failed</Text.LabelRegular>}
            {paging.refreshError && <Text.LabelRegular>outdated</Text.LabelRegular>}
            <Button label="refresh" onPress={refetch} />
            <Button label="top" onPress={() => paging.watchNode(0)} />
            <Button label="row 110" onPress={() => paging.watchNode(110)} />
          </>
        )}
      </PagedConnectionQuery>
    </>
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const expectIds = (ids: string) =>
  expect(screen.findByText(ids, { exact: true })).resolves.toBeTruthy();
const show = (lists: Record<string, string[]>) =>
  renderScreen(List, { route: Route.Home_Transactions, api: { Page: serve(lists) } });

test('a long list loads page by page, and starts at the first page after its sort order changes', async () => {
  const { service } = await show({ date: 'abcde'.split(''), amount: 'edcba'.split('') });
  await expectIds('ab');
  await press('more');
  await expectIds('abcd');
  await press('more');
  await expectIds('abcde');
  expect(screen.queryByRole('button', { name: 'more' })).toBeNull();

  await press('sort');
  await expectIds('ed');
  expect(service.requestsOf('Page').map(({ variables }) => variables['cursor'])).toEqual([
    null,
    'b',
    'd',
    null,
  ]);
});

test('if rows are added after the first page has loaded, the next pages neither repeat nor skip any', async () => {
  const { service } = await show({ date: 'abcd'.split('') });
  await expectIds('ab');
  service.answer({ Page: serve({ date: 'xabcd'.split('') }) });
  await press('more');
  await expectIds('abcd');
  const answer = Promise.withResolvers<object>();
  service.answer({ Page: () => answer.promise });
  await press('refresh');
  await waitFor(() => expect(service.requestsOf('Page')).toHaveLength(3));
  expect(screen.getByText('refetching')).toBeOnTheScreen();
  const Page = serve({ date: 'xabcd'.split('') });
  service.answer({ Page });
  answer.resolve(Page({ order: 'date' }));
  await expectIds('xa');
  expect(screen.queryByText('refetching')).toBeNull();
  await press('more');
  await expectIds('xabc');
});

test('if a page fails to load, the list stays visible and the page can be requested again', async () => {
  const { service } = await show({ date: 'abcd'.split(''), amount: 'dcba'.split('') });
  await expectIds('ab');
  service.answer({ Page: () => new Error('down') });
  await press('more');
  await screen.findByText('failed');
  await expectIds('ab');
  expect(screen.queryByText('paginating')).toBeNull();
  service.answer({ Page: serve({ date: 'abcd'.split(''), amount: 'dcba'.split('') }) });
  await press('more');
  await expectIds('abcd');
  expect(screen.queryByText('failed')).toBeNull();

  // After a failed refresh, the rows stay and the next page can load, but the list is marked as
  // outdated.
  service.answer({ Page: () => new Error('down') });
  await press('refresh');
  await screen.findByText('outdated');
  expect(screen.queryByText('failed')).toBeNull();
  service.answer({ Page: serve({ date: 'abcd'.split(''), amount: 'dcba'.split('') }) });
  await press('more');
  await expectIds('abcd');
  await press('refresh');
  await waitFor(() => expect(screen.queryByText('outdated')).toBeNull());

  // The rows of the old sort order must not appear as those of the new one.
  service.answer({ Page: () => new Error('down') });
  await press('sort');
  await expectIds('none');
});

test('if loading fails, an error screen replaces a list only if the list has no rows to show', async () => {
  const silence = jest.spyOn(console, 'error').mockImplementation(() => {});
  const Page = () => (
    <ErrorBoundary>
      <List isEssential />
    </ErrorBoundary>
  );
  const { service } = await renderScreen(Page, {
    route: Route.AppModal_Notifications,
    api: { Page: serve({ date: ['a'] }) },
  });
  await expectIds('a');
  service.answer({ Page: () => new Error('down') });
  await press('refresh');
  await screen.findByText('outdated');
  await expectIds('a');
  await press('sort');
  await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByTestId('ids')).toBeNull();
  silence.mockRestore();
});

test('pages of a long list that are out of view are reloaded only when the user scrolls to them', async () => {
  const rows = Array.from({ length: 150 }, (_, index) => `${index} `);
  const { service } = await renderScreen(List, {
    route: Route.Home_Transactions,
    api: { Page: serve({ date: rows }, 50) },
  });
  await expectIds(rows.slice(0, 50).join('').trim());
  await press('more');
  await expectIds(rows.slice(0, 100).join('').trim());
  await press('more');
  await expectIds(rows.join('').trim());
  const getCursors = () =>
    service
      .requestsOf('Page')
      .slice(3)
      .map(({ variables }) => variables['cursor']);
  await press('top');
  await act(async () => markStale('transactionList'));
  await waitFor(() => expect(getCursors()).toEqual([null]));
  await press('row 110');
  await waitFor(() => expect(getCursors()).toEqual([null, '99 ']));
});
