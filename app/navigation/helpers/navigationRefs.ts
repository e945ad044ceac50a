import type {
  NavigationContainerRef,
  NavigationProp,
  ParamListBase,
} from '@react-navigation/native';
import type { DrawerNavigationProp } from '@react-navigation/drawer';
import type { HostInstance } from 'react-native';
import type { Opener } from './RouteParams';

/**
 * The navigation object of a screen. It has the actions of a stack, because every screen is in one.
 * Tabs and drawers pass these actions on.
 */
export interface AppNavigation extends Omit<NavigationProp<ParamListBase>, 'navigate'> {
  navigate: Opener;
  push: Opener;
  replace: Opener;
  /** Goes back to the route if it is already in the stack. */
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
 * The `navigation` objects of long-lived navigators, for code outside of components. A screen of
 * each navigator stores the object here. After a logout, the old object stays until the navigator
 * mounts again.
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
