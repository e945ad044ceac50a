import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import type { Route } from '~/navigation/helpers/Route';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { FitsParams, FitsScreen, FrameParams, FrameScreen, PropsOf } from './frameTypes';
import { screenFor } from './screenFor';
import type { ScreenComponent } from './screenTypes';

/** One screen of a stack: what it shows and how the stack presents it. */
export interface ScreenEntry {
  route: Route;
  component: ScreenComponent;
  options?: NativeStackNavigationOptions;
  /** Tells pages of one route apart: another id opens another page, with a state of its own. */
  getId?: (page: { params: object | undefined }) => string | undefined;
}

type WrapperProps<Type> = Extract<ComponentProps<typeof ScreenWrapper_Deprecated>, { type: Type }>;
type Settings<Type> = Omit<WrapperProps<Type>, 'type' | 'route' | 'children'>;

export type FullFrame = Settings<'full'>;

export interface FullScreenFrame<R extends Route> {
  /** The frame's settings, where they differ from the standard page. */
  frame?: FullFrame | ((screen: FrameScreen<R>) => FullFrame);
}

/** The way out of the modal that a screen lies in, as one of the steps or as the whole. */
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

/** For frames whose own signature has checked the route against its screen. */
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

/** A feature's screen in the frame of a whole page. Without `props` it gets route and navigation. */
export const fullScreen = uncheckedFullScreen as PageFrame<ScreenComponent>;

/** The same, as a row of a stack's table. */
export const framed = ((route: Route, settings?: UncheckedFullScreen): ScreenEntry => ({
  route,
  component: uncheckedFullScreen(route, settings),
})) as PageFrame<ScreenEntry>;

type Host = <R extends Route>(route: FitsScreen<R>) => ScreenEntry;

const hosted = (route: Route): ScreenEntry => ({ route, component: screenFor(route) });

/** A screen that draws its own frame under the stack's header. It gets route and navigation. */
export const unframed = hosted as Host;

/** Navigators and screens that draw their own frame and header. */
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

/** Without `props` the content gets all parameters and the close request. */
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

/** A feature's content as a bottom sheet. */
export const sheet = uncheckedSheet as Overlay<SheetFrame, Content<'sheet'>>;

/** A feature's content as a card in the middle of the screen. */
export const alert = uncheckedAlert as Overlay<AlertFrame, Content<'alert'>>;
