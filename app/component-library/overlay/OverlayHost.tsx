import { Fragment, type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { overlayStore } from './overlayStore';

const FILL = { flex: 1 };

/**
 * Draws overlays above its children. One stands at the root; a full-screen modal brings its own,
 * so that a toast shown while it is in front appears over it.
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
