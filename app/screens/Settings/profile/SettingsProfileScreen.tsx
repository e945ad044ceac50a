/*
 * Loads the profile and hands it to the form, asking the network whenever the screen comes into
 * focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { ScreenLoader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { SettingsProfileScreenDocument } from './SettingsProfileScreen.generated';
import { type ProfileActions, SettingsProfileScreenInner } from './SettingsProfileScreenInner';

export function SettingsProfileScreen(actions: ProfileActions) {
  // The query is paused while the screen is out of focus, and network-only bypasses the cache for
  // the answer.
  const [{ data }] = useQuery({
    query: SettingsProfileScreenDocument,
    requestPolicy: 'network-only',
    pause: !useIsFocused(),
    isEssential: true,
  });
  // Each return asks again. The form stays meanwhile, with all that was typed into it.
  const viewer = useKeptWhile(!data?.viewer, data?.viewer);
  // The loader appears just until a first viewer has arrived; after that, the kept one bridges
  // gaps.
  return viewer ? (
    <SettingsProfileScreenInner {...actions} viewer={viewer} />
  ) : (
    <ScreenLoader loading />
  );
}
