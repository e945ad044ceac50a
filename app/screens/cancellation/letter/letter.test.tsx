/*
 * Checks what the user sees and what is saved after answering the question about a cancellation by
 * letter. Two of the tests render the Yes and No screens directly, one for their padding and one
 * for their texts. The last starts from openLetterCancellationPopup instead, answers its alert,
 * and reads the list of opened routes and the requests that were sent. It asks twice, first while
 * the service fails and then while it works.
 */
import { screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { openLetterCancellationPopup } from '~/navigation/helpers/cancellation/openLetterCancellationPopup';
import { Route } from '~/navigation/helpers/Route';
import { answerAlert } from '~/testing/answerAlert';
import { renderScreen } from '~/testing/renderScreen';
import { CancelSubscriptionLetterUserResponseNo as No } from './CancelSubscriptionLetterUserResponseNo';
import { CancelSubscriptionLetterUserResponseYes as Yes } from './CancelSubscriptionLetterUserResponseYes';

/**
 * Top and bottom differ, so a padding of one size can't be mistaken for the other.
 */
const INSETS = { top: 37, right: 0, bottom: 23, left: 0 };

test.each([
  [Route.CancelSubscription_LetterUserResponseNo, <No key="no" />],
  [Route.CancelSubscription_LetterUserResponseYes, <Yes key="yes" subscription={null} />],
])(
  'the screen %s leaves room for the safe area at the bottom, but not at the top',
  async (route, answer) => {
    // The provider right around the answer is the nearest one, so its insets win over any that the
    // test renderer supplies.
    await renderScreen(
      () => <SafeAreaInsetsContext value={INSETS}>{answer}</SafeAreaInsetsContext>,
      {
        route,
      },
    );
    const around: unknown[] = [];
    // Climbs from the button to the root, because the padding may sit on any view around it.
    // Flattening turns nested style arrays into one object that can be compared.
    for (let view = screen.getByRole('button', { name: 'Done' }).parent; view; view = view.parent)
      around.push(StyleSheet.flatten(view.props.style));
    expect(around).toContainEqual(expect.objectContaining({ paddingBottom: INSETS.bottom }));
    expect(around).not.toContainEqual(expect.objectContaining({ paddingTop: INSETS.top }));
  },
);

test.each<[string | undefined, ...string[]]>([
  [
    'Gym',
    'Goodbye Gym!',
    'Your Gym subscription is now inactive. This will save you $360.00 per year!',
    'We’ll call Gym to confirm the cancellation',
  ],
  [
    undefined,
    'Goodbye!',
    'Your subscription is now inactive. This will save you money!',
    'We’ll try to call your subscription service to confirm the cancellation',
  ],
])(
  'after a cancellation by letter, the screens mention the service only if its name is known (case %#)',
  async (serviceName, ...texts) => {
    // An amount of 3000 cents charged 12 times a year makes 36000 cents, the $360.00 of the first
    // case. Without a name the subscription is null too, which leads to the text without a sum.
    const subscription = serviceName ? { frequency: 12, lastTransaction: { amount: 3000 } } : null;
    await renderScreen(
      () => (
        <>
          <Yes serviceName={serviceName} subscription={subscription as never} />
          <No serviceName={serviceName} />
        </>
      ),
      { route: Route.CancelSubscription_LetterUserResponseYes },
    );
    // getByText throws if a text is absent or appears more than once, so each text must occur
    // exactly once across both screens.
    for (const text of texts) screen.getByText(text);
  },
);

test.each([
  ['Yes', 'UserConfirmedCancelled', Route.CancelSubscription_LetterUserResponseYes],
  ['No', 'UserConfirmedNotCancelled', Route.CancelSubscription_LetterUserResponseNo],
])(
  'after a cancellation by letter, the user’s answer "%s" is saved before the next screen opens',
  async (text, name, page) => {
    // The two names differ to show that the user's own name wins, both in the question and in the
    // serviceName of the next screen.
    const subscription = { id: 'gym', custom_name: 'My gym', service: { name: 'Gym Inc' } };
    const { opened, service } = await renderScreen(() => null, {
      route: Route.Home_Recurring,
      api: {
        SubscriptionCancellationLetterDeepLink: { viewer: { subscription } },
        [name]: new Error('Not now'),
      },
    });
    const ask = () =>
      openLetterCancellationPopup({ globalSubscriptionId: 'gym', source: 'Notification Feed' });
    await ask();
    const { title } = await answerAlert(opened, text);
    expect(title).toMatch(/^Did My gym email you/);
    // The failed save puts an alert at index 1, where the answer screen would otherwise be. The
    // second round adds the question at index 2 and the screen at index 3.
    await waitFor(() => expect(opened).toHaveLength(2));
    expect(opened[1]).toMatchObject({ name: Route.AppModal_Alert, params: { message: 'Not now' } });
    service.answer({ [name]: {} });
    await ask();
    await answerAlert(opened, text);
    await waitFor(() =>
      expect(opened[3]).toMatchObject({ name: page, params: { serviceName: 'My gym' } }),
    );
    expect(service.requestsOf(name).map(({ variables }) => variables.input)).toMatchObject(
      Array(2).fill({ subscriptionId: 'gym' }),
    );
  },
);
