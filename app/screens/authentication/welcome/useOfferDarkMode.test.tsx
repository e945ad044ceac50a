/*
 * Checks that a press switches the color scheme to `system` just for devices in the `on` variant
 * whose scheme is still unset.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Route } from '~/navigation/helpers/Route';
import { useThemeStore } from '~/state/stores/theme/useThemeStore';
import { renderScreen } from '~/testing/renderScreen';
import { useOfferDarkMode } from './useOfferDarkMode';

/**
 * The hook runs during render, and the function it returns is the press handler.
 */
const Welcome = () => <Text onPress={useOfferDarkMode()}>Create account</Text>;

test.each([
  ['on', 'unset', 'system'],
  ['on', 'light-mode', 'light-mode'],
  ['off', 'unset', 'unset'],
] as const)(
  'with the dark mode experiment %s, the color scheme is %s before “Create account” and %s after it',
  async (variant, from, to) => {
    useThemeStore.setState({ colorScheme: from });
    const slug = `dark-mode-device_${variant}`;
    const { service } = await renderScreen(Welcome, {
      route: Route.Authentication_Welcome,
      api: { DeviceCohort: { deviceCohort: { __typename: 'Cohort', slug } } },
    });
    // The press must wait for the cohort, because the handler uses the slug from the latest
    // render.
    await waitFor(() => expect(service.requests).toHaveLength(1));
    // Lets the response reach the component after the request was counted.
    await act(async () => {});
    await fireEvent.press(screen.getByText('Create account'));
    expect(useThemeStore.getState().colorScheme).toBe(to);
  },
);
