/*
 * Checks what the summary, assets and debt pages show for each combination of bank status and
 * balance. One simulated answer serves all three queries, so the pages are compared on the same
 * data. The waiting text may appear only while a bank is still waiting and there are no amounts
 * yet.
 */
import { screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { NetWorthAssets } from '../assets/NetWorthAssets';
import { NetWorthDebt } from '../debts/NetWorthDebt';
import { NetWorthSummary } from '../summary/NetWorthSummary';

const AWAITED = 'Analyzing data...';

/**
 * The debt is twice the asset, which gives each page its own total: for 25,700 cents, assets are
 * $257, debt is $514 and net worth is 257 - 514 = -$257. With 0 cents both lists are empty.
 */
function answer(metaStatus: string, cents: number) {
  const history = [{ date: '2026-03-02', total: cents }];
  const row = { id: 'row', includeInNetWorth: true };
  const asset = { ...row, __typename: 'NetWorthCash', type: 'cash', valueCents: cents };
  const debt = {
    ...row,
    __typename: 'OtherNetWorthDebt',
    type: 'student',
    balanceCents: 2 * cents,
  };
  return () => ({
    viewer: {
      __typename: 'User',
      id: 'user',
      masterAccounts: { edges: [{ node: { id: 'bank', metaStatus } }] },
      netWorth: {
        assets: cents ? [asset] : [],
        debts: cents ? [debt] : [],
        sixMonthDailyHistory: history,
        allWeeklyHistory: history,
      },
    },
  });
}

describe.each([
  [Route.Grow_Summary, NetWorthSummary, '-$257'],
  [Route.Grow_Assets, NetWorthAssets, '$257'],
  [Route.Grow_Debt, NetWorthDebt, '$514'],
])('the net worth tab’s page %s', (route, Page, total) => {
  test.each([
    ['waiting', 0, AWAITED],
    ['waiting', 25_700, total],
    ['ok', 0, '$0'],
    ['requires_attention', 25_700, total],
  ])(
    'with the bank status %s and a balance of %d cents, the net worth tab shows "%s"',
    async (status, cents, text) => {
      const api = answer(status, cents);
      await renderScreen(Page as ComponentType, {
        route,
        api: { NetWorthSummary: api, GrowAssets: api, GrowDebts: api },
      });
      expect(await screen.findAllByText(text)).toBeTruthy();
      // The waiting text and a zero total exclude each other, because a zero shown too early would
      // look like a real result.
      expect(screen.queryAllByText(text === AWAITED ? '$0' : AWAITED)).toEqual([]);
      // Only the summary page is expected to warn about the account.
      const isBroken = status === 'requires_attention' && Page === NetWorthSummary;
      expect(screen.queryAllByText('An account requires attention')).toHaveLength(Number(isBroken));
      const lacksFigures = status === 'waiting' && cents > 0;
      expect(screen.queryAllByText(/^We are still processing/)).toHaveLength(lacksFigures ? 1 : 0);
    },
  );
});
