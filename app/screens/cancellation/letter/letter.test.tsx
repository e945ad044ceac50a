import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { CancelSubscriptionLetterUserResponseNo as No } from './CancelSubscriptionLetterUserResponseNo';
import { CancelSubscriptionLetterUserResponseYes as Yes } from './CancelSubscriptionLetterUserResponseYes';

const INSETS = { top: 37, right: 0, bottom: 23, left: 0 };

test.each([
  [Route.CancelSubscription_LetterUserResponseNo, <No key="no" />],
  [Route.CancelSubscription_LetterUserResponseYes, <Yes key="yes" subscription={null} />],
])('%s keeps clear of the bottom edge only, as it has a header', async (route, answer) => {
  await renderScreen(() => <SafeAreaInsetsContext value={INSETS}>{answer}</SafeAreaInsetsContext>, {
    route,
  });
  const around: unknown[] = [];
  for (let view = screen.getByRole('button', { name: 'Done' }).parent; view; view = view.parent)
    around.push(StyleSheet.flatten(view.props.style));
  expect(around).toContainEqual(expect.objectContaining({ paddingBottom: INSETS.bottom }));
  expect(around).not.toContainEqual(expect.objectContaining({ paddingTop: INSETS.top }));
});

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
])('the answers about %s name it where it has a name', async (serviceName, ...texts) => {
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
  for (const text of texts) screen.getByText(text);
});
