import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import type { Route } from '~/navigation/helpers/Route';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { screenFor } from './screenFor';
import type { ScreenComponent, ScreenProps } from './screenTypes';

/** One screen of a stack: what it shows and how the stack presents it. */
export interface ScreenEntry {
  route: Route;
  component: ScreenComponent;
  options?: NativeStackNavigationOptions;
  /** Tells pages of one route apart: another id opens another page, with a state of its own. */
  getId?: (page: { params: object | undefined }) => string | undefined;
}

// oxlint-disable-next-line typescript/no-explicit-any
type AnyScreen = ScreenProps<any>;

type FullFrame = Omit<
  Extract<ComponentProps<typeof ScreenWrapper_Deprecated>, { type: 'full' }>,
  'type' | 'route' | 'children'
>;

interface FullScreen {
  /** The frame's settings, where they differ from the standard page. */
  frame?: FullFrame | ((screen: AnyScreen) => FullFrame);
  /** What the feature's screen gets; the route and the navigation object when absent. */
  props?: (screen: AnyScreen) => object;
}

const STANDARD_FRAME: FullFrame = { statusBarColor: 'qz-component-screenNavigation-fill-primary' };

/** A feature's screen in the frame of a whole page. */
export function fullScreen(route: Route, { frame, props }: FullScreen = {}): ScreenComponent {
  const Content = screenFor(route);
  function FullScreenWrapper(screen: AnyScreen) {
    const settings = typeof frame === 'function' ? frame(screen) : (frame ?? STANDARD_FRAME);
    return (
      <ScreenWrapper_Deprecated type="full" route={route} {...settings}>
        <Content {...(props ? props(screen) : screen)} />
      </ScreenWrapper_Deprecated>
    );
  }
  FullScreenWrapper.displayName = `${route}Wrapper`;
  return FullScreenWrapper;
}

type SheetProps = Extract<ComponentProps<typeof ScreenWrapper_Deprecated>, { type: 'sheet' }>;
type AlertProps = Extract<ComponentProps<typeof ScreenWrapper_Deprecated>, { type: 'alert' }>;

type SheetContent = Parameters<SheetProps['children']>[0];
type AlertContent = Parameters<AlertProps['children']>[0];

type SheetFrame = Partial<Omit<SheetProps, 'type' | 'route' | 'children'>>;
type AlertFrame = Partial<Omit<AlertProps, 'type' | 'route' | 'children'>>;

// Openers and screens agree on the parameters; the table between them only passes them on.
// oxlint-disable-next-line typescript/no-explicit-any
type Params = any;

interface Overlay<Frame, Content> {
  frame?: Frame | ((params: Params, screen: AnyScreen) => Frame);
  /** What the content gets; all parameters and the close request when absent. */
  props?: (params: Params, content: Content, screen: AnyScreen) => object;
}

const settle = <Frame,>(
  frame: Frame | ((params: Params, screen: AnyScreen) => Frame) | undefined,
  screen: AnyScreen,
): Frame | undefined =>
  typeof frame === 'function'
    ? (frame as (params: Params, screen: AnyScreen) => Frame)(screen.route.params ?? {}, screen)
    : frame;

/** A feature's content as a bottom sheet. */
export function sheet(route: Route, options: Overlay<SheetFrame, SheetContent> = {}): ScreenEntry {
  const Content = screenFor(route);
  const getProps = options.props ?? ((params, content) => ({ ...params, ...content }));
  function SheetWrapper(screen: AnyScreen) {
    return (
      <ScreenWrapper_Deprecated
        type="sheet"
        route={route}
        useDeprecatedKeyboardAvoidance
        {...settle(options.frame, screen)}
      >
        {(content) => <Content {...getProps(screen.route.params ?? {}, content, screen)} />}
      </ScreenWrapper_Deprecated>
    );
  }
  SheetWrapper.displayName = `${route}Sheet`;
  return { route, component: SheetWrapper };
}

/** A feature's content as a card in the middle of the screen. */
export function alert(route: Route, options: Overlay<AlertFrame, AlertContent> = {}): ScreenEntry {
  const Content = screenFor(route);
  const getProps = options.props ?? ((params, content) => ({ ...params, ...content }));
  function AlertWrapper(screen: AnyScreen) {
    return (
      <ScreenWrapper_Deprecated type="alert" route={route} {...settle(options.frame, screen)}>
        {(content) => <Content {...getProps(screen.route.params ?? {}, content, screen)} />}
      </ScreenWrapper_Deprecated>
    );
  }
  AlertWrapper.displayName = `${route}Alert`;
  return { route, component: AlertWrapper };
}
