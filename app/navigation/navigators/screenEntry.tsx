import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { FitsParams, FitsScreen, FrameParams, FrameScreen, PropsOf } from './frameTypes';
import { screenFor } from './screenFor';
import type { ScreenComponent } from './screenTypes';

export interface ScreenEntry {
  route: Route;
  component: ScreenComponent;
  options?: NativeStackNavigationOptions;
  /**
   * Returns a page's id. If a route opens with a different id, it gets a new page with its own
   * state.
   */
  getId?: (page: { params: object | undefined }) => string | undefined;
}

type WrapperProps<Type> = Extract<ComponentProps<typeof ScreenWrapper_Deprecated>, { type: Type }>;
type Settings<Type> = Omit<WrapperProps<Type>, 'type' | 'route' | 'children'>;

export type FullFrame = Settings<'full'>;

export interface FullScreenFrame<R extends Route> {
  /**
   * Settings of the page that contains the screen, such as its background color. Defaults to
   * `STANDARD_FRAME`.
   */
  frame?: FullFrame | ((screen: FrameScreen<R>) => FullFrame);
}

/** Lets a screen close the modal that contains it. */
export interface InModal {
  closeModal: () => Promise<void>;
}

export interface FullScreenWithProps<R extends Route> extends FullScreenFrame<R> {
  props: (screen: FrameScreen<R> & InModal) => PropsOf<R>;
}

type AnyScreen = ScreenWith<object | undefined>;

export interface UncheckedFullScreen {
  frame?: FullFrame | ((screen: AnyScreen) => FullFrame);
  props?: (screen: AnyScreen & InModal) => object;
}

const STANDARD_FRAME: FullFrame = { statusBarColor: 'qz-component-screenNavigation-fill-primary' };

/**
 * Puts a route's screen into the frame of a full page. Use it only in functions whose own types
 * check that the frame and the screen match.
 */
export function uncheckedFullScreen(
  route: Route,
  { frame, props }: UncheckedFullScreen = {},
): ScreenComponent {
  const Content = screenFor(route);
  function FullScreenWrapper(screen: AnyScreen) {
    const closeModal = useCloseModal();
    const settings = typeof frame === 'function' ? frame(screen) : (frame ?? STANDARD_FRAME);
    return (
      <ScreenWrapper_Deprecated type="full" route={route} {...settings}>
        <Content {...(props ? props({ ...screen, closeModal }) : screen)} />
      </ScreenWrapper_Deprecated>
    );
  }
  FullScreenWrapper.displayName = `${route}Wrapper`;
  return FullScreenWrapper;
}

export interface PageFrame<Result> {
  <R extends Route>(route: FitsScreen<R>, settings?: FullScreenFrame<R> & NoProps): Result;
  <R extends Route>(route: R, settings: FullScreenWithProps<R>): Result;
}

export type NoProps = { props?: undefined };

/**
 * Puts a route's screen into the frame of a full page. Without `props`, the screen gets `route` and
 * `navigation`.
 */
export const fullScreen = uncheckedFullScreen as PageFrame<ScreenComponent>;

/** Like `fullScreen`, but returns an entry for a stack's list of screens. */
export const framed = ((route: Route, settings?: UncheckedFullScreen): ScreenEntry => ({
  route,
  component: uncheckedFullScreen(route, settings),
})) as PageFrame<ScreenEntry>;

type Host = <R extends Route>(route: FitsScreen<R>) => ScreenEntry;

const hosted = (route: Route): ScreenEntry => ({ route, component: screenFor(route) });

/**
 * Returns an entry for a screen that renders its own frame below the stack's header. The screen
 * gets `route` and `navigation`.
 */
export const unframed = hosted as Host;

/** Returns an entry for a navigator or screen that renders its own frame and header. */
export const bare = ((route: Route): ScreenEntry => ({
  ...hosted(route),
  options: { headerShown: false },
})) as Host;

type Content<Type extends 'sheet' | 'alert'> = Parameters<WrapperProps<Type>['children']>[0];

interface OverlayFrame<R extends Route, Frame> {
  frame?: Frame | ((params: FrameParams<R>, screen: FrameScreen<R>) => Frame);
}

interface OverlayWithProps<R extends Route, Frame, Given> extends OverlayFrame<R, Frame> {
  props: (params: FrameParams<R>, content: Given, screen: FrameScreen<R>) => PropsOf<R>;
}

/**
 * The type of the functions `sheet` and `alert`. Without the option `props`, the screen gets the
 * parameters of its route, and `onRequestClose`.
 */
interface Overlay<Frame, Given> {
  <R extends Route>(
    route: FitsParams<R, Given>,
    options?: OverlayFrame<R, Frame> & NoProps,
  ): ScreenEntry;
  <R extends Route>(route: R, options: OverlayWithProps<R, Frame, Given>): ScreenEntry;
}

interface UncheckedOverlay<Frame, Given> {
  frame?: Frame | ((params: object, screen: AnyScreen) => Frame);
  props?: (params: object, content: Given, screen: AnyScreen) => object;
}

const settle = <Frame extends object>(
  frame: UncheckedOverlay<Frame, never>['frame'],
  screen: AnyScreen,
): Frame | undefined =>
  typeof frame === 'function' ? frame(screen.route.params ?? {}, screen) : frame;

const spreadBoth = (params: object, content: object) => ({ ...params, ...content });

type SheetFrame = Partial<Settings<'sheet'>>;
type AlertFrame = Partial<Settings<'alert'>>;

function uncheckedSheet(
  route: Route,
  { frame, props = spreadBoth }: UncheckedOverlay<SheetFrame, Content<'sheet'>> = {},
): ScreenEntry {
  const Content = screenFor(route);
  function SheetWrapper(screen: AnyScreen) {
    return (
      <ScreenWrapper_Deprecated
        type="sheet"
        route={route}
        useDeprecatedKeyboardAvoidance
        {...settle(frame, screen)}
      >
        {(content) => <Content {...props(screen.route.params ?? {}, content, screen)} />}
      </ScreenWrapper_Deprecated>
    );
  }
  SheetWrapper.displayName = `${route}Sheet`;
  return { route, component: SheetWrapper };
}

function uncheckedAlert(
  route: Route,
  { frame, props = spreadBoth }: UncheckedOverlay<AlertFrame, Content<'alert'>> = {},
): ScreenEntry {
  const Content = screenFor(route);
  function AlertWrapper(screen: AnyScreen) {
    return (
      <ScreenWrapper_Deprecated type="alert" route={route} {...settle(frame, screen)}>
        {(content) => <Content {...props(screen.route.params ?? {}, content, screen)} />}
      </ScreenWrapper_Deprecated>
    );
  }
  AlertWrapper.displayName = `${route}Alert`;
  return { route, component: AlertWrapper };
}

/** Returns an entry for a screen that opens in a bottom sheet. */
export const sheet = uncheckedSheet as Overlay<SheetFrame, Content<'sheet'>>;

/**
 * Returns an entry for a screen that opens in an alert, which is a box at the center of the window.
 */
export const alert = uncheckedAlert as Overlay<AlertFrame, Content<'alert'>>;
