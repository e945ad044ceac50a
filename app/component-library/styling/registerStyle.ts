import { StyleSheet } from 'react-native';
import type { StyleRecord } from './cssToStyle';

/**
 * Registers a style. In browsers, all views with a registered style share its CSS classes, but
 * other styles are repeated inline.
 */
export const registerStyle = <Style extends StyleRecord>(style: Style): Style =>
  StyleSheet.create({ style }).style;
