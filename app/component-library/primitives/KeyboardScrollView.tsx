import {
  type Ref,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Keyboard,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  TextInput,
  View,
} from 'react-native';
import { HasKeyboardRoomContext } from './HasKeyboardRoomContext';

export interface KeyboardScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollViewInstance> | undefined;
  /** The room between the focused input and the keyboard, in px. */
  bottomOffset?: number;
  /** Extra room under the content while the keyboard is visible, in px. */
  extraKeyboardSpace?: number;
  enabled?: boolean;
}

/**
 * A scroll view that keeps the focused input above the on-screen keyboard. Browsers do this
 * themselves and never report a keyboard, so this component is an ordinary scroll view there.
 */
export function KeyboardScrollView({
  ref,
  bottomOffset = 16,
  extraKeyboardSpace = 20,
  enabled = true,
  onScroll,
  onContentSizeChange,
  onFocus,
  onBlur,
  children,
  ...props
}: KeyboardScrollViewProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  // Whether the focused input is in this view. If not, the view does not scroll when the keyboard
  // opens.
  const hasFocus = useRef(false);
  const hasRoom = useContext(HasKeyboardRoomContext);
  // Reads the current height, because a sheet may open while the keyboard of the page behind it is
  // still visible.
  const [keyboardHeight, setKeyboardHeight] = useState(() =>
    enabled && Keyboard.isVisible() ? (Keyboard.metrics()?.height ?? 0) : 0,
  );
  useImperativeHandle(ref, () => scrollView.current as ScrollViewInstance);

  const reveal = useCallback(() => {
    const keyboard = enabled && Keyboard.isVisible() ? Keyboard.metrics() : undefined;
    if (!keyboard || !hasFocus.current) return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      const hiddenBy = y + height + bottomOffset - keyboard.screenY;
      if (hiddenBy > 0) scrollView.current?.scrollTo({ y: offset.current + hiddenBy });
    });
  }, [enabled, bottomOffset]);

  useEffect(() => {
    if (!enabled) return undefined;
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
      setKeyboardHeight(endCoordinates.height),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setKeyboardHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
      setKeyboardHeight(0);
    };
  }, [enabled]);

  return (
    <ScrollView
      {...props}
      ref={scrollView}
      onScroll={(event) => {
        offset.current = event.nativeEvent.contentOffset.y;
        onScroll?.(event);
      }}
      onContentSizeChange={(width, height) => {
        // Scrolls to the focused field again, because the content grows when the keyboard opens or
        // the user types another line.
        reveal();
        onContentSizeChange?.(width, height);
      }}
      onFocus={(event) => {
        hasFocus.current = true;
        // Scrolls to the focused field. `onContentSizeChange` does not do this if the keyboard is
        // already open, because the content then keeps its height.
        reveal();
        onFocus?.(event);
      }}
      onBlur={(event) => {
        hasFocus.current = false;
        onBlur?.(event);
      }}
    >
      {/* The components inside need not make room for the keyboard, because this view scrolls
          them above the keyboard. */}
      <HasKeyboardRoomContext value>{children}</HasKeyboardRoomContext>
      {keyboardHeight > 0 && (
        <View style={{ height: (hasRoom ? 0 : keyboardHeight) + extraKeyboardSpace }} />
      )}
    </ScrollView>
  );
}
