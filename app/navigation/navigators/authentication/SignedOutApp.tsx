import { AuthUtilsProvider } from '~/components/authentication/AuthUtilsProvider';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { AuthenticationModalNavigator } from './AuthenticationModalNavigator';

/** Lives as long as nobody is signed in: what a sign-up has gathered goes with it. */
export const SignedOutApp = ({ navigation }: { navigation: AppNavigation }) => (
  <AuthUtilsProvider navigation={navigation}>
    <AuthenticationModalNavigator />
  </AuthUtilsProvider>
);
