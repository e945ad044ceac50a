import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInertRef } from '~/component-library';

interface Props {
  /** False while something lies over it. */
  isInFront: boolean;
  accessible?: boolean | undefined;
  children: ReactNode;
}

/** What fills a screen, and keeps keyboards and screen readers out while it is covered. */
export const Reachable = ({ isInFront, accessible, children }: Props) => (
  <View
    ref={useInertRef(!isInFront)}
    collapsable={false}
    style={styles.screen}
    accessible={accessible}
    aria-hidden={!isInFront}
    importantForAccessibility={isInFront ? 'auto' : 'no-hide-descendants'}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
