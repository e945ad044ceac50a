import { AuthUtilsProvider } from '~/components/authentication/AuthUtilsProvider';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { AuthenticationModalNavigator } from './AuthenticationModalNavigator';

/**
 * The app while nobody is signed in. Signing in removes this component, and with it everything that
 * the user entered at sign-up.
 */
export const SignedOutApp = ({ navigation }: { navigation: AppNavigation }) => (
  <AuthUtilsProvider navigation={navigation}>
    <AuthenticationModalNavigator />
  </AuthUtilsProvider>
);
