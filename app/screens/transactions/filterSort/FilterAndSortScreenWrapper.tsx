/*
 * Wraps a tab's content in the full-screen frame and tells the frame which of the two tabs it
 * holds. Any route name other than the sort route counts as the filter route.
 */
import type { ReactNode } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';

interface Props {
  route: { name: string };
  children: ReactNode;
}

export const FilterAndSortScreenWrapper = ({ route, children }: Props) => (
  <ScreenWrapper_Deprecated
    type="full"
    route={
      route.name === Route.TransactionsList_Sort
        ? Route.TransactionsList_Sort
        : Route.TransactionsList_Filter
    }
    statusBarColor="qz-component-screenNavigation-fill-primary"
    backgroundColor="qz-color-surface-default"
  >
    {children}
  </ScreenWrapper_Deprecated>
);
