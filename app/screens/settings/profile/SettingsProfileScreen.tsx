/*
 * Loads the profile from the network rather than the cache and passes it to the form, together
 * with the navigation actions. The loader appears only until the first result, because replacing
 * the form later would unmount it and lose unsaved input.
 */
import { ScreenLoader } from '~/component-library';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { useQueryOnReturn } from '../useQueryOnReturn';
import { SettingsProfileScreenDocument } from './SettingsProfileScreen.generated';
import { type ProfileActions, SettingsProfileScreenInner } from './SettingsProfileScreenInner';

export function SettingsProfileScreen(actions: ProfileActions) {
  const { data } = useQueryOnReturn({
    query: SettingsProfileScreenDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Keeps the form and the user's input while the data loads again.
  const viewer = useKeptWhile(!data?.viewer, data?.viewer);
  return viewer ? (
    <SettingsProfileScreenInner {...actions} viewer={viewer} />
  ) : (
    <ScreenLoader loading />
  );
}
