import type { ComponentProps, ComponentType } from 'react';
import type { RouteParams } from '~/navigation/helpers/RouteParams';

// A stack's list contains screens of many routes, so no single type fits their props.
// oxlint-disable-next-line typescript/no-explicit-any
export type ScreenComponent = ComponentType<any> & {
  /**
   * Requests the screen's first data before the screen renders. At startup, the app waits briefly
   * for a returned promise.
   */
  requestData?: () => Promise<unknown> | void;
};

/** Loads a screen's code when its route first opens. */
export type ScreenLoader = () => Promise<ScreenComponent>;

/**
 * The functions that load the screens, by route. Only routes that `RouteParams` declares are
 * allowed. Use this type with `satisfies`, because an annotation would hide the props of each
 * screen.
 */
export type ScreenLoaders = Partial<Record<keyof RouteParams, ScreenLoader>>;

type FromFrame = 'onRequestClose' | 'popModal' | 'setNavigationOptions' | 'navigation' | 'route';

/**
 * Derives a route's parameters from the props of its screen. If the props contain no
 * `route.params`, every prop is a parameter, except those from the surrounding page or sheet.
 */
export type ParamsFrom<
  Screen extends ScreenComponent,
  AlsoFromFrame extends keyof ComponentProps<Screen> = never,
> =
  ComponentProps<Screen> extends { route: { params: infer Params } }
    ? Params
    : Without<ComponentProps<Screen>, FromFrame | AlsoFromFrame>;

type Without<Props, Keys extends PropertyKey> = Props extends unknown ? Omit<Props, Keys> : never;
