import { StyleSheet } from 'react-native';
import type { StyleRecord } from './cssToStyle';

/**
 * Registers a style. React Native for Web renders registered styles with shared classes, and others
 * as inline styles.
 */
export const registerStyle = <Style extends StyleRecord>(style: Style): Style =>
  StyleSheet.create({ style }).style;
