import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { CalendarDetailScreen } from './CalendarDetailScreen';

test('the options of a charge open once the day is closed', async () => {
  const onRequestClose = jest.fn();
  const item = {
    id: 'item',
    chargeDate: '2027-01-12',
    chargeAmount: 1500,
    paymentStatus: null,
    subscription: { id: 'charge', custom_name: 'Piano', frequency: 12, colors: {} },
  };
  const { opened } = await renderScreen(
    () => (
      <CalendarDetailScreen
        viewer={{}}
        calendarItems={[item as never]}
        date="2027-01-12"
        totalBillAmount={1500}
        isPayday={false}
        onRequestClose={onRequestClose}
      />
    ),
    { route: Route.AppModal_RecurringCalendarDetailView },
  );
  await fireEvent.press(screen.getByLabelText('More options for Piano'));
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  expect(opened).toEqual([]);
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_SubscriptionActions }]));
});
