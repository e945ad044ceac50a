import type { ComponentProps, ComponentType } from 'react';
import type { RouteParams } from '~/navigation/helpers/RouteParams';

// A stack's table holds screens of many routes, so it can't name one type of properties.
// oxlint-disable-next-line typescript/no-explicit-any
export type ScreenComponent = ComponentType<any> & {
  /**
   * Asks for what the screen shows first. Start-up calls it before the app is drawn, and gives the
   * answers a moment where it gets a promise of them.
   */
  requestData?: () => Promise<unknown> | void;
};

/** Loads a screen's code the first time that its route opens. */
export type ScreenLoader = () => Promise<ScreenComponent>;

/**
 * Only a route whose parameters are declared can have a screen. Use it with `satisfies`: an
 * annotation would hide each screen's properties from its frame.
 */
export type ScreenLoaders = Partial<Record<keyof RouteParams, ScreenLoader>>;

type FromFrame = 'onRequestClose' | 'popModal' | 'setNavigationOptions' | 'navigation' | 'route';

/** What a screen reads from `route.params`; else its properties, less those that its frame hands over. */
export type ParamsFrom<
  Screen extends ScreenComponent,
  AlsoFromFrame extends keyof ComponentProps<Screen> = never,
> =
  ComponentProps<Screen> extends { route: { params: infer Params } }
    ? Params
    : Without<ComponentProps<Screen>, FromFrame | AlsoFromFrame>;

type Without<Props, Keys extends PropertyKey> = Props extends unknown ? Omit<Props, Keys> : never;
