import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInertRef } from '~/component-library';
import { ErrorBoundary } from '~/navigation/frames/errors/ErrorBoundary';
import { useIsMoreMenuOpen } from '../moreMenu/MoreMenuProvider';

/**
 * Keeps keyboard focus and screen readers out of a tab while the more menu covers it. Also catches
 * the tab's errors, so that the other tabs still work.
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
