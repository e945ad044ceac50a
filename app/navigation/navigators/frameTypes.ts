import type { ComponentProps } from 'react';
import type { Route } from '~/navigation/helpers/Route';
import type { RouteParams } from '~/navigation/helpers/RouteParams';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import type { screenLoaders } from './screenLoaders';

type Loaders = typeof screenLoaders;

/**
 * The props of the screen that `screenLoaders` has for the route. If it has none, the type is
 * `never`.
 */
export type PropsOf<R extends Route> = R extends keyof Loaders
  ? ComponentProps<Awaited<ReturnType<Loaders[R]>>> & object
  : never;

type Spread<Params> = [Params] extends [undefined]
  ? object
  : undefined extends Params
    ? Partial<NonNullable<Params>>
    : Params;

/**
 * The route's parameters as an object that can always be spread into props. If the parameters may
 * be missing, all fields are optional.
 */
export type FrameParams<R extends Route> = R extends keyof RouteParams
  ? Spread<RouteParams[R]>
  : never;

export type FrameScreen<R extends Route> = ScreenWith<
  R extends keyof RouteParams ? RouteParams[R] : never
>;

type Check<R extends Route, Given> = R extends keyof Loaders
  ? [Given] extends [PropsOf<R>]
    ? R
    : { screenNeeds: PropsOf<R>; frameGives: Given }
  : { hasNoScreen: R };

/**
 * Accepts a route only if its screen needs no other props than the route's parameters and the props
 * in `Extra`.
 */
export type FitsParams<R extends Route, Extra> = R &
  (R extends Route ? Check<R, FrameParams<R> & Extra> : never);

/**
 * Accepts a route only if its screen needs no other props than `route`, `navigation` and the props
 * in `Extra`.
 */
export type FitsScreen<R extends Route, Extra = unknown> = R &
  (R extends Route ? Check<R, FrameScreen<R> & Extra> : never);

/**
 * Accepts a route only if its screen needs no other props than the route's parameters, `route`,
 * `navigation` and the props in `Extra`.
 */
export type FitsBoth<R extends Route, Extra> = R &
  (R extends Route ? Check<R, FrameParams<R> & FrameScreen<R> & Extra> : never);
