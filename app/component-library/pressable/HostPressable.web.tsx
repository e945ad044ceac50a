import type { KeyboardEvent } from 'react';
import { Pressable, View, type ViewStyle } from 'react-native';
import { adaptAccessibility } from '../accessibility/adaptAccessibility';
import type { HostPressableProps } from './HostPressable';

/** The browser knows no hit slop: a see-through layer under the content catches those presses. */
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

/** The browser build presses only buttons with the space bar, which is how choices are made. */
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

/** A long press may move the page, and lifting the finger would press what lies under it by then. */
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

/** The platform's pressable view. */
export function HostPressable({ hitSlop, accessible, children, ...props }: HostPressableProps) {
  const adapted = adaptAccessibility({ accessibilityRole: 'button' as const, ...props });
  // What is no accessibility element of its own leaves the keyboard to the controls inside it.
  // A disabled control stays known to screen readers: browsers announce it as such.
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
