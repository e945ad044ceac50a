/*
 * Tests the bill negotiation screens from the introduction to the sign-in, including the fee, the
 * payment method and the alert about an earlier negotiation. Each test renders one screen with
 * `renderScreen`, answers its queries by operation name through `api`, and acts on it by visible
 * text or label. Navigation callbacks are mocks, so a test checks which step would come next while
 * the same screen stays mounted. `opened` lists the modals and alerts that were opened, and
 * `requestsOf` gives the requests that were sent. The provider, the login field and the default
 * answers at the top are shared between tests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { withClearableCache } from '~/testing/withClearableCache';
import { sleep } from '~/utilities/timing/sleep';
import { BillNegotiationPayWhatsFair } from '../fee/BillNegotiationPayWhatsFair';
import { BillNegotiationInfo } from '../info/BillNegotiationInfo';
import { BillNegotiationIntro } from '../intro/BillNegotiationIntro';
import { BillNegotiationCredentials } from '../link/BillNegotiationCredentials';
import { LinkBillMFAScreenPolling } from '../link/LinkBillMFAScreenPolling';
import { BillNegotiationOtherService } from '../other/BillNegotiationOtherService';
import { PaymentMethodSelect } from '../submit/PaymentMethodSelect';
import { BillNegotiationFork } from './BillNegotiationFork';
import { showAlreadySubmitted } from './showAlreadySubmitted';

const service = { __typename: 'Service', id: 'service_xfinity' };
/**
 * The label “Username” is how the tests find the field, and the name `login` is the key under
 * which the typed text is sent.
 */
const login = {
  __typename: 'FormInputFieldV2',
  name: 'login',
  label: 'Username',
  required: true,
  skipIfBillPhotoPresent: false,
  cannotMatchFieldName: null,
  config: {
    type: 'FieldTextConfig',
    __typename: 'FieldTextConfig',
    initialValue: null,
    defaultValue: null,
    info: null,
    placeholder: null,
    maxLength: 120,
    minLength: null,
  },
};
/**
 * A required bill together with enabled sign-in is the combination that makes the fork show the
 * sign-in form. Tests that need another branch pass their own answer for `BillNegotiationFork`.
 */
const api = {
  BillNegotiationFork: {
    service: { ...service, negotiationRequiresBill: true },
    viewer: {
      __typename: 'User',
      id: 'user_sam',
      appFeatures: { __typename: 'AppFeatures', bnCredentials: true },
    },
  },
  BillNegotiationCredentials: {
    subscriptionOrService: { ...service, credentialFormInputs: [login], reset_password_url: null },
  },
};

const CUT = 'bill-negotiation-percentage-cut-v1';

// The columns are the cohort slug, the suggested fee and the lowest fee. A `default` part moves
// the suggestion from 50 to 40, the middle of its three numbers, and a `min` part raises the
// lowest fee from 30 to 35. The last row has only a `min` part, so its suggestion stays at 50.
test.each([
  ['off', 50, 30],
  [`${CUT}_default-30-40-50`, 40, 30],
  [`${CUT}_default-35-40-50-min-35`, 40, 35],
  [`${CUT}_min-35`, 50, 35],
])(
  'in the cohort %s, the suggested fee is %i%% of the savings, and the lowest possible fee is %i%%',
  async (slug, usual, least) => {
    const onContinue = jest.fn();
    await renderScreen(() => <BillNegotiationPayWhatsFair onContinue={onContinue} />, {
      route: Route.BillNegotiation_PayWhatsFair,
      api: {
        BillNegotiationPayWhatsFair: {
          viewer: { billNegotiationPercentageCutV1Cohort: { slug } },
        },
      },
    });
    const goOn = () => fireEvent.press(screen.getByText('Continue'));
    await screen.findByText(`Most people pick ${usual}%`);
    // The first press accepts the suggested fee. The screen stays mounted because `onContinue` is
    // a mock, so the same render can go on to the custom amount.
    await goOn();
    await fireEvent.press(screen.getByText('Choose custom amount'));
    // The number of decrements is the same in each row, although the gap between suggested and
    // lowest fee is 20, 10, 5 or 15 points. Ending exactly on `least` therefore has to come from
    // the limit and not from the number of presses.
    for (let step = 0; step < 5; step += 1) {
      await fireEvent(screen.getByLabelText('Share of savings'), 'accessibilityAction', {
        nativeEvent: { actionName: 'decrement' },
      });
    }
    await goOn();
    expect(onContinue.mock.calls).toEqual([[usual], [least]]);
  },
);

// Without a default method the new one should become the default, and with an existing card it
// should not replace it.
test.each([
  [null, true],
  [{ __typename: 'CardPaymentMethod', id: 'card', brand: 'Visa', last4: '4242' }, false],
])(
  'a new payment method becomes the default only if none is set yet (current default: %j)',
  async (method, shouldSetDefault) => {
    const { opened } = await renderScreen(
      () => (
        <PaymentMethodSelect
          viewer={{ defaultPaymentMethod: method } as never}
          paymentMethod={null}
          onSelect={() => {}}
        >
          {() => <Text.LabelRegular>Pay with</Text.LabelRegular>}
        </PaymentMethodSelect>
      ),
      { route: Route.BillNegotiation_Fork },
    );
    await fireEvent.press(screen.getByText('Pay with'));
    // Waits for the modal before its parameters are read, since it may open after the press has
    // returned.
    await waitFor(() => expect(opened).toHaveLength(1));
    expect(opened[0]?.params).toMatchObject({ shouldSetDefault });
  },
);

test('a bill negotiation is about the bill from which the user opened it', async () => {
  const [beginFlow, onContinue] = [jest.fn(), jest.fn()];
  const subscription = { id: 'bill', service: { id: 'service_xfinity', name: 'Xfinity' } };
  const { unmount } = await renderScreen(
    () => <BillNegotiationIntro subscriptionId="bill" {...{ beginFlow, onContinue }} />,
    {
      route: Route.BillNegotiation_Intro,
      api: { BillNegotiationIntro: { viewer: { subscription } } },
    },
  );
  // The button has to be enabled before it is pressed, otherwise the press would do nothing and
  // the expectations below would fail.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Get started' })).toBeEnabled());
  await fireEvent.press(screen.getByText('Get started'));
  // The service id and name are not given to the screen as props. They come from the subscription
  // in the query's answer.
  expect(beginFlow.mock.calls).toEqual([
    [{ subscriptionId: 'bill', serviceId: 'service_xfinity', serviceName: 'Xfinity' }],
  ]);
  expect(onContinue.mock.calls).toEqual([[{ hasSubscription: true, hasService: true }]]);
  await unmount();
});

const nothing = () => {};
/**
 * Has a service id but no name and no subscription, which is enough for the fork to run its query.
 * The branch shown then depends only on the answer that the test supplies.
 */
const fork = (
  <BillNegotiationFork
    billNegotiationData={{ serviceId: service.id, billImages: [] }}
    addBillImage={nothing}
    removeBillImage={nothing}
    navigateToBillNegotiationInfo={nothing}
    navigateToBillNegotiationPayWhatsFair={nothing}
    navigateToBillNegotiationMFA={nothing}
    navigateToBillNegotiationUpload={nothing}
    handleOnSubmitLoginCredentials={nothing}
    handleLoginError={nothing}
  />
);

// If no bill is required, the account form appears even though sign-in is enabled. If a bill is
// required and sign-in is disabled, the upload appears. The remaining case, with both true, is the
// sign-in form used in the cache test below.
test.each([
  [false, true, 'Tell us about your account'],
  [true, false, 'Add your latest bill'],
])(
  'a bill negotiation (bill required: %s, sign-in enabled: %s) starts with “%s”',
  async (negotiationRequiresBill, bnCredentials, question) => {
    await renderScreen(() => fork, {
      route: Route.BillNegotiation_Fork,
      api: {
        BillNegotiationFork: {
          service: { ...service, negotiationRequiresBill },
          viewer: { appFeatures: { bnCredentials } },
        },
        BillNegotiationInfoQueryWithNodeId: { viewer: {}, subscriptionOrService: service },
      },
    });
    await screen.findByText(question);
  },
);

test('a negotiation with an unknown provider includes the type of bill that the user chose', async () => {
  const goOn = jest.fn();
  // There is no `serviceId`, as after typing a provider that was not picked from the suggestions.
  // The screen therefore uses the query without a node id, and its form comes from the viewer's
  // default fields.
  const billNegotiationData = {
    serviceName: 'Owls & Co',
    serviceDescription: 'Security system',
    billImages: [],
  };
  const { opened } = await renderScreen(
    () => (
      <BillNegotiationInfo
        billNegotiationData={billNegotiationData}
        navigateToBillNegotiationPayWhatsFair={goOn}
      />
    ),
    {
      route: Route.BillNegotiation_Info,
      api: {
        BillNegotiationInfoQueryWithoutNodeId: {
          viewer: { defaultBillNegotiationFields: [login] },
        },
      },
    },
  );
  await fireEvent.changeText(await screen.findByLabelText('Username'), 'sam');
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  // The chosen type of bill has to arrive as `billDescription`, because without a node id the name
  // and this description are what identifies the bill.
  expect(goOn.mock.calls[0][0]).toMatchObject({
    billNegotiationData,
    billDescription: 'Security system',
    nodeId: undefined,
    inputValues: { login: 'sam' },
  });

  // For a bill that FendWell already protects, the alert does not offer to turn FendWell on.
  showAlreadySubmitted('Cox', 'bill', true);
  // The form above opened nothing, so the alert is the first entry in `opened`.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({
    message: expect.stringMatching(/^You have FendWell enabled/),
    buttons: [{ text: 'Close' }],
  });
});

// A cleared cache makes the fork send its query again. If the spinner replaced the form in the
// meantime, the form would unmount and lose its text, which is why the fork keeps the previous
// answer until the new one has settled.
test('clearing the cache keeps the provider login that the user is typing', async () => {
  const { Screen, clearCache } = withClearableCache(fork);
  const { service: sent } = await renderScreen(Screen, { route: Route.BillNegotiation_Fork, api });
  await fireEvent.changeText(await screen.findByLabelText('Username'), 'sam.rivers');
  await clearCache();
  // Proves that the query really ran a second time. Without this check the test would also pass if
  // clearing the cache had no effect.
  expect(sent.requestsOf('BillNegotiationFork')).toHaveLength(2);
  expect(screen.getByDisplayValue('sam.rivers')).toBeTruthy();
});

test('for a bill negotiation, the user can sign in to the provider or upload the bill instead', async () => {
  const [go, handleLoginError] = [jest.fn(), jest.fn()];
  const { service: sent, unmount } = await renderScreen(
    () => (
      <BillNegotiationCredentials
        serviceId="service_xfinity"
        serviceName="Xfinity"
        subscriptionId="bill"
        navigateToBillNegotiationInfo={() => go('info')}
        navigateToBillNegotiationMFA={() => go('code')}
        navigateToBillNegotiationUpload={() => go('upload')}
        handleOnSubmitLoginCredentials={jest.fn()}
        handleLoginError={handleLoginError}
      />
    ),
    {
      route: Route.BillNegotiation_Fork,
      api: {
        ...api,
        SubmitBillCredentials: {
          submitBillCredentials: {
            subscription: { id: 'bill', service: { id: 'service_xfinity' } },
            billMasterAccountStatus: { status: 'ok' },
          },
        },
      },
    },
  );
  await screen.findByText('Sign in to Xfinity');
  // `go` only records the step, so the sign-in form is still there for the rest of the test.
  await fireEvent.press(screen.getByText('Upload my bill instead'));
  await fireEvent.changeText(screen.getByLabelText('Username'), 'sam');
  await fireEvent.press(screen.getByText('Link my bill'));
  // The mocked status is `ok`, so the sign-in succeeds at once and goes on to the account form
  // without a request for a code.
  await waitFor(() => expect(go.mock.calls.flat()).toEqual(['upload', 'info']));
  // Both a subscription and a service are known here, and the credentials are sent for the
  // subscription.
  expect(sent.requestsOf('SubmitBillCredentials')[0]?.variables.input).toMatchObject({
    nodeId: 'bill',
    credentials: { login: 'sam' },
  });

  // The user leaves the page before the response, so the failed login is not reported.
  const answer = Promise.withResolvers<Error>();
  // Replaces the earlier answer with a promise that the test settles itself, so that the response
  // can arrive after the screen is gone.
  sent.answer({ SubmitBillCredentials: () => answer.promise });
  await fireEvent.press(await screen.findByText('Link my bill'));
  // The second request has to be on its way before the screen unmounts. Otherwise there would be
  // no late response to ignore.
  await waitFor(() => expect(sent.requestsOf('SubmitBillCredentials')).toHaveLength(2));
  await unmount();
  await act(async () => answer.resolve(new Error('Too late')));
  // Gives work that is still queued a chance to run, so that a wrong call of `handleLoginError`
  // would happen before the check and not after it.
  await act(() => sleep(0));
  expect(handleLoginError).not.toHaveBeenCalled();
});

// In `pollLinkBillStatus`, `paused` is neither a final success nor a status to keep polling, so it
// ends at once with the first entry of `errors`. The test expects that text in the alert.
test('if a provider locks the user’s login, the app shows the reason and other ways to continue', async () => {
  const go = jest.fn();
  const { opened } = await renderScreen(
    () => (
      <LinkBillMFAScreenPolling
        routeParams={{
          subscription: {
            id: 'bill',
            service: { id: 'service_xfinity', name: 'Xfinity' },
          } as never,
          mfaChallenges: {
            mfaRequestId: 'first',
            challenges: [{ id: '1', type: 'code', prompt: 'Code from the mail' }],
          } as never,
          purpose: 'bill_negotiation',
        }}
        onSuccess={() => go('on')}
        onMFASubmit={() => go('waiting')}
        navigateToBillNegotiationFork={() => go('fork')}
        goBack={() => go('back')}
      />
    ),
    {
      route: Route.BillNegotiation_MFA,
      api: {
        SubmitBillMFA: {
          submitBillMFA: {
            billMasterAccountStatus: { status: 'paused', errors: ['That login is locked.'] },
          },
        },
      },
    },
  );
  await fireEvent.changeText(screen.getByLabelText('Code'), '0815');
  await fireEvent.press(screen.getByText('Submit'));
  await waitFor(() =>
    expect(opened).toMatchObject([{ params: { message: 'That login is locked.' } }]),
  );
  // The order matters: the code is submitted first, and the user then lands on the fork, where
  // other ways to continue are offered. Neither the success callback nor `goBack` may run.
  expect(go.mock.calls.flat()).toEqual(['waiting', 'fork']);
});

test('for a bill negotiation with an unknown provider, the user must upload the bill', async () => {
  const [beginFlow, go] = [jest.fn(), jest.fn()];
  await renderScreen(
    () => (
      <BillNegotiationOtherService
        serviceDescription="Security system"
        beginFlow={beginFlow}
        navigateToBillNegotiationFork={() => go('fork')}
        navigateToBillNegotiationUpload={() => go('upload')}
      />
    ),
    {
      route: Route.BillNegotiation_OtherService,
      api: {
        ServiceSearchResultsV2: {
          viewer: { allServices: { edges: [{ node: { ...service, name: 'Acme Alarms' } }] } },
        },
      },
    },
  );
  // Continues once with plain text and once with a picked suggestion, on the same mounted form.
  // The text alone has no id and leads to the upload, while the suggestion has one and leads to
  // the fork.
  await fireEvent.changeText(screen.getByPlaceholderText('Service name'), 'Acme');
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(go).toHaveBeenLastCalledWith('upload'));
  await fireEvent.press(await screen.findByText('Acme Alarms'));
  await fireEvent.press(screen.getByText('Continue'));
  await waitFor(() => expect(go).toHaveBeenLastCalledWith('fork'));
  const serviceDescription = 'Security system';
  // The type of bill is passed on in both cases, but only the picked provider brings an id.
  expect(beginFlow.mock.calls).toEqual([
    [{ serviceId: null, serviceName: 'Acme', serviceDescription }],
    [{ serviceId: service.id, serviceName: 'Acme Alarms', serviceDescription }],
  ]);
});
