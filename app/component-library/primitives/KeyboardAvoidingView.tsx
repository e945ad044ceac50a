import { useCallback, useEffect, useRef, useState } from 'react';
import { type HostInstance, Keyboard } from 'react-native';
import { Box, type BoxProps } from './Box';

export interface KeyboardAvoidingViewProps extends Omit<BoxProps, 'ref'> {
  /** How it makes room. */
  behavior?: 'padding' | undefined;
  enabled?: boolean | undefined;
}

/**
 * A box that leaves room for the on-screen keyboard. The platform's own knows only its place in its
 * parent, and under a header leaves a footer half behind the keyboard: this one measures where it
 * stands in the window.
 */
export function KeyboardAvoidingView({
  behavior: _padding,
  enabled = true,
  onLayout,
  style,
  ...box
}: KeyboardAvoidingViewProps) {
  const view = useRef<HostInstance>(null);
  /** How much of it the keyboard covers, in px. */
  const [covered, setCovered] = useState(0);

  const makeRoom = useCallback(() => {
    const keyboard = Keyboard.isVisible() ? Keyboard.metrics() : undefined;
    if (!keyboard) {
      setCovered(0);
      return;
    }
    view.current?.measureInWindow((_x, top, _width, height) =>
      setCovered(Math.max(0, top + height - keyboard.screenY)),
    );
  }, []);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', makeRoom),
      Keyboard.addListener('keyboardDidHide', makeRoom),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [makeRoom]);

  return (
    <Box
      {...box}
      ref={view}
      onLayout={(event) => {
        makeRoom();
        onLayout?.(event);
      }}
      style={enabled && covered > 0 ? [style, { paddingBottom: covered }] : style}
    />
  );
}
