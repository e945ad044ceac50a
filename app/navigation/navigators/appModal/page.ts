/*
 * Pairs a route with a full-screen component that gets either a standard set of props or the ones
 * its settings compute. The implementation is loosely typed; the overloads of `Page` do the
 * checking for callers, through the cast at the end.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import type { FitsBoth } from '../frameTypes';
import {
  uncheckedFullScreen,
  type FullScreenFrame,
  type FullScreenWithProps,
  type InModal,
  type NoProps,
  type ScreenEntry,
  type UncheckedFullScreen,
} from '../screenEntry';

interface PageProps {
  setNavigationOptions: (options: NativeStackNavigationOptions) => void;
  onRequestClose: () => void;
  popModal: () => void;
}

/**
 * Spreads the parameters first, so they can't replace the fixed props; undefined parameters add
 * nothing. Keep `PageProps` in step, because routes are checked against it.
 */
const standardProps = ({
  route,
  navigation,
  closeModal,
}: ScreenWith<object | undefined> & InModal) => ({
  ...route.params,
  route,
  navigation,
  setNavigationOptions: navigation.setOptions.bind(navigation),
  onRequestClose: closeModal,
  popModal: closeModal,
});

interface Page {
  <R extends Route>(
    route: FitsBoth<R, PageProps>,
    settings?: FullScreenFrame<R> & NoProps,
  ): ScreenEntry;
  <R extends Route>(route: R, settings: FullScreenWithProps<R>): ScreenEntry;
}

/**
 * A modal page. Its screen gets the props that `standardProps` returns, unless `settings` contains
 * other `props`.
 */
export const page = ((route: Route, settings: UncheckedFullScreen = {}): ScreenEntry => ({
  route,
  component: uncheckedFullScreen(route, { props: standardProps, ...settings }),
})) as Page;
