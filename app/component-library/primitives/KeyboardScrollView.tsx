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
  onContentSizeChange,
  onFocus,
  onBlur,
  children,
  ...props
}: KeyboardScrollViewProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const offset = useRef(0);
  // Screens that lie under the one in front hear of its keyboard too, and must stand still.
  const hasFocus = useRef(false);
  const hasRoom = useContext(HasKeyboardRoomContext);
  // A sheet can open while the keyboard of the page beneath it still shows.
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
        // When the keyboard opens, the content gets room to scroll the field clear of it. A field of
        // several lines also grows while the user types, and would end up under the keyboard.
        reveal();
        onContentSizeChange?.(width, height);
      }}
      onFocus={(event) => {
        hasFocus.current = true;
        // The keyboard that is open already isn't reported again for the next field.
        reveal();
        onFocus?.(event);
      }}
      onBlur={(event) => {
        hasFocus.current = false;
        onBlur?.(event);
      }}
    >
      {/* What is scrolled clear of the keyboard needs no room of its own. */}
      <HasKeyboardRoomContext value>{children}</HasKeyboardRoomContext>
      {keyboardHeight > 0 && (
        <View style={{ height: (hasRoom ? 0 : keyboardHeight) + extraKeyboardSpace }} />
      )}
    </ScrollView>
  );
}
