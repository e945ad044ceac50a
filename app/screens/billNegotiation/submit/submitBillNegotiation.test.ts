/*
 * Runs the real submission and payment steps with the network mutation, upload, alert and payment
 * platform replaced. The helper submit makes the mutation fail with a conflict on each call and
 * answers the alert by pressing a named button. Tests then read what was sent from inputs and the
 * outcome from the two callbacks. Since no submission here succeeds, the assertions cover the
 * inputs and the failure paths.
 */
import { CombinedError } from '@urql/core';
import { submitBillNegotiation as send } from '~/mutations/billNegotiation/submitBillNegotiation';
import { showAlert } from '~/navigation/helpers/showAlert';
import { cardPayments } from '~/platform/cardPayments/cardPayments.fake';
import { submitBillNegotiation } from './submitBillNegotiation';

jest.mock('~/mutations/billNegotiation/submitBillNegotiation', () => ({
  submitBillNegotiation: jest.fn(),
}));
// Prefixes each address, so a test can tell that the request carries the uploaded addresses and
// not the local ones.
jest.mock('~/mutations/uploads/uploadFilesToS3', () => ({
  uploadFilesToS3: async (_: string, files: { uri: string }[]) => ({
    remoteUrls: files.map(({ uri }) => `stored ${uri}`),
  }),
}));
jest.mock('~/navigation/helpers/showAlert');
jest.mock('~/analytics/trackEvent');
jest.mock('~/utilities/logger/logger');

/**
 * Needs to be a real CombinedError with this code, since the submission checks both before it
 * treats an error as a conflict.
 */
const conflict = new CombinedError({
  graphQLErrors: [
    { message: 'It is being cancelled.', extensions: { code: 'CONFLICTING_CANCELLATION_EXISTS' } },
  ],
});

/**
 * Submits a negotiation that always conflicts with a cancellation request. The user always presses
 * the button `answer`.
 */
async function submit(
  answer: string,
  given: Partial<Parameters<typeof submitBillNegotiation>[0]> = {},
) {
  // Clears recorded calls but keeps implementations, so a test can call submit twice and count
  // each run separately.
  jest.clearAllMocks();
  jest.mocked(send).mockRejectedValue(conflict);
  // An alert without the named button does nothing. The conflict prompt would then stay unanswered
  // and the test would wait until it times out.
  jest
    .mocked(showAlert)
    .mockImplementation(
      async ({ buttons }) => void buttons?.find(({ text }) => text === answer)?.onPress?.(),
    );
  const handleError = jest.fn();
  const closeNegotiation = jest.fn();
  await submitBillNegotiation({
    inputValues: {},
    billNegotiationData: { billImages: [] },
    paymentInfo: { type: 'paid', cutPercent: 40 },
    paymentMethod: { __typename: 'CardPaymentMethod', id: 'card' },
    entryPoint: undefined,
    setSaving: jest.fn(),
    onCancelNegotiation: jest.fn(),
    onNegotiationSuccess: jest.fn(),
    handleError,
    closeNegotiation,
    ...given,
  });
  // One entry for each time the mutation was called, so the length is the number of attempts that
  // reached it.
  const inputs = jest.mocked(send).mock.calls.map(([input]) => input);
  return { handleError, closeNegotiation, inputs };
}

test('a bill negotiation fails if it still conflicts with a cancellation after three attempts', async () => {
  const { inputs, handleError } = await submit('Lower this bill');
  // The first attempt must not void anything, because the user has not been asked yet. Both later
  // ones follow a press on the button to lower the bill.
  expect(inputs.map((input) => input.shouldVoidConflictingCancellations)).toEqual([
    false,
    true,
    true,
  ]);
  // Checks the last call only, because each conflict first reports null before the question is
  // shown.
  expect(handleError).toHaveBeenLastCalledWith('It is being cancelled.');
});

test('if the user decides to keep a conflicting cancellation request, the bill negotiation closes', async () => {
  const { inputs, closeNegotiation } = await submit('Cancel this bill');
  // A second entry would mean that the request was repeated against the user's answer.
  expect(inputs).toHaveLength(1);
  expect(closeNegotiation).toHaveBeenCalledTimes(1);
});

// Columns are the choices, nodeId, the expected enableProtection and the expected
// negotiationOptions. In the second row protection is wanted but there is no nodeId, so false is
// sent. In the first row there is no choice, so the field is absent.
test.each([
  [{}, 'bill', undefined, null],
  [{ enableFendWell: true }, undefined, false, null],
  [{ enableFendWell: true, extend_contract: false }, 'bill', true, { extend_contract: false }],
])(
  'a bill negotiation sends the user’s choices in their own fields, not in the bill’s data (%j)',
  async (choices, nodeId, protection, options) => {
    const [input] = (
      await submit('Cancel this bill', { nodeId, inputValues: { plan: 'Basic', ...choices } })
    ).inputs;
    // The plan is the only answer left in billData, which shows that the two special choices were
    // taken out.
    expect([input?.billData, input?.enableProtection, input?.negotiationOptions]).toEqual([
      { plan: 'Basic' },
      protection,
      options,
    ]);
  },
);

// The answer given to submit plays no part here, because the alert about the missing payment
// method has no such button.
test('a bill negotiation is not sent until the user has chosen a payment method', async () => {
  const { inputs } = await submit('Lower this bill', { paymentMethod: null });
  expect(inputs).toEqual([]);
  expect(jest.mocked(showAlert).mock.calls).toMatchObject([[{ title: 'Payment Method Required' }]]);
});

test('each uploaded page of a bill is sent with its source: the camera or the photo library', async () => {
  const page = { fileName: null, format: 'jpg' } as const;
  const billImages = [
    { ...page, uri: 'one', uploadType: 'camera' as const },
    { ...page, uri: 'two', uploadType: 'library' as const },
  ];
  const { inputs } = await submit('Cancel this bill', { billNegotiationData: { billImages } });
  // Both lists must keep the order of the pages, since an address and its source are matched by
  // position.
  expect(inputs).toMatchObject([
    { billImages: ['stored one', 'stored two'], billImageUploadTypes: ['camera', 'library'] },
  ]);
});

test('for a bill negotiation paid with Google Pay, the app asks the user to approve $1', async () => {
  const createGooglePayToken = jest.fn(async (_: object) => ({ id: 'tok_7' }));
  cardPayments.script({ createGooglePayToken });
  const paymentMethod = { __typename: 'AndroidPay', id: 'wallet' } as const;
  const { inputs } = await submit('Cancel this bill', { paymentMethod });
  expect(createGooglePayToken).toHaveBeenCalledTimes(1);
  // The number 1 and the text '1.00' come from separate places in the payment code, so both are
  // checked.
  expect(createGooglePayToken.mock.calls[0]![0]).toMatchObject({
    amount: 1,
    currencyCode: 'USD',
    total_price: '1.00',
    line_items: [{ unit_price: '1.00', quantity: '1' }],
  });
  expect(inputs).toMatchObject([{ paymentMethodId: 'tok_7' }]);

  // From here on the user leaves the Google Pay prompt instead of approving.
  createGooglePayToken.mockRejectedValue({ code: 'purchaseCancelled' });
  const left = await submit('Cancel this bill', { paymentMethod });
  // The mutation is never reached without a token, and the null text means that there is no
  // failure message to show.
  expect(left.inputs).toEqual([]);
  expect(left.handleError.mock.calls).toEqual([[null]]);
  // Removes the scripted payment function, so it does not carry over to a later test.
  cardPayments.reset();
});
