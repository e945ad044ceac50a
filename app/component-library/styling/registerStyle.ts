import { StyleSheet } from 'react-native';
import type { StyleRecord } from './cssToStyle';

/** The browser draws registered records through shared classes, others through inline styles. */
export const registerStyle = <Style extends StyleRecord>(style: Style): Style =>
  StyleSheet.create({ style }).style;
