import { StatusBar } from 'react-native';
import { useStatusBarHeight } from './useStatusBarHeight';

interface Options {
  skipAndroid?: boolean | undefined;
}

/**
 * Returns the height of Android's status bar in px, which is 0 in a browser. With
 * `skipAndroid: false`, the top inset of the window is added.
 */
export const useHeaderHeight = ({ skipAndroid = true }: Options = {}): number =>
  useStatusBarHeight({ skipAndroid }) + (StatusBar.currentHeight ?? 0);
