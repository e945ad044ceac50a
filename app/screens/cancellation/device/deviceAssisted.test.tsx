import { createHash } from 'node:crypto';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { DeviceAssisted } from '~/navigation/navigators/cancellation/cancellationScreens';
import { renderScreen } from '~/testing/renderScreen';
import type { ApiAnswers } from '~/testing/scriptApi';
import { watchBackButton } from '~/testing/watchBackButton';
import { logger } from '~/utilities/logger/logger';
import { CancelSubscriptionDeviceAssistedCancellation } from './CancelSubscriptionDeviceAssistedCancellation';

const body = 'run();';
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

test('the Back button closes the provider’s sign-in page, but not a cancellation in progress', async () => {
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
  const signedIn = { type: 'stepResult', step: 'login', status: 'success' };
  await act(async () => page.props.onMessage(JSON.stringify(signedIn)));
  await pressBack();
  expect(screen.getByText(/^Canceling Streamly for you/)).toBeVisible();
}, 60_000);

const COMPLETED = { deviceAssistedCancellationCompleted: { viewer: null } };

/**
 * Opens the provider's page. The returned functions `post` and `end` simulate messages from the
 * script on that page.
 */
async function openPage(api: ApiAnswers) {
  jest.spyOn(logger, 'error').mockImplementation();
  const go = {
    navigateToCancelSubscriptionSuccess: jest.fn(),
    navigateToCancelSubscriptionNotCancellable: jest.fn(),
    navigateToCancelSubscriptionAlreadyCancelled: jest.fn(),
  };
  const view = await renderScreen(
    () => (
      <CancelSubscriptionDeviceAssistedCancellation
        {...go}
        params={params}
        setNavigationOptions={jest.fn()}
      />
    ),
    {
      route: Route.CancelSubscription_DeviceAssistedCancellation,
      api: {
        CancelSubscriptionDeviceAssistedCancellationScript: { service },
        DeviceAssistedCancellationStarted: { deviceAssistedCancellationStarted: { viewer: null } },
        ...api,
      },
    },
  );
  const page = await screen.findByLabelText('Streamly', {}, { timeout: 30_000 });
  const post = (message: object) =>
    act(async () => page.props.onMessage(JSON.stringify(message)) as Promise<void>);
  const end = (step: string, status: string, more = {}) =>
    post({ type: 'stepResult', step, status, ...more });
  const led = () =>
    Object.entries(go).flatMap(([name, { mock }]) =>
      mock.calls.map(([to]) => [name.replace('navigateToCancelSubscription', ''), to]),
    );
  const findAlert = async (count: number) => {
    await waitFor(() => expect(view.opened).toHaveLength(count));
    return view.opened.at(-1)!.params as AlertParams;
  };
  return { ...view, page, post, end, led, findAlert };
}

type Page = Awaited<ReturnType<typeof openPage>>;

const GIVEN_UP = {
  subscriptionId: 1,
  serviceId: 2,
  type: 'unsupportedSubscriptionOrService',
  enableBackNavigation: false,
};

test.each([
  [
    'success',
    {},
    'Success',
    expect.objectContaining({
      subscriptionId: 1,
      subtitle: 'Your Streamly subscription has been canceled.',
    }),
  ],
  [
    'alreadyCancelled',
    { data: { serviceAvailableUntil: '2027-03-09' } },
    'AlreadyCancelled',
    { serviceAvailableUntil: '2027-03-09' },
  ],
  ['alreadyCancelled', {}, 'AlreadyCancelled', { serviceAvailableUntil: null }],
  ['thirdPartyBilling', {}, 'NotCancellable', GIVEN_UP],
  ['freeAccount', {}, 'NotCancellable', GIVEN_UP],
  ['failure', {}, 'NotCancellable', GIVEN_UP],
])(
  'a cancellation script with the result "%s" (details: %j) opens the screen "%s"',
  async (status, more, name, to) => {
    const {
      service: api,
      post,
      end,
      led,
    } = await openPage({
      DeviceAssistedCancellationCompleted: COMPLETED,
    });
    await end('login', 'success');
    const action = { id: 'a', completedAt: 'now' };
    const actionsPerformed = [{ ...action, type: 'classify:url' }];
    await post({ type: 'logActionsPerformed', actionsPerformed });
    await end('cancel', status, more);
    await waitFor(() => expect(led()).toEqual([[name, to]]));
    expect(api.requestsOf('DeviceAssistedCancellationCompleted')[0]?.variables.input).toMatchObject(
      {
        globalSubscriptionId: 'global',
        result: status,
        actionsPerformed: [{ ...action, type: 'classify_url' }],
      },
    );
  },
);

test.each([
  ['success', 'Success'],
  ['alreadyCancelled', 'AlreadyCancelled'],
])(
  'after the cancellation result "%s", the user can retry removing the subscription from the app',
  async (status, name) => {
    const {
      service: api,
      end,
      led,
      findAlert,
      opened,
    } = await openPage({
      DeviceAssistedCancellationCompleted: new Error('Down'),
      UserCancelled: new Error('Down'),
    });
    await end('cancel', status);
    expect(led()).toMatchObject([[name, {}]]);
    for (const count of [1, 2]) {
      const { title, buttons } = await findAlert(count);
      expect(title).toBe('Streamly is still on your list');
      if (count === 2) api.answer({ UserCancelled: { userCancelled: { subscription: null } } });
      await act(async () => buttons?.[0]?.onPress?.());
    }
    await waitFor(() => expect(api.requestsOf('UserCancelled')).toHaveLength(2));
    expect(api.requestsOf('UserCancelled')[1]?.variables.input).toMatchObject({
      subscriptionId: 'global',
    });
    expect(opened).toHaveLength(2);
  },
);

test('if the cancellation script is not trusted, the cancellation ends at once', async () => {
  jest.spyOn(logger, 'error').mockImplementation();
  const go = jest.fn();
  const script = { ...service.deviceAssistedCancellationScript, checksum: 'another' };
  await renderScreen(
    () => (
      <CancelSubscriptionDeviceAssistedCancellation
        params={params}
        setNavigationOptions={jest.fn()}
        navigateToCancelSubscriptionSuccess={jest.fn()}
        navigateToCancelSubscriptionNotCancellable={go}
        navigateToCancelSubscriptionAlreadyCancelled={jest.fn()}
      />
    ),
    {
      route: Route.CancelSubscription_DeviceAssistedCancellation,
      api: {
        CancelSubscriptionDeviceAssistedCancellationScript: {
          service: { ...service, deviceAssistedCancellationScript: script },
        },
      },
    },
  );
  await waitFor(() => expect(go.mock.calls).toEqual([[GIVEN_UP]]));
});

test('after a rejected login, the user sees an alert and can sign in again', async () => {
  const { end, led, findAlert } = await openPage({
    DeviceAssistedCancellationStarted: new TypeError('offline'),
  });
  await end('login', 'failure');
  expect((await findAlert(1)).message).toBe('Check your Streamly login and sign in again.');
  await end('login', 'redirected');
  expect((await findAlert(2)).title).toBe('Sign in with your Streamly login');
  expect(led()).toEqual([]);
  // The login works, but our service cannot create a ticket, so the cancellation ends.
  await end('login', 'success');
  await findAlert(3);
  expect(led()).toEqual([['NotCancellable', GIVEN_UP]]);
});

test.each([
  [
    'an error in the script',
    ({ post }: Page) => post({ type: 'deviceAssistedCancellationError', error: 'broken' }),
  ],
  [
    'a page that cannot be loaded',
    ({ page }: Page) =>
      act(async () => page.props.onHttpError({ statusCode: 500, description: '', url: '' })),
  ],
])('%s ends the cancellation as a failure', async (_, fail) => {
  const opened = await openPage({ DeviceAssistedCancellationCompleted: COMPLETED });
  await fail(opened);
  await waitFor(() => expect(opened.led()).toEqual([['NotCancellable', GIVEN_UP]]));
  const [request] = opened.service.requestsOf('DeviceAssistedCancellationCompleted');
  expect(request?.variables.input).toMatchObject({ result: 'failure', actionsPerformed: [] });
});
