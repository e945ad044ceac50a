/*
 * Tests the payment selector and the card form together, through their navigator, with scripted
 * API answers and a fake card payment kit. `open` renders the selector, `typeCard` fills in the
 * form, and `isClosed` waits for the request to close the modal. The tests then check what was
 * sent to the API, what `onSelect` received and which alerts opened.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { PaymentSelectorNavigator } from '~/navigation/navigators/paymentMethods/PaymentSelectorNavigator';
import { cardPayments } from '~/platform/cardPayments/cardPayments.fake';
import { CardPaymentError } from '~/platform/cardPayments/CardPaymentError';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';

// The mock only records the call, so "closed" means here that closing was requested.
jest.mock('~/navigation/helpers/closeAppModal');

// The recorded calls outlive a single test. Without this, `isClosed` could pass because of a call
// from the previous test.
beforeEach(() => {
  jest.clearAllMocks();
  cardPayments.reset();
});

const card = (id: string, funding: string) => ({
  __typename: 'CardPaymentMethod',
  id,
  brand: `Brand ${id}`,
  last4: '1142',
  exp: '08/28',
  funding,
});
/**
 * The null `number` covers a subtitle with a blank part.
 */
const bank = {
  __typename: 'BankPaymentMethod',
  id: 'bank',
  account: {
    __typename: 'Account',
    id: 'a1',
    customType: 'checking',
    name: 'Everyday',
    number: null,
    institution: { __typename: 'Institution', id: 'i1', short_name: 'Harbor' },
  },
};
/**
 * The types are mixed, so the screen has to sort them into its groups itself. Two fundings,
 * "prepaid" and "unknown", belong to the last group.
 */
const methods = [
  card('gift', 'prepaid'),
  card('credit', 'credit'),
  bank,
  card('debit', 'debit'),
  card('other', 'unknown'),
];

const viewer = (id: string) => ({
  __typename: 'User',
  id: 'u1',
  defaultPaymentMethod: { __typename: 'CardPaymentMethod', id },
});
const added = {
  addStripePaymentMethod: { paymentMethod: card('new', 'credit'), viewer: viewer('new') },
};

/**
 * `params` and `answers` are spread last, so a test can replace any default. The title appears
 * only once the query has answered, so after this wait the rows are there to press.
 */
async function open(params: object = {}, answers: ApiAnswers = {}) {
  const onSelect = jest.fn();
  const view = await renderScreen(PaymentSelectorNavigator, {
    route: Route.AppModal_PaymentSelector,
    params: { shouldSetDefault: true, onSelect, ...params },
    api: {
      PaymentSelectorScreen: { viewer: { ...viewer('credit'), paymentMethods: methods } },
      SetDefaultPaymentMethod: { setDefaultPaymentMethod: { viewer: viewer('debit') } },
      AddStripePaymentMethod: added,
      ...answers,
    },
  });
  await screen.findByText('Select payment');
  return { ...view, onSelect };
}

const isClosed = () =>
  waitFor(() =>
    expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_PaymentSelector, expect.any(String)),
  );

test.each([
  ['Brand credit', 'credit', true],
  ['Harbor', 'bank', false],
])(
  'payment methods are grouped by type, with %s marked as the default',
  async (name, id, showNativePay) => {
    const answer = { viewer: { ...viewer(id), paymentMethods: methods } };
    await open({ showNativePay }, { PaymentSelectorScreen: answer });
    const titles = ['Bank Accounts', 'Credit Cards', 'Debit Cards', 'Prepaid & Other'];
    // A section without rows shows no title, so this list also proves that every group received a
    // method.
    expect(screen.getAllByRole('header').map(({ children }) => children[0])).toEqual([
      'Select payment',
      ...titles,
    ]);
    expect(screen.getByText('••• | Everyday')).toBeOnTheScreen();
    // All four cards share the same digits and date.
    expect(screen.getAllByText('•••1142 | Exp. 08/28')).toHaveLength(4);
    const rows = screen.getAllByRole('button');
    // `queryByText` returns null for the other rows instead of throwing, so it can serve as a
    // filter.
    const marked = rows.filter((row) => within(row).queryByText('Default'));
    expect(marked).toHaveLength(1);
    within(marked[0]!).getByText(name);
    expect(screen.queryAllByText('Google Pay')).toHaveLength(showNativePay ? 1 : 0);
  },
);

// The columns are the row to press, the navigation parameters, the id given to `onSelect` and the
// ids sent as the new default. The last is empty if the method is already the default, if
// `shouldSetDefault` is false, or for Google Pay.
test.each([
  ['Brand debit', {}, 'debit', ['debit']],
  ['Brand credit', {}, 'credit', []],
  ['Harbor', {}, 'bank', ['bank']],
  ['Brand debit', { shouldSetDefault: false }, 'debit', []],
  ['Google Pay', { showNativePay: true }, 'AndroidPay', []],
])(
  'choosing %s selects it for this payment, and can also make it the new default',
  async (name, params, selected, defaults) => {
    const { service, onSelect } = await open(params);
    await fireEvent.press(screen.getByText(name));
    await isClosed();
    expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ id: selected }));
    const sent = service.requestsOf('SetDefaultPaymentMethod').map(({ variables }) => variables);
    expect(sent).toEqual(defaults.map((id) => ({ input: { id } })));
  },
);

test('an error appears if the default payment method cannot be changed', async () => {
  const { opened } = await open({}, { SetDefaultPaymentMethod: new Error('No') });
  await fireEvent.press(screen.getByText('Brand debit'));
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual([Route.AppModal_Alert]));
});

/**
 * The ZIP code comes last because the form submits itself as soon as the card is complete. A test
 * that passes four digits, such as "1000", keeps the form open for more changes.
 */
async function typeCard(postalCode = '10001') {
  await fireEvent.press(screen.getByText('+ Add new card'));
  await fireEvent.changeText(await screen.findByLabelText('Card number'), '4242424242424242');
  await fireEvent.changeText(screen.getByLabelText(/^Expiration date/), '1299');
  await fireEvent.changeText(screen.getByLabelText('Security code'), '123');
  await fireEvent.changeText(screen.getByLabelText('ZIP code'), postalCode);
}

test('a new payment card is added as soon as all its fields are valid', async () => {
  const { service, onSelect } = await open();
  await typeCard('1000');
  // The date is made invalid before the fifth ZIP digit is typed, so that digit cannot submit the
  // card.
  await fireEvent.changeText(screen.getByLabelText(/^Expiration date/), '13/99');
  await fireEvent.changeText(screen.getByLabelText('ZIP code'), '10001');
  screen.getByText('Please check the expiration date.');
  // To correct 13/99 to 12/99, the user may first insert the 2. The field must not shorten the
  // resulting 123/99 to 12/39, which is a valid date.
  await fireEvent.changeText(screen.getByLabelText(/^Expiration date/), '123/99');
  // The user may instead delete the 3 first. The field must not read the remaining 1/99 as January.
  await fireEvent.changeText(screen.getByLabelText(/^Expiration date/), '1/99');
  // No token was requested for 13/99, 123/99 or 1/99.
  expect(cardPayments.calls).toEqual([]);
  await fireEvent.changeText(screen.getByLabelText(/^Expiration date/), '12/99');
  await isClosed();
  expect(service.requestsOf('AddStripePaymentMethod').map(({ variables }) => variables)).toEqual([
    { input: { stripeSourceId: 'tok_visa_4242_1230_test', makeDefault: true } },
  ]);
  expect(onSelect).toHaveBeenCalledWith(expect.objectContaining({ id: 'new' }));
  // The add request already carries `makeDefault`, and one separate request for the default is
  // expected as well.
  await waitFor(() => expect(service.requestsOf('SetDefaultPaymentMethod')).toHaveLength(1));
});

test('a new payment card is added even if Android fills in all its fields at once', async () => {
  const { service } = await open();
  await fireEvent.press(screen.getByText('+ Add new card'));
  await screen.findByLabelText('Card number');
  const parts = [
    ['Card number', '4242424242424242'],
    [/^Expiration date/, '12/2099'],
    ['Security code', '123'],
    ['ZIP code', '10001'],
  ] as const;
  // All handlers are taken from the same render and called within one `act`, so no field sees the
  // others' new values through its props. An update that copied the rendered card would lose the
  // other fields.
  const fields = parts.map(([label]) => screen.getByLabelText(label).props);
  await act(() => fields.forEach(({ onChangeText }, index) => onChangeText(parts[index]![1])));
  expect(screen.getByLabelText('Card number').props.value).toBe('4242 4242 4242 4242');
  expect(screen.getByLabelText(/^Expiration date/).props.value).toBe('12/99');
  await isClosed();
  expect(service.requestsOf('AddStripePaymentMethod')).toHaveLength(1);
});

test('if a payment card cannot be added, the user can try again without entering it again', async () => {
  const { service, opened } = await open({}, { AddStripePaymentMethod: new Error('No') });
  await typeCard();
  await waitFor(() => expect(opened.map(({ name }) => name)).toEqual([Route.AppModal_Alert]));
  expect(closeAppModal).not.toHaveBeenCalled();
  expect(screen.getByLabelText('ZIP code').props.value).toBe('10001');

  service.answer({ AddStripePaymentMethod: added });
  await fireEvent.press(await screen.findByText('Try again'));
  await isClosed();
  expect(service.requestsOf('AddStripePaymentMethod')).toHaveLength(2);
  // The second request reuses the first token, because the card has not changed.
  expect(cardPayments.calls).toHaveLength(1);
});

test('after a payment card was refused, entering another number adds that card, not the first one', async () => {
  const { service } = await open(
    { shouldSetDefault: false },
    { AddStripePaymentMethod: new Error('No') },
  );
  await typeCard();
  await screen.findByText('Try again');
  service.answer({ AddStripePaymentMethod: added });
  // While the number of the second card is incomplete, the user must not be able to send the first
  // card again.
  await fireEvent.changeText(screen.getByLabelText('Card number'), '5555');
  expect(screen.queryByText('Try again')).toBeNull();
  // Only the number is typed again. The date, security code and ZIP code are still in the form and
  // complete the card.
  await fireEvent.changeText(screen.getByLabelText('Card number'), '5555555555554444');
  await isClosed();
  const sent = service.requestsOf('AddStripePaymentMethod').map(({ variables }) => variables);
  expect(sent).toMatchObject(Array(2).fill({ input: { makeDefault: false } }));
  // The second card needs its own token. With the first token, the app would add the first card
  // again.
  expect(cardPayments.calls).toHaveLength(2);
});

// The second column lists the alerts expected for each error code.
test.each([
  ['Canceled', []],
  ['Failed', [{ title: 'Error', message: 'The card was declined' }]],
])(
  'adding a payment card shows an error message if it fails, but not if it is canceled (case %#)',
  async (code, alerts) => {
    const { opened, service } = await open();
    cardPayments.script({
      createToken: () => Promise.reject(new CardPaymentError(code, 'The card was declined')),
    });
    await typeCard();
    expect(await screen.findByText('Try again')).toBeOnTheScreen();
    // An unwanted alert could open shortly after the button appears. Without this pause, the
    // canceled case could pass before that happens.
    await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
    expect(opened.map(({ params }) => params)).toMatchObject(alerts);
    // Without a token there is nothing to add, so the API is not called.
    expect(service.requestsOf('AddStripePaymentMethod')).toEqual([]);
  },
);
