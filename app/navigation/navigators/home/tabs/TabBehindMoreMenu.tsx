import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInertRef } from '~/component-library';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { useIsMoreMenuOpen } from '../moreMenu/MoreMenuProvider';

/**
 * Keeps keyboards and screen readers out of a tab while the more menu lies over it. A tab whose code
 * doesn't come leaves the others in reach.
 */
export function TabBehindMoreMenu({ children }: { children: ReactNode }) {
  const isCovered = useIsMoreMenuOpen();
  return (
    <View
      ref={useInertRef(isCovered)}
      collapsable={false}
      style={styles.tab}
      aria-hidden={isCovered}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
    >
      <ErrorBoundary>{children}</ErrorBoundary>
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1 } });
