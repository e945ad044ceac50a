import { StatusBar } from 'react-native';
import { useStatusBarHeight } from './useStatusBarHeight';

interface Options {
  skipAndroid?: boolean | undefined;
}

/**
 * Returns the height of Android's status bar in px, or 0 in a browser. `skipAndroid: false` adds
 * the top inset of the window.
 */
export const useHeaderHeight = ({ skipAndroid = true }: Options = {}): number =>
  useStatusBarHeight({ skipAndroid }) + (StatusBar.currentHeight ?? 0);
