/*
 * Tests the cancellation screens through what the user sees and presses. Each test renders a
 * screen with canned answers for its queries, keyed by query name, and then checks the visible
 * text, the navigation callbacks, the opened modals or the links passed to openExternalLink. That
 * function is mocked for the whole file, so no link leaves the test. Subscriptions come from one
 * factory, and tests override just the fields that matter to them.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { Route } from '~/navigation/helpers/Route';
import { useRecurringStore } from '~/state/stores/paydayView/paydayView';
import { renderScreen } from '~/testing/renderScreen';
import { CancelSubscriptionOnboardingContext } from '../CancelSubscriptionOnboardingContext';
import { CancelSubscriptionIntro } from '../intro/CancelSubscriptionIntro';
import { CancelSubscriptionChooseType } from '../search/CancelSubscriptionChooseType';
import { CancelSubscriptionSearch } from '../search/CancelSubscriptionSearch';
import { CancelSubscriptionSuccessScreen } from '../success/CancelSubscriptionSuccessScreen';
import { CancelSubscriptionLetsCancelTogether } from './CancelSubscriptionLetsCancelTogether';
import { CancelSubscriptionSelfOnlineInstructions } from './CancelSubscriptionSelfOnlineInstructions';
import { NotCancellable } from './NotCancellable';

jest.mock('~/navigation/helpers/openExternalLink', () => ({ openExternalLink: jest.fn() }));

/**
 * Waits for the text to appear before pressing it, so a press also serves as the wait for a query
 * or a new screen.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

/**
 * Builds a subscription with its service. The service id is the subscription's plus 100, so 7
 * gives 107 and a mix-up of the two ids makes a test fail. The values in more override fields of
 * the service only. To change the subscription itself, spread the result and override it there.
 */
const subscription = (id: number, custom_name: string, more = {}) => ({
  id: `subscription_${id}`,
  _id: id,
  custom_name,
  isCancellable: true,
  service: {
    id: `service_${id}`,
    _id: id + 100,
    name: `${custom_name} Inc`,
    slug: custom_name.toLowerCase(),
    phone_number: null,
    support_email: 'help@gym.example',
    cancel_url: 'https://gym.example/cancel',
    ...more,
  },
});

test('if only the user can cancel a subscription, the app offers an email, a link and instructions', async () => {
  const toInstructions = jest.fn();
  // Two rows for the card of further subscriptions, one with a yearly cost in cents and one
  // without.
  const edges = [
    { node: { ...subscription(8, 'Films'), yearlyCost: 18_550 } },
    { node: { ...subscription(9, 'News'), yearlyCost: null } },
  ];
  // The list opened collects the modals that the screen opens, so the test can check them without
  // rendering them.
  const { opened } = await renderScreen(
    () => (
      <CancelSubscriptionLetsCancelTogether
        params={{ subscriptionId: 7 }}
        navigateToCancelSubscriptionSelfOnlineInstructions={toInstructions}
      />
    ),
    {
      route: Route.CancelSubscription_LetsCancelTogether,
      api: {
        CancellationTarget: {
          viewer: { name: 'Sam Rivers', subscription: subscription(7, 'Gym') },
        },
        CancelTheseForMe: { viewer: { cancellableSubscriptions: { edges } } },
      },
    },
  );
  await press('Email');
  // The subject and body of a mailto link are percent-encoded, so the link is decoded before it is
  // compared. The s flag of the pattern lets the dots run across the line breaks of the letter.
  const letter = decodeURIComponent(jest.mocked(openExternalLink).mock.lastCall![0]!);
  expect(letter).toMatch(
    /^mailto:help@gym\.example\?.*cancel Gym, effective.*Thanks,\nSam Rivers$/s,
  );
  await press('Login');
  // The web address of the service is opened unchanged, unlike the email link, which is composed.
  expect(openExternalLink).toHaveBeenLastCalledWith('https://gym.example/cancel');
  expect(screen.queryByText('Call')).toBeNull();
  await press('View instructions');
  expect(toInstructions).toHaveBeenCalledWith({ subscriptionId: 7, serviceId: 107 });
  // The yearly cost of News is unknown, so only the row of Films shows the savings.
  expect(screen.getAllByText(/^Save /)).toEqual([screen.getByText('Save $186')]);
  // The missing cost must not keep the row from working. The modal opens only after the current
  // one has closed, hence the wait.
  await press('News');
  await waitFor(() =>
    expect(opened).toMatchObject([
      { name: Route.AppModal_CancelSubscription, params: { subscription: { _id: 9 } } },
    ]),
  );
});

test('searching for a subscription to cancel also finds those that only the user can cancel', async () => {
  const navigateToCancelIntro = jest.fn();
  // Three names that all begin with "Gym" but behave differently: one can be canceled, one cannot,
  // and one is recognized by its slug.
  const nodes = [
    subscription(7, 'Gym'),
    { ...subscription(8, 'Gymnast'), isCancellable: false },
    subscription(9, 'Gym Savings', { slug: 'Carvolin-Savings' }),
  ];
  const { opened } = await renderScreen(
    () => <CancelSubscriptionSearch navigateToCancelIntro={navigateToCancelIntro} />,
    {
      route: Route.CancelSubscription_Search,
      api: {
        CancellableServices: {
          viewer: { subscriptions: { edges: nodes.map((node) => ({ node })) } },
        },
      },
    },
  );
  await screen.findByText('Gym');
  // Before a search, the list leaves out what the app cannot cancel. Typing "gym" then brings
  // Gymnast up.
  expect(screen.queryByText('Gymnast')).toBeNull();
  await fireEvent.changeText(screen.getByPlaceholderText('Search all subscriptions'), 'gym');
  await press('Gymnast');
  // The search text equals the name Gym except for case, so there is no offer to add it. Further
  // down, "Gymn" is only part of a name and the offer appears next to the match.
  expect(screen.queryByText(/^Add “/)).toBeNull();
  expect(navigateToCancelIntro.mock.lastCall?.[0]).toMatchObject({
    subscription: { _id: 8 },
    service: { _id: 108 },
  });
  // The app's own savings account cannot be canceled here, so an alert opens.
  await press('Gym Savings');
  await waitFor(() => expect(opened).toMatchObject([{ name: Route.AppModal_Alert }]));
  // The count is still the one from Gymnast, so the alert took the place of navigation.
  expect(navigateToCancelIntro).toHaveBeenCalledTimes(1);
  await fireEvent.changeText(screen.getByPlaceholderText('Search all subscriptions'), 'Gymn');
  await screen.findByText('Add “Gymn”');
  screen.getByText('Gymnast');
  await fireEvent.changeText(screen.getByPlaceholderText('Search all subscriptions'), 'Piano');
  await press('Add “Piano”');
  // Index 1 is the second modal of this test, since the alert stays in the list at index 0.
  await waitFor(() =>
    expect(opened[1]).toEqual({
      name: Route.AppModal_ManualBillCreate,
      params: { initialValue: 'Piano', promptOnSkip: true },
    }),
  );
});

// Each row holds the screen's parameters, the expected text and, optionally, overrides for the
// service. A displayName replaces the subscription's own name, a subtitle replaces the standard
// text, and the row with the letter method expects next steps instead.
test.each<[object, RegExp, object?]>([
  [{ subscriptionId: 7 }, /^We’re working on your Gym Cancellation\./],
  [
    { subscriptionId: 7 },
    /^Next steps: Keep an eye out for a Cancellation email/,
    { slug: 'planet-fitness', cancel_method: 'letter' },
  ],
  [{ subscriptionId: 7, displayName: 'Fitness' }, /^We’re working on your Fitness Cancellation\./],
  [{ subscriptionId: 7, title: 'All done!', subtitle: 'It is canceled.' }, /^It is canceled\.$/],
])(
  'for the parameters %j, the success screen of a cancellation shows a text that matches %s',
  async (params, text, service = {}) => {
    await renderScreen(() => <CancelSubscriptionSuccessScreen params={params} />, {
      route: Route.CancelSubscription_Success,
      api: {
        CancelSubscriptionSuccess: { viewer: { subscription: subscription(7, 'Gym', service) } },
      },
    });
    await screen.findByText(text);
  },
);

/**
 * Shared by two rows of the table below, so that the cohort is the only difference between the
 * step on the phone and the form.
 */
const onPhone = subscription(7, 'Films', { cancellable: true, slug: 'peacock-tv' });

test.each([
  ['form', 'on', subscription(7, 'Gym', { cancellable: true })],
  ['search for its service', 'on', { ...subscription(7, 'Gym'), service: null }],
  ['phone itself', 'on', onPhone],
  ['form', 'off', onPhone],
] as const)(
  '“Cancel this for me” opens the step "%s" (experiment with cancellations on the phone: %s)',
  async (step, cohort, target) => {
    // All callbacks report to this one mock, so a call to a wrong step shows up as well.
    const go = jest.fn();
    await renderScreen(
      () => (
        <CancelSubscriptionIntro
          params={{
            subscriptionId: 7,
            sanitizedCohorts: { sanitizedDeviceAssistedCancellationsCohort: cohort },
          }}
          navigateToCancelSubscriptionForm={() => go('form')}
          navigateToCancelSubscriptionServiceSearch={({ subscription: chosen }) =>
            go(chosen?._id === 7 && 'search for its service')
          }
          navigateToCancelSubscriptionDeviceAssistedCancellation={() => go('phone itself')}
          navigateToCancelSubscriptionSelfOnlineInstructions={go}
        />
      ),
      {
        route: Route.CancelSubscription_Intro,
        api: { CancellationTarget: { viewer: { subscription: target } } },
      },
    );
    await fireEvent.press(await screen.findByRole('button', { name: 'Cancel this for me' }));
    // Compares the full list of calls, so a second navigation fails the test. The service search
    // reports false instead of its name if it receives a subscription other than 7, which fails
    // here too.
    expect(go.mock.calls).toEqual([[step]]);
  },
);

test('a subscription that we cannot cancel shows how the user can cancel it', async () => {
  // Email and web address are removed so that the phone number is the only contact method left.
  // This leads to the single wide button instead of the row of icons.
  const gym = subscription(7, 'Gym', {
    support_email: null,
    cancel_url: null,
    phone_number: '8005550100',
    cancel_instructions_html: '<p>Call</p>',
  });
  const toInstructions = jest.fn();
  await renderScreen(
    () => (
      <NotCancellable
        subscriptionId={7}
        type="unsupportedSubscriptionOrService"
        navigateToCancelSubscriptionSelfOnlineInstructions={toInstructions}
      />
    ),
    {
      route: Route.CancelSubscription_NotCancellable,
      api: { CancellationTarget: { viewer: { subscription: gym } } },
    },
  );
  await screen.findByText('Sorry, we can’t currently cancel Gym on our end.');
  await press('Cancel by phone');
  expect(openExternalLink).toHaveBeenLastCalledWith('tel:8005550100');
  await press('View instructions');
  // The ids come from the loaded data: 7 from the subscription and 107 from its service.
  expect(toInstructions.mock.calls).toEqual([[{ subscriptionId: 7, serviceId: 107 }]]);

  // This render has no canned answers, because the query is paused when a whole type of service is
  // unsupported. The name in the title comes from the serviceType prop alone.
  await renderScreen(
    () => (
      <NotCancellable
        serviceType="Gym/Fitness"
        type="unsupportedServiceType"
        navigateToCancelSubscriptionSelfOnlineInstructions={jest.fn()}
      />
    ),
    { route: Route.CancelSubscription_NotCancellable },
  );
  await screen.findByText('Sorry, we can’t currently cancel gym/fitness on our end.');
});

test('the cancellation form for an unknown service opens only if we can cancel services of its type', async () => {
  // Both destinations share one mock, so the calls below also prove the order. They are told apart
  // by their parameters.
  const go = jest.fn();
  const formProps = { subscriptionId: 7, customServiceName: 'Knitting Club' };
  await renderScreen(
    () => (
      <CancelSubscriptionChooseType
        formProps={formProps}
        navigateToCancelSubscriptionForm={go}
        navigateToCancelSubscriptionNotCancellable={go}
      />
    ),
    { route: Route.CancelSubscription_ChooseType },
  );
  await press('Other');
  await press('Insurance');
  // "Other" passes the form's parameters on unchanged, while "Insurance" leads to the screen for
  // unsupported types.
  expect(go.mock.calls).toEqual([
    [formProps],
    [{ type: 'unsupportedServiceType', serviceType: 'Insurance' }],
  ]);
});

test('pressing a bill on the success screen opens the negotiation of this bill', async () => {
  // Only the second bill, Cable, has a last transaction. Its 8999 cents appear as $89.99, and
  // Phone covers a bill without an amount.
  const edges = [subscription(8, 'Phone'), subscription(9, 'Cable')].map((node, index) => ({
    node: { ...node, frequency: 12, lastTransaction: index ? { amount: 8999 } : null },
  }));
  const { opened } = await renderScreen(
    () => <CancelSubscriptionSuccessScreen params={{ subscriptionId: 7 }} />,
    {
      route: Route.CancelSubscription_Success,
      api: {
        CancelSubscriptionSuccess: {
          viewer: { subscription: subscription(7, 'Gym'), negotiableSubscriptions: { edges } },
        },
      },
    },
  );
  await screen.findByText('$89.99');
  await press('Cable');
  // Both ids belong to Cable, which shows that the pressed row and not the first one is passed on.
  await waitFor(() =>
    expect(opened).toMatchObject([
      {
        name: Route.AppModal_BillNegotiation,
        params: { subscription: { id: 'subscription_9', service: { id: 'service_9' } } },
      },
    ]),
  );
});

// The order of the steps matters, as turning on the payday view changes a store that outlives each
// render. The cases that must skip the suggestion for other reasons therefore come first, while
// the view is still off.
test('after a cancellation, the app suggests the payday view only once', async () => {
  // Renders the success screen anew with the same guidance cohort each time, so the outcome
  // depends on the arguments and on the state of the store.
  const open = (isOnboarding = false, params = {}, service = {}) =>
    renderScreen(
      () => (
        <CancelSubscriptionOnboardingContext value={isOnboarding}>
          <CancelSubscriptionSuccessScreen params={{ subscriptionId: 7, ...params }} />
        </CancelSubscriptionOnboardingContext>
      ),
      {
        route: Route.CancelSubscription_Success,
        api: {
          CancelSubscriptionSuccess: {
            viewer: {
              subscription: {
                ...subscription(7, 'Gym', service),
                frequency: 1,
                lastTransaction: { amount: 13_900 },
              },
              educationalGuidanceCohort: { slug: 'educational-guidance_payday' },
            },
          },
        },
      },
    );
  // During onboarding, the education screen is skipped, because its button would leave the
  // onboarding.
  await open(true);
  await screen.findByText(/^We’re working on your Gym Cancellation\./);
  // If the success screen has more specific information, such as next steps, the education screen
  // is skipped.
  await open(false, { title: 'All done!', subtitle: 'It is canceled.' });
  await screen.findByText('It is canceled.');
  await open(false, {}, { slug: 'planet-fitness', cancel_method: 'letter' });
  await screen.findByText(/^Next steps: Keep an eye out for a Cancellation email/);
  await open();
  // The charge of 13,900 cents is spread over 12 months: 13,900 / 12 = 1,158.33 cents, shown as
  // $11.58.
  await screen.findByText('Saving $11.58/mo* | ETA 2-7 days');
  screen.getByText('See the impact on available cash');
  await press('Turn on payday view');
  // Reads the store directly, because the setting has an effect beyond this screen.
  await waitFor(() => expect(useRecurringStore.getState().paydayView).toBe(true));
  // The input is the same as in the previous call, but now the standard text appears, so the
  // difference comes from state that the earlier steps left behind.
  await open();
  await screen.findByText(/^We’re working on your Gym Cancellation\./);
});

test('in a provider’s cancellation instructions, only web and phone links open', async () => {
  // The check at the end compares the complete list of calls, so calls from earlier tests have to
  // be dropped first.
  jest.mocked(openExternalLink).mockClear();
  const gym = subscription(7, 'Gym', { cancel_instructions_html: '<p>Ask at the desk</p>' });
  await renderScreen(
    () => <CancelSubscriptionSelfOnlineInstructions params={{ subscriptionId: 7 }} />,
    {
      route: Route.CancelSubscription_SelfOnlineInstructions,
      api: { CancellationTarget: { viewer: { subscription: gym } } },
    },
  );
  await screen.findByText('How to cancel Gym');
  // Takes the document and the link handler from the props of the labeled view, so links can be
  // tried without a tap inside the page.
  const { html, onOpenLink } = screen.getByLabelText('Cancellation instructions').props;
  expect(html).toContain('<p>Ask at the desk</p>');
  const links = ['https://gym.example/desk', 'tel:8005550100'];
  // The first two schemes fail the filter and must leave no trace. The web and phone links must
  // arrive unchanged and in order.
  for (const url of ['javascript:alert(1)', 'intent:pay', ...links]) onOpenLink(url);
  expect(jest.mocked(openExternalLink).mock.calls.flat()).toEqual(links);
});
