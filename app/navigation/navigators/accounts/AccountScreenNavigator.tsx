/*
 * Builds the stack of pages for one account, which opens either within the home stack or as an app
 * modal. The wrappers turn route params and navigation methods into plain props, so that the pages
 * move on through callbacks. The params of the outer route decide which page comes first and what
 * the header arrow does, and `accountNodeId` passes from there into the initial params of the
 * pages that need it.
 */
import { Fragment } from 'react';
import { BackButton_Deprecated, HeaderArrow, OverlayHost } from '~/component-library';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';
import { useHeaderStyles } from '../useHeaderStyles';

const { Navigator, Screen } = createStackNavigator();

const frame = {
  statusBarColor: 'qz-component-screenNavigation-fill-primary',
  // Without a background color, the home tabs would show through when this stack opens as a modal.
  backgroundColor: 'qz-color-surface-default',
} as const;

const MainScreenWrapper = fullScreen(Route.AccountScreen_Main, {
  frame,
  props: ({ route: { params }, navigation }) => ({
    accountNodeId: params.accountNodeId,
    // `edited` becomes the params of the edit page. React Navigation merges them over that page's
    // `initialParams`, so an `accountNodeId` in `edited` wins over the account with which the
    // stack opened.
    navigateToAccountEditScreen: (edited) => navigation.navigate(Route.AccountScreen_Edit, edited),
    navigateToAccountHelpArticle: (article) =>
      navigation.navigate(Route.AccountScreen_HelpArticle, article),
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

const EditAccountScreenWrapper = fullScreen(Route.AccountScreen_Edit, {
  frame,
  props: ({ route: { params }, navigation }) => ({
    accountNodeId: params.accountNodeId,
    goBack: navigation.goBack.bind(navigation),
    setNavigationOptions: navigation.setOptions.bind(navigation),
  }),
});

const HelpArticleWebviewWrapper = fullScreen(Route.AccountScreen_HelpArticle, {
  frame,
  props: ({ route: { params } }) => ({ helpArticleId: params.helpArticleId }),
});

/** The pages of one account: its details, its edit form, and help with its connection. */
export function AccountScreenNavigator({
  route,
}: ScreenProps<Route.HomeStack_AccountScreen | Route.AppModal_AccountScreen>) {
  // `screen` names the bottom page of the stack. With `AccountScreen_Edit`, for example, the form
  // opens with no details page below it, and its `goBack` then leaves the whole stack, because
  // React Navigation passes an action that a navigator can't handle to its parent.
  const { accountNodeId, screen = Route.AccountScreen_Main, onClose } = route.params;
  const header = useBareHeader();
  const { headerPrimary, headerTertiary } = useHeaderStyles();
  // If these pages open as a modal, they need their own overlay. Otherwise, toasts would appear
  // behind the modal.
  const Host = (route.name as Route) === Route.AppModal_AccountScreen ? OverlayHost : Fragment;
  return (
    <Host>
      <Navigator
        initialRouteName={screen}
        screenOptions={({ navigation }) => ({
          ...header,
          headerTitleAlign: 'center',
          headerStyle: headerTertiary,
          headerShadowVisible: true,
          headerLeft: () => (
            <HeaderArrow direction="left" onPress={onClose ?? (() => navigation.goBack())} />
          ),
        })}
      >
        <Screen
          name={Route.AccountScreen_Main}
          component={MainScreenWrapper}
          initialParams={{ accountNodeId }}
        />
        <Screen
          name={Route.AccountScreen_Edit}
          component={EditAccountScreenWrapper}
          initialParams={{ accountNodeId }}
          options={{
            headerTitle: 'Edit Account',
            headerStyle: headerPrimary,
            headerLeft: () => null,
            headerRight: () => null,
          }}
        />
        <Screen
          name={Route.AccountScreen_HelpArticle}
          component={HelpArticleWebviewWrapper}
          options={({ navigation }) => ({
            // Replaces the arrow of `screenOptions`, which calls `onClose` if there is one. From
            // an article, back has to lead to the previous page instead.
            headerLeft: () => <BackButton_Deprecated onPress={() => navigation.goBack()} />,
          })}
        />
      </Navigator>
    </Host>
  );
}
