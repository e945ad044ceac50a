import type { AccessibilityProps } from 'react-native';
import { setAriaAttributes } from './setAriaAttributes';
import { toAria } from './toAria';

const HANDLED = [
  'accessibilityRole',
  'role',
  'accessibilityLabel',
  'accessibilityHint',
  'accessibilityState',
  'accessibilityValue',
  'accessibilityLiveRegion',
  'accessibilityViewIsModal',
  'accessibilityElementsHidden',
  'importantForAccessibility',
] as const;

/**
 * Converts React Native's accessibility properties to ARIA, because React Native for Web ignores
 * about half of them.
 */
export function adaptAccessibility<Props extends object>(props: Props): Props {
  const given = props as AccessibilityProps & { ref?: unknown };
  if (!HANDLED.some((name) => given[name] != null)) return props;

  const { role, description, props: aria } = toAria(given as AccessibilityProps);
  const adapted: Record<string, unknown> = { ...props, ...aria };
  for (const name of HANDLED) delete adapted[name];
  // Sets the role `button` through a ref. If it were a property, React Native for Web would create
  // a `<button>` element, which must not contain another button.
  if (role !== 'button') adapted.role = role;
  if (role === 'button' || description !== undefined) {
    adapted.ref = setAriaAttributes(given.ref, {
      role: role === 'button' ? role : undefined,
      description,
    });
  }
  return adapted as Props;
}
