/*
 * Tests when the system back button may close a sheet or modal of the signed-in app. Each test
 * renders the modal navigator on its main page, pushes one modal through the global navigation ref
 * and reads the navigator's state to see which modals are left. Where a running request matters,
 * the test holds its answer in a promise, presses the back button while the promise is pending and
 * settles it afterwards.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { PaymentMethodSelectProps } from '~/screens/billNegotiation/submit/PaymentMethodSelect';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { AppModalNavigator } from './AppModalNavigator';

jest.mock('../homeStack/HomeStackNavigator');
// Jest moves this call above the imports, and its factory may refer only to outside names that
// begin with `mock`. `mockSelect` is a function declaration, so it exists by the time the factory
// runs.
jest.mock('~/screens/billNegotiation/submit/PaymentMethodSelect', () => ({
  PaymentMethodSelect: mockSelect,
}));

function mockSelect({ onSelect }: PaymentMethodSelectProps) {
  const choose = () => onSelect({ __typename: 'CardPaymentMethod', id: 'card' });
  return <Text onPress={choose}>Pay by card</Text>;
}

/** A long timeout, because a screen's code is compiled when the screen first opens. */
const PATIENT = { timeout: 30_000 };

/**
 * Set anew for each test. Tables for `test.each` are built before `beforeEach` runs, so their rows
 * have to call this through a closure instead of holding the function itself.
 */
let pressBack: () => Promise<void>;

beforeEach(() => {
  pressBack = watchBackButton();
  // Hides React Navigation's warning about parameters that can't be stored, such as the functions
  // that modals get.
  jest.spyOn(console, 'warn').mockImplementation();
});

/**
 * The first route is the main page and is cut off. An empty list therefore means that no modal is
 * left above it.
 */
const openModals = () =>
  navigationRefs.appModal
    .current!.getState()
    .routes.slice(1)
    .map(({ name }) => name);

/**
 * Starts on the main page and pushes the modal second, so that there is a page to return to when
 * the modal closes.
 */
async function open(route: Route, params: object = {}, api: ApiAnswers = {}) {
  const view = await renderScreen(AppModalNavigator, { route: Route.App_Main, api });
  await act(async () =>
    navigationRefs.appModal.current!.dispatch(StackActions.push(route, params)),
  );
  return view;
}

/**
 * Presses the last element with the text, because earlier steps stay rendered below the current
 * one.
 */
const press = async (text: string) =>
  fireEvent.press((await screen.findAllByText(text, {}, PATIENT)).at(-1)!);

test('the sheet that submits a bill for negotiation can’t be closed until the request has ended', async () => {
  // Stays pending until the test calls `resolve`, which keeps the request running during the first
  // press of the back button.
  const { promise: answer, resolve } = Promise.withResolvers<Error>();
  const sheet = Route.AppModal_BillNegotiationPayWhatsFairConfirmation;
  const { service } = await open(
    sheet,
    {
      inputValues: {},
      billNegotiationData: { billImages: [] },
      paymentInfo: { type: 'paid', cutPercent: 40 },
    },
    { SubmitBillNegotiation: () => answer },
  );
  await press('Pay by card');
  await press('Agree & Submit');
  // Without this wait, the back button could be pressed before the request has started, and the
  // test would check the wrong state.
  await waitFor(() => expect(service.requestsOf('SubmitBillNegotiation')).toHaveLength(1));
  await pressBack();
  expect(openModals()).toEqual([sheet]);

  // An `Error` given as the answer makes the request fail. Its message then appears on the sheet,
  // and waiting for it ensures that the failure has been handled before the next press.
  await act(async () => resolve(new Error('down')));
  await screen.findByText('down');
  await pressBack();
  expect(openModals()).toEqual([]);
}, 90_000);

test('a sheet that saves an amount can’t be closed during the request, but can after a failure', async () => {
  const sheet = Route.AppModal_GrowUpdateAmount;
  const { promise, reject } = Promise.withResolvers<void>();
  const onSubmit = jest.fn(() => promise);
  await open(sheet, { date: '2026-03-01', currentAmount: 0, onSubmit });
  await screen.findByText('Save', {}, PATIENT);
  // A function, because the area outside the sheet comes and goes and each check needs a new
  // query. Hidden elements are included, so null means that the area is gone and not just hidden
  // from screen readers.
  const outside = () => screen.queryByLabelText('Close dialog', { includeHiddenElements: true });
  // Shows that the query can find the area at all. Otherwise the null expected during the request
  // would prove nothing.
  expect(outside()).not.toBeNull();

  await press('Save');
  await pressBack();
  expect(openModals()).toEqual([sheet]);
  expect(outside()).toBeNull();

  await act(async () => reject(new Error('down')));
  expect(outside()).not.toBeNull();
  await pressBack();
  expect(openModals()).toEqual([]);
}, 90_000);

test.each([
  ['the back button', () => pressBack()],
  ['“Continue”', () => press('Continue')],
])(
  'after a password reset, %s closes the sheet and continues the sign-in to the provider',
  async (_, leave) => {
    const onContinue = jest.fn();
    await open(Route.AppModal_ResetServicePasswordSheet, { onContinue });
    await screen.findByText(/^Reset complete/, {}, PATIENT);
    // Opening the sheet must not continue the sign-in yet, so the single call counted at the end
    // belongs to leaving it.
    expect(onContinue).not.toHaveBeenCalled();
    await leave();
    expect(openModals()).toEqual([]);
    expect(onContinue).toHaveBeenCalledTimes(1);
  },
  90_000,
);

test.each([
  ['Success', /^You’ve successfully activated/],
  ['RCSNotSupported', 'We can’t reach this number'],
])(
  'when the sign-up for the AI agent has ended with %s, the back button closes the sign-up',
  async (result, title) => {
    await open(
      Route.AppModal_AgentPhoneNumberOnboarding,
      { onContinue: jest.fn(), phoneNumber: '2125550123' },
      {
        VerifyPhoneNumberAttempt: { verifyPhoneNumberAttempt: { clientMutationId: null } },
        VerifyPhoneNumberConfirm: { verifyPhoneNumberConfirm: {} },
        AiAgentEnrollUser: { aiAgentEnrollUser: { result, message: 'It has no RCS.' } },
      },
    );
    // The first "Continue" is for the phone number passed in the params, the second for the code.
    // The `result` of the enrollment then decides which closing page appears.
    await press('Continue');
    await fireEvent.changeText(await screen.findByPlaceholderText('XXXX'), '1234');
    await press('Continue');
    await screen.findByText(title);
    await pressBack();
    expect(openModals()).toEqual([]);
  },
  90_000,
);

test('the back button does not close the setup of the new credit report while it is being saved', async () => {
  const { promise: answer, resolve } = Promise.withResolvers<object>();
  const modal = Route.AppModal_ExperianVelmorCreditMigration;
  const { service } = await open(
    modal,
    {},
    {
      // Only this answer is held back. The sync is answered at once, so settling this promise is
      // enough to reach the last page.
      CompleteVelmorExperianMigration: () => answer,
      SyncVelmorExperianUser: { syncVelmorExperianUser: { syncStatus: 'Verified' } },
    },
  );
  await press('Continue');
  await press('Agree & Continue');
  await waitFor(() =>
    expect(service.requestsOf('CompleteVelmorExperianMigration')).toHaveLength(1),
  );
  await pressBack();
  expect(openModals()).toEqual([modal]);

  await act(async () => resolve({ completeVelmorExperianMigration: { viewer: null } }));
  await screen.findByText('See my FICO Score', {}, PATIENT);
  expect(screen.queryByLabelText('Loading in progress')).toBeNull();
}, 90_000);

test.each(['filter', 'sort'])(
  'the back button closes “Filter & Sort” if it opened on the tab %s',
  async (mode) => {
    await open(Route.TransactionsList_FilterSort, {
      mode,
      formArea: 'transactionDetails',
      screenName: 'transactions',
    });
    // Proves that the modal did open. Without it, the empty list below would also be correct for a
    // push that had no effect.
    await screen.findByText('Apply', {}, PATIENT);
    await pressBack();
    expect(openModals()).toEqual([]);
  },
  90_000,
);
