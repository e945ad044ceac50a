/*
 * Checks what the system back button does before and after the sign-in succeeds. `Flow` serves one
 * route in two ways: without params it shows a link, and with params the real cancellation screen,
 * so that there is a screen to go back to. The test opens the cancellation twice and reports a
 * successful login only the second time.
 */
import { createHash } from 'node:crypto';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { DeviceAssisted } from '~/navigation/navigators/cancellation/cancellationScreens';
import { renderScreen } from '~/testing/renderScreen';
import { watchBackButton } from '~/testing/watchBackButton';

const body = 'run();';
/**
 * Built to pass `verifyScript`: the checksum is computed from `body`, the address uses HTTPS, and
 * the list of URL fragments is not empty.
 */
const service = {
  __typename: 'Service',
  id: 'service',
  deviceAssistedCancellationScript: {
    __typename: 'DeviceAssistedCancellationScript',
    body,
    checksum: createHash('sha256').update(body).digest('hex'),
  },
  deviceAssistedCancellationConfig: {
    __typename: 'DeviceAssistedCancellationConfig',
    startUri: 'https://site.example/start',
    loginSuccessUrlFragments: ['watch'],
  },
};

const params = {
  globalSubscriptionId: 'global',
  subscriptionId: 1,
  displayName: 'Streamly',
  serviceId: 2,
  userId: 3,
};

function Flow(page: ScreenProps) {
  if (page.route.params) return <DeviceAssisted {...page} />;
  const open = () =>
    page.navigation.push(Route.CancelSubscription_DeviceAssistedCancellation, params);
  return <Text onPress={open}>Cancel it for me</Text>;
}

test('back leaves the sign-in, but not a cancellation that is under way', async () => {
  const pressBack = watchBackButton();
  await renderScreen(Flow, {
    route: Route.CancelSubscription_DeviceAssistedCancellation,
    api: {
      CancelSubscriptionDeviceAssistedCancellationScript: { service },
      DeviceAssistedCancellationStarted: { deviceAssistedCancellationStarted: { viewer: null } },
    },
  });
  const findPage = () => screen.findByLabelText('Streamly', {}, { timeout: 30_000 });

  await fireEvent.press(screen.getByText('Cancel it for me'));
  await findPage();
  await pressBack();
  expect(screen.queryByLabelText('Streamly')).toBeNull();

  await fireEvent.press(screen.getByText('Cancel it for me'));
  const page = await findPage();
  // Has the shape that `messages.ts` expects, where `data` and `error` are optional. The mocked
  // start mutation succeeds, so the flow goes on instead of giving up.
  const signedIn = { type: 'stepResult', step: 'login', status: 'success' };
  await act(async () => page.props.onMessage(JSON.stringify(signedIn)));
  await pressBack();
  expect(screen.getByText(/^Canceling Streamly for you/)).toBeVisible();
}, 60_000);
