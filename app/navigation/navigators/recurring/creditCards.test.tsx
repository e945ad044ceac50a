/*
 * Walks through the whole credit card setup against a fake service: alerts, payment preference,
 * then the list of cards. Requests fail first and succeed once `service.answer` replaces their
 * answer, so the same button can be pressed again on the same page. `service.requests` and
 * `opened` keep growing during the test, which is why later checks count from an earlier length.
 * The steps build on each other and can't be reordered.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { CreditCardsEnrollmentNavigator } from './CreditCardsEnrollmentNavigator';

jest.mock('~/navigation/helpers/closeAppModal');

/**
 * Waits until the button exists, so it can be called right after a step that opens another page.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/**
 * The amounts are in cents: 12_345 must appear as $123.45. Each card has another payment type, so
 * each label in the list is checked once.
 */
const payments = [
  ['Acorn', 'FULL_BALANCE', 12_345, '2026-02-03'],
  ['Beech', 'STATEMENT_BALANCE', 6789, '2026-03-04'],
  ['Cedar', 'MINIMUM_DUE', 2500, '2026-04-05'],
] as const;

test('in the credit card setup, a retry after an error sends only the answers that were not saved', async () => {
  const { service, opened } = await renderScreen(CreditCardsEnrollmentNavigator, {
    route: Route.AppModal_CreditCardsEnrollment,
    api: {
      EnableCreditCardExperience: {},
      EnrollInLiabilityEntitlement: {},
      // Fails for the email alerts alone. The push request before it succeeds, which gives the
      // retry one answer to leave out and one to send again.
      UpdateIndividualNotificationPreference: ({ input }) =>
        JSON.stringify(input).includes('email') ? new Error('No mail today') : {},
      SetCreditCardPaymentPreference: new Error('Not now'),
      LiabilityAccountSubscriptions: {
        viewer: {
          liabilityAccountSubscriptions: {
            edges: payments.map(([name, paymentType, chargeAmount, chargeDate], index) => ({
              node: {
                id: name,
                _id: String(index),
                custom_name: name,
                nextCharge: { chargeAmount, chargeDate },
                liabilityPreference: { paymentType },
              },
            })),
          },
        },
      },
    },
  });
  await press('Continue');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]!.params).toMatchObject({ message: 'No mail today' });
  service.answer({ UpdateIndividualNotificationPreference: {} });
  await press('Continue');
  await screen.findByText('How do you usually pay your credit cards?');
  const sent = service.requests.map(({ variables }) => variables.input);
  const alerts = (medium: string) => ({
    notificationId: 'credit_card_alerts',
    medium,
    enabled: true,
  });
  // The first press sends the first four inputs, and the last of them fails. The second press adds
  // one more, the email alerts, so there are five in all.
  expect(sent).toEqual([{ enabled: true }, {}, alerts('push'), alerts('email'), alerts('email')]);

  // The user goes back and turns the alerts off.
  await fireEvent.press(screen.getByLabelText('Back button'));
  await fireEvent.press(await screen.findByRole('switch'));
  await press('Continue');
  await screen.findByText('How do you usually pay your credit cards?');
  // Skips the five requests from before. Both alerts are sent again although they were saved,
  // because their value has changed from true to false.
  expect(service.requests.slice(sent.length).map(({ variables }) => variables.input)).toEqual([
    { ...alerts('push'), enabled: false },
    { ...alerts('email'), enabled: false },
  ]);

  // The preference request fails in each round, so the page stays open and the next option can be
  // tried. “It depends for each card” is sent as `MINIMUM_DUE`, like the option after it.
  for (const [label, paymentType] of [
    ['I pay the full balance', 'FULL_BALANCE'],
    ['It depends for each card', 'MINIMUM_DUE'],
    ['I pay the minimum amount due', 'MINIMUM_DUE'],
    ['I pay the statement balance', 'STATEMENT_BALANCE'],
  ] as const) {
    const count = opened.length;
    await fireEvent.press(screen.getByText(label));
    await press('Continue');
    // An error opens one more route. Waiting for it makes sure that the request has been sent
    // before its input is read.
    await waitFor(() => expect(opened).toHaveLength(count + 1));
    const { variables } = service.requestsOf('SetCreditCardPaymentPreference').at(-1)!;
    expect(variables.input).toEqual({ paymentType });
  }
  service.answer({ SetCreditCardPaymentPreference: {} });
  // The statement balance is still selected from the last round, so this press sends it again and
  // now succeeds.
  await press('Continue');

  for (const [name, type, amount, date] of [
    ['Acorn', 'full balance', '$123.45', 'February 3'],
    ['Beech', 'statement balance', '$67.89', 'March 4'],
    ['Cedar', 'minimum amount', '$25.00', 'April 5'],
  ] as const) {
    await screen.findByText(name);
    for (const text of [`Show ${type} on due date`, amount, date]) screen.getByText(text);
  }
  // Index 1 is the second card, Beech. Its `_id` is '1' and its `id` is 'Beech', so the check
  // below proves that the edit screen gets the `_id`.
  await fireEvent.press(screen.getAllByLabelText('Edit payment preference')[1]!);
  await waitFor(() =>
    expect(opened.at(-1)).toEqual({
      name: Route.AppModal_EditSubscription,
      params: { subscriptionId: '1' },
    }),
  );
  // None of the steps so far may close the modal. Only “Done” does, and the dashboard's card for
  // this setup then counts as dismissed.
  expect(closeAppModal).not.toHaveBeenCalled();
  await press('Done');
  expect(closeAppModal).toHaveBeenCalledTimes(1);
  expect(getStore().getState().dismissables).toMatchObject({ creditCardsEnrollmentCard: true });
});
