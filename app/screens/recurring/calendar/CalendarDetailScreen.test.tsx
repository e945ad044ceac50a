/*
 * Tests the sheet for a calendar day: its summary line, its rows, and what happens on a press of a
 * row's more button. Three sheets are rendered at once to cover charges alone, charges on a
 * payday, and a payday without charges.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { CalendarDetailScreen } from './CalendarDetailScreen';

/**
 * The fields in more are spread last, so they can replace nextCharge. Rent is the one charge that
 * is marked as paid.
 */
const charge = (name: string, chargeAmount: number, more: object) => ({
  id: name,
  chargeDate: '2027-01-12',
  chargeAmount,
  paymentStatus: name === 'Rent' ? 'paid' : null,
  subscription: {
    id: name,
    custom_name: name,
    active: true,
    nextCharge: { chargeAmount },
    colors: {},
    ...more,
  },
});

test('the sheet for a calendar day shows the charges of that day and whether it is a payday', async () => {
  const onRequestClose = jest.fn();
  // Rent's charge of that day differs from its next one. The row must show the day's own $900.00,
  // not $950.00.
  const charges = [
    charge('Piano', 1500, { frequency: 12 }),
    charge('Rent', 90_000, { frequency: 52, nextCharge: { chargeAmount: 95_000 } }),
  ];
  const day = { viewer: {}, date: '2027-01-12', onRequestClose };
  const { opened } = await renderScreen(
    () => (
      <>
        <CalendarDetailScreen
          {...day}
          calendarItems={charges as never}
          totalBillAmount={91_500}
          isPayday={false}
        />
        <CalendarDetailScreen {...day} calendarItems={[]} totalBillAmount={2050} isPayday />
        <CalendarDetailScreen {...day} calendarItems={[]} totalBillAmount={0} isPayday />
      </>
    ),
    { route: Route.AppModal_RecurringCalendarDetailView },
  );
  // The pattern matches texts of two characters or more. Each sheet starts with the date, so
  // splitting there gives one block per sheet, and slice(1) drops what comes before the first.
  const texts = screen.getAllByText(/../).map(({ props }) => props.children as string);
  expect(texts.join('\n').split('January 12\n').slice(1)).toEqual([
    'You have $915.00 in recurring charges.\nPiano\nMonthly\n$15.00\nRent\nWeekly\n$900.00\n',
    "It's your payday! You also have $20.50 in recurring charges.\n",
    "It's your payday!",
  ]);
  await fireEvent.press(screen.getByLabelText('More options for Rent'));
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  // The actions modal must not open at once: the sheet is asked to close first, and the modal
  // follows later, hence the waitFor.
  expect(opened).toEqual([]);
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_SubscriptionActions,
        params: { chargeDate: '2027-01-12', paymentStatus: 'paid', subscription: { id: 'Rent' } },
      },
    ]),
  );
});
