import { Route } from '~/navigation/helpers/Route';
import { fullScreen, type ScreenEntry } from '../screenEntry';
import { BudgetExperienceL2 } from './BudgetExperienceL2';

const metaCategory = (route: Route, props: (params: Record<string, unknown>) => object) => ({
  route,
  component: fullScreen(route, {
    props: ({ route: { params }, navigation }) => ({
      setNavigationOptions: navigation.setOptions.bind(navigation),
      ...props(params ?? {}),
    }),
  }),
});

export const categoryScreens: ScreenEntry[] = [
  {
    route: Route.HomeStack_TransactionCategoryV2,
    component: fullScreen(Route.HomeStack_TransactionCategoryV2, {
      frame: ({ route }) => ({
        statusBarColor: 'qz-component-screenNavigation-fill-tertiary',
        screenTrackingProps: { transactionCategory: route.params.title },
      }),
      props: ({ route, navigation }) => ({
        route,
        setNavigationOptions: navigation.setOptions.bind(navigation),
      }),
    }),
  },
  metaCategory(Route.HomeStack_EarningsMetaCategoryV2, ({ dates }) => ({
    metaCategory: 'earned',
    dates,
  })),
  metaCategory(
    Route.HomeStack_SpendingMetaCategoryV2,
    ({ excludeBillsAndUtilities = true, readOnly = false }) => ({
      metaCategory: excludeBillsAndUtilities ? 'spentExcludeBillsAndUtilities' : 'spent',
      readOnly,
    }),
  ),
  metaCategory(Route.HomeStack_TaxDeductibleMetaCategoryV2, () => ({
    metaCategory: 'taxDeductible',
  })),
  metaCategory(Route.HomeStack_IgnoredMetaCategoryV2, () => ({ metaCategory: 'ignored' })),
  { route: Route.HomeStack_BudgetExperienceL2, component: BudgetExperienceL2 },
];
