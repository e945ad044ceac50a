/*
 * Declares the category review modal, which takes no params, and loads its component,
 * `ReviewCategoriesConnection`, only when the route's loader is called.
 */
import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_ReviewCategories]: undefined;
  }
}

export const categoryReview = {
  [Route.AppModal_ReviewCategories]: async () =>
    (await import('~/screens/categoryReview/ReviewCategoriesConnection'))
      .ReviewCategoriesConnection,
} satisfies ScreenLoaders;
