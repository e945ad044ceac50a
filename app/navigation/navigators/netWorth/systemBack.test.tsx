/*
 * Checks what Android's back button does during an address edit, and that the wizard's store holds
 * nothing from another home. Two tests first write foreign answers into the store, so a missing
 * reset would show. `pressBack` is renewed before each test, and `opened` lists the modals that
 * were requested, which is how the exit question is detected.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import {
  setEditAddressId,
  setName,
  usePropertyMortgageStore,
} from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { NetWorthAddAssetDebtNavigator } from './NetWorthAddAssetDebtNavigator';

/** A long timeout, because a screen's code is compiled when the screen first opens. */
const PATIENT = { timeout: 30_000 };

let pressBack: () => Promise<void>;

// Runs before the test renders, because screens add their back handlers when they gain focus.
beforeEach(() => {
  pressBack = watchBackButton();
});

/**
 * The address is complete, so the edit can go on with 'Continue' without any typing.
 */
const asset = {
  __typename: 'NetWorthStrictAssetElement',
  id: 'cabin',
  name: 'Cabin',
  type: 'property',
  category: 'other',
  valueCents: 100,
  equityAmountCents: 100,
  purchaseDate: null,
  autoUpdate: true,
  isValidVelmorAddress: false,
  includeInNetWorth: true,
  propertyAddress: {
    __typename: 'PropertyAddress',
    address_line_1: '12 Maple Street',
    address_line_2: null,
    city: 'Madison',
    state_province: 'WI',
    postal_code: '53703',
    country: 'US',
  },
};
const viewer = { __typename: 'User', id: 'me' };
/**
 * The estimate is in dollars, while the save expects cents: 400,000 becomes 40,000,000.
 */
const estimatedValue = { __typename: 'PropertyEstimate', estimatedValue: 400_000, status: 200 };
const saved = { __typename: 'AssetPayload', asset };

test('while an edited address is being saved, the back button does nothing', async () => {
  setEditAddressId('another');
  setName('Another');
  // Holds back the answer to the save, so that the test can press the back button while the
  // request is still open.
  const { promise: answer, resolve } = Promise.withResolvers<object>();
  const { opened, service } = await renderScreen(NetWorthAddAssetDebtNavigator, {
    route: Route.AppModal_GrowAddAssetDebt,
    params: { editAddress: { assetNodeId: 'cabin' } },
    api: {
      EditAssetScreen: { asset },
      FetchVelmorPropertyValue: {
        viewer: { ...viewer, netWorth: { __typename: 'NetWorth', estimatedValue } },
      },
      CreateAssetValue: () => answer,
      UpdateAsset: { updateAsset: saved },
    },
  });
  await screen.findByText('Track home value', {}, PATIENT);
  // The id 'another' was set before the render, so `null` shows that opening the wizard cleared
  // it.
  expect(usePropertyMortgageStore.getState().editAddressId).toBeNull();

  await fireEvent.press(screen.getByText('Continue'));
  await screen.findByText('Looks Good, Continue', {}, PATIENT);
  // Nothing is being saved yet, so this press works as usual: it leads from the estimate to the
  // address step, where 'Continue' is found again.
  await pressBack();
  await fireEvent.press(await screen.findByText('Continue'));
  await fireEvent.press(await screen.findByText('Looks Good, Continue', {}, PATIENT));
  // Now the save is waiting for its answer, and the estimate has to stay on the screen.
  await pressBack();
  expect(screen.getByText('$400,000')).toBeTruthy();

  await act(async () => resolve({ createAssetValue: saved }));
  await screen.findByText('Complete', {}, PATIENT);
  // Although the estimate was reached twice, there must be only one save.
  expect(service.requestsOf('CreateAssetValue').map(({ variables }) => variables)).toMatchObject([
    { input: { assetNodeId: 'cabin', valueCents: 40_000_000 } },
  ]);
  // Neither press may have opened the exit question, which belongs to the address step alone.
  expect(opened).toEqual([]);
  // Unmounting runs the navigator's second reset, so no id of an edited asset may remain.
  await screen.unmount();
  expect(usePropertyMortgageStore.getState().editAddressId).toBeNull();
}, 90_000);

test('on the first step of an address edit, the back button asks before leaving, like the close button', async () => {
  const { opened } = await renderScreen(NetWorthAddAssetDebtNavigator, {
    route: Route.AppModal_GrowAddAssetDebt,
    params: { editAddress: { assetNodeId: 'cabin' } },
    api: { EditAssetScreen: { asset } },
  });
  await screen.findByText('Track home value', {}, PATIENT);
  // No earlier step exists here, so the press has to lead to the question instead of a step back.
  await pressBack();
  await waitFor(() => expect(opened.at(-1)?.name).toBe(Route.AppModal_GrowExitPropertyMortgage));
}, 90_000);

test('the setup of a home starts without the answers from the setup of another home', async () => {
  setName('Another');
  await renderScreen(NetWorthAddAssetDebtNavigator, {
    route: Route.AppModal_GrowAddAssetDebt,
    params: { type: 'asset' },
  });
  // No button was pressed, so opening the modal alone has to clear the name.
  expect(usePropertyMortgageStore.getState().name).toBeNull();
});
