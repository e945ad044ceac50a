import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Keyboard,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  TextInput,
  View,
} from 'react-native';

export interface KeyboardScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance> | undefined;
  /** Room between the focused input and the keyboard. */
  bottomOffset?: number;
  /** Room under the content while the keyboard shows. */
  extraKeyboardSpace?: number;
  enabled?: boolean;
}

/**
 * A scroll view that keeps the focused input above the on-screen keyboard. Browsers do that by
 * themselves, and never report a keyboard.
 */
export function KeyboardScrollView({
  ref,
  bottomOffset = 16,
  extraKeyboardSpace = 20,
  enabled = true,
  onScroll,
  children,
  ...props
}: KeyboardScrollViewProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  const [keyboardHeight, setKeyboardHeight] = useState(0);
  useImperativeHandle(ref, () => scrollView.current as ScrollViewInstance);

  useEffect(() => {
    if (!enabled) return undefined;
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      setKeyboardHeight(endCoordinates.height);
      TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
        const hiddenBy = y + height + bottomOffset - endCoordinates.screenY;
        if (hiddenBy > 0) scrollView.current?.scrollTo({ y: offset.current + hiddenBy });
      });
    });
    const hidden = Keyboard.addListener('keyboardDidHide', () => setKeyboardHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
      setKeyboardHeight(0);
    };
  }, [enabled, bottomOffset]);

  return (
    <ScrollView
      {...props}
      ref={scrollView}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
    >
      {children}
      {keyboardHeight > 0 && <View style={{ height: keyboardHeight + extraKeyboardSpace }} />}
    </ScrollView>
  );
}
