import {
  type ReactNode,
  useContext,
  useEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { KeyboardAvoidingView } from '../primitives/KeyboardAvoidingView';
import { toastStack } from './toastStack';
import { useTabStop } from './useTabStop';
import { useToastMotion } from './useToastMotion';

/** All durations are in ms. */
export interface InternalToastConfig {
  autoDismissAfter?: number | undefined;
  enteringDuration?: number | undefined;
  exitingDuration?: number | undefined;
  /**
   * The minimum distance from the bottom of the window, in px. Even if it is 0, the toast does not
   * cover a footer or the tab bar.
   */
  offsetBottom?: number | undefined;
  content: (toast: { dismiss: () => void }) => ReactNode;
}

interface Props {
  id: number;
  visible: boolean;
  config: InternalToastConfig;
  /**
   * Returns whether the toast was already visible. If so, it does not slide in again when it moves
   * to another `OverlayHost`.
   */
  getHasEntered: () => boolean;
  onEntered: () => void;
  dismiss: () => void;
  onExitAnimationCompleted: () => void;
}

const AUTO_DISMISS_AFTER = 3500;
const ENTERING_DURATION = 450;
export const EXITING_DURATION = 250;

/** Shows a toast until the user swipes it away or its time is over. */
export function InternalToast(props: Props) {
  const { id, visible, config, getHasEntered, onEntered } = props;
  const { dismiss, onExitAnimationCompleted } = props;
  const {
    autoDismissAfter = AUTO_DISMISS_AFTER,
    enteringDuration = ENTERING_DURATION,
    exitingDuration = EXITING_DURATION,
  } = config;
  const insets = useContext(SafeAreaInsetsContext);
  const [currentlyInteracting, setInteracting] = useState(false);

  // Keeps the last position for the exit animation, because the toast has already left the stack by
  // then.
  const lastBottom = useRef(config.offsetBottom ?? 0);
  const bottom = useSyncExternalStore(
    toastStack.subscribe,
    () => toastStack.getBottom(id) ?? lastBottom.current,
  );
  useEffect(() => {
    lastBottom.current = bottom;
  }, [bottom]);

  const { pan, style, cardHeight } = useToastMotion({
    isVisible: visible,
    getHasEntered,
    enteringDuration,
    exitingDuration,
    bottom,
    dismiss,
    setInteracting,
    onExitAnimationCompleted,
  });

  const tabStop = useTabStop(visible);

  useEffect(onEntered, [onEntered]);

  useEffect(() => {
    if (!visible || currentlyInteracting) return undefined;
    const timer = setTimeout(dismiss, autoDismissAfter);
    return () => clearTimeout(timer);
  }, [visible, currentlyInteracting, autoDismissAfter, dismiss]);

  return (
    <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.window}>
      <GestureDetector gesture={pan}>
        <Animated.View
          ref={tabStop}
          testID="toast"
          pointerEvents={visible ? 'auto' : 'none'}
          style={[styles.toast, { marginBottom: MARGIN + (insets?.bottom ?? 0) }, style]}
          onLayout={({ nativeEvent: { layout } }) => {
            cardHeight.set(layout.height + MARGIN + (insets?.bottom ?? 0));
            toastStack.setHeight(id, layout.height);
          }}
          // The toast stays while one of its buttons has the focus, because keyboard users need
          // time to press it.
          onFocus={() => setInteracting(true)}
          onBlur={() => setInteracting(false)}
        >
          {config.content({ dismiss })}
        </Animated.View>
      </GestureDetector>
    </KeyboardAvoidingView>
  );
}

const MARGIN = 16;

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  toast: { marginHorizontal: MARGIN },
});
