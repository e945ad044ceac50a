import { StyleSheet } from 'react-native';
import type { TestInstance } from 'test-renderer';

/** Matches the names of touch handlers. */
const TOUCH =
  /^on(Touch|Responder|StartShould|MoveShould|ShouldBlock|Pointer|Click|(Got|Lost)Pointer)/;

/**
 * Returns whether React Native leaves out a view on the phone and moves its children to the view
 * around it (`ViewShadowNode.cpp`). Views stay if they have a role, for example, or a style that
 * also applies to their children, such as opacity.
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
 * Returns whether new props make Android remove a view's children from the window and add them again. That
 * interrupts scrolling, typing and gestures in them.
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
 * Records which views surround an element on the phone. The returned function checks whether they
 * are still the same.
 */
export function notePlace(find: () => TestInstance): () => boolean {
  const before = getViewsAround(find());
  return () => {
    const now = getViewsAround(find());
    return now.length === before.length && now.every((view, index) => view === before[index]);
  };
}
