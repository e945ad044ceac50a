import type {
  NavigationContainerRef,
  NavigationProp,
  ParamListBase,
} from '@react-navigation/native';
import type { DrawerNavigationProp } from '@react-navigation/drawer';
import type { HostInstance } from 'react-native';
import type { Opener } from './RouteParams';

/**
 * The `navigation` object of a screen. Actions such as `push` also work in a tab or drawer, because
 * they apply to the surrounding stack.
 */
export interface AppNavigation extends Omit<NavigationProp<ParamListBase>, 'navigate'> {
  navigate: Opener;
  push: Opener;
  replace: Opener;
  /**
   * Goes back to the route if it is in the stack. Otherwise, replaces the current screen with it.
   */
  popTo: Opener;
}

interface Ref<T> {
  current: T | null;
}

interface NavigationRefs {
  rootFocusView: Ref<HostInstance>;
  settingsDrawerView: Ref<HostInstance>;
  settingsDrawerButton: Ref<HostInstance>;
  root: Ref<NavigationContainerRef<ParamListBase>>;
  homeDrawer: Ref<DrawerNavigationProp<ParamListBase>>;
  homeOrOnboarding: Ref<AppNavigation>;
  homeStack: Ref<AppNavigation>;
  appModal: Ref<AppNavigation>;
  authenticationModal: Ref<AppNavigation>;
  startup: Ref<AppNavigation>;
  navBarVisible: Ref<unknown>;
  recurringTab: Ref<AppNavigation>;
  netWorthTab: Ref<AppNavigation>;
  isGrowExperimentEnabled: Ref<unknown>;
  creditScoresEnrollTab: Ref<AppNavigation>;
}

export type NavigationRefName = keyof NavigationRefs;
export type NavigationRefValue<Name extends NavigationRefName> = NavigationRefs[Name]['current'];

const empty = () => ({ current: null });

/**
 * The `navigation` objects of long-lived navigators, for code outside of components. An object
 * stays here after its navigator disappears, for example at logout, so it may be outdated.
 */
export const navigationRefs: NavigationRefs = {
  rootFocusView: empty(),
  settingsDrawerView: empty(),
  settingsDrawerButton: empty(),
  root: empty(),
  homeDrawer: empty(),
  homeOrOnboarding: empty(),
  homeStack: empty(),
  appModal: empty(),
  authenticationModal: empty(),
  startup: empty(),
  navBarVisible: empty(),
  recurringTab: empty(),
  netWorthTab: empty(),
  isGrowExperimentEnabled: empty(),
  creditScoresEnrollTab: empty(),
};
