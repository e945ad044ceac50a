import { Fragment, type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { overlayStore } from './overlayStore';

const FILL = { flex: 1 };

/**
 * Shows overlays in front of its children. The app has one host at its root. A full-screen modal
 * has its own host, so that a toast appears in front of the modal.
 */
export function OverlayHost({ children }: { children?: ReactNode }) {
  const [hostId] = useState(overlayStore.createHostId);
  useEffect(() => overlayStore.addHost(hostId), [hostId]);
  const entries = useSyncExternalStore(overlayStore.subscribe, overlayStore.get, overlayStore.get);

  return (
    <View style={FILL}>
      {children}
      {entries.map(
        ({ id, hostId: owner, element }) =>
          owner === hostId && <Fragment key={id}>{element}</Fragment>,
      )}
    </View>
  );
}
