/*
 * Registers the weekly review modal, which takes no parameters and whose screen module is imported
 * only when its loader runs.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_WeeklyReview]: undefined;
  }
}

export const weeklyReview = {
  [Route.AppModal_WeeklyReview]: async () =>
    (await import('~/screens/weeklyReview/WeeklyReviewScreen')).WeeklyReviewScreen,
} satisfies ScreenLoaders;
