/*
 * Shows categories, rules and tags as top tabs under a custom header. `TABS` links a mode to its
 * label and route, and the screens, the initial tab and the header's mode derive from it. The same
 * `Tabs` component serves the home stack, where the header has a back button, and a modal, where
 * it has a close button and an overlay host around it. When a tab gains focus, its listener stores
 * the mode, and the header's right side follows.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { type ReactNode, useState } from 'react';
import {
  AppModalCloseButton_Deprecated,
  BackButton_Deprecated,
  Box,
  OverlayHost,
} from '~/component-library';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import { HomeScreenPseudoHeader } from '~/navigation/frames/topTabs/HomeScreenPseudoHeader';
import { TabNavigationPrimary } from '~/navigation/frames/topTabs/TabNavigationPrimary';
import { useTabBarOptions } from '~/navigation/frames/topTabs/useTabBarOptions';
import { Route } from '~/navigation/helpers/Route';
import { CategoryListWrapper } from './CategoryListWrapper';
import { HeaderRight, type OrganizeMode } from './HeaderRight';
import { ManageTransactionRulesScreen } from './rules/ManageTransactionRulesScreen';
import { TransactionTagListScreen } from './TransactionTagListScreen';

export interface OrganizeParams {
  /** The tab that is open at first. */
  mode?: OrganizeMode | undefined;
  /**
   * Reaches the rules tab whatever `mode` says. The other two tabs do not receive it.
   */
  modeParams?: { transactionRuleIds?: readonly string[] | undefined } | undefined;
}

interface Props {
  route: { params?: OrganizeParams | undefined };
  navigation: { goBack: () => void };
}

const { Navigator, Screen } = createMaterialTopTabNavigator();

/**
 * The order here is the order of the tabs, and the first entry is the fallback. `as const` keeps
 * the modes as literal types, which `lists[mode]` and `setInView(mode)` need. A new entry also
 * needs a list under the same mode in `Tabs`.
 */
const TABS = [
  {
    mode: 'categories',
    label: 'Categories',
    route: Route.SettingsCategoriesAndTransactionRules_ManageCategories,
  },
  {
    mode: 'rules',
    label: 'Rules',
    route: Route.SettingsCategoriesAndTransactionRules_ManageTransactionRules,
  },
  {
    mode: 'tags',
    label: 'Tags',
    route: Route.SettingsCategoriesAndTransactionRules_ManageTransactionTags,
  },
] as const;

const CategoriesAndTransactionRulesScreenWrapper = ({
  route,
  children,
}: {
  route: Route;
  children: ReactNode;
}) => (
  <ScreenWrapper_Deprecated
    type="full"
    route={route}
    statusBarColor="qz-component-screenNavigation-fill-primary"
    backgroundColor="qz-color-surface-subtle"
  >
    {children}
  </ScreenWrapper_Deprecated>
);

function Tabs({ route: { params }, navigation, fromModal }: Props & { fromModal: boolean }) {
  // A missing or unknown mode falls back to the categories, while `rules` selects the second
  // entry. This only sets the start: the state and the navigator read their initial values once,
  // so a later change of `params.mode` does not switch tabs.
  const first = TABS.find(({ mode }) => mode === params?.mode) ?? TABS[0];
  // The header sits outside the navigator and cannot read the focused tab from it, so the focus
  // listeners copy the mode here. Starting with `first.mode` gives the header the right content on
  // the first render.
  const [inView, setInView] = useState<OrganizeMode>(first.mode);
  // Creates three elements on a render, but a list mounts only when its screen places it in the
  // tree. The screens use render callbacks so that `fromModal` and the current rule ids can reach
  // the lists from this scope.
  const lists = {
    categories: <CategoryListWrapper fromModal={fromModal} />,
    rules: (
      <ManageTransactionRulesScreen transactionRuleIds={params?.modeParams?.transactionRuleIds} />
    ),
    tags: <TransactionTagListScreen />,
  };
  // `backBehavior` is `none`, so a back action leaves the whole screen. By default, the tab
  // navigator would first return to another tab.
  return (
    <Box flex={1} backgroundColor="qz-color-surface-subtle">
      <HomeScreenPseudoHeader
        title="Categories & Rules"
        titleColor="qz-color-text-default"
        headerColor="qz-component-screenNavigation-fill-tertiary"
        headerLeft={
          fromModal ? (
            <AppModalCloseButton_Deprecated
              routeName={Route.AppModal_SettingsCategoriesAndTransactionRules}
            />
          ) : (
            <BackButton_Deprecated onPress={() => navigation.goBack()} />
          )
        }
        headerRight={<HeaderRight mode={inView} fromModal={fromModal} />}
      />
      <Navigator
        initialRouteName={first.route}
        backBehavior="none"
        tabBar={TabNavigationPrimary}
        screenOptions={useTabBarOptions()}
      >
        {TABS.map(({ mode, label, route }) => (
          <Screen
            key={route}
            name={route}
            options={{ tabBarLabel: label }}
            listeners={{ focus: () => setInView(mode) }}
          >
            {() => (
              <CategoriesAndTransactionRulesScreenWrapper route={route}>
                {lists[mode]}
              </CategoriesAndTransactionRulesScreenWrapper>
            )}
          </Screen>
        ))}
      </Navigator>
    </Box>
  );
}

/**
 * Takes the same props as the modal variant, so both entry points can open a chosen tab through
 * the route parameters.
 */
export const HomeStackCategoriesAndTransactionRulesNavigator = (props: Props) => (
  <Tabs {...props} fromModal={false} />
);

export const ModalCategoriesAndTransactionRulesNavigator = (props: Props) => (
  <OverlayHost>
    <Tabs {...props} fromModal />
  </OverlayHost>
);
