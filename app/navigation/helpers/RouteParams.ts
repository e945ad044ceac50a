import type { AlertParams } from './alertParams';
import type { Route } from './Route';

/**
 * The parameters of each route, or `undefined` if it takes none. Each feature adds its own routes
 * in a file in `navigators/features`.
 */
export interface RouteParams {
  [Route.Startup_App]: undefined;
  [Route.Startup_Splash]: undefined;
  [Route.App_Authentication]: undefined;
  [Route.App_Main]: undefined;
  [Route.AppModal_Main]: undefined;
  [Route.HomeStack_Main]: undefined;
  [Route.HomeDrawer_Main]: undefined;
  [Route.HomeOrOnboarding_Main]: undefined;
  [Route.AuthenticationModal_Main]: undefined;
  [Route.AppModal_Alert]: AlertParams & { uniqueId: string };
  [Route.AuthenticationModal_Alert]: AlertParams & { uniqueId: string };
}

export type ParamsOf<R extends Route> = R extends keyof RouteParams ? RouteParams[R] : never;

/** If `R` is a union of routes, the parameters must suit all of them. */
type ParamsForAll<R extends Route> = (
  R extends Route ? (params: ParamsOf<R>) => void : never
) extends (params: infer Params extends object | undefined) => void
  ? Params
  : never;

/**
 * The last argument of functions such as `openModal`: the parameters of the route. If `R` can be
 * any route, no argument is accepted, because the parameters are unknown.
 */
export type ParamsArgument<R extends Route> = Route extends R
  ? [params: never]
  : undefined extends ParamsForAll<R>
    ? [params?: ParamsForAll<R>]
    : [params: ParamsForAll<R>];

export type Opener<Result = void> = <R extends Route>(
  route: R,
  ...params: ParamsArgument<R>
) => Result;

/** Returns the only element of a `ParamsArgument`, or undefined if it is empty. */
export const paramsOf = ([params]: [params?: unknown]) => params as object | undefined;
