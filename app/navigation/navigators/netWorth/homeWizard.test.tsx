/*
 * Walks through the home wizard from the debt tab to its last step, with prepared answers in place
 * of the API, and then checks what was sent. On the way, the first estimate finds no value, the
 * user corrects the city, and a second estimate succeeds. The final check ties the typed texts to
 * the saved input: dollars have to arrive as cents, and the rate unchanged.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DateTime } from 'luxon';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { NetWorthAddAssetDebtNavigator } from './NetWorthAddAssetDebtNavigator';

/** A long timeout, because a screen's code is compiled when the screen first opens. */
const PATIENT = { timeout: 30_000 };

/**
 * The debt's own id ('debt Second') differs from its account's id ('Second'), so the final check
 * would notice if the wrong one were sent as `existingDebtId`.
 */
const mortgage = (id: string, balanceCents: number) => ({
  __typename: 'LoanAccountNetWorthDebt',
  id: `debt ${id}`,
  name: id,
  type: 'mortgage',
  source: 'plaid',
  balanceCents,
  account: { id, source: 'plaid', customType: 'mortgage' },
});
/**
 * The status is a field inside the answer. A 404 here is thus an ordinary response that says no
 * value was found, not a failed request.
 */
const estimate = (estimatedValue: number | null, status: number) => ({
  FetchVelmorPropertyValue: {
    viewer: { netWorth: { estimatedValue: { estimatedValue, status } } },
  },
});

test('a home is saved with the selected mortgage and the estimated value for its corrected address', async () => {
  const { service, opened } = await renderScreen(NetWorthAddAssetDebtNavigator, {
    route: Route.AppModal_GrowAddAssetDebt,
    params: { type: 'debt' },
    api: {
      AddPropertyMortgageFlow: {
        viewer: { addPropertyMortgageFlow: { slug: 'add-property-mortgage-flow_on' } },
      },
      GetNetWorthDebts: {
        viewer: { netWorth: { debts: [mortgage('First', 100), mortgage('Second', 200)] } },
      },
      ...estimate(null, 404),
      AssetsToAskAbout: { viewer: { netWorth: { assetsToAskAbout: [] } } },
      CreateManualAssetBackedDebt: { createManualAssetBackedDebt: {} },
    },
  });
  const title = (text: string | RegExp) => screen.findByText(text, {}, PATIENT);
  // Takes the last match, because earlier steps can stay mounted below the current one with a
  // 'Continue' button of their own.
  const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!);
  const answer = async (heading: string, label: string, text: string) => {
    // Waits for the heading first; otherwise the text or the press could still go to the previous
    // step.
    await title(heading);
    await fireEvent.changeText(screen.getByLabelText(label), text);
    await press('Continue');
  };
  await fireEvent.press(await title('Mortgage'));
  await title('Add your mortgage start date');
  await fireEvent.press(screen.getByText('Start Date'));
  await press('Confirm');
  await press('Continue');
  await answer('Add your original loan amount', 'Loan Amount', '$340,000');
  await answer('Add your remaining balance', 'Remaining Balance', '$275,000.25');
  await answer('Add your APR or interest rate', 'Interest Rate', '3.75');
  await title('Select the mortgage that has an approximate balance of $275,000.25');
  // Picks the second debt, so a wizard that simply took the first one would fail the test.
  await fireEvent.press(screen.getByText(/Second/));
  await title(/home/i);
  await press('Continue');
  await answer('Add your home purchase price', 'Purchase Price', '$380,000');
  await answer('Add your home name', 'Home Name', 'Larkspur');
  await title('Track the value of your home automatically!');
  await press('Track Automatically');

  await title('Track home value');
  await fireEvent.changeText(screen.getByPlaceholderText('Start typing address'), '12 Quince St');
  const fill = (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);
  await fill('City', 'Madisen');
  await fill('Zip', '53703');
  await fireEvent.press(screen.getByText('State'));
  // The list of states is a modal of its own. The test doesn't render it, but takes `onChange`
  // from the recorded params and calls it as the modal would.
  await waitFor(() => expect(opened).toHaveLength(1));
  const { onChange } = opened[0]!.params as { onChange: (state: string) => void };
  await act(async () => onChange('WI'));
  await press('Continue');
  await title('We were unable to find your home value');
  // The button is disabled while the address is still the one that failed, and can be pressed once
  // the city has changed.
  expect(screen.getByRole('button', { name: 'Confirm Address' })).toBeDisabled();
  // Has to come before the second request, which would otherwise get the 404 answer again.
  service.answer(estimate(512_000, 200));
  await fill('City', 'Madison');
  await press('Confirm Address');
  await title('$512,000');
  await press('Looks Good, Continue');
  await title('Complete');

  // Looks at the last request, because the first one still had the city 'Madisen'.
  expect(service.requestsOf('FetchVelmorPropertyValue').at(-1)?.variables).toEqual({
    line1: '12 Quince St',
    line2: '',
    city: 'Madison',
    state: 'WI',
    postal_code: '53703',
  });
  // For an array, `toMatchObject` also compares the length, so exactly one save is allowed, while
  // further input fields are ignored. The estimate of $512,000 becomes 51,200,000 cents, and the
  // start date is the one the picker offers when it is confirmed unchanged: a year ago today.
  expect(service.requestsOf('CreateManualAssetBackedDebt')).toMatchObject([
    {
      variables: {
        input: {
          existingDebtId: 'Second',
          startDate: DateTime.now().minus({ years: 1 }).toISODate(),
          initialBalanceCents: 34_000_000,
          currentBalanceCents: 27_500_025,
          apr: 3.75,
          assetValueCents: 38_000_000,
          currentAssetValueCents: 51_200_000,
          name: 'Larkspur',
          propertyAddress: { address_line_1: '12 Quince St', city: 'Madison' },
        },
      },
    },
  ]);
}, 60_000);
