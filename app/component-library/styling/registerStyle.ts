import { StyleSheet } from 'react-native';
import type { StyleRecord } from './cssToStyle';

/**
 * Registers a style. The browser build renders registered styles with shared classes, and others as
 * inline styles.
 */
export const registerStyle = <Style extends StyleRecord>(style: Style): Style =>
  StyleSheet.create({ style }).style;
