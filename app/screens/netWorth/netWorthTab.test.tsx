/*
 * Drives the tab through a failed activation, a successful retry and then the add button on three
 * inner tabs. The opened list collects the routes that were opened, and the assertions read the
 * error message and the add modal from it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { NetWorthTab } from './tabs/NetWorthTab';

test('the user can activate the net worth tab and then add assets and debts', async () => {
  const attributes = (growActivated: boolean) => ({
    viewer: { attributes: { id: 'attributes', growActivated } },
  });
  const { opened, service } = await renderScreen(NetWorthTab, {
    route: Route.Home_NetWorth,
    api: {
      TabActivation: attributes(false),
      GrowIntroScreenQueryV2: { viewer: {} },
      SetGrowActivated: new Error('Not now'),
    },
  });
  // The query waits for a button that is not busy, so the second call cannot press while the first
  // request is still pending.
  const activate = async () =>
    fireEvent.press(await screen.findByRole('button', { name: 'Activate Net Worth', busy: false }));
  await activate();
  await waitFor(() => expect(opened).toMatchObject([{ params: { message: 'Not now' } }]));
  service.answer({ SetGrowActivated: { setGrowActivated: attributes(true) } });
  await activate();

  for (const [tab, type] of [
    ['Summary', 'asset'],
    ['Debt', 'debt'],
    ['Assets', 'asset'],
  ] as const) {
    // The error route is still in the list, so the first pass starts at length 1 and expects its
    // modal at index 1.
    const { length } = opened;
    await fireEvent.press((await screen.findAllByText(tab))[0]!);
    await fireEvent.press(screen.getByLabelText('Add an asset'));
    await waitFor(() => expect(opened).toHaveLength(length + 1));
    expect(opened[length]).toEqual({ name: Route.AppModal_GrowAddAssetDebt, params: { type } });
  }
});
