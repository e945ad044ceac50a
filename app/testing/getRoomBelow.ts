import { StyleSheet } from 'react-native';
import type { TestInstance } from 'test-renderer';

/**
 * Returns the space in px below the last element of a page: the sum of the lower padding of all
 * views around it.
 */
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
