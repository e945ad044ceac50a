import type { ComponentProps } from 'react';
import type { Route } from '~/navigation/helpers/Route';
import type { RouteParams } from '~/navigation/helpers/RouteParams';
import type { ScreenWith } from '~/navigation/helpers/ScreenProps';
import type { screenLoaders } from './screenLoaders';

type Loaders = typeof screenLoaders;

/** The properties of the screen that the route's loader gives; without one, no frame fits. */
export type PropsOf<R extends Route> = R extends keyof Loaders
  ? ComponentProps<Awaited<ReturnType<Loaders[R]>>> & object
  : never;

type Spread<Params> = [Params] extends [undefined]
  ? object
  : undefined extends Params
    ? Partial<NonNullable<Params>>
    : Params;

/** The route's parameters as a frame reads them: an empty object where none were given. */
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

/** Passes a route whose screen can do with its parameters and `Extra` as properties. */
export type FitsParams<R extends Route, Extra> = R &
  (R extends Route ? Check<R, FrameParams<R> & Extra> : never);

/** Passes a route whose screen can do with `route` and `navigation`, and `Extra`. */
export type FitsScreen<R extends Route, Extra = unknown> = R &
  (R extends Route ? Check<R, FrameScreen<R> & Extra> : never);

/** Passes a route whose screen can do with all of the above. */
export type FitsBoth<R extends Route, Extra> = R &
  (R extends Route ? Check<R, FrameParams<R> & FrameScreen<R> & Extra> : never);
