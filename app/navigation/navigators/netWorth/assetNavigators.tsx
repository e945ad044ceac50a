/*
 * Shows one asset, or one asset with a loan against it, in a small stack with its edit screen. The
 * params of the outer route become the initial params of the main screen, which passes params on
 * to the edit or help screen through its callbacks. Both stacks take their header from
 * `DetailStack` and their screen colors from `frame`.
 */
import type { ReactNode } from 'react';
import { HeaderArrow } from '~/component-library';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';

const { Navigator, Screen } = createStackNavigator();

/**
 * `as const` keeps the color names as literal types; without it they would widen to `string`.
 */
const frame = {
  statusBarColor: 'qz-component-screenNavigation-fill-primary',
  backgroundColor: 'qz-color-surface-default',
} as const;

/**
 * Lets a screen change its own header, for example to fill the title, which `DetailStack` leaves
 * empty. `bind` keeps `navigation` as `this` when the screen calls the function on its own.
 */
const header = (navigation: AppNavigation) => ({
  setNavigationOptions: navigation.setOptions.bind(navigation),
});

const Asset = fullScreen(Route.AssetScreen_Main, {
  frame,
  props: ({ route, navigation }) => ({
    ...route.params,
    ...header(navigation),
    navigateToEditAsset: (params) => navigation.navigate(Route.AssetScreen_Edit, params),
  }),
});

const EditAsset = fullScreen(Route.AssetScreen_Edit, {
  frame,
  props: ({ route, navigation }) => ({
    ...route.params,
    ...header(navigation),
    goBack: () => navigation.goBack(),
  }),
});

const AssetWithLoan = fullScreen(Route.AssetBackedLoanScreen_Main, {
  frame,
  props: ({ route, navigation }) => ({
    ...route.params,
    ...header(navigation),
    navigateToEditAssetBackedLoan: (params) =>
      navigation.navigate(Route.AssetBackedLoanScreen_Edit, params),
    navigateToAssetBackedLoanHelpArticle: (params) =>
      navigation.navigate(Route.AssetBackedLoanScreen_HelpArticle, params),
  }),
});

const EditAssetWithLoan = fullScreen(Route.AssetBackedLoanScreen_Edit, {
  frame,
  props: ({ route, navigation }) => ({
    ...route.params,
    ...header(navigation),
    goBack: () => navigation.goBack(),
  }),
});

const Article = fullScreen(Route.AssetBackedLoanScreen_HelpArticle, {
  frame,
  // The article gets just its params. The way back is the arrow in the header.
  props: ({ route }) => route.params,
});

function DetailStack({ children }: { children: ReactNode }) {
  // Inside this component, `header` is an options object and hides the function of the same name
  // above.
  const header = useBareHeader();
  return (
    <Navigator
      screenOptions={({ navigation }) => ({
        ...header,
        headerTitleAlign: 'center',
        // Also shown on the main screen. There this stack has nothing to pop, so React Navigation
        // hands the action to the parent navigator, which leaves the whole detail stack.
        headerLeft: () => <HeaderArrow onPress={() => navigation.goBack()} />,
      })}
    >
      {children}
    </Navigator>
  );
}

export const AssetScreenNavigator = ({
  route: { params },
}: ScreenProps<Route.HomeStack_AssetScreen>) => (
  <DetailStack>
    <Screen name={Route.AssetScreen_Main} component={Asset} initialParams={params} />
    <Screen
      name={Route.AssetScreen_Edit}
      component={EditAsset}
      options={{ headerTitle: 'Edit Account' }}
    />
  </DetailStack>
);

export const AssetBackedLoanScreenNavigator = ({
  route: { params },
}: ScreenProps<Route.HomeStack_AssetBackedLoanScreen>) => (
  <DetailStack>
    <Screen
      name={Route.AssetBackedLoanScreen_Main}
      component={AssetWithLoan}
      initialParams={params}
    />
    <Screen name={Route.AssetBackedLoanScreen_HelpArticle} component={Article} />
    <Screen name={Route.AssetBackedLoanScreen_Edit} component={EditAssetWithLoan} />
  </DetailStack>
);
