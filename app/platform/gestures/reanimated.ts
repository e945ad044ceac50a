/**
 * The parts of Reanimated that Gesture Handler uses. In the browser build, Gesture Handler imports
 * only this file, so that the first bundle does not contain every ready-made animation.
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
