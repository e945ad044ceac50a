import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.Home_Dashboard]: undefined;
  }
}

export const dashboard = {
  [Route.Home_Dashboard]: async () =>
    (await import('~/screens/Dashboard/DashboardTab')).DashboardTab,
} satisfies ScreenLoaders;
