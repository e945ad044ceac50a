/*
 * Assembles the root stack of the signed-in app, with the home stack at the bottom and the modals
 * as further routes on top. The screen lists come from other modules, and the component gives each
 * group its layout. The layouts wrap a modal in `ModalContext`, which tells its content which
 * route it belongs to, and in a `FlowScope` with the route's key. Overlays also name the route
 * below them as the scope that they are part of, whereas pages don't.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement, useEffect } from 'react';
import { useIdentifyUser } from '~/analytics/useIdentifyUser';
import { FocusContainer } from '~/navigation/frames/FocusContainer';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { ModalContext } from '~/navigation/helpers/useCloseModal';
import { FlowScope } from '~/state/atoms/FlowScope';
import { fetchCreditScoreNavigationState } from '~/state/credit/fetchCreditScoreNavigationState';
import { syncCreditScoreApi } from '~/state/credit/syncCreditScoreApi';
import { useColorSchemeSetting } from '~/state/stores/theme/useColorSchemeSetting';
import { createStackNavigator, screenLayout } from '../createStackNavigator';
import { HomeStackNavigator } from '../homeStack/HomeStackNavigator';
import { useHeaderStyles } from '../useHeaderStyles';
import { useFullModalScreens } from './fullModalScreens';
import { SCREEN_OPTIONS, SHEET_OVERLAY_MODAL_SCREEN_OPTIONS } from './overlayOptions';
import {
  useAlertOverlayModalScreens,
  useDrawerOverlayModalScreens,
  useNavigatorScreens,
} from './screenGroups';
import { sheetScreens } from './sheetScreens';
import { useHouseholdWatch } from './useHouseholdWatch';

/**
 * Loads the user's credit status in advance, so that "Credit Score" in the menu opens without a
 * delay.
 */
function useCreditWarmUp(): void {
  const appearance = useColorSchemeSetting();
  // Runs on mount and again when the appearance setting changes. The sync is called before the
  // fetch, and the fetch isn't awaited, so nothing on the screen waits for it.
  useEffect(() => {
    syncCreditScoreApi();
    void fetchCreditScoreNavigationState({ isCacheWarming: true });
  }, [appearance]);
}

const { Navigator, Screen } = createStackNavigator();

interface Layout extends Pick<ScreenProps, 'route' | 'navigation'> {
  options: NativeStackNavigationOptions;
  children: ReactElement;
}

/**
 * The scope's id is the route's key, not its name, because the same modal can be open twice and
 * each one needs its own scope.
 */
const asModal = ({ route, options, children }: Layout, partOf?: string) =>
  screenLayout({
    options,
    children: (
      <ModalContext value={route}>
        <FlowScope id={route.key} partOf={partOf}>
          {children}
        </FlowScope>
      </ModalContext>
    ),
  });

const asPage = (page: Layout) => asModal(page);

const asOverlay = (overlay: Layout) => {
  // With the routes [main, page, sheet], the sheet is at index 2, so `partOf` is the key of the
  // page. If the overlay's route is no longer in the state, `findIndex` returns -1, the lookup at
  // -2 gives undefined, and the overlay is part of nothing.
  const { routes } = overlay.navigation.getState();
  return asModal(
    overlay,
    routes[routes.findIndex(({ key }) => key === overlay.route.key) - 1]?.key,
  );
};

/** The signed-in app: the home stack, and above it every modal. */
export function AppModalNavigator() {
  useIdentifyUser();
  useCreditWarmUp();
  useHouseholdWatch();
  const { headerTitleDefault } = useHeaderStyles();
  const overlays = [...useAlertOverlayModalScreens(), ...useDrawerOverlayModalScreens()];
  const pages = [...useFullModalScreens(), ...useNavigatorScreens()];

  // There is no `initialRouteName`, so React Navigation starts on the first screen declared, and
  // `AppModal_Main` has to stay first. `transparentModal` keeps the screen below visible behind an
  // overlay.
  return (
    <Navigator
      screenOptions={{
        headerTitleAlign: 'center',
        headerTitleStyle: headerTitleDefault,
        presentation: 'transparentModal',
      }}
    >
      <Screen
        name={Route.AppModal_Main}
        component={HomeStackNavigator}
        options={SCREEN_OPTIONS}
        layout={({ children }) => <FocusContainer>{children}</FocusContainer>}
      />
      {sheetScreens.map(({ route, component }) => (
        <Screen
          key={route}
          name={route}
          component={component}
          options={SHEET_OVERLAY_MODAL_SCREEN_OPTIONS}
          layout={asOverlay}
        />
      ))}
      {overlays.map(({ route, component, options }) => (
        <Screen
          key={route}
          name={route}
          component={component}
          options={options}
          layout={asOverlay}
        />
      ))}
      {pages.map(({ route, component, options }) => (
        <Screen key={route} name={route} component={component} options={options} layout={asPage} />
      ))}
    </Navigator>
  );
}
