/*
 * Tests the protection page as a whole, from the switches to the requests they send and the routes
 * they open. Each test renders `FendWellMain` with its own viewer data through `open`, presses
 * controls, and then checks two logs: `opened` for navigation and `service` for GraphQL requests.
 * Sheets are not rendered here; a test confirms one by calling the callback found in the params of
 * the opened route. The logs grow during a test, so later checks count from an earlier length or
 * index.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Settings } from 'luxon';
import { AppState } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { FendWellMain } from './FendWellMain';

/**
 * `state` supplies `configured` and `enabled`. `isActive` says whether a negotiation is running,
 * which decides the sheet that opens when protection is turned off.
 */
const bill = (id: string, custom_name: string, state: object, isActive = false) => ({
  ...state,
  subscription: {
    id,
    _id: id,
    custom_name,
    negotiation: { __typename: 'NegotiationTicket', id: `negotiation ${id}`, isActive },
  },
});
const on = { configured: true, enabled: true };

/**
 * Viewer fields given by a test replace the default `id`. `params` are the route params, such as
 * `showHistory` or `title`.
 */
const open = (viewer: object, params: object = {}) =>
  renderScreen((props) => <FendWellMain {...props} setNavigationOptions={jest.fn()} />, {
    route: Route.AppModal_FendWell,
    params,
    api: { FendWellMain: { viewer: { id: 'me', ...viewer } } },
  });

// The five bills cover the cases a switch must tell apart: on, on with a running negotiation, off
// (twice, to test two switches at once), and not configured yet.
test('the user can turn protection on or off for each bill, and must confirm turning it off', async () => {
  const { opened, service } = await open({
    protection: {
      percentProtected: 62,
      totalSavings: 48_250,
      eligibleBillNegotiations: [
        bill('phone', 'Phone', on),
        bill('cable', 'Cable', on, true),
        bill('alarm', 'Alarm', { configured: true, enabled: false }),
        bill('solar', 'Solar', { configured: true, enabled: false }),
        bill('water', 'Water', { configured: false, enabled: false }),
      ],
    },
  });
  const press = async (name: string) =>
    fireEvent.press(await screen.findByRole('switch', { name: `Protect ${name}` }));
  await screen.findByText('62%');
  // The header leaves out cents, so 48,250 cents is rounded from $482.50 to $483.
  expect(screen.getByText('$483')).toBeTruthy();
  await press('Phone');
  await press('Cable');
  await press('Alarm');
  // Three switches were pressed but only Alarm sends a request, because turning protection on
  // needs no confirmation. Phone and Cable have each opened a sheet instead.
  await waitFor(() => expect(service.requestsOf('ToggleProtection')).toHaveLength(1));
  await waitFor(() =>
    expect(opened.map(({ name }) => name)).toEqual([
      Route.AppModal_FendWellDisable,
      Route.AppModal_FendWellDisableWithPending,
      Route.AppModal_Alert,
    ]),
  );
  // Stands for the user confirming the first sheet, the one for Phone. Only now may its request be
  // sent.
  await act(async () => (opened[0]!.params as { onDisable: () => void }).onDisable());
  await waitFor(() => expect(service.requestsOf('ToggleProtection')).toHaveLength(2));
  // Wait for the route that follows the request before going on, so that the order of both logs is
  // fixed.
  await waitFor(() => expect(opened).toHaveLength(4));
  // Alarm can be pressed again because its first request has finished. The viewer data still has
  // it off, so this press asks to turn it on once more.
  await press('Alarm');
  await waitFor(() => expect(opened).toHaveLength(5));
  const ofBill = { protectionType: 'bill_negotiation' };
  expect(service.requestsOf('ToggleProtection').map(({ variables }) => variables.input)).toEqual([
    { ...ofBill, enabled: true, nodeId: 'alarm' },
    { ...ofBill, enabled: false, nodeId: 'phone' },
    { ...ofBill, enabled: true, nodeId: 'alarm' },
  ]);

  // A switch whose request is still running does not block the others.
  service.answer({ ToggleProtection: () => new Promise<object>(() => {}) });
  // The second press on Alarm must be ignored while its request hangs, but Solar must still get
  // through. That makes two new requests after the first three.
  for (const name of ['Alarm', 'Alarm', 'Solar']) await press(name);
  await waitFor(() =>
    expect(
      service
        .requestsOf('ToggleProtection')
        .slice(3)
        .map(({ variables }) => variables.input),
    ).toMatchObject([{ nodeId: 'alarm' }, { nodeId: 'solar' }]),
  );

  // The user has not submitted the water bill yet, so it cannot be monitored. Its switch starts a
  // negotiation instead.
  await press('Water');
  await waitFor(() => expect(opened.at(-1)?.name).toBe(Route.AppModal_FendWellEnable));
  // Continuing from the sheet must lead to the negotiation page for the same bill.
  await act(async () => (opened.at(-1)!.params as { onContinue: () => void }).onContinue());
  await waitFor(() =>
    expect(opened.at(-1)).toMatchObject({
      name: Route.AppModal_BillNegotiation,
      params: { mode: 'intro', subscription: { id: 'water' }, fromFendWell: true },
    }),
  );
});

// Covers three controls that must not act at once: a refundable fee, the insurance switch and the
// electric card.
test('the protection page asks the user before it requests a refund or turns off insurance', async () => {
  // The bank is named after the fee, so the opened route shows which fee was pressed: fee b leads
  // to "bank b".
  const fee = (id: string, amount: number) => ({
    node: { id, amount, date: '2020-11-30', account: { id, institution: { id: `bank ${id}` } } },
  });
  const { opened, service } = await open({
    protection: {
      carInsurance: { eligible: true, enabled: true },
      electric: { eligible: true, enabled: true },
    },
    refundableTransactions: {
      edges: [
        fee('a', 3500),
        fee('b', 1200),
        { node: { ...fee('c', 900).node, feeRefundRequest: { id: 'asked for' } } },
      ],
    },
  });
  service.answer({ ToggleProtection: {} });
  // A refund was already requested for this fee, so pressing it must open nothing.
  await fireEvent.press(await screen.findByText('$9 | Nov 30, 2020'));
  await fireEvent.press(await screen.findByText('$12 | Nov 30, 2020'));
  // An array match also compares the length, so this proves that only the $12 fee opened a route.
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_FeeRefunds, params: { institutionId: 'bank b' } },
    ]),
  );
  await fireEvent.press(screen.getByRole('switch', { name: 'Enable Insurance Scanner' }));
  await waitFor(() => expect(opened).toHaveLength(2));
  // Opening the sheet alone must not change the setting.
  expect(service.requestsOf('ToggleProtection')).toEqual([]);
  await act(async () => (opened[1]!.params as { onDisable: () => void }).onDisable());
  await waitFor(() => expect(service.requestsOf('ToggleProtection')).toHaveLength(1));
  // There is no `nodeId` here, because the car insurance setting does not belong to a single bill.
  expect(service.requestsOf('ToggleProtection')[0]!.variables.input).toEqual({
    protectionType: 'car_insurance',
    enabled: false,
  });
  // The information control and the switch of the electric card must both lead to the same sheet.
  for (const control of [/^About Electric/, /^Enable Electric/]) {
    // The length before the press is the index of the route that the press opens.
    const { length } = opened;
    await fireEvent.press(screen.getByLabelText(control));
    await waitFor(() =>
      expect(opened[length]?.params).toMatchObject({ continueText: 'Visit Arbor' }),
    );
  }
});

// Goes through the states of the insurance card: off, on with offers, on without a known number of
// offers, and on without a connected account.
test('the insurance scanner starts a search when it is turned on, and then shows the number of offers', async () => {
  // The offers are empty objects, because the checks need only their number.
  const insurance = (enabled: boolean, offers: number) => ({
    protection: {
      percentProtected: enabled ? 1 : 0,
      carInsurance: { eligible: true, enabled },
    },
    trellisQuotes: { accountConnected: true, quotesAndAds: Array(offers).fill({}) },
  });
  // The spy must be in place before the page mounts, so that it records the listeners the page
  // adds. The test calls them later to imitate a return to the app.
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { opened, service, unmount } = await open(insurance(false, 3));
  const name = 'Enable Insurance Scanner';
  await fireEvent.press(await screen.findByRole('switch', { name, checked: false }));
  await waitFor(() => expect(opened[0]).toMatchObject({ name: Route.AppModal_Trellis }));
  await waitFor(() =>
    expect(service.requestsOf('ToggleProtection')).toMatchObject([
      { variables: { input: { protectionType: 'car_insurance', enabled: true } } },
    ]),
  );
  const { onQuotesLoaded } = opened[0]!.params as { onQuotesLoaded: () => void };
  // Taken before the callback runs, so the next two checks can show that the loaded quotes and the
  // return to the app each cause one reload.
  const { length } = service.requestsOf('FendWellMain');
  await act(async () => onQuotesLoaded());
  await waitFor(() => expect(service.requestsOf('FendWellMain')).toHaveLength(length + 1));
  // Enrolling with a partner ends outside the app, so the data is reloaded when the user returns.
  await act(async () => listen.mock.calls.forEach(([, tell]) => tell('active')));
  await waitFor(() => expect(service.requestsOf('FendWellMain')).toHaveLength(length + 2));
  // The data still says the scanner is off, so its three offers must stay hidden and the
  // invitation to connect must remain.
  expect(screen.queryByText('Review my offers')).toBeNull();
  screen.getByText(/^Connect your car insurance/);
  screen.getByText(/^Turn on protection for your services/);
  await unmount();
  // With the scanner on, the same three offers are announced. The percentage is now 1, so the hint
  // in the header is gone.
  await open(insurance(true, 3));
  await screen.findByText('We’ve found 3 offers for you to review.');
  screen.getByText('Review my offers');
  expect(screen.queryByText(/^Turn on protection/)).toBeNull();
  // With a connected account but an empty list, the sentence leaves out the number instead of
  // saying 0.
  await open(insurance(true, 0));
  await screen.findByText('We’ve found offers for you to review.');
  screen.getByText(/for FendWell services/);
  // A `title` param must replace the FendWell name in the text. Without a connected account the
  // card asks for one, although the scanner is on.
  await open(
    { ...insurance(true, 0), trellisQuotes: { accountConnected: false } },
    { title: 'Brisk Money' },
  );
  await screen.findByText(/^Connect your car insurance/);
  screen.getByText(/for Brisk Money services/);
});

// The records cover a success, two failed negotiations that differ only in their protection, a
// cancelled one, a missing date and a fee refund.
test('the savings history shows how much each request saved, or why it saved nothing', async () => {
  // A Spanish default locale shows that the dates are formatted in English whatever the setting of
  // luxon is.
  Settings.defaultLocale = 'es';
  // `kind` completes the type name: "FeeRefund" becomes "CarvolinFeeRefundSavings". A record
  // counts as successful if it saved anything.
  const record = (kind: string, date: string | null, savingsAmount: number, more: object) => ({
    __typename: `Carvolin${kind}Savings`,
    date,
    savingsAmount,
    successful: savingsAmount > 0,
    ...more,
  });
  const of = (id: string, custom_name: string) => ({ subscription: { id, _id: id, custom_name } });
  await open(
    {
      protection: {
        eligibleBillNegotiations: [
          bill('phone', 'Phone', on),
          bill('cable', 'Cable', { configured: true, enabled: false }),
        ],
      },
      carvolinSavings: [
        record('Cancellation', '2026-11-30', 18_000, of('gym', 'Gym')),
        record('BillNegotiation', '2026-10-02', 0, of('cable', 'Cable')),
        record('BillNegotiation', '2026-09-03', 0, of('phone', 'Phone')),
        record('BillNegotiation', '2026-08-04', 0, { ...of('alarm', 'Alarm'), void: true }),
        record('Cancellation', null, 0, of('paper', 'Paper')),
        record('FeeRefund', '2026-07-05', 0, {
          feeRefundRequest: { transaction: { amount: 3500 } },
        }),
      ],
    },
    { showHistory: true },
  );
  expect(await screen.findByText('November 30, 2026')).toBeTruthy();
  // The setting is global to luxon, so it is put back once the date has been checked.
  Settings.defaultLocale = 'en-US';
  for (const text of [
    'Gym',
    'Saved $180',
    /^This bill negotiation request was cancelled/,
    'We were unable to get you a bank fee refund on your $35 fee.',
  ]) {
    expect(screen.getAllByText(text)).toHaveLength(1);
  }
  expect(screen.getAllByText('Paper')).toHaveLength(1);
  // luxon writes "Invalid DateTime" for a date it cannot read. The Paper record has no date and
  // must simply show none.
  expect(screen.queryByText(/Invalid/)).toBeNull();
  // The savings history has no switches, so the header must not ask the user to use them.
  expect(screen.queryByText(/^Turn on protection/)).toBeNull();
  // The matches follow the order of the records, so Cable comes before Phone. Alarm is void and
  // has a different note.
  const [ofCable, ofPhone] = screen.getAllByText(/already on the best plan/);
  expect(ofCable).toHaveTextContent(/Turn on FendWell/);
  expect(ofPhone).toHaveTextContent(/We will try again automatically/);
});
