/*
 * Renders the three forms of a cancellation request against prepared GraphQL answers and drives
 * them as a user would: find a label, type, press, then look at the sent input, the opened alerts
 * and the navigation mocks. An answer in `api` is keyed by operation name and can be plain data,
 * an error from `refusal`, or a function whose promise the test settles later. `api.answer` swaps
 * an answer in the middle of a test, which is how a retry succeeds after a first failure. Requests
 * of an operation are kept in order, so index 0 is the first attempt and index 1 the retry.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Toast } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { withClearableCache } from '~/testing/withClearableCache';
import { logger } from '~/utilities/logger/logger';
import { CancelSubscriptionForm } from './CancelSubscriptionForm';
import { CancelSubscriptionHandleMFA } from './CancelSubscriptionHandleMFA';
import { CancelSubscriptionProvideInfo } from './CancelSubscriptionProvideInfo';

const formInput = {
  __typename: 'FormInputFieldV2',
  name: 'code',
  label: 'Verification code',
  required: true,
  skipIfBillPhotoPresent: false,
  cannotMatchFieldName: null,
  config: {
    __typename: 'FieldTextConfig',
    type: 'FieldTextConfig',
    initialValue: null,
    defaultValue: null,
    info: null,
    placeholder: null,
    maxLength: null,
    minLength: null,
  },
};
const prompt = { id: 'prompt', title: 'Code', label: '', answer: null, retry: false, formInput };
/**
 * One prompt has an input and the other has a null `formInput`, so the form meets both kinds at
 * once. `id` is the node id that mutations send, while `_id` is the number that navigation params
 * carry.
 */
const subscription = {
  __typename: 'Subscription',
  id: 'subscription_7',
  _id: 7,
  custom_name: 'Netflix',
  colors: { __typename: 'ColorFamily', base: 'red' },
  service: null,
  cancellationTicket: {
    __typename: 'CancellationTicket',
    id: 'ticket',
    status: 'bot_run_initiated',
    automationRunState: {
      __typename: 'AutomationRunStateV2',
      errorMessage: null,
      loginResult: null,
      prompts: [
        { __typename: 'AutomationPrompt', ...prompt },
        { __typename: 'AutomationPrompt', ...prompt, id: 'hint', formInput: null },
      ],
    },
  },
};

test('clearing the cache keeps the verification code that the user is typing', async () => {
  const nothing = () => {};
  const { Screen, clearCache } = withClearableCache(
    <CancelSubscriptionHandleMFA
      subscriptionId={7}
      goBack={nothing}
      navigateToCancelSubscriptionHandleMFA={nothing}
      navigateToCancelSubscriptionNotCancellable={nothing}
      navigateToCancelSubscriptionSuccess={nothing}
    />,
  );
  const { service } = await renderScreen(Screen, {
    route: Route.CancelSubscription_HandleMFA,
    api: {
      CancelSubscriptionHandleMFA: { viewer: { __typename: 'User', id: 'user_sam', subscription } },
    },
  });
  await fireEvent.changeText(await screen.findByLabelText('Verification code'), '4711');
  expect(screen.queryByText(/^That code wasn’t right/)).toBeNull();
  await clearCache();
  // Two requests prove that clearing the cache did run the query again. Without this check, the
  // test would also pass if nothing had been reloaded.
  expect(service.requestsOf('CancelSubscriptionHandleMFA')).toHaveLength(2);
  expect(screen.getByDisplayValue('4711')).toBeTruthy();
});

/**
 * Makes new mocks on each call, so calls counted in one test cannot show up in another.
 */
const getLeads = () => ({
  navigateToCancelSubscriptionHandleMFA: jest.fn(),
  navigateToCancelSubscriptionNotCancellable: jest.fn(),
  navigateToCancelSubscriptionSuccess: jest.fn(),
});
/**
 * An error with a reason from the server. The tests expect this message to reach the user word for
 * word.
 */
const refusal = (message: string) => Object.assign(new Error(message), { name: 'REFUSED' });
/**
 * The label equals the name, so `type('login', …)` finds the field by its name. `more` goes into
 * `config`; a property of the field itself, such as `required: false`, has to be spread over the
 * result.
 */
const field = (name: string, type: string, more = {}) => ({
  name,
  label: name,
  required: true,
  config: { __typename: type, type, ...more },
});
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const type = async (label: string, text: string) =>
  fireEvent.changeText(await screen.findByLabelText(label), text);

test('if the verification code is rejected, the user can enter another one', async () => {
  const goBack = jest.fn();
  const leads = getLeads();
  const bot = { enable_automated_runs: true, reliable_for_nmi: true };
  const service = {
    id: 'service_2',
    automation_data: bot,
    reset_password_url: 'https://site.example/reset',
  };
  const run = (more: object) => ({
    node: {
      __typename: 'Subscription',
      id: 'subscription_7',
      cancellationTicket: { id: 'ticket', automationRunState: { prompts: [], ...more } },
    },
  });
  const { opened, service: api } = await renderScreen(
    () => <CancelSubscriptionHandleMFA {...leads} subscriptionId={7} goBack={goBack} />,
    {
      route: Route.CancelSubscription_HandleMFA,
      api: {
        CancelSubscriptionHandleMFA: { viewer: { subscription: { ...subscription, service } } },
        CancellationTicketAutomationRunState: run({ loginResult: 'invalidCredentials' }),
        SubmitUserMFAPrompts: refusal('The code has run out'),
        RequestNewMFACode: refusal('Wait a minute'),
      },
    },
  );
  await type('Verification code', '4711');
  await press('Submit');
  await waitFor(() =>
    expect(opened).toMatchObject([{ params: { message: 'The code has run out' } }]),
  );

  await press('Send a new code');
  await waitFor(() => expect(opened[1]).toMatchObject({ params: { message: 'Wait a minute' } }));

  // Only the submission gets a new answer. The run state still reports `invalidCredentials`, so
  // once the code is accepted, the check that follows leads to the error about credentials.
  api.answer({ SubmitUserMFAPrompts: { submitUserMFAPrompts: {} } });
  await type('Verification code', '0815');
  await press('Submit');
  await screen.findByText('Your credentials were not valid');
  // The second submission carries 0815 and not the rejected 4711. The mutation takes the node id
  // `subscription_7`, although the screen was given the number 7.
  expect(api.requestsOf('SubmitUserMFAPrompts')[1]?.variables.input).toMatchObject({
    subscriptionId: 'subscription_7',
    prompts: [{ promptId: 'prompt', code: '0815' }],
  });
  screen.getByText(/reset your password/);
  await press('Try again');
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('if the provider asks for two codes, each one is sent with the id of its own prompt', async () => {
  // Both prompts have an input, but just the second has `retry: true`. That is enough for the
  // message about a wrong code. The two labels are joined with a space into one text.
  const prompts = [
    { ...prompt, label: 'One is in your mail.' },
    {
      ...prompt,
      id: 'pin',
      label: 'You know the other.',
      retry: true,
      formInput: { ...formInput, name: 'pin', label: 'PIN' },
    },
  ];
  const cancellationTicket = { id: 'ticket', automationRunState: { prompts } };
  const { service } = await renderScreen(
    () => <CancelSubscriptionHandleMFA {...getLeads()} subscriptionId={7} goBack={jest.fn()} />,
    {
      route: Route.CancelSubscription_HandleMFA,
      api: {
        CancelSubscriptionHandleMFA: {
          viewer: { subscription: { ...subscription, cancellationTicket } },
        },
        SubmitUserMFAPrompts: refusal('No'),
      },
    },
  );
  await screen.findByText(/^That code wasn’t right/);
  screen.getByText('One is in your mail. You know the other.');
  await type('Verification code', '4711');
  await type('PIN', '0815');
  await press('Submit');
  await waitFor(() => expect(service.requestsOf('SubmitUserMFAPrompts')).toHaveLength(1));
  // The value is sent under `code` for both prompts, even though the second field is named `pin`;
  // `promptId` tells them apart. Swapped ids would fail here, because the two codes differ.
  expect(service.requestsOf('SubmitUserMFAPrompts')[0]?.variables.input).toMatchObject({
    prompts: [
      { promptId: 'prompt', code: '4711' },
      { promptId: 'pin', code: '0815' },
    ],
  });
});

test('if the provider sends a link to confirm the login, the app does not ask for a code', async () => {
  const leads = getLeads();
  // Without a `formInput` there is nothing to type, so the screen offers a new link and has no
  // Submit button.
  const prompts = [{ id: 'mail', title: 'Check your mail', label: 'Press the link in it.' }];
  // Holds back the run state until the test resolves it, so the waiting screen can be examined
  // while the check is still in progress.
  const outcome = Promise.withResolvers<object>();
  const ticket = (automationRunState: object) => ({ id: 'ticket', automationRunState });
  await renderScreen(
    () => <CancelSubscriptionHandleMFA {...leads} subscriptionId={7} goBack={jest.fn()} />,
    {
      route: Route.CancelSubscription_HandleMFA,
      api: {
        CancelSubscriptionHandleMFA: {
          viewer: { subscription: { ...subscription, cancellationTicket: ticket({ prompts }) } },
        },
        CancellationTicketAutomationRunState: () => outcome.promise,
      },
    },
  );
  await screen.findByText('Press the link in it.');
  screen.getByText('Send a new link');
  expect(screen.queryByText('Submit')).toBeNull();
  // The prompt is still in the state when the login succeeds. It must not be taken for a new
  // request for a code, which would open the same screen again.
  const cancellationTicket = ticket({ prompts, loginResult: 'success' });
  await act(async () =>
    outcome.resolve({
      node: { __typename: 'Subscription', id: 'subscription_7', cancellationTicket },
    }),
  );
  expect(leads.navigateToCancelSubscriptionHandleMFA).not.toHaveBeenCalled();
});

test('the cancellation form sends the login separately from the other fields', async () => {
  const leads = getLeads();
  // The first three end up in `subscriptionCredentials`, though two of them are plain text fields,
  // and the last two in `details`.
  const cancellationFields = [
    field('login', 'FieldTextConfig'),
    field('password', 'FieldPasswordConfig'),
    field('passwords_alternate', 'FieldTextConfig'),
    field('email', 'FieldEmailConfig'),
    field('phone', 'FieldPhoneConfig'),
  ];
  const service = { id: 'service_2', _id: 2, name: 'Streamly', cancellationFields };
  const { opened, service: api } = await renderScreen(
    () => <CancelSubscriptionForm {...leads} params={{ subscriptionId: 7 }} />,
    {
      route: Route.CancelSubscription_Form,
      api: {
        CancelSubscriptionForm: {
          viewer: {
            mobile_phone_number: '12125550100',
            subscription: { ...subscription, custom_name: 'Films', service },
          },
        },
        DynamicFormEmailValidation: { isEmailValid: { suggestion: null } },
        RequestCancelV3: refusal('Streamly knows no such login'),
      },
    },
  );
  const send = () => press('Cancel subscription');
  // Nothing has been typed yet, so the required `login` blocks the submission before a request is
  // sent.
  await send();
  await screen.findByText('login is required');
  expect(api.requestsOf('RequestCancelV3')).toEqual([]);

  await type('login', 'ann');
  await type('password', 'secret');
  await type('passwords_alternate', 'older');
  // The ending `.comm` makes the form offer `.com`, even though the prepared email validation
  // suggests nothing. Accepting the change puts the corrected address in the input.
  await type('email', 'ann@example.comm');
  await send();
  await answerAlert(opened, 'Accept Change');
  await screen.findByText('Streamly knows no such login');
  // `phone` was not typed: it comes from the viewer's number 12125550100, and the pattern expects
  // it without the leading 1, as in 212 or (212. `serviceName` is the service's name, Streamly,
  // and not the user's own name for the subscription, Films.
  expect(api.requestsOf('RequestCancelV3')[0]?.variables.input).toMatchObject({
    nodeId: 'subscription_7',
    details: { email: 'ann@example.com', phone: expect.stringMatching(/^\D?212/), terms: true },
    subscriptionCredentials: { login: 'ann', password: 'secret', passwords_alternate: 'older' },
    serviceId: 'service_2',
    serviceName: 'Streamly',
  });
  // `toMatchObject` ignores extra properties, so it would not notice a credential copied into
  // `details` as well. Counting `older` in the whole request shows that it is sent in one place.
  expect(JSON.stringify(api.requestsOf('RequestCancelV3')[0]).match(/older/g)).toHaveLength(1);

  api.answer({ RequestCancelV3: { requestCancelV3: { handleMFA: false } } });
  await type('email', 'ann@example.orgg');
  await send();
  // `opened` still holds the alert about `.comm`, so its length has to reach 2 before the new
  // alert can be answered.
  await waitFor(() => expect(opened).toHaveLength(2));
  await answerAlert(opened, 'No, thanks');
  await waitFor(() =>
    expect(leads.navigateToCancelSubscriptionSuccess.mock.calls).toEqual([[{ subscriptionId: 7 }]]),
  );
  expect(api.requestsOf('RequestCancelV3')[1]?.variables.input).toMatchObject({
    details: { email: 'ann@example.orgg' },
  });
  expect(screen.queryByText('Streamly knows no such login')).toBeNull();
});

test('if the automated login needs a code, the screen that asks for it opens', async () => {
  const leads = getLeads();
  const service = {
    id: 'service_2',
    _id: 2,
    name: 'Streamly',
    cancellationFields: [],
    automation_data: { enable_automated_runs: true },
  };
  // A prompt in the run state is what leads to the screen for codes. The form looks at that state
  // because the cancellation is answered with `handleMFA: true`.
  const ticket = { id: 'ticket', automationRunState: { prompts: [{ id: 'code' }] } };
  await renderScreen(() => <CancelSubscriptionForm {...leads} params={{ subscriptionId: 7 }} />, {
    route: Route.CancelSubscription_Form,
    api: {
      CancelSubscriptionForm: { viewer: { subscription: { ...subscription, service } } },
      RequestCancelV3: { requestCancelV3: { handleMFA: true } },
      CancellationTicketAutomationRunState: {
        node: { __typename: 'Subscription', id: 'subscription_7', cancellationTicket: ticket },
      },
    },
  });
  await screen.findByText(/^Enter your Streamly login\./);
  await press('Cancel subscription');
  await waitFor(() =>
    expect(leads.navigateToCancelSubscriptionHandleMFA.mock.calls).toEqual([
      [{ subscriptionId: 7 }],
    ]),
  );
  expect(leads.navigateToCancelSubscriptionSuccess).not.toHaveBeenCalled();
});

test('a cancellation form that is closed while it is being sent does not open another screen', async () => {
  const leads = getLeads();
  const answer = Promise.withResolvers<object>();
  const { service, unmount } = await renderScreen(
    () => (
      <CancelSubscriptionForm
        {...leads}
        params={{ subscriptionId: 7, customServiceName: 'Knitting Club' }}
      />
    ),
    {
      route: Route.CancelSubscription_Form,
      api: {
        CancelSubscriptionForm: { viewer: { subscription, defaultCancellationFields: [] } },
        RequestCancelV3: () => answer.promise,
      },
    },
  );
  await press('Cancel subscription');
  // The request must be on its way before the screen closes, otherwise the test would miss the
  // case it is about.
  await waitFor(() => expect(service.requestsOf('RequestCancelV3')).toHaveLength(1));
  // The subscription has no service, so `serviceId` is null. The name comes from
  // `customServiceName` and not from `custom_name`, which is Netflix.
  expect(service.requestsOf('RequestCancelV3')[0]?.variables.input).toMatchObject({
    nodeId: 'subscription_7',
    serviceId: null,
    serviceName: 'Knitting Club',
  });
  await unmount();
  await act(async () => answer.resolve({ requestCancelV3: { handleMFA: false } }));
  expect(leads.navigateToCancelSubscriptionSuccess).not.toHaveBeenCalled();
});

// Each row gives the button, the mutation it sends and the screen. Both screens go through the
// same steps, so the prepared data below answers the query of either one.
test.each([
  [
    'Cancel subscription',
    'RequestCancelV3',
    () => <CancelSubscriptionForm {...getLeads()} params={{ subscriptionId: 7 }} />,
  ],
  [
    'Submit',
    'SubmitMissingCancellationInformation',
    () => <CancelSubscriptionProvideInfo {...getLeads()} subscriptionId="subscription_7" />,
  ],
])(
  'if "%s" fails after the user has left the screen, an alert says so',
  async (label, operation, Page) => {
    const answer = Promise.withResolvers<object>();
    const { service, opened, unmount } = await renderScreen(Page, {
      route: Route.CancelSubscription_Form,
      api: {
        CancelSubscriptionForm: { viewer: { subscription, defaultCancellationFields: [] } },
        CancelSubscriptionProvideInfo: {
          subscription: {
            ...subscription,
            cancellationTicket: { requestedInfo: { inputFields: [] } },
          },
        },
        [operation]: () => answer.promise,
      },
    });
    await press(label);
    await waitFor(() => expect(service.requestsOf(operation)).toHaveLength(1));
    await unmount();
    // Rejects after unmounting, when the form can no longer show an error itself, so an alert has
    // to carry the message.
    answer.reject(new TypeError('Failed to fetch'));
    await waitFor(() =>
      expect(opened).toMatchObject([
        { params: { message: expect.stringMatching(/try again\.$/) } },
      ]),
    );
  },
);

test('a message appears if a cancellation request fails or needs no more information', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation();
  const leads = getLeads();
  // Starts from a `serviceId` with no `subscriptionId`. The answer then has a null subscription,
  // which the form reports as an error in a toast instead of opening the success screen.
  await renderScreen(() => <CancelSubscriptionForm {...leads} params={{ serviceId: 2 }} />, {
    route: Route.CancelSubscription_Form,
    api: {
      CancelSubscriptionForm: {
        viewer: { defaultCancellationFields: [] },
        service: { id: 'service_2', _id: 2, name: 'Streamly', cancellationFields: [] },
      },
      RequestCancelV3: { requestCancelV3: { subscription: null } },
    },
  });
  await press('Cancel subscription');
  const said = () => show.mock.calls.map(([{ description }]) => description);
  await waitFor(() =>
    expect(said()).toEqual(['An error occurred while processing your Cancellation request']),
  );
  // This subscription has no cancellation ticket and so no requested fields. The toast appears
  // without a press.
  await renderScreen(() => <CancelSubscriptionProvideInfo {...leads} subscriptionId="gym" />, {
    route: Route.CancelSubscription_ProvideInfo,
    api: {
      CancelSubscriptionProvideInfo: { subscription: { __typename: 'Subscription', id: 'gym' } },
    },
  });
  await waitFor(() => expect(said()[1]).toBe('This cancellation doesn’t need more information.'));
  expect(leads.navigateToCancelSubscriptionSuccess).not.toHaveBeenCalled();
  show.mockRestore();
});

// With a password field, the credentials hold just that value. Without one, the input must have
// null rather than an empty object.
test.each([
  [['password'], { password: 'secret' }],
  [[], null],
])(
  'if sending details requested for a cancellation fails, the user can retry (password fields: %j)',
  async (secrets, subscriptionCredentials) => {
    jest.spyOn(logger, 'error').mockImplementation();
    const leads = getLeads();
    const requestedInfo = {
      instructions: 'It is on your card',
      inputFields: [
        field('member', 'FieldNumberConfig', { preserveZeros: true }),
        ...secrets.map((name) => field(name, 'FieldPasswordConfig')),
        field('phone', 'FieldPhoneConfig'),
        { ...field('club', 'FieldMembershipAddressConfig'), required: false },
      ],
    };
    // No answer is prepared for the mutation, so the first submission fails.
    const { service: api, opened } = await renderScreen(
      () => <CancelSubscriptionProvideInfo {...leads} subscriptionId="subscription_7" />,
      {
        route: Route.CancelSubscription_ProvideInfo,
        api: {
          CancelSubscriptionProvideInfo: {
            viewer: { mobile_phone_number: '12125550100' },
            subscription: {
              __typename: 'Subscription',
              id: 'subscription_7',
              _id: 7,
              custom_name: 'Gym',
              service: { name: 'Orange Gym' },
              cancellationTicket: { requestedInfo },
            },
          },
        },
      },
    );
    await screen.findByText(/continue canceling Gym\./);
    screen.getByText('It is on your card');
    await press('club');
    // The address field passes on the service's name, Orange Gym, while the text above uses the
    // subscription's own name, Gym.
    await waitFor(() => expect(opened).toMatchObject([{ params: { serviceName: 'Orange Gym' } }]));
    // The leading zeros have to survive: the input must contain the string 0042 and not the number
    // 42.
    await type('member', '0042');
    for (const name of secrets) await type(name, 'secret');
    await press('Submit');
    await screen.findByText('Form submission failed. Please try again.');
    api.answer({
      SubmitMissingCancellationInformation: { submitMissingCancellationInformation: {} },
    });
    // Nothing is typed again before the retry, so the second request also proves that the failed
    // one left the values in the form.
    await press('Submit');
    await waitFor(() =>
      expect(leads.navigateToCancelSubscriptionSuccess.mock.calls).toEqual([
        [{ subscriptionId: 7 }],
      ]),
    );
    expect(
      api.requestsOf('SubmitMissingCancellationInformation')[1]?.variables.input,
    ).toMatchObject({
      subscriptionId: 'subscription_7',
      missingInfo: { member: '0042', phone: expect.stringMatching(/^\D?212/) },
      subscriptionCredentials,
    });
  },
);
