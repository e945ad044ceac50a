import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { MinimumDueRow } from './MinimumDueRow';
import { PaycheckListDetailsSheet } from './PaycheckListDetailsSheet';

test.each([
  ['estimated', false, 'Use minimum due (~$35.50)'],
  ['bank', true, 'Use minimum due ($35.50)'],
])('the minimum due, from %s and chosen: %s', async (source, isChosen, label) => {
  const { opened, service } = await renderScreen(
    () => (
      <MinimumDueRow
        subscriptionId="card"
        minimumDue={{ amount: 3550, source }}
        isChosen={isChosen}
      />
    ),
    { route: Route.Recurring_Upcoming, api: { SetUseMinimumDue: new Error('Not now') } },
  );
  await fireEvent.press(screen.getByRole('switch', { name: label, checked: isChosen }));
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({ message: 'Not now' });
  expect(service.requestsOf('SetUseMinimumDue')[0]?.variables['input']).toEqual({
    subscriptionNodeId: 'card',
    useMinimumDue: !isChosen,
  });
});

test('the next paychecks are listed with what is expected of each', async () => {
  const paycheck = (id: string, chargeDate: string, chargeAmount: number | null) => ({
    id,
    chargeDate,
    chargeAmount,
    subscription: { id: 'job' },
  });
  await renderScreen(PaycheckListDetailsSheet, {
    route: Route.Recurring_Upcoming,
    api: {
      UpcomingIncomePaychecks: {
        viewer: {
          upcomingSubscriptionCharges: {
            incomeSubscriptions: [
              paycheck('1', '2027-01-08', -210_050),
              paycheck('2', '2027-01-22', null),
            ],
          },
        },
      },
    },
  });
  await screen.findByText('Next Paychecks');
  const texts = screen.getAllByText(/./).map(({ props }) => props['children'] as string);
  expect(texts.slice(2)).toEqual(['Fri, Jan 8', '$2,100.50', 'Fri, Jan 22']);
});
