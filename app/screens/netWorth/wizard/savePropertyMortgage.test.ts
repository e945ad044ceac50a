/*
 * Checks what `savePropertyMortgage` sends to a scripted API. The first group compares the input
 * of the last request for a new home, a home with a mortgage and an existing home. The second
 * group loses the response and compares the `clientMutationId` of consecutive attempts, which
 * depends on `lastTry` in the store.
 */
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import {
  type PropertyMortgageState,
  resetPropertyMortgageState,
} from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { scriptApi } from '~/testing/scriptApi';
import { savePropertyMortgage } from './savePropertyMortgage';

/**
 * Describes a home without a mortgage, since both loan fields are null. The cases override single
 * fields to reach the other paths. `mortgageId` is already set, so no lookup of mortgages is
 * needed.
 */
const ANSWERS: PropertyMortgageState = {
  startDate: '03/04/2021',
  loanAmount: null,
  remainingBalance: null,
  interestRate: null,
  currentPrice: '$512,000.50',
  name: 'Lake house',
  purchasePrice: '$380,000',
  mortgageId: 'mortgage',
  address: {
    address_line_1: '18 Elm Ave',
    address_line_2: 'Unit 2',
    city: 'Madison',
    state: 'WI',
    zip: '53703',
  },
  linkedNewMortgage: false,
  editAddressId: null,
  lastTry: null,
};
/**
 * The part of the input that all three cases share. It shows the renamed address fields: `state`
 * becomes `state_province` and `zip` becomes `postal_code`.
 */
const home = {
  name: 'Lake house',
  autoUpdate: true,
  propertyAddress: {
    address_line_1: '18 Elm Ave',
    address_line_2: 'Unit 2',
    city: 'Madison',
    state_province: 'WI',
    postal_code: '53703',
    country: 'US',
  },
};

const service = scriptApi({
  CreateAsset: { createAsset: { asset: { id: 'home' } } },
  CreateAssetForWizard: { createAsset: { asset: { id: 'home' } } },
  CreateAssetValue: { createAssetValue: {} },
  UpdateAsset: { updateAsset: {} },
  AssetsToAskAbout: { viewer: { netWorth: { assetsToAskAbout: [] } } },
  CreateManualAssetBackedDebt: { createManualAssetBackedDebt: {} },
});
beforeAll(() => createClientForSessionCacheKey('homes', false));

// Each row holds a title, the changed answers and the expected input. Amounts are in cents, so
// "$275,000.25" becomes 27_500_025.
test.each([
  [
    'a home without a mortgage',
    {},
    {
      ...home,
      type: 'property',
      currentValueCents: 51_200_050,
      originalValueCents: 38_000_000,
      purchaseDate: '2021-03-04',
    },
  ],
  [
    'a home with its mortgage',
    { loanAmount: '$340,000', remainingBalance: '$275,000.25', interestRate: '3.75' },
    {
      ...home,
      type: 'mortgage',
      startDate: '2021-03-04',
      initialBalanceCents: 34_000_000,
      currentBalanceCents: 27_500_025,
      assetValueCents: 38_000_000,
      currentAssetValueCents: 51_200_050,
      existingDebtId: 'mortgage',
      apr: 3.75,
    },
  ],
  [
    'a home that already exists',
    { editAddressId: 'home' },
    { ...home, assetNodeId: 'home', type: 'property', includeInNetWorth: true },
  ],
])('%s is saved with the exact amounts and dates', async (_, answers, input) => {
  await savePropertyMortgage({ ...ANSWERS, ...answers });
  // For an existing home, the new value is sent first and the other details last, so this looks at
  // the update of the details. `toMatchObject` allows further fields in the input.
  expect(service.requests.at(-1)?.variables['input']).toMatchObject(input);
});

test.each([
  ['CreateAsset', {}],
  ['CreateManualAssetBackedDebt', { loanAmount: '$340,000', remainingBalance: '$275,000' }],
] as const)(
  'if the response to %s is lost, a retry with a corrected value does not add a second home',
  async (operation, answers) => {
    // `lastTry` is read from the store and not from the state passed in, so an ID left by an
    // earlier case has to be removed here.
    resetPropertyMortgageState();
    const send = async (currentPrice: string) => {
      // The save passes its error on, so it is caught here to let the test read the request that
      // was sent.
      await savePropertyMortgage({ ...ANSWERS, ...answers, currentPrice }).catch(() => {});
      const { clientMutationId } = service.requestsOf(operation).at(-1)!.variables['input'] as {
        clientMutationId: string;
      };
      return clientMutationId;
    };
    service.answer({ [operation]: () => Promise.reject(new TypeError('Connection lost')) });
    const lost = await send('$400,000');
    // The price differs between the two attempts, but the ID must not.
    expect(await send('$410,000')).toBe(lost);
    // The next request adds another home, so it needs a new ID. With the same ID, the backend would
    // treat it as a retry.
    resetPropertyMortgageState();
    expect(await send('$420,000')).not.toBe(lost);
  },
);
