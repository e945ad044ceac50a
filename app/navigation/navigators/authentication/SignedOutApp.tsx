import { AuthUtilsProvider } from '~/components/authentication/AuthUtilsProvider';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { AuthenticationModalNavigator } from './AuthenticationModalNavigator';

/**
 * The app while nobody is signed in. It unmounts at the sign-in, which also deletes what the user
 * entered during the sign-up.
 */
export const SignedOutApp = ({ navigation }: { navigation: AppNavigation }) => (
  <AuthUtilsProvider navigation={navigation}>
    <AuthenticationModalNavigator />
  </AuthUtilsProvider>
);
