/*
 * Builds the stack entries for the pages that edit, list or sum up categories. Three small
 * factories turn route params into page props: one for the two editors, one for the four meta
 * category pages, and an inline one for a single category. The editors also receive a callback
 * that closes them by route key, so it can be called late. The finished list is spread into the
 * home stack's table.
 */
import { StackActions } from '@react-navigation/native';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { FrameParams, PropsOf } from '../frameTypes';
import { framed, fullScreen, type ScreenEntry, uncheckedFullScreen } from '../screenEntry';
import { BudgetExperienceL2 } from './BudgetExperienceL2';

/**
 * The callback supplies the page's own props. setNavigationOptions is left out of its return type
 * because the wrapper adds it here for every meta category page.
 */
const metaCategory = <R extends Route>(
  route: R,
  props: (params: FrameParams<R>) => Omit<PropsOf<R>, 'setNavigationOptions'>,
) => ({
  route,
  component: uncheckedFullScreen(route, {
    // Missing params become an empty object, so the callbacks can destructure them and their
    // defaults apply. Opened without params, the spending page gets
    // 'spentExcludeBillsAndUtilities', readOnly false and undefined dates.
    props: ({ route: { params }, navigation }) => ({
      setNavigationOptions: navigation.setOptions.bind(navigation),
      ...props((params ?? {}) as FrameParams<R>),
    }),
  }),
});

/**
 * Shared by the new and the edit page, so it is generic in the params and passes them on
 * unchanged.
 */
const editor = <Params>({
  route,
  navigation,
}: {
  route: { key: string; params?: Params };
  navigation: AppNavigation;
}) => ({
  ...(route.params as NonNullable<Params>),
  // Closes only this page. If the user has already left it, a late response must not close another
  // page.
  popModal: () => {
    // The stack router looks at source only when target is the key of its own state, so both are
    // set. With pages A, B and C open and B as the source, B is removed and C stays; a plain pop
    // would remove C.
    const { key: target, routes } = navigation.getState();
    if (routes.some(({ key }) => key === route.key))
      navigation.dispatch({ ...StackActions.pop(1), target, source: route.key });
  },
  setNavigationOptions: navigation.setOptions.bind(navigation),
});

export const categoryScreens: ScreenEntry[] = [
  framed(Route.HomeStack_SettingsNewCategory, { props: editor }),
  framed(Route.HomeStack_SettingsEditCategory, { props: editor }),
  {
    route: Route.HomeStack_TransactionCategoryV2,
    component: fullScreen(Route.HomeStack_TransactionCategoryV2, {
      frame: ({ route }) => ({
        statusBarColor: 'qz-component-screenNavigation-fill-tertiary',
        screenTrackingProps: { transactionCategory: route.params.title },
      }),
      // This page takes the whole route and reads its own params, unlike the meta category pages,
      // which receive single values.
      props: ({ route, navigation }) => ({
        route,
        setNavigationOptions: navigation.setOptions.bind(navigation),
      }),
    }),
  },
  metaCategory(Route.HomeStack_EarningsMetaCategoryV2, ({ dates }) => ({
    metaCategory: 'earned' as const,
    dates,
  })),
  metaCategory(
    Route.HomeStack_SpendingMetaCategoryV2,
    ({ excludeBillsAndUtilities = true, readOnly = false, dates }) => ({
      dates,
      metaCategory: excludeBillsAndUtilities
        ? ('spentExcludeBillsAndUtilities' as const)
        : ('spent' as const),
      readOnly,
    }),
  ),
  metaCategory(Route.HomeStack_TaxDeductibleMetaCategoryV2, ({ dates }) => ({
    dates,
    metaCategory: 'taxDeductible' as const,
  })),
  metaCategory(Route.HomeStack_IgnoredMetaCategoryV2, ({ dates }) => ({
    dates,
    metaCategory: 'ignored' as const,
  })),
  { route: Route.HomeStack_BudgetExperienceL2, component: BudgetExperienceL2 },
];
