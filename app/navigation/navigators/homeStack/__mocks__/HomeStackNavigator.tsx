import { useNavigationPropSyncedToGlobalRef } from '~/navigation/helpers/useNavigationPropSyncedToGlobalRef';

/** Under the modals, for tests of what lies over it. */
export function HomeStackNavigator({ navigation }: { navigation: never }) {
  useNavigationPropSyncedToGlobalRef('appModal', navigation);
  return null;
}
