/*
 * Renders the dashboard's net worth card with made-up viewers and checks the text that appears.
 * The first group varies the bank's status and the assets. The second checks that a home and its
 * mortgage give the same total under both equity settings, which the card reads from a shared
 * store.
 */
import { act, screen } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Route } from '~/navigation/helpers/Route';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { renderScreen } from '~/testing/renderScreen';
import { NetWorthCard } from './NetWorthCard';

/**
 * The history holds 18,000 cents from 20 days ago and 19,900 from yesterday.
 */
const viewer = (metaStatus: string, valueCents: number) => ({
  id: 'u',
  attributes: { id: 'a', growActivated: true },
  masterAccounts: { edges: [{ node: { id: 'm', metaStatus } }] },
  netWorth: {
    // The history ends yesterday, so the card must calculate today's amount from the assets.
    netWorthHistory: [20, 1].map((days) => ({
      date: DateTime.now().minus({ days }).toISODate(),
      total: 20_000 - days * 100,
    })),
    assets: [{ id: 'cash', type: 'cash', includeInNetWorth: true, valueCents }],
    debts: [],
  },
});

// A waiting bank shows the analyzing message only while there is no amount: with 25,700 cents, the
// card shows $257. The $19 is the rise between the two history entries, 19,900 - 18,000 = 1,900
// cents.
test.each([
  ['waiting', 0, 'Analyzing data...'],
  ['waiting', 25_700, '$257'],
  ['ok', 0, '$0'],
  ['ok', 25_700, '$19 in the\nlast month'],
])(
  'if the bank’s status is “%s” and the assets are %d cents, the net worth card shows "%s"',
  async (status, cents, text) => {
    await renderScreen(() => <NetWorthCard viewer={viewer(status, cents) as never} />, {
      route: Route.Home_Dashboard,
    });
    expect(await screen.findByText(text)).toBeOnTheScreen();
  },
);

test.each([true, false])(
  'a mortgage is subtracted from the value of its home only once, with `useEquity` %s',
  async (useEquity) => {
    // Set before rendering, so the card's first calculation already uses this setting.
    useNetWorthTabStore.setState({ useEquity });
    const { netWorth, ...user } = viewer('ok', 0);
    const home = { id: 'home', type: 'assetWithLoan', includeInNetWorth: true };
    const loan = {
      id: 'loan',
      type: 'mortgage',
      includeInNetWorth: true,
      balanceCents: 25_000_000,
    };
    // The home is worth 40,000,000 cents and the loan is 25,000,000, which leaves 15,000,000
    // cents, or $150,000. Subtracting the loan from the equity as well would give -$100,000.
    const owned = {
      ...netWorth,
      assets: [{ ...home, valueCents: 40_000_000, equityAmountCents: 15_000_000 }],
      debts: [loan],
    };
    await renderScreen(() => <NetWorthCard viewer={{ ...user, netWorth: owned } as never} />, {
      route: Route.Home_Dashboard,
    });
    expect(await screen.findByText('$150,000')).toBeOnTheScreen();
    // The store outlives each test, so the setting is put back. `act` is needed because the card
    // is still mounted and may render again.
    await act(async () => useNetWorthTabStore.setState({ useEquity: false }));
  },
);
