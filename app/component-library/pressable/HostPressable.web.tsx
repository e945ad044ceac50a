import type { KeyboardEvent } from 'react';
import { Pressable, View, type ViewStyle } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import type { HostPressableProps } from './HostPressable';

/**
 * Returns the style of a transparent layer that catches presses around the content, because
 * browsers do not support `hitSlop`.
 */
function toSlopStyle(hitSlop: HostPressableProps['hitSlop']): ViewStyle {
  const slop =
    typeof hitSlop === 'number'
      ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
      : hitSlop;
  return {
    position: 'absolute',
    top: -(slop?.top ?? 0),
    right: -(slop?.right ?? 0),
    bottom: -(slop?.bottom ?? 0),
    left: -(slop?.left ?? 0),
  };
}

const SPACE_ROLES = new Set<string | undefined>(['checkbox', 'radio', 'switch']);

/**
 * Lets the space bar press checkboxes, radio buttons and switches. React Native for Web supports it
 * only for buttons.
 */
function withSpaceBar({ accessibilityRole, disabled, onPress }: HostPressableProps): object {
  if (!SPACE_ROLES.has(accessibilityRole) || disabled) return {};
  return {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ' || event.target !== event.currentTarget) return;
      event.preventDefault();
      if (!event.repeat) onPress?.(event as never);
    },
  };
}

const NEXT = { capture: true, once: true };

/**
 * Ignores the click that follows when the finger is lifted after a long press. The long press may
 * have moved the page, so the click would hit something else.
 */
function ignoreClickOfThisFinger(): void {
  const ignore = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener('click', ignore, NEXT);
  window.addEventListener(
    'pointerdown',
    () => window.removeEventListener('click', ignore, true),
    NEXT,
  );
}

function withLongPress({
  onLongPress,
}: HostPressableProps): Pick<HostPressableProps, 'onLongPress'> {
  if (!onLongPress) return {};
  return {
    onLongPress: (event) => {
      ignoreClickOfThisFinger();
      onLongPress(event);
    },
  };
}

/** React Native's pressable view, extended for browsers, for example with `hitSlop`. */
export function HostPressable({ hitSlop, accessible, children, ...props }: HostPressableProps) {
  const adapted = adaptAccessibility({ accessibilityRole: 'button' as const, ...props });
  // Keyboard users do not need a pressable with `accessible={false}`, so the Tab key skips it.
  // React Native for Web already makes the Tab key skip disabled pressables.
  const tabStop = accessible === false && !props.disabled ? { tabIndex: -1 as const } : undefined;
  return (
    <Pressable {...withSpaceBar(props)} {...adapted} {...withLongPress(props)} {...tabStop}>
      {hitSlop == null
        ? children
        : (state) => (
            <>
              <View style={toSlopStyle(hitSlop)} />
              {typeof children === 'function' ? children(state) : children}
            </>
          )}
    </Pressable>
  );
}
