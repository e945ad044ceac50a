import { StyleSheet } from 'react-native';
import type { TestInstance } from 'test-renderer';

/**
 * Matches touch handlers, such as `onTouchStart`. On Android, React Native never flattens a view
 * that has one.
 */
const TOUCH =
  /^on(Touch|Responder|StartShould|MoveShould|ShouldBlock|Pointer|Click|(Got|Lost)Pointer)/;

/**
 * Returns whether React Native moves a view's children to the surrounding view on Android. The
 * conditions are those of React Native's `ViewShadowNode.cpp`.
 */
function isFlattened({ style, ...props }: TestInstance['props']): boolean {
  const look = StyleSheet.flatten(style) ?? {};
  const pointerEvents = props.pointerEvents ?? look.pointerEvents ?? 'auto';
  const overflow = look.overflow ?? 'visible';
  return !(
    props.collapsable === false ||
    props.nativeID ||
    props.accessible ||
    props['aria-hidden'] ||
    props.accessibilityElementsHidden ||
    props.accessibilityViewIsModal ||
    (props.importantForAccessibility ?? 'auto') !== 'auto' ||
    props.removeClippedSubviews ||
    (pointerEvents !== 'auto' && pointerEvents !== 'box-none') ||
    (look.opacity ?? 1) !== 1 ||
    (look.transform ?? []).length > 0 ||
    (look.zIndex !== undefined && look.position !== 'static') ||
    look.display === 'none' ||
    overflow !== 'visible' ||
    look.shadowColor ||
    look.elevation ||
    look.filter ||
    Object.keys(props).some((name) => TOUCH.test(name) && props[name])
  );
}

/**
 * Returns whether new props make Android remove and re-add a view's children, which interrupts
 * typing, scrolling and gestures.
 */
export const movesChildren = (before: TestInstance['props'], now: TestInstance['props']): boolean =>
  isFlattened(before) !== isFlattened(now);

/** Lists the views that Android puts around an element, from the innermost one on. */
function getViewsAround({ parent }: TestInstance): TestInstance[] {
  if (!parent) return [];
  const isLeftOut = parent.type === 'View' && isFlattened(parent.props);
  return [...(isLeftOut ? [] : [parent]), ...getViewsAround(parent)];
}

/**
 * Returns a function that checks whether an element still has the same parent views on Android. If
 * they change, Android interrupts typing and gestures in the element.
 */
export function notePlace(find: () => TestInstance): () => boolean {
  const before = getViewsAround(find());
  return () => {
    const now = getViewsAround(find());
    return now.length === before.length && now.every((view, index) => view === before[index]);
  };
}
