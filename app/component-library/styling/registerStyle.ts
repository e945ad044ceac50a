import { StyleSheet } from 'react-native';
import type { StyleRecord } from './cssToStyle';

/**
 * Registers a style, so that browsers apply it through CSS classes instead of repeating it inline
 * on each view.
 */
export const registerStyle = <Style extends StyleRecord>(style: Style): Style =>
  StyleSheet.create({ style }).style;
