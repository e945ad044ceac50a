import { LinearGradient } from 'expo-linear-gradient';
import {
  FlatList,
  Image,
  KeyboardAvoidingView,
  type ScrollViewProps,
  ScrollView,
} from 'react-native';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { HostView } from './HostView';
import { ImageBackground } from './ImageBackground';
import { KeyboardScrollView } from './KeyboardScrollView';
import { HostText } from '../text/HostText';
import { createStyledMaker } from '../styling/createStyledMaker';
import { useTheme } from '../theme/useTheme';

// Without this inset, the scroll indicator of a full-width list may appear in the middle of the
// screen.
const scrollIndicatorInsets = { right: 1 };
const scrolling = { scrollEventThrottle: 16, scrollIndicatorInsets };

function useScrollViewProps(): Pick<ScrollViewProps, 'indicatorStyle'> {
  return { indicatorStyle: useTheme().colorScheme === 'dark' ? 'white' : 'black' };
}

/**
 * Functions that create themed native components. Their arguments are a fixed style, a function
 * that computes a style from properties and theme, and a configuration.
 */
export const Styled = {
  View: createStyledMaker(HostView),
  AnimatedView: createStyledMaker(Animated.View),
  Image: createStyledMaker(Image),
  ImageBackground: createStyledMaker(ImageBackground),
  LinearGradient: createStyledMaker(LinearGradient),
  FlatList: createStyledMaker(FlatList, { fixed: { scrollIndicatorInsets } }),
  ScrollView: createStyledMaker(ScrollView, {
    fixed: scrolling,
    useThemeProps: useScrollViewProps,
  }),
  KeyboardScrollView: createStyledMaker(KeyboardScrollView, {
    fixed: scrolling,
    useThemeProps: useScrollViewProps,
  }),
  Text: createStyledMaker(HostText),
  SafeAreaView: createStyledMaker(SafeAreaView),
  KeyboardAvoidingView: createStyledMaker(KeyboardAvoidingView),
};
