import { AuthUtilsProvider } from '~/components/authentication/AuthUtilsProvider';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { AuthenticationModalNavigator } from './AuthenticationModalNavigator';

/**
 * The app while nobody is signed in. When the user signs in, it unmounts and forgets what they
 * entered at sign-up.
 */
export const SignedOutApp = ({ navigation }: { navigation: AppNavigation }) => (
  <AuthUtilsProvider navigation={navigation}>
    <AuthenticationModalNavigator />
  </AuthUtilsProvider>
);
