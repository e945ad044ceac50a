import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInertRef } from '~/component-library';
import { useIsMoreMenuOpen } from '../moreMenu/MoreMenuProvider';

/** Keeps keyboards and screen readers out of a tab while the more menu lies over it. */
export function TabBehindMoreMenu({ children }: { children: ReactNode }) {
  const isCovered = useIsMoreMenuOpen();
  return (
    <View
      ref={useInertRef(isCovered)}
      style={styles.tab}
      aria-hidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
