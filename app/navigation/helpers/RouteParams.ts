import type { AlertParams } from './alertParams';
import type { Route } from './Route';

/**
 * What each route is opened with; `undefined` where it takes nothing. Every feature adds its rows
 * in its own file under `navigators/features`.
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

/** Where the route is one of several, the parameters have to suit them all. */
type ParamsForAll<R extends Route> = (
  R extends Route ? (params: ParamsOf<R>) => void : never
) extends (params: infer Params extends object | undefined) => void
  ? Params
  : never;

/** An opener's last argument. A route that is only known as `Route` can't be opened. */
export type ParamsArgument<R extends Route> = Route extends R
  ? [params: never]
  : undefined extends ParamsForAll<R>
    ? [params?: ParamsForAll<R>]
    : [params: ParamsForAll<R>];

export type Opener<Result = void> = <R extends Route>(
  route: R,
  ...params: ParamsArgument<R>
) => Result;

/** The parameters for the navigation library, which takes any object. */
export const paramsOf = ([params]: [params?: unknown]) => params as object | undefined;
