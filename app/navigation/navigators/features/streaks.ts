/*
 * Types the streaks detail sheet as a route without params and defers importing its module until
 * the loader is called.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_StreaksDetailSheet]: undefined;
  }
}

export const streaks = {
  [Route.AppModal_StreaksDetailSheet]: async () =>
    (await import('~/screens/streaks/StreaksDetailSheet')).StreaksDetailSheet,
} satisfies ScreenLoaders;
