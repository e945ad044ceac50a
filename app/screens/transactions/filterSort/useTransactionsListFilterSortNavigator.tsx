/*
 * Builds a component that holds two top tabs and the apply button, from the params of the route.
 * Both tabs and the button get the same `formArea`, which is how they work on the same set of
 * filters without passing values to each other.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useCallback } from 'react';
import { Route } from '~/navigation/helpers/Route';
import { TabNavigationPrimary } from '~/navigation/frames/topTabs/TabNavigationPrimary';
import { useTabBarOptions } from '~/navigation/frames/topTabs/useTabBarOptions';
import { ApplyButton } from './ApplyButton';
import { FilterAndSortScreenWrapper } from './FilterAndSortScreenWrapper';
import type { FilterSortRoute } from './FilterSortParams';
import { TransactionsListFilterScreenV2 } from './TransactionsListFilterScreenV2';
import { TransactionsListSortScreen } from './TransactionsListSortScreen';
import { useClearFilters } from './useClearFilters';

/**
 * Created once at module level; a navigator made during render would be a new component type each
 * time and would lose its state.
 */
const { Navigator, Screen } = createMaterialTopTabNavigator();

/**
 * Returns the content of the modal: the filter tab and the sort tab, with the "Apply" button below
 * them.
 */
export function useTransactionsListFilterSortNavigator({ params }: FilterSortRoute) {
  const { mode, formArea, screenName, listType, showIgnoredFilter, showTaxDeductibleFilter } =
    params;
  const tabBarOptions = useTabBarOptions();
  const clearFilters = useClearFilters(formArea);

  // The callback is itself a component, so its identity matters: a new function makes React
  // unmount the navigator and mount a fresh one, which returns the user to the initial tab.
  // `tabBarOptions` and `clearFilters` therefore need stable identities too. `mode` picks the tab
  // shown on mount: 'filter' opens the filter tab, any other value the sort tab.
  const FiltersAndSortWrapper = useCallback(
    () => (
      <>
        <Navigator
          initialRouteName={
            mode === 'filter' ? Route.TransactionsList_Filter : Route.TransactionsList_Sort
          }
          backBehavior="none"
          tabBar={TabNavigationPrimary}
          screenOptions={tabBarOptions}
        >
          <Screen name={Route.TransactionsList_Filter} options={{ tabBarLabel: 'Filter' }}>
            {({ route }) => (
              <FilterAndSortScreenWrapper route={route}>
                <TransactionsListFilterScreenV2
                  formArea={formArea}
                  showIgnoredFilter={showIgnoredFilter}
                  showTaxDeductibleFilter={showTaxDeductibleFilter}
                />
              </FilterAndSortScreenWrapper>
            )}
          </Screen>
          <Screen name={Route.TransactionsList_Sort} options={{ tabBarLabel: 'Sort' }}>
            {({ route }) => (
              <FilterAndSortScreenWrapper route={route}>
                <TransactionsListSortScreen formArea={formArea} />
              </FilterAndSortScreenWrapper>
            )}
          </Screen>
        </Navigator>
        <ApplyButton
          formArea={formArea}
          screenName={screenName}
          listType={listType}
          onPressClear={clearFilters}
        />
      </>
    ),
    [
      mode,
      formArea,
      screenName,
      listType,
      showIgnoredFilter,
      showTaxDeductibleFilter,
      tabBarOptions,
      clearFilters,
    ],
  );
  return { FiltersAndSortWrapper };
}
