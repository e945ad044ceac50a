import { CommonActions, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { navigationRefs } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { getStore } from '~/state/store/getStore';
import { renderScreen } from '~/testing/renderScreen';
import { HomeStackNavigator } from './HomeStackNavigator';

const mockBeginDeletion = jest.fn();
const mockEditor: { popModal?: (() => void) | undefined } = {};

jest.mock('../screenFor', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  function Content(page: { initiateDelete?: boolean; popModal?: () => void }) {
    const { initiateDelete, popModal } = page;
    useEffect(() => {
      if (initiateDelete) mockBeginDeletion();
    }, [initiateDelete]);
    useEffect(() => {
      if (popModal) mockEditor.popModal = popModal;
    }, [popModal]);
    return null;
  }
  const Profile = (props: never) => {
    const { SettingsProfileNavigator } = jest.requireActual<
      typeof import('../settings/SettingsProfileNavigator')
    >('../settings/SettingsProfileNavigator');
    return <SettingsProfileNavigator {...(props as object as ProfileProps)} />;
  };
  return {
    screenFor: (route: string) => (route === 'HomeStack_SettingsProfile' ? Profile : Content),
  };
});
jest.mock('../home/HomeDrawerNavigator', () => ({
  HomeDrawerNavigator({ navigation }: { navigation: never }) {
    jest.requireActual<typeof import('~/navigation/helpers/navigationRefs')>(
      '~/navigation/helpers/navigationRefs',
    ).navigationRefs.homeStack.current = navigation;
    return null;
  },
}));

type ProfileProps = ScreenProps<Route.HomeStack_SettingsProfile>;

const AppModal = createNativeStackNavigator();

const App = () => (
  <AppModal.Navigator>
    <AppModal.Screen name={Route.AppModal_Main} component={HomeStackNavigator} />
    <AppModal.Screen name={Route.AppModal_DeleteAppAccount}>{() => null}</AppModal.Screen>
  </AppModal.Navigator>
);

test.each([
  ['a recurring charge', Route.HomeStack_Subscription, 'subscriptionId'],
  ['an account', Route.HomeStack_AccountScreen, 'accountNodeId'],
  ['an asset', Route.HomeStack_AssetScreen, 'assetNodeId'],
  ['an asset with a loan', Route.HomeStack_AssetBackedLoanScreen, 'assetNodeId'],
])('a link to %s opens a new page, unless that page is already open', async (_, route, id) => {
  await renderScreen(HomeStackNavigator, { route: Route.AppModal_Main });
  const stack = navigationRefs.homeStack.current!;
  for (const value of ['first', 'second', 'second']) {
    await act(async () => stack.dispatch(CommonActions.navigate(route, { [id]: value })));
  }
  const pages = stack.getState().routes.slice(1);
  expect(pages.map(({ params }) => (params as Record<string, string>)[id])).toEqual([
    'first',
    'second',
  ]);
});

test('the category editor closes only itself, even if the user has already left the editor', async () => {
  await renderScreen(HomeStackNavigator, { route: Route.AppModal_Main });
  const stack = navigationRefs.homeStack.current!;
  const open = (route: Route) => act(async () => stack.dispatch(StackActions.push(route)));
  await open(Route.HomeStack_SettingsFinancialAccounts);
  for (const isLeft of [true, false]) {
    await open(Route.HomeStack_SettingsEditCategory);
    if (isLeft) await act(async () => stack.dispatch(StackActions.pop()));
    await act(async () => mockEditor.popModal?.());
    expect(stack.getState().routes.at(-1)?.name).toBe(Route.HomeStack_SettingsFinancialAccounts);
  }
});

test('the budget opens in the month of the requested date, even on the first or last day of a year', async () => {
  await renderScreen(HomeStackNavigator, { route: Route.AppModal_Main });
  for (const forDate of ['2024-12-31', '2025-01-01']) {
    const open = CommonActions.navigate(Route.HomeStack_BudgetExperienceL2, { forDate });
    await act(async () => navigationRefs.homeStack.current!.dispatch(open));
    const { interval } = getStore().getState().reports.timePeriod;
    expect(interval.start?.toISODate()).toBe(`${forDate.slice(0, 7)}-01`);
  }
});

test('a link to delete the account starts the deletion each time, even if the profile is already open', async () => {
  await renderScreen(App, { route: Route.App_Main });
  const { appModal, homeStack } = navigationRefs;
  const follow = (params: object) =>
    act(async () =>
      homeStack.current!.dispatch(CommonActions.navigate(Route.HomeStack_SettingsProfile, params)),
    );
  await follow({});
  expect(mockBeginDeletion).toHaveBeenCalledTimes(0);
  for (const times of [1, 2]) {
    await follow({ action: 'delete' });
    expect(mockBeginDeletion).toHaveBeenCalledTimes(times);
    const open = StackActions.push(Route.AppModal_DeleteAppAccount);
    await act(async () => appModal.current!.dispatch(open));
    await act(async () => appModal.current!.dispatch(StackActions.popToTop()));
  }
});
