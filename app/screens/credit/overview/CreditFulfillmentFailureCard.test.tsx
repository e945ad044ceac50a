/*
 * Checks what "Try Again" does after a failed load of the credit report. The mocked disenrollment
 * succeeds in both cases, so the focus reported by a fake navigation object alone decides whether
 * the enrollment modal opens.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { CreditFulfillmentFailureCard } from './CreditFulfillmentFailureCard';

const FAILURE = {
  date: '2027-03-01',
  originalMessage: null,
  publicMessage: 'Experian has no report for you yet.',
  warrantsReenrollment: true,
};

test.each([
  ['opens the enrollment', true, [Route.AppModal_CreditScoreEnroll]],
  ['opens nothing if the user has gone to another screen', false, []],
])('if the credit report could not be loaded, "Try Again" %s', async (_, isFocused, routes) => {
  const navigation = { isFocused: () => isFocused } as NavigationProp<ParamListBase>;
  const Screen = () => (
    <NavigationContext value={navigation}>
      <CreditFulfillmentFailureCard failureInfo={FAILURE} />
    </NavigationContext>
  );
  const { opened } = await renderScreen(Screen, {
    route: Route.Home_CreditReport,
    api: { DisenrollVelmorExperianUser: { disenrollVelmorExperianUser: { viewer: null } } },
  });
  const button = () => screen.getByRole('button', { name: 'Try Again' });
  await fireEvent.press(button());
  // The card enables the button again once the whole run has ended. An earlier look at `opened`
  // could find it empty just because the modal had not opened yet.
  await waitFor(() => expect(button()).toBeEnabled());
  expect(opened.map(({ name }) => name)).toEqual(routes);
});
