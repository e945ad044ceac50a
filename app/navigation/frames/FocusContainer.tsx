import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInertRef } from '~/component-library';

interface Props {
  accessible?: boolean;
  children: ReactNode;
}

/** Keeps keyboards and screen readers inside the screen in front while others lie beneath it. */
export function FocusContainer({ accessible, children }: Props) {
  const isFocused = useIsFocused();
  return (
    <View
      ref={useInertRef(!isFocused)}
      style={styles.screen}
      accessible={accessible}
      aria-hidden={!isFocused}
      importantForAccessibility={isFocused ? 'auto' : 'no-hide-descendants'}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
