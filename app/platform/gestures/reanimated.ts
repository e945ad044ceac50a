/**
 * What Gesture Handler takes from Reanimated. The browser build hands it this instead of the package:
 * it asks for everything at once, and every ready-made animation would be in the first bundle.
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
