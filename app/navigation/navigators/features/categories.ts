import { Route } from '~/navigation/helpers/Route';
import type { ScreenLoaders } from '../screenTypes';

export const categories: ScreenLoaders = {
  [Route.AppModal_ChangeTransactionCategory]: async () =>
    (await import('~/screens/Categories/changeCategory/ChangeTransactionCategoryScreen'))
      .ChangeTransactionCategoryScreen,
  [Route.AppModal_ChangeTransactionCategoryBottomSheet]: async () =>
    (
      await import('~/screens/Categories/categorySheet/MemoizedChangeTransactionCategoryBottomSheet')
    ).MemoizedChangeTransactionCategoryBottomSheet,
};
