/*
 * Walks through a cancellation in the real navigator with a fake API: one step forward, back,
 * forward again and then sent. It tries both the arrow in the header and the back button, since
 * neither may lead out of the success screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';
import { CancelSubscriptionNavigator } from './CancelSubscriptionNavigator';

const service = { id: 'service_2', _id: 2, name: 'Gym Inc', slug: 'gym', cancellable: true };
const subscription = {
  id: 'subscription_7',
  _id: 7,
  custom_name: 'Gym',
  isCancellable: true,
  service,
};
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * A `queryBy` lookup gives null instead of throwing, so a missing arrow can be asserted.
 */
const arrow = () => screen.queryByLabelText('Back button');

test('the user can go back from a cancellation until it is sent, but not afterwards', async () => {
  const pressBack = watchBackButton();
  const { service: api } = await renderScreen(CancelSubscriptionNavigator, {
    route: Route.AppModal_CancelSubscription,
    params: { mode: 'default', subscription },
    api: {
      CancelSubscriptionNavigatorCohorts: { viewer: {} },
      CancellationTarget: { viewer: { subscription } },
      CancelSubscriptionForm: {
        viewer: {
          subscription: { ...subscription, service: { ...service, cancellationFields: [] } },
        },
      },
      RequestCancelV3: { requestCancelV3: { handleMFA: false } },
      CancelSubscriptionSuccess: { viewer: { subscription } },
    },
  });
  await screen.findByText('Cancel Gym');
  expect(arrow()).toBeNull();
  await press('Cancel this for me');
  await screen.findByRole('button', { name: 'Cancel subscription' });
  // Returns to the first step, whose button is then pressed a second time; nothing has been sent
  // yet.
  await fireEvent.press(arrow()!);
  await press('Cancel this for me');
  await press('Cancel subscription');
  await screen.findByText(/^We’re working on your Gym Cancellation/);
  expect(arrow()).toBeNull();
  // Hiding the arrow isn't enough: the back button must leave the success screen in place too.
  await pressBack();
  screen.getByText(/^We’re working on your Gym Cancellation/);
  expect(api.requestsOf('RequestCancelV3')).toHaveLength(1);
});
