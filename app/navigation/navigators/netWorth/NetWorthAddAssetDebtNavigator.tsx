/*
 * Builds the modal stack in which a user adds an asset or a debt by hand, or sets up a home with
 * its mortgage. The route's params choose the first screen: the tabs, one of the two forms, or the
 * wizard's address step. Tabs and forms get callbacks that either open another screen of this
 * stack or leave it for Net Worth. The wizard's steps share their answers through the property
 * mortgage store, which lives outside this component and is therefore reset when the modal mounts
 * and unmounts.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { useLayoutEffect } from 'react';
import { CloseButton_Deprecated, HeaderArrow, OverlayHost } from '~/component-library';
import { TabNavigationPrimary } from '~/navigation/frames/topTabs/TabNavigationPrimary';
import { useTabBarOptions } from '~/navigation/frames/topTabs/useTabBarOptions';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { resetPropertyMortgageState } from '~/state/stores/propertyMortgage/usePropertyMortgageStore';
import { createStackNavigator } from '../createStackNavigator';
import { fullScreen } from '../screenEntry';
import { useBareHeader } from '../useBareHeader';
import { askToExitWizard, leaveAddFlowFor } from './leaveAddFlow';
import { AddressStep, WIZARD_STEPS } from './wizardSteps';

const { Navigator, Screen } = createStackNavigator();
const Tabs = createMaterialTopTabNavigator();

/**
 * The screen with the tabs for assets and debts. It is not part of `Route`, because only the tabs
 * are opened and tracked.
 */
const KINDS = 'Grow_AddAssetDebt_Kinds' as Route;

const AssetKinds = fullScreen(Route.Grow_AddAssetDebt_Asset, {
  props: ({ navigation, closeModal }) => ({
    // `void` drops the promise, so the tab doesn't wait until the modal has closed and Net Worth
    // is open.
    onSuccess: () => void leaveAddFlowFor('assets', { closeModal }),
    navigateToAddManualDebt: (params) => navigation.navigate(Route.Grow_AddManualDebt, params),
    navigateToAddManualAsset: (params) => navigation.navigate(Route.Grow_AddManualAsset, params),
    navigateToAddMortgageInquery: () =>
      navigation.navigate(Route.Grow_AddPropertyMortgage_MortgageInquery),
  }),
});

/**
 * A mortgage picked here enters the wizard at its start date, while the asset tab enters it one
 * question earlier, at the mortgage inquiry.
 */
const DebtKinds = fullScreen(Route.Grow_AddAssetDebt_Debt, {
  props: ({ navigation, closeModal }) => ({
    onSuccess: () => void leaveAddFlowFor('debt', { closeModal }),
    navigateToAddManualDebt: (params) => navigation.navigate(Route.Grow_AddManualDebt, params),
    navigateToAddStartDate: () => navigation.navigate(Route.Grow_AddPropertyMortgage_AddStartDate),
  }),
});

const AssetForm = fullScreen(Route.Grow_AddManualAsset, {
  props: ({ route, closeModal }) => ({
    ...route.params,
    // Stands after the spread, so a route param with the same name can't replace it.
    onDone: () => void leaveAddFlowFor('assets', { closeModal }),
  }),
});

const DebtForm = fullScreen(Route.Grow_AddManualDebt, {
  props: ({ route, closeModal }) => ({
    ...route.params,
    onDone: () => void leaveAddFlowFor('debt', { closeModal }),
  }),
});

/**
 * `isAssetFirst` only sets the tab shown at first. With `lazy`, the other tab renders when it is
 * first opened, and with `backBehavior="none"` a back action doesn't switch tabs but is left to
 * the stack around them.
 */
const KindTabs = ({ isAssetFirst }: { isAssetFirst: boolean }) => (
  <Tabs.Navigator
    initialRouteName={isAssetFirst ? Route.Grow_AddAssetDebt_Asset : Route.Grow_AddAssetDebt_Debt}
    backBehavior="none"
    screenOptions={{ ...useTabBarOptions(), lazy: true }}
    tabBar={(props) => <TabNavigationPrimary {...props} />}
  >
    <Tabs.Screen
      name={Route.Grow_AddAssetDebt_Asset}
      component={AssetKinds}
      options={{ tabBarLabel: 'Assets' }}
    />
    <Tabs.Screen
      name={Route.Grow_AddAssetDebt_Debt}
      component={DebtKinds}
      options={{ tabBarLabel: 'Debt' }}
    />
  </Tabs.Navigator>
);

type Params = ParamsOf<Route.AppModal_GrowAddAssetDebt>;

/**
 * The order of the checks is the priority: an address edit wins over debt details, and these win
 * over a potential asset. With only `{ type: 'debt' }`, no check matches and the tabs open.
 */
function getFirstRoute({ editAddress, debtDetails, potentialAsset }: Params): Route {
  if (editAddress) return Route.Grow_AddPropertyMortgage_AddAddress;
  if (debtDetails) return Route.Grow_AddManualDebt;
  return potentialAsset ? Route.Grow_AddManualAsset : KINDS;
}

export function NetWorthAddAssetDebtNavigator({
  route: { params },
}: ScreenProps<Route.AppModal_GrowAddAssetDebt>) {
  const header = useBareHeader();
  const { editAddress, debtDetails, potentialAsset } = params;
  const first = getFirstRoute(params);
  const closeModal = useCloseModal();
  const wizardHeader = {
    // Replaces the plain close button on the wizard's steps, so that closing there asks first.
    headerRight: () => <CloseButton_Deprecated onPress={() => askToExitWizard({ closeModal })} />,
  };

  // Clears the answers when the wizard opens and when it closes. Otherwise, the wizard could start
  // with answers about another home.
  useLayoutEffect(() => {
    // The empty dependency list matters: a reset on a later render would delete answers while the
    // user is still giving them.
    resetPropertyMortgageState();
    return resetPropertyMortgageState;
  }, []);

  // A screen's own options win over `screenOptions`. Wizard steps therefore replace the close
  // button, and a step's entry in `WIZARD_STEPS` is spread last, so it can replace even that. The
  // forms get initial params only if the modal was opened for them; params passed by a later
  // `navigate` are merged over these.
  return (
    <OverlayHost>
      <Navigator
        initialRouteName={first}
        screenOptions={({ route, navigation }) => ({
          ...header,
          headerTitleAlign: 'center',
          gestureEnabled: false,
          // The first screen has nothing before it in this stack, so it gets no arrow. This
          // depends on `first`, not on a fixed route: the address step has an arrow for a new
          // home, but none in an address edit.
          headerLeft: () =>
            (route.name as Route) === first ? null : (
              <HeaderArrow onPress={() => navigation.goBack()} />
            ),
          headerRight: () => <CloseButton_Deprecated onPress={() => void closeModal()} />,
        })}
      >
        <Screen name={KINDS} options={{ headerTitle: 'Add to Net Worth' }}>
          {() => <KindTabs isAssetFirst={params.type === 'asset'} />}
        </Screen>
        <Screen
          name={Route.Grow_AddManualAsset}
          component={AssetForm}
          options={({ route }) => ({ headerTitle: route.params.label })}
          {...(potentialAsset && {
            initialParams: {
              type: potentialAsset.type,
              label: potentialAsset.label,
              potentialAssetNodeId: potentialAsset.nodeId,
            },
          })}
        />
        <Screen
          name={Route.Grow_AddManualDebt}
          component={DebtForm}
          options={({ route }) => ({ headerTitle: route.params.label })}
          {...(debtDetails && { initialParams: debtDetails })}
        />
        <Screen
          name={Route.Grow_AddPropertyMortgage_AddAddress}
          component={AddressStep}
          initialParams={editAddress ?? {}}
          options={wizardHeader}
        />
        {WIZARD_STEPS.map(({ route, component, options }) => (
          <Screen
            key={route}
            name={route}
            component={component}
            options={{ ...wizardHeader, ...options }}
          />
        ))}
      </Navigator>
    </OverlayHost>
  );
}
