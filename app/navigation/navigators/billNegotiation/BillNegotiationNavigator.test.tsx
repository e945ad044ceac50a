/*
 * Tests bill negotiation from choosing a provider to submitting a bill, along with the pages for
 * missing information and for feedback. `renderScreen` renders a navigator or a single page with
 * scripted GraphQL answers. It returns `opened`, the list of alerts and modals that the page has
 * opened, and `service`, which records requests and accepts new answers during a test. What is
 * opened in this way isn't rendered, so a test answers an alert through the list or renders the
 * sheet separately with the recorded parameters. Many tests let a step fail first and then repeat
 * it, to show that the user's input survives and that old messages disappear.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { documentPicker } from '~/platform/documentPicker/documentPicker.fake';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { BillNegotiationNeedsInfo } from '~/screens/billNegotiation/info/BillNegotiationNeedsInfo';
import { BillNegotiationFeedbackSurveySheet } from '~/screens/billNegotiation/success/BillNegotiationFeedbackSurveySheet';
import { BillNegotiationPayWhatsFairConfirmationSheet } from '~/screens/billNegotiation/submit/BillNegotiationPayWhatsFairConfirmationSheet';
import { watchBackButton } from '~/testing/watchBackButton';
import { BillNegotiationNavigator } from './BillNegotiationNavigator';
import { getInitialRoute, getSubscriptionInfo } from './getInitialRoute';
import { useFlowState } from './useFlowState';

jest.mock('~/analytics/trackEvent');
// Returns a promise like an async function would, but leaves the modal open, so a test can check
// whether closing was requested.
jest.mock('~/navigation/helpers/closeAppModal', () => ({
  closeAppModal: jest.fn(async () => {}),
}));

jest.mock('~/screens/billNegotiation/intro/BillNegotiationIntro', () => ({
  BillNegotiationIntro: mockIntro,
}));

/**
 * Replaces the intro with two buttons that report different bills. Without `hasService` the flow
 * goes on to the upload of the bill, and with it the user may sign in to the provider. The name
 * has to start with `mock`, because Jest moves the call above, which uses it, to the top of the
 * module.
 */
function mockIntro({ onContinue }: { onContinue: (bill: object) => void }) {
  return (
    <>
      <Text onPress={() => onContinue({ hasSubscription: true })}>Lower it</Text>
      <Text onPress={() => onContinue({ hasSubscription: true, hasService: true })}>Sign in</Text>
    </>
  );
}

/**
 * The largest size that is still accepted: 15 MiB, or 15,728,640 bytes.
 */
const MOST_BYTES = 15 * 1024 * 1024;

/**
 * Opens the flow for a bill without a known provider. The viewer has no `hasBillNegotiation`, so
 * the flow starts with the intro instead of skipping it.
 */
const open = () =>
  renderScreen(BillNegotiationNavigator, {
    route: Route.AppModal_BillNegotiation,
    params: { mode: 'intro', subscription: { id: 'bill', service: null } },
    api: {
      BillNegotiationNavigator: { viewer: { __typename: 'User', id: 'me' } },
    },
  });

test('a file that is too large is left out of the chosen files, and an alert says so', async () => {
  // The two sizes lie on both sides of the limit: one byte more is refused, and exactly the limit
  // is accepted.
  const pick = jest.fn(async () => [
    { uri: 'file:///scan.pdf', name: 'scan.pdf', size: MOST_BYTES + 1 } as never,
    { uri: 'file:///bill.pdf', name: 'bill.pdf', size: MOST_BYTES } as never,
  ]);
  documentPicker.pick = pick;
  const { opened } = await open();
  await fireEvent.press(await screen.findByText('Lower it'));
  await fireEvent.press(await screen.findByText('Choose a PDF'));
  // Once the accepted file is visible, the choice has been processed, so the absence of the other
  // file means something.
  await screen.findByText('bill.pdf');
  expect(pick).toHaveBeenCalledWith({ types: ['application/pdf'], multiple: true });
  expect(screen.queryByText('scan.pdf')).toBeNull();
  // The alert is an opened screen, so it appears in `opened` and its text is in the parameters.
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({ message: expect.stringMatching(/too large/) });
});

test('a bill contains each chosen PDF only once, and the user can remove a single PDF', async () => {
  // Sets what the next use of the picker returns. The URI is derived from the name, so choosing
  // the same name again means choosing the same file.
  const files = (...names: string[]) => {
    documentPicker.pick = async () =>
      names.map((name) => ({ uri: `file:///${name}`, name, size: 1 }) as never);
  };
  await open();
  await fireEvent.press(await screen.findByText('Lower it'));
  files('one.pdf', 'two.pdf');
  await fireEvent.press(await screen.findByText('Choose a PDF'));
  await screen.findByText('two.pdf');
  // 'two.pdf' is chosen a second time together with a new file. Only the new one may be added,
  // after those that are already there.
  files('two.pdf', 'three.pdf');
  await fireEvent.press(screen.getByText('Choose a PDF'));
  await screen.findByText('three.pdf');
  const shown = () => screen.getAllByText(/\.pdf$/).map(({ children }) => children[0]);
  expect(shown()).toEqual(['one.pdf', 'two.pdf', 'three.pdf']);
  // The labels count pages from 1, so page 2 is 'two.pdf'. The other files keep their order.
  await fireEvent.press(screen.getByLabelText('Remove page 2'));
  expect(shown()).toEqual(['one.pdf', 'three.pdf']);
});

test('both back buttons, the app’s and Android’s, discard the files that were chosen for a bill', async () => {
  const pressBack = watchBackButton();
  documentPicker.pick = async () => [{ uri: 'file:///bill.pdf', name: 'bill.pdf' } as never];
  await open();
  // Each round chooses a file, leaves the page in one of the two ways and enters it again.
  for (const goBack of [() => fireEvent.press(screen.getByLabelText('Back button')), pressBack]) {
    await fireEvent.press(await screen.findByText('Lower it'));
    await fireEvent.press(await screen.findByText('Choose a PDF'));
    await screen.findByText('bill.pdf');
    await goBack();
    // Waits until the upload page is gone. Otherwise the next press could happen while it is still
    // closing.
    await waitFor(() => expect(screen.queryByText('Choose a PDF')).toBeNull());
    await fireEvent.press(screen.getByText('Lower it'));
    // This text belongs to an upload page without files, so finding it shows that the file from
    // before was discarded.
    await screen.findByText('I don’t have my bill');
    // Returns to the intro, where the second round has to start.
    await pressBack();
  }
});

/**
 * Describes a text input as the service would. `name` is the key of the value in the request, and
 * `label` is what the user sees and what the tests search for.
 */
const field = (name: string, label: string) => ({
  name,
  label,
  config: { __typename: 'FieldTextConfig', maxLength: 120 },
});
/**
 * The default value puts a provider in the list that is visible at once. With 'yes' it can be
 * found only by searching.
 */
const provider = (id: string, name: string, negotiable = 'suggested') => ({
  node: { id, name, negotiable },
});
const bill = { id: 'bill', service: { id: 'spectrum', name: 'Spectrum' } };
/**
 * Answers that the provider asks security questions. The ids of the challenges contain the id of
 * their request, so a check can tell which request a response belongs to. The first challenge
 * needs a typed code, and the second only a confirmation.
 */
const ask = (mfaRequestId: string, prompt: string) => ({
  status: 'requires_mfa',
  mfaChallenges: {
    mfaRequestId,
    challenges: [
      { id: `${mfaRequestId}-1`, type: 'code', prompt },
      { id: `${mfaRequestId}-2`, type: 'confirmation', prompt: 'Press “Yes” on your phone' },
    ],
  },
});

test('the user can sign in to a provider and submit a bill for negotiation, even if each step fails once', async () => {
  const pressBack = watchBackButton();
  // Wraps a status in the answer to a sign-in. The same wrapper serves for a refusal, for security
  // questions and for success.
  const linked = (status: object) => ({
    submitBillCredentials: { subscription: bill, billMasterAccountStatus: status },
  });
  // The queries of this render are kept in `flow` because a second render follows for the
  // confirmation sheet. `screen` refers to the latest render, so it would no longer find the pages
  // of the navigator.
  const { opened, service, findByText, ...flow } = await renderScreen(BillNegotiationNavigator, {
    route: Route.AppModal_BillNegotiation,
    params: { mode: 'intro' },
    api: {
      BillNegotiationNavigator: { viewer: { hasBillNegotiation: true } },
      BillNegotiationSelectServices: {
        viewer: {
          allServices: {
            edges: [provider('xfinity', 'Xfinity'), provider('spectrum', 'Spectrum', 'yes')],
          },
          protection: {
            billNegotiations: [
              { subscription: { id: 'old', isNegotiable: false, service: { id: 'xfinity' } } },
              { subscription: { id: 'bill', isNegotiable: true, service: { id: 'spectrum' } } },
            ],
          },
        },
      },
      BillNegotiationFork: {
        service: { __typename: 'Service', id: 'spectrum', negotiationRequiresBill: true },
        viewer: { appFeatures: { bnCredentials: true } },
      },
      BillNegotiationCredentials: {
        subscriptionOrService: {
          __typename: 'Subscription',
          id: 'bill',
          service: { id: 'spectrum', credentialFormInputs: [field('login', 'Username')] },
        },
      },
      BNLoading: { service: { __typename: 'Service', id: 'spectrum' } },
      SubmitBillCredentials: linked({ status: 'paused', errors: ['That login is wrong.'] }),
      BillNegotiationInfoQueryWithNodeId: {
        viewer: { defaultBillNegotiationFields: [], mobile_phone_number: '12125550100' },
        subscriptionOrService: {
          __typename: 'Subscription',
          id: 'bill',
          billNegotiationFields: [
            field('holder', 'Name on the account'),
            { name: 'phone', label: 'Phone', config: { __typename: 'FieldPhoneConfig' } },
          ],
        },
      },
      BillNegotiationPayWhatsFair: {},
      ToggleProtection: {},
    },
  });
  const type = async (label: string, text: string) =>
    fireEvent.changeText(await flow.findByLabelText(label), text);
  const press = async (text: string) => fireEvent.press(await findByText(text));

  // The user's earlier bill for this provider isn't negotiable any more, so an alert opens instead
  // of the next page and offers to monitor the bill.
  await press('Xfinity');
  await waitFor(() => expect(opened).toHaveLength(1));
  expect(opened[0]?.params).toMatchObject({
    title: 'You have already submitted a negotiation for Xfinity',
    message: 'For continued bill monitoring turn on FendWell',
  });
  await answerAlert(opened, 'Turn on FendWell');

  // Rare providers appear only in the search results.
  expect(flow.queryByText('Spectrum')).toBeNull();
  await fireEvent.changeText(flow.getByPlaceholderText('Search for your bill...'), 'spec');
  await press('Spectrum');
  await type('Username', 'sam');
  await press('Link my bill');
  await findByText('That login is wrong.');
  // The next sign-in is accepted by the provider, but only on the condition that the questions are
  // answered.
  service.answer({ SubmitBillCredentials: linked(ask('first', 'Code from the mail')) });
  await type('Username', 'sam.rivers');
  await press('Link my bill');
  await findByText('Code from the mail');
  const inputsOf = (name: string) =>
    service.requestsOf(name).map(({ variables }) => variables.input);
  // Turning on the monitoring applies to the old bill of the alert, not to the one that is
  // negotiated now.
  expect(inputsOf('ToggleProtection')).toMatchObject([{ enabled: true, nodeId: 'old' }]);
  // Both attempts use the id of the bill, which comes from the list of the user's negotiations
  // because the provider matches. The corrected login must replace the refused one.
  expect(inputsOf('SubmitBillCredentials')).toMatchObject(
    ['sam', 'sam.rivers'].map((login) => ({ nodeId: 'bill', credentials: { login } })),
  );

  const answered = (status: object) => ({ submitBillMFA: { billMasterAccountStatus: status } });
  // Each round sets the next answer, types a code and waits for the text that should follow: an
  // error, another set of questions, and finally the form for the account.
  for (const [answer, next] of [
    [new Error('The line is busy.'), 'The line is busy.'],
    [answered(ask('second', 'Code from the text')), 'Code from the text'],
    [answered({ status: 'ok' }), 'Tell us about your account'],
  ] as const) {
    service.answer({ SubmitBillMFA: answer });
    // The code is the length of the expected text, which makes it different in each round: 17, 18
    // and 26. The spaces around it must not be sent.
    await type('Code', ` ${next.length} `);
    await press('Submit');
    await findByText(next);
    // The error message of a failed attempt disappears after the next attempt.
    expect(flow.queryAllByText('The line is busy.')).toHaveLength(answer instanceof Error ? 1 : 0);
  }
  // The first attempt failed, so the second still answers the request 'first'. Only the new
  // questions change the id to 'second'. The confirmation is sent as true along with each code.
  expect(inputsOf('SubmitBillMFA')).toMatchObject(
    [
      ['first', '17'],
      ['first', '18'],
      ['second', '26'],
    ].map(([mfaRequestId, response]) => ({
      mfaRequestId,
      mfaResponses: [
        { challengeId: `${mfaRequestId}-1`, response },
        { challengeId: `${mfaRequestId}-2`, response: true },
      ],
    })),
  );

  // Going back skips the security questions that the user has already answered.
  await pressBack();
  await flow.findByLabelText('Username');
  // The message from the first sign-in must not return when the page is opened again.
  expect(flow.queryByText('That login is wrong.')).toBeNull();
  service.answer({ SubmitBillCredentials: linked({ status: 'ok' }) });
  await type('Username', 'sam.rivers');
  await press('Link my bill');
  await findByText('Tell us about your account');

  // Only the name is typed. The phone number comes from the user's profile and is part of the bill
  // data that is checked at the end.
  await type('Name on the account', 'Sam Rivers');
  await press('Continue');
  await press('50%');
  await press('Continue');
  await findByText('$60');
  await press('Agree and continue');
  // The alert about Xfinity was the first entry, so the confirmation sheet is the second.
  await waitFor(() => expect(opened).toHaveLength(2));

  // Renders the sheet with the parameters that the flow has passed to it, while the flow itself
  // stays mounted. A success in the sheet can therefore be seen in the flow below.
  const sheet = await renderScreen(
    (props) => (
      <BillNegotiationPayWhatsFairConfirmationSheet {...props} setNavigationParams={jest.fn()} />
    ),
    {
      route: Route.AppModal_BillNegotiationPayWhatsFairConfirmation,
      params: opened[1]?.params as object,
      api: {
        PaymentMethodSelect: {
          viewer: {
            paymentMethods: [
              { __typename: 'CardPaymentMethod', id: 'visa', brand: 'Visa', last4: '4242' },
              {
                __typename: 'BankPaymentMethod',
                id: 'bank',
                account: { name: 'Checking', number: '0817' },
              },
            ],
          },
        },
        SubmitBillNegotiation: new Error('That card was refused.'),
      },
    },
  );
  // Each choice opens the list of payment methods again, so the helper waits for one more entry
  // than before. It then calls `onSelect` from the parameters of that entry, as the list would.
  // `act` lets React finish the update before the test goes on.
  const choose = async (id: string) => {
    const before = sheet.opened.length;
    await fireEvent.press(sheet.getByA11yHint('Press to choose a payment method'));
    await waitFor(() => expect(sheet.opened).toHaveLength(before + 1));
    const { onSelect } = sheet.opened.at(-1)!.params as { onSelect: (method: object) => void };
    await act(async () => onSelect({ id }));
  };
  await choose('visa');
  await sheet.findByText(/4242/);
  await fireEvent.press(sheet.getByText('Agree & Submit'));
  await sheet.findByText('That card was refused.');
  // Holds back the answer, so the test can look at the sheet while the request is running: it
  // shows the progress, and the message of the previous attempt is gone.
  const second = Promise.withResolvers<Error>();
  sheet.service.answer({ SubmitBillNegotiation: () => second.promise });
  await fireEvent.press(sheet.getByText('Agree & Submit'));
  await sheet.findByText('Submitting');
  expect(sheet.queryByText('That card was refused.')).toBeNull();
  // The promise is resolved with an error, not rejected. That stands for a service that answers
  // with an error, whose text is shown to the user.
  await act(async () => second.resolve(new Error('That card has run out.')));
  await sheet.findByText('That card has run out.');
  // A rejected promise stands for a connection that breaks, so there is no answer with a text and
  // the sheet shows a general message.
  sheet.service.answer({
    SubmitBillNegotiation: () => Promise.reject(new TypeError('Connection lost')),
  });
  await fireEvent.press(sheet.getByText('Agree & Submit'));
  await sheet.findByText('Bill upload failed. Please try again.');
  sheet.service.answer({ SubmitBillNegotiation: {} });
  // Choosing another payment method removes the message of the failed attempt, even before the
  // next one.
  await choose('bank');
  await sheet.findByText(/0817/);
  expect(sheet.queryByText(/^Bill upload failed/)).toBeNull();
  await fireEvent.press(sheet.getByText('Agree & Submit'));
  // The success page appears in the flow, not in the sheet, with the share and the payment method
  // that were confirmed.
  await findByText('We’re on it!');
  expect(flow.getByText('50% of savings')).toBeTruthy();
  expect(flow.getByText(/0817/)).toBeTruthy();
  const sent = sheet.service
    .requestsOf('SubmitBillNegotiation')
    .map(({ variables }) => variables.input as { clientMutationId: string });
  // The service may have received the request before the connection was lost. So the repeated
  // request has the same id, and the bill is negotiated only once.
  expect(new Set(sent.map(({ clientMutationId }) => clientMutationId)).size).toBe(3);
  // The first two requests were answered with an error, so the attempt after each gets a new id.
  // The third got no answer, and the fourth repeats its id although the payment method has
  // changed. So four requests have three ids.
  expect(sent[3]?.clientMutationId).toBe(sent[2]?.clientMutationId);
  expect(sent).toMatchObject(
    ['visa', 'visa', 'visa', 'bank'].map((paymentMethodId) => ({
      paymentMethodId,
      nodeId: 'bill',
      cutPercent: 50,
      customName: 'Spectrum',
      billData: { holder: 'Sam Rivers', phone: expect.stringMatching(/212/) },
    })),
  );
});

test('a user who negotiates a known provider’s bill can sign in to the provider or upload the bill', async () => {
  // The intro is shown because the viewer has no earlier negotiation. The bill already has a
  // provider, so the user doesn't have to search for one.
  const { opened, service } = await renderScreen(BillNegotiationNavigator, {
    route: Route.AppModal_BillNegotiation,
    params: { mode: 'intro', subscription: bill },
    api: {
      BillNegotiationNavigator: { viewer: {} },
      BillNegotiationFork: {
        service: { __typename: 'Service', id: 'spectrum', negotiationRequiresBill: true },
        viewer: { appFeatures: { bnCredentials: true } },
      },
      BillNegotiationCredentials: {
        subscriptionOrService: {
          __typename: 'Subscription',
          id: 'bill',
          service: { id: 'spectrum', credentialFormInputs: [field('login', 'Username')] },
        },
      },
    },
  });
  await fireEvent.press(await screen.findByText('Sign in'));
  await screen.findByText('Sign in to Spectrum');
  // The form is requested for the user's bill, although the provider's id is known as well.
  expect(service.requestsOf('BillNegotiationCredentials')[0]?.variables).toEqual({
    nodeId: 'bill',
  });
  // With 'ok' as the first status, no security questions are asked and the form for the account
  // follows directly.
  service.answer({
    SubmitBillCredentials: {
      submitBillCredentials: { subscription: bill, billMasterAccountStatus: { status: 'ok' } },
    },
    BNLoading: { service: { __typename: 'Service', id: 'spectrum' } },
    BillNegotiationInfoQueryWithNodeId: {
      viewer: {},
      subscriptionOrService: { __typename: 'Subscription', id: 'bill' },
    },
  });
  await fireEvent.changeText(screen.getByLabelText('Username'), 'sam');
  await fireEvent.press(screen.getByText('Link my bill'));
  await screen.findByText('Tell us about your account');
  // Going back from the account form leads to the sign-in page, not to the page that shows the
  // connection in progress.
  await fireEvent.press(screen.getByLabelText('Back button'));
  await screen.findByText('Sign in to Spectrum');
  await fireEvent.press(screen.getByText('Upload my bill instead'));
  await screen.findByText('Choose a PDF');
  await fireEvent.press(screen.getByLabelText('Back button'));

  // Closing the flow while the provider is connecting needs a confirmation, too.
  service.answer({ SubmitBillCredentials: () => new Promise(() => {}) });
  await fireEvent.press(await screen.findByText('Link my bill'));
  await screen.findByText('We’re connecting to your bill provider');
  // Forgets earlier calls, because the mock is shared by the tests and the next check expects
  // none.
  jest.mocked(closeAppModal).mockClear();
  await fireEvent.press(screen.getByLabelText('Close Modal'));
  await answerAlert(opened, 'Go back');
  // Pressing the close button has only opened the alert, and going back must leave the flow open.
  expect(closeAppModal).not.toHaveBeenCalled();
  await answerAlert(opened, 'Cancel Bill Negotiation');
  expect(closeAppModal).toHaveBeenCalledWith(Route.AppModal_BillNegotiation, expect.any(String));
});

// Each row holds the parameters, whether the user has seen the intro, the expected first page and
// the expected subscription. The first two rows differ only in the second value: a user who knows
// the intro goes straight to the choice between signing in and uploading. Without a subscription
// in the parameters, the provider is selected first.
test.each([
  [{ mode: 'intro', subscription: bill }, false, Route.BillNegotiation_Intro, 'bill'],
  [{ mode: 'intro', subscription: bill }, true, Route.BillNegotiation_Fork, 'bill'],
  [{ mode: 'intro' }, true, Route.BillNegotiation_Select, null],
  [{ mode: 'needsInfo', subscriptionId: 'asked' }, true, Route.BillNegotiation_NeedsInfo, 'asked'],
  [{ mode: 'goodbill' }, false, Route.BillNegotiation_OtherMedical, null],
] as const)(
  'bill negotiation with the parameters %j (intro already seen: %s) starts at %s',
  (params, isKnown, route, subscriptionId) => {
    expect(getInitialRoute(params, isKnown)).toBe(route);
    expect(getSubscriptionInfo(params)).toMatchObject({ subscriptionId });
  },
);

test('starting the next bill discards the photos and the subscription of the previous one', async () => {
  // Uses the hook without a page, because it alone holds the data that the pages of the flow
  // share.
  const { result } = await renderHook(() =>
    useFlowState({ mode: 'intro', subscription: bill }, false),
  );
  const photo = {
    uri: 'file:///bill.jpg',
    fileName: null,
    format: 'jpg',
    uploadType: 'camera',
  } as const;
  // The change of state happens inside `act`, so `result.current` shows the new data afterwards.
  await act(async () => result.current.addBillImage(photo));
  expect(result.current.billNegotiationData).toMatchObject({
    subscriptionId: 'bill',
    billImages: [photo],
  });
  // The next bill belongs to a provider but has no subscription yet.
  await act(async () => result.current.beginFlow({ serviceId: 'xfinity', serviceName: 'Xfinity' }));
  // `toEqual` compares all of the data, so a subscription id left over from the previous bill
  // would make the test fail. The images are reset to an empty list, not removed.
  expect(result.current.billNegotiationData).toEqual({
    serviceId: 'xfinity',
    serviceName: 'Xfinity',
    billImages: [],
  });
});

test('the page that asks for missing information shows a message if the bill does not exist', async () => {
  // The answer has a viewer but no subscription, which is how the page learns that the id doesn't
  // exist.
  await renderScreen(
    () => <BillNegotiationNeedsInfo subscriptionId="gone" onRequestClose={jest.fn()} />,
    {
      route: Route.AppModal_BillNegotiation,
      api: { BillNegotiationNeedsInfo: { viewer: {} } },
    },
  );
  await screen.findByText('We couldn’t find that bill.');
});

test('if sending missing information for a bill negotiation fails, the user can send it again', async () => {
  // Builds a bill whose negotiation waits for answers. With null there is nothing left to ask,
  // which is what the service returns after it has accepted them.
  const toAnswer = (missingDataFields: object | null) => ({
    id: 'bill',
    service: { id: 'spectrum', name: 'Spectrum' },
    negotiation: { __typename: 'NegotiationTicket', id: 'ticket', missingDataFields },
  });
  const onRequestClose = jest.fn();
  const { opened, service } = await renderScreen(
    () => <BillNegotiationNeedsInfo subscriptionId="bill" onRequestClose={onRequestClose} />,
    {
      route: Route.AppModal_BillNegotiation,
      api: {
        BillNegotiationNeedsInfo: {
          viewer: {
            subscription: toAnswer({
              fields: [
                field('pin', 'Account PIN'),
                {
                  name: 'autopay',
                  label: 'Autopay',
                  config: { __typename: 'FieldCheckboxConfig', initialValue: false },
                },
              ],
            }),
          },
        },
        HaggleraySubmitMissingInformation: new Error('The line is busy.'),
      },
    },
  );
  await fireEvent.changeText(await screen.findByLabelText('Account PIN'), '0815');
  await fireEvent.press(screen.getByText('Submit Information'));
  // The failure opens an alert, and the form stays in place behind it.
  await waitFor(() => expect(opened).toHaveLength(1));
  service.answer({
    HaggleraySubmitMissingInformation: {
      haggleraySubmitMissingInformation: { subscription: toAnswer(null) },
    },
  });
  // The PIN isn't typed again, so the second request below shows that the form has kept it.
  await fireEvent.press(screen.getByText('Submit Information'));
  await screen.findByText('Information Submitted');
  // Index 1 is the second attempt. All responses are sent as text: the PIN keeps its leading zero,
  // and the checkbox that the user never touched is sent with its initial value as 'false'.
  expect(
    service.requestsOf('HaggleraySubmitMissingInformation')[1]?.variables['input'],
  ).toMatchObject({
    version: 2,
    subscriptionId: 'bill',
    missingInformation: [
      { missing_information_question: 'pin', missing_information_response: '0815' },
      { missing_information_question: 'autopay', missing_information_response: 'false' },
    ],
  });
  await fireEvent.press(screen.getByText('Done'));
  // The page doesn't close on its own after the success. Only the button asks for that.
  expect(onRequestClose).toHaveBeenCalledTimes(1);
});

test('feedback about a bill negotiation needs a reason only if the rating is bad', async () => {
  // Starts with a bad rating that was chosen before the sheet opened, so the button is disabled
  // until there is a reason.
  await renderScreen(() => <BillNegotiationFeedbackSurveySheet emoji="angry" />, {
    route: Route.AppModal_BillNegotiation,
  });
  const submit = () => screen.getByRole('button', { name: 'Submit Feedback' });
  expect(submit()).toBeDisabled();
  await fireEvent.press(screen.getByLabelText('Like it'));
  expect(submit()).toBeEnabled();
  await fireEvent.press(screen.getByLabelText('Dislike it'));
  // Changing back to a bad rating makes the reason necessary again.
  expect(submit()).toBeDisabled();
  await fireEvent.press(screen.getByText('Took too long to complete'));
  expect(submit()).toBeEnabled();
  // The reason has been chosen by now, but it belongs to a bad rating. The event below must
  // therefore contain no reason after the rating has become good.
  await fireEvent.press(screen.getByLabelText('Like it'));
  await fireEvent.press(submit());
  expect(trackEvent).toHaveBeenCalledWith(
    'Bill Negotiation BN Survey Post Invoice Feedback Submitted',
    { emoji: 'smiley', feedbackReason: undefined },
  );
});

test('the bill form asks only what the uploaded bill does not answer, and refuses the same contact twice', async () => {
  documentPicker.pick = async () => [{ uri: 'file:///bill.pdf', name: 'bill.pdf' } as never];
  const { service } = await open();
  // These answers are added after the start because the queries run only when their pages open.
  // The first field may be skipped if there is a photo of the bill, and the third must differ from
  // 'holder'.
  service.answer({
    BillNegotiationInfoQueryWithNodeId: {
      viewer: {},
      subscriptionOrService: {
        __typename: 'Subscription',
        id: 'bill',
        billNegotiationFields: [
          { ...field('plan', 'Name of the plan'), skipIfBillPhotoPresent: true },
          field('holder', 'Name on the account'),
          { ...field('contact', 'Second contact'), cannotMatchFieldName: 'holder' },
        ],
      },
    },
    BillNegotiationPayWhatsFair: {},
  });
  const goOn = async () => fireEvent.press(await screen.findByText('Continue'));
  await fireEvent.press(await screen.findByText('Lower it'));
  await fireEvent.press(await screen.findByText('Choose a PDF'));
  await goOn();
  await fireEvent.changeText(await screen.findByLabelText('Name on the account'), 'Sam');
  // The uploaded PDF counts as a photo of the bill, so the form leaves out the name of the plan.
  expect(screen.queryByLabelText('Name of the plan')).toBeNull();
  // The space in front doesn't make the contact a different one, so the form still refuses it. The
  // message names both fields by their labels.
  await fireEvent.changeText(screen.getByLabelText('Second contact'), ' Sam');
  await goOn();
  await screen.findByText('Second contact cannot be the same as Name on the account');
  await fireEvent.changeText(screen.getByLabelText('Second contact'), 'Ann');
  await goOn();
  await fireEvent.press(await screen.findByText('Choose custom amount'));
  // Uses the slider as a screen reader would, with an action instead of a gesture. One step leads
  // to the 55% that the next page shows.
  await fireEvent(screen.getByLabelText('Share of savings'), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });
  await goOn();
  expect(await screen.findByText(/you’ll be charged 55%/)).toBeTruthy();
});

test('a user who can’t find their provider selects a kind of bill and sees the steps for that kind', async () => {
  // The user has negotiated before and passes no bill, so the flow starts with selecting a
  // provider. The form for signing in belongs to the provider itself here, because there is no
  // subscription.
  const { opened, service } = await renderScreen(BillNegotiationNavigator, {
    route: Route.AppModal_BillNegotiation,
    params: { mode: 'intro' },
    api: {
      BillNegotiationNavigator: { viewer: { hasBillNegotiation: true } },
      BillNegotiationSelectServices: { viewer: {} },
      BillNegotiationFork: {
        service: { __typename: 'Service', id: 'cable', negotiationRequiresBill: true },
        viewer: { appFeatures: { bnCredentials: true } },
      },
      BillNegotiationCredentials: {
        subscriptionOrService: {
          __typename: 'Service',
          id: 'cable',
          credentialFormInputs: [field('login', 'Username')],
        },
      },
      ServiceSearchResultsV2: {
        viewer: {
          allServices: { edges: [{ node: { id: 'cable', _id: '9', name: 'Cable One' } }] },
        },
      },
    },
  });
  const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
  const back = () => fireEvent.press(screen.getByLabelText('Back button'));
  await press(/^Can’t find your service/);
  await press('Electricity');
  await press('Car insurance');
  // Electricity and car insurance are handled in other modals. The list of kinds stays open behind
  // them, so the test can press both in a row.
  await waitFor(() => expect(opened).toHaveLength(2));
  expect(opened.map(({ name }) => name)).toEqual([
    Route.AppModal_Arbor,
    Route.AppModal_TrellisOfferIntro,
  ]);
  await press('Medical bills');
  await screen.findByText('Quickly see if we can lower your medical bills.');
  // Medical bills have a page within this flow, so the way back to the list is the back button.
  await back();
  await press('Other');
  await press('Lower a different bill');

  // Each row holds the kind, the name to type, whether a provider is then picked from the search
  // results, and the text of the next page. A picked provider has an id, so the user can sign in
  // to it. A name that was only typed leads to the upload of the bill.
  for (const [kind, name, isListed, next] of [
    ['Cable / Internet', 'Cable', true, 'Sign in to Cable One'],
    ['Security system', 'Owls & Co', false, 'Choose a PDF'],
  ] as const) {
    await press(/^Can’t find your service/);
    await press(kind);
    await screen.findByText(
      `Enter the name of the ${kind.toLowerCase()} bill you would like us to negotiate.`,
    );
    await fireEvent.changeText(screen.getByLabelText('Name'), name);
    if (isListed) await press('Cable One');
    await press('Continue');
    await screen.findByText(next);
    // Three steps lead back to the page where the provider is selected: from the last page to the
    // name, then to the kinds, then to the providers. The next round starts there.
    await back();
    await back();
    await back();
  }
  // The search is limited to providers of the chosen kind, which the service knows as 'bill'.
  expect(service.requestsOf('ServiceSearchResultsV2')[0]?.variables).toMatchObject({
    query: 'Cable',
    serviceTypes: ['bill'],
  });
});
