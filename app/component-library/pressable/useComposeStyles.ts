import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Style = StyleProp<ViewStyle>;

/** The pressed style over the component's own: a press always shows. */
export const useComposeStyles = (pressed: Style, own: Style): Style =>
  useMemo(() => (pressed ? [own, pressed] : own), [pressed, own]);
