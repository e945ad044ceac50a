import { screen, waitFor } from '@testing-library/react-native';
import { Route } from '~/navigation/helpers/Route';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { HomeOrOnboardingNavigator } from './HomeOrOnboardingNavigator';

jest.mock('./tabs/HomeNavigator', () => {
  const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
  return { HomeNavigator: () => <Text>the tabs</Text> };
});

test('the tabs stay when nothing that the home asks is answered, and links may open', async () => {
  const failed = new Error('down');
  const { service } = await renderScreen(HomeOrOnboardingNavigator, {
    route: Route.HomeDrawer_Main,
    api: {
      CompleteSetupValueProp: failed,
      EnterOnboardingIfNeeded: failed,
      ResumeOnboardingExperiment: failed,
    },
  });
  await waitFor(() =>
    expect(getStore().getState().session.hasDeterminedIfOnboardingNeeded).toBe(true),
  );
  expect(service.requestsOf('CompleteSetupValueProp')).not.toEqual([]);
  expect(screen.getByText('the tabs')).toBeTruthy();
});
