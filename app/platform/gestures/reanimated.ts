/**
 * The parts of Reanimated that Gesture Handler uses. The browser build gives it this file instead
 * of the package. Otherwise, it would import everything, and the first bundle would contain every
 * ready-made animation.
 */
export {
  default,
  isSharedValue,
  NativeEventsManager,
  setGestureState,
  useComposedEventHandler,
  useEvent,
  useHandler,
  useSharedValue,
} from 'react-native-reanimated';
