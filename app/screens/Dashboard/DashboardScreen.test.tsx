/*
 * Renders the dashboard for a user with no accounts and checks that its button opens the modal for
 * connecting one.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { renderScreen } from '~/testing/renderScreen';
import { DashboardScreen } from './DashboardScreen';

test('a user without accounts is led to the first one', async () => {
  const accounts = { __typename: 'AccountConnection', edges: [] };
  // `opened` collects the routes the screen opens, so the test can check the target without
  // drawing the modal.
  const { opened } = await renderScreen(DashboardScreen, {
    route: Route.Home_Dashboard,
    api: { DashboardScreenQuery: { viewer: { __typename: 'User', id: 'u1', accounts } } },
  });
  await fireEvent.press(await screen.findByRole('button', { name: 'Link an account' }));
  await waitFor(() => expect(opened[0]?.name).toBe(Route.AppModal_ConnectAccount));
});
