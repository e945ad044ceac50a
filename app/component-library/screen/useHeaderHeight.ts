import { StatusBar } from 'react-native';
import { useStatusBarHeight } from './useStatusBarHeight';

interface Options {
  skipAndroid?: boolean | undefined;
}

/**
 * Returns how many px to add to the height of a background, so that it also fills the area behind
 * the status bar.
 */
export const useHeaderHeight = ({ skipAndroid = true }: Options = {}): number =>
  useStatusBarHeight({ skipAndroid }) + (StatusBar.currentHeight ?? 0);
