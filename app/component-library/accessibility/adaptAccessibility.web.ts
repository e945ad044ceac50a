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
 * The browser's views drop half of these properties and turn some roles into elements of their
 * own, a button into one that must not contain another. Every primitive passes through here.
 */
export function adaptAccessibility<Props extends object>(props: Props): Props {
  const given = props as AccessibilityProps & { ref?: unknown };
  if (!HANDLED.some((name) => given[name] != null)) return props;

  const { role, description, props: aria } = toAria(given as AccessibilityProps);
  const adapted: Record<string, unknown> = { ...props, ...aria };
  for (const name of HANDLED) delete adapted[name];
  if (role !== 'button') adapted.role = role;
  if (role === 'button' || description !== undefined) {
    adapted.ref = setAriaAttributes(given.ref, {
      role: role === 'button' ? role : undefined,
      description,
    });
  }
  return adapted as Props;
}
