import { act, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { EditSubscriptionForm } from './EditSubscriptionForm';
import type { EditedSubscription } from './saveSubscription';

const bill = (more: object) =>
  ({
    id: 's',
    custom_name: 'Rent',
    service_type: 'bill',
    active: true,
    isIncome: false,
    amount: 90_000,
    frequency: 12,
    nextCharge: null,
    start_date: '2024-01-01',
    service: null,
    transactionCategory: null,
    liabilityPreference: null,
    ...more,
  }) as unknown as EditedSubscription;

test.each([
  ['a schedule without a day asks for it', {}, 0],
  ['a schedule with its day is saved', { nextCharge: { chargeDate: '2030-04-01' } }, 1],
  ['a bill without a schedule needs no day', { frequency: null }, 1],
  ['nor does one that has ended', { active: false }, 1],
])('%s', async (_, more, saved) => {
  const header = jest.fn();
  const { service } = await renderScreen(
    () => (
      <EditSubscriptionForm
        subscription={bill(more)}
        onClose={jest.fn()}
        setNavigationOptions={header}
      />
    ),
    {
      route: Route.AppModal_EditSubscription,
      api: {
        UpdateSubscription: { updateSubscription: { __typename: 'X', subscription: null } },
      },
    },
  );
  const { headerRight } = header.mock.calls.findLast(([options]) => options.headerRight)[0];
  await act(async () => (headerRight() as ReactElement<{ onPress: () => void }>).props.onPress());
  expect(service.requestsOf('UpdateSubscription')).toHaveLength(saved);
  expect(screen.queryAllByText('Required')).toHaveLength(1 - saved);
});
