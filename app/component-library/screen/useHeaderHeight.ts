import { StatusBar } from 'react-native';
import { useStatusBarHeight } from './useStatusBarHeight';

interface Options {
  skipAndroid?: boolean | undefined;
}

/** Returns the height in px to add to a background that extends behind the status bar. */
export const useHeaderHeight = ({ skipAndroid = true }: Options = {}): number =>
  useStatusBarHeight({ skipAndroid }) + (StatusBar.currentHeight ?? 0);
