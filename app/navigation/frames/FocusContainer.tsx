import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { type HostInstance, Platform, StyleSheet, View } from 'react-native';

interface Props {
  accessible?: boolean;
  children: ReactNode;
}

/** Keeps keyboards and screen readers inside the screen in front while others lie beneath it. */
export function FocusContainer({ accessible, children }: Props) {
  const isFocused = useIsFocused();
  // In the browser, what is only hidden from screen readers can still be reached with the Tab key.
  const setInert = useCallback(
    (view: HostInstance | null) => {
      if (Platform.OS === 'web' && view) Object.assign(view, { inert: !isFocused });
    },
    [isFocused],
  );
  return (
    <View
      ref={setInert}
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
