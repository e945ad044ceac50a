import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { type HostInstance, Keyboard } from 'react-native';
import { Box, type BoxProps } from './Box';
import { HasKeyboardRoomContext } from './HasKeyboardRoomContext';

export interface KeyboardAvoidingViewProps extends Omit<BoxProps, 'ref'> {
  /**
   * Accepted because React Native's own view has this property. It has no effect, because this view
   * always adds padding.
   */
  behavior?: 'padding' | undefined;
  enabled?: boolean | undefined;
}

/**
 * A box that makes room for the on-screen keyboard. React Native's own view makes too little room
 * below a header, so this view measures its position in the window.
 */
export function KeyboardAvoidingView({
  behavior: _padding,
  enabled = true,
  onLayout,
  style,
  ...box
}: KeyboardAvoidingViewProps) {
  const view = useRef<HostInstance>(null);
  const navigation = useContext(NavigationContext);
  const hasRoom = useContext(HasKeyboardRoomContext);
  const isAvoiding = enabled && !hasRoom;
  /** The height that the keyboard covers, in px. */
  const [covered, setCovered] = useState(0);

  const makeRoom = useCallback(() => {
    // Ignores the keyboard while a sheet covers this page. Otherwise, the page would move behind
    // the sheet.
    const isInFront = navigation?.isFocused() ?? true;
    const keyboard = isAvoiding && isInFront ? Keyboard.metrics() : undefined;
    if (!keyboard) {
      setCovered(0);
      return;
    }
    view.current?.measureInWindow((_x, top, _width, height) =>
      setCovered(Math.max(0, top + height - keyboard.screenY)),
    );
  }, [isAvoiding, navigation]);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', makeRoom),
      Keyboard.addListener('keyboardDidHide', makeRoom),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, [makeRoom]);

  return (
    <HasKeyboardRoomContext value={hasRoom || enabled}>
      <Box
        {...box}
        ref={view}
        onLayout={(event) => {
          makeRoom();
          onLayout?.(event);
        }}
        style={covered > 0 ? [style, { paddingBottom: covered }] : style}
      />
    </HasKeyboardRoomContext>
  );
}
