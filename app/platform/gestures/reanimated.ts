/**
 * The parts of Reanimated that Gesture Handler uses. In the browser build, Gesture Handler imports
 * this file instead of the whole package. Otherwise, the first bundle would contain every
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
