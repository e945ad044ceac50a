import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInertRef } from '~/component-library';

interface Props {
  /** False while something covers the content. */
  isInFront: boolean;
  accessible?: boolean | undefined;
  children: ReactNode;
}

/** Hides its children from the keyboard and from screen readers while something covers them. */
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
