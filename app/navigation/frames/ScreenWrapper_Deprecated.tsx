/*
 * Frames a screen according to its `type` and connects it with tracking, back button handling and
 * closing. `ScreenWrapper_Deprecated` runs the hooks that all types share, provides the screen's
 * context and hands its props to `Frame`, which picks the frame component. Alerts, sheets and full
 * modal pages get their close function from `useClose`, which chooses the navigation helper by
 * route. Drawers close themselves.
 */
import { useMemo, type ReactNode } from 'react';
import {
  CVStatusBar,
  KeyboardAvoidingView,
  OverlayHost,
  ScreenWrapperContext,
  type ColorName,
  type StatusBarConfig,
} from '~/component-library';
import { closeAuthenticationModal } from '~/navigation/helpers/authenticationModal';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import type { Route } from '~/navigation/helpers/Route';
import { useModalEntry } from '~/navigation/helpers/useCloseModal';
import { AlertModalScreen, type AlertContentProps } from './alert/AlertModalScreen';
import { useEscapeKey } from './alert/useEscapeKey';
import { DrawerModalScreen } from './DrawerModalScreen';
import { ErrorBoundary } from './errors/ErrorBoundary';
import { FocusContainer } from './FocusContainer';
import { SheetModalScreen, type SheetFrameProps } from './sheet/SheetModalScreen';
import { isAppModalRoute, isAuthenticationModalRoute } from './tracking/routePredicates';
import { routeToAnalyticsConfig } from './tracking/routeToAnalyticsConfig';
import { useAndroidBackButtonNavigation } from './tracking/useAndroidBackButtonNavigation';
import { useScreenTracking, type ScreenType } from './tracking/useScreenTracking';

interface CommonProps {
  route: Route;
  /** Additional analytics properties of the screen-view event. */
  screenTrackingProps?: Record<string, unknown>;
  /**
   * On a full modal page, this also turns off closing with Escape.
   */
  disableAndroidBackButton?: boolean;
}

/**
 * If `statusBarConfig` is set, `statusBarColor` has no effect.
 */
interface FullProps extends CommonProps {
  type: 'full';
  statusBarConfig?: StatusBarConfig;
  statusBarColor?: ColorName;
  backgroundColor?: ColorName;
  accessible?: boolean;
  children: ReactNode;
}

interface DrawerProps extends CommonProps {
  type: 'drawer';
  children: ReactNode;
}

interface AlertProps extends CommonProps {
  type: 'alert';
  /** The padding inside the alert, in base units of 8 px. */
  p?: number;
  closeButton?: boolean;
  canTapOutsideToClose?: boolean;
  onClosed?: () => void;
  /**
   * A function instead of plain nodes, so that the content can use what the alert passes to it.
   */
  children: (content: AlertContentProps) => ReactNode;
}

interface SheetProps extends CommonProps, SheetFrameProps {
  type: 'sheet';
  onClosed?: () => void;
}

/**
 * The `type` field tells the members apart, so `Frame` can narrow the props to those of one frame.
 */
export type ScreenWrapperProps = FullProps | DrawerProps | AlertProps | SheetProps;

/**
 * Returns a function that closes the modal of `route` and then calls `onClosed`. For a route that
 * is neither an app modal nor an authentication modal, it only calls `onClosed`.
 */
function useClose(route: Route, onClosed: (() => void) | undefined): () => void {
  // Read while rendering, because hooks can't run inside the returned callback. The key is
  // undefined if there is no modal entry.
  const key = useModalEntry()?.key;
  return () => {
    if (isAppModalRoute(route)) void closeAppModal(route, key);
    else if (isAuthenticationModalRoute(route)) void closeAuthenticationModal(route, key);
    // The closing above is not awaited, so `onClosed` may run before its promise settles.
    onClosed?.();
  };
}

// Modal pages need a background color, because the home tabs would show through them.
const getBackground = ({ route, backgroundColor }: FullProps): ColorName | undefined =>
  backgroundColor ?? (isAppModalRoute(route) ? 'qz-color-surface-subtle' : undefined);

/** Closes a modal page when the user presses Escape in a browser. */
function LeaveWithEscape({ route }: { route: Route }) {
  // A component of its own, because a hook can't be called conditionally, but `FullFrame` needs
  // this one on some routes only. Full pages have no `onClosed`, hence the `undefined`.
  useEscapeKey(useClose(route, undefined), { leavesFieldFirst: true });
  return null;
}

/**
 * The error boundary encloses the status bar and keyboard handling too, so an error in any of them
 * shows the error page. Escape is handled for app modal routes, but not for authentication modals.
 */
function FullFrame(props: FullProps) {
  return (
    <ErrorBoundary>
      {isAppModalRoute(props.route) && !props.disableAndroidBackButton && (
        <LeaveWithEscape route={props.route} />
      )}
      <KeyboardAvoidingView flex={1} backgroundColor={getBackground(props)}>
        {props.statusBarConfig ? (
          <CVStatusBar config={props.statusBarConfig} />
        ) : (
          <CVStatusBar color={props.statusBarColor} />
        )}
        <FocusContainer accessible={props.accessible}>{props.children}</FocusContainer>
      </KeyboardAvoidingView>
    </ErrorBoundary>
  );
}

/**
 * Takes `route` and `onClosed` out of the props, because `AlertModalScreen` gets the combined
 * `close` instead. Passing the caller's `onClosed` directly would leave the route open.
 */
function AlertFrame({ route, onClosed, ...props }: AlertProps) {
  const close = useClose(route, onClosed);
  return (
    <>
      <CVStatusBar config="qz-utility-statusBar-default" />
      <AlertModalScreen
        p={props.p}
        closeButton={props.closeButton}
        canTapOutsideToClose={props.canTapOutsideToClose}
        onClosed={close}
      >
        {props.children}
      </AlertModalScreen>
    </>
  );
}

/**
 * The remaining props are passed on as they are. `onClosed` comes after the spread and is the
 * function from `useClose`, so the sheet's route is closed as well as the caller informed.
 */
function SheetFrame({ route, onClosed, ...props }: SheetProps) {
  const close = useClose(route, onClosed);
  return (
    <>
      <CVStatusBar color="transparent" />
      <SheetModalScreen {...props} onClosed={close} />
    </>
  );
}

function Frame(props: ScreenWrapperProps) {
  switch (props.type) {
    case 'full':
      return <FullFrame {...props} />;
    case 'alert':
      return <AlertFrame {...props} />;
    case 'drawer':
      return <DrawerModalScreen>{props.children}</DrawerModalScreen>;
    // Sheets are the remaining type. A type added to the union would also land here until it gets
    // its own case.
    default:
      return <SheetFrame {...props} />;
  }
}

/**
 * Puts a screen into its frame: a full page, a sheet, an alert or a side drawer. Also tracks the
 * screen view and handles Android's back button.
 */
export function ScreenWrapper_Deprecated(props: ScreenWrapperProps) {
  // The back button stays enabled unless the screen disables it explicitly.
  const { route, screenTrackingProps, disableAndroidBackButton = false } = props;
  const screenType: ScreenType = props.type;
  useScreenTracking(route, screenType, screenTrackingProps);
  useAndroidBackButtonNavigation(disableAndroidBackButton);
  // Keeps the same object until the route or type changes. A new object on each render would
  // render all consumers of the context again.
  const context = useMemo(
    () => ({ screenType, route, screenName: routeToAnalyticsConfig(route).name }),
    [screenType, route],
  );
  return (
    <ScreenWrapperContext value={context}>
      {/* Gives each modal its own overlay, so that toasts appear above the modal. */}
      {isAppModalRoute(route) || isAuthenticationModalRoute(route) ? (
        <OverlayHost>
          <Frame {...props} />
        </OverlayHost>
      ) : (
        <Frame {...props} />
      )}
    </ScreenWrapperContext>
  );
}
