import { StatusBar } from 'react-native';
import { useStatusBarHeight } from './useStatusBarHeight';

interface Options {
  skipAndroid?: boolean | undefined;
}

/** What the system takes at the top of the window, in px. */
export const useHeaderHeight = ({ skipAndroid = true }: Options = {}): number =>
  useStatusBarHeight({ skipAndroid }) + (StatusBar.currentHeight ?? 0);
