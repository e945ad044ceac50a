import { StyleSheet } from 'react-native';
import type { TestInstance } from 'test-renderer';

/** How far what surrounds the last element of a page keeps it from the page's lower edge, in px. */
export function getRoomBelow({ parent }: TestInstance): number {
  if (!parent) return 0;
  const { style, contentContainerStyle } = parent.props;
  const {
    padding = 0,
    paddingVertical = padding,
    paddingBottom = paddingVertical,
  } = StyleSheet.flatten([style, contentContainerStyle]);
  return paddingBottom + getRoomBelow(parent);
}
