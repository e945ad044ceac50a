import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { ScreenLoader } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { SettingsProfileScreenDocument } from './SettingsProfileScreen.generated';
import { type ProfileActions, SettingsProfileScreenInner } from './SettingsProfileScreenInner';

export function SettingsProfileScreen(actions: ProfileActions) {
  const [{ data }] = useQuery({
    query: SettingsProfileScreenDocument,
    requestPolicy: 'network-only',
    pause: !useIsFocused(),
  });
  // Each return asks again. The form stays meanwhile, with all that was typed into it.
  const [viewer, setViewer] = useState(data?.viewer);
  if (data?.viewer && data.viewer !== viewer) setViewer(data.viewer);
  return viewer ? (
    <SettingsProfileScreenInner {...actions} viewer={viewer} />
  ) : (
    <ScreenLoader loading />
  );
}
