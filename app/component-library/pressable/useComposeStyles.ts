import { useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Style = StyleProp<ViewStyle>;

/** Puts the pressed style over the component's own, so that a press is always visible. */
export const useComposeStyles = (pressed: Style, own: Style): Style =>
  useMemo(() => (pressed ? [own, pressed] : own), [pressed, own]);
