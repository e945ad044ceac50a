import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';

/** Replaces the home stack in tests of the modals above it. */
export function HomeStackNavigator({ navigation }: { navigation: never }) {
  useNavigationPropSyncedToGlobalRef('appModal', navigation);
  return null;
}
