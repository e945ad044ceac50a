import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

export const dashboard: ScreenLoaders = {
  [Route.Home_Dashboard]: async () =>
    (await import('~/screens/Dashboard/DashboardTab')).DashboardTab,
};
