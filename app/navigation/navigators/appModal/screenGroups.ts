/*
 * Gives each group of overlay screens one shared set of navigator options. The three exported
 * hooks differ only in the entries and options they hand to `useWithOptions`.
 */
import { useMemo } from 'react';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenEntry } from '../screenEntry';
import { alertScreens } from './alertScreens';
import { ChangeTransactionCategoryDrawer } from './ChangeTransactionCategoryDrawer';
import { featureNavigators } from './featureNavigators';
import { ALERT_OVERLAY_MODAL_SCREEN_OPTIONS, SCREEN_OPTIONS } from './overlayOptions';

/**
 * Drops any `options` an entry has in favor of the shared ones. The memo compares by identity, so
 * callers must pass module constants; an array created during render would defeat it.
 */
const useWithOptions = (entries: readonly ScreenEntry[], options: NativeStackNavigationOptions) =>
  useMemo(
    () => entries.map(({ route, component }) => ({ route, component, options })),
    [entries, options],
  );

const DRAWERS = [
  { route: Route.AppModal_ChangeTransactionCategory, component: ChangeTransactionCategoryDrawer },
];

/** No animation, because the drawer has its own. */
const DRAWER_OPTIONS: NativeStackNavigationOptions = {
  presentation: 'transparentModal',
  animation: 'none',
  headerShown: false,
  animationDuration: 0,
};

export const useAlertOverlayModalScreens = () =>
  useWithOptions(alertScreens, ALERT_OVERLAY_MODAL_SCREEN_OPTIONS);

export const useDrawerOverlayModalScreens = () => useWithOptions(DRAWERS, DRAWER_OPTIONS);

export const useNavigatorScreens = () => useWithOptions(featureNavigators, SCREEN_OPTIONS);
