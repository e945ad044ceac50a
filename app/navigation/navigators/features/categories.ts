import { Route } from '~/navigation/helpers/Route';
import type { MemoizedChangeTransactionCategoryBottomSheet } from '~/screens/Categories/categorySheet/MemoizedChangeTransactionCategoryBottomSheet';
import type { ChangeTransactionCategoryScreen } from '~/screens/Categories/changeCategory/ChangeTransactionCategoryScreen';
import type { ParamsFrom, ScreenLoaders } from '../screenTypes';

declare module '~/navigation/helpers/RouteParams' {
  interface RouteParams {
    [Route.AppModal_ChangeTransactionCategory]: ParamsFrom<typeof ChangeTransactionCategoryScreen>;
    [Route.AppModal_ChangeTransactionCategoryBottomSheet]: ParamsFrom<
      typeof MemoizedChangeTransactionCategoryBottomSheet
    > & { onRequestClose?: () => void };
  }
}

export const categories = {
  [Route.AppModal_ChangeTransactionCategory]: async () =>
    (await import('~/screens/Categories/changeCategory/ChangeTransactionCategoryScreen'))
      .ChangeTransactionCategoryScreen,
  [Route.AppModal_ChangeTransactionCategoryBottomSheet]: async () =>
    (
      await import('~/screens/Categories/categorySheet/MemoizedChangeTransactionCategoryBottomSheet')
    ).MemoizedChangeTransactionCategoryBottomSheet,
} satisfies ScreenLoaders;
