/*
 * Connects the screens of the home wizard to their routes. Steps receive callbacks from `ways`
 * that move the stack, and `WIZARD_STEPS` collects them as entries that the navigator turns into
 * screens. `AddressStep` is exported separately, because it handles the back button itself and
 * gets initial params from the navigator. The loading step decides where the flow goes next: on to
 * the estimate, or back to the address with an error status.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import type { AssetAccountIds } from '~/screens/netWorth/wizard/savePropertyMortgage';
import { framed, fullScreen, type ScreenEntry } from '../screenEntry';
import { askToExitWizard, leaveAddFlowFor } from './leaveAddFlow';

/** The functions that open the wizard's steps. Each step uses only some of them. */
const ways = ({ navigation }: { navigation: AppNavigation }) => ({
  navigateToHomeIntro: () => navigation.navigate(Route.Grow_AddPropertyMortgage_HomeIntro),
  navigateToAddStartDate: () => navigation.navigate(Route.Grow_AddPropertyMortgage_AddStartDate),
  navigateToAddLoanAmount: () => navigation.navigate(Route.Grow_AddPropertyMortgage_AddLoanAmount),
  navigateToAddRemainingBalance: () =>
    navigation.navigate(Route.Grow_AddPropertyMortgage_AddRemainingBalance),
  navigateToAddInterestRate: () =>
    navigation.navigate(Route.Grow_AddPropertyMortgage_AddInterestRate),
  navigateToSelectMortgage: () =>
    navigation.navigate(Route.Grow_AddPropertyMortgage_SelectMortgage),
  navigateToPlaidLink: () => navigation.navigate(Route.Grow_AddPropertyMortgage_PlaidLinkMortgage),
  navigateToAddPurchaseDate: () =>
    navigation.navigate(Route.Grow_AddPropertyMortgage_AddPurchaseDate),
  navigateToAddPurchasePrice: () =>
    navigation.navigate(Route.Grow_AddPropertyMortgage_AddPurchasePrice),
  navigateToAddName: () => navigation.navigate(Route.Grow_AddPropertyMortgage_AddName),
  navigateToHomeValueTrackingPrompt: () =>
    navigation.navigate(Route.Grow_AddPropertyMortgage_HomeValueTrackingPrompt),
  // The address step reads `route.params.assetNodeId` without a null check, so its params have to
  // be an object, even an empty one.
  navigateToAddAddress: () => navigation.navigate(Route.Grow_AddPropertyMortgage_AddAddress, {}),
  navigateToAddHomeValue: () => navigation.navigate(Route.Grow_AddPropertyMortgage_AddHomeValue),
  navigateToLoadingScreen: () => navigation.navigate(Route.Grow_AddPropertyMortgage_LoadingScreen),
  // Removes the earlier steps, so that the user can't go back and save the same home again.
  navigateToComplete: (assetAccountIds: AssetAccountIds) =>
    navigation.reset({
      index: 0,
      routes: [{ name: Route.Grow_AddPropertyMortgage_Complete, params: { assetAccountIds } }],
    }),
});

const Address = fullScreen(Route.Grow_AddPropertyMortgage_AddAddress, {
  // An asset id means that the user edits an existing address. The flag is then set and
  // `AddressStep` answers the back button; for a new home, the button keeps its usual step back.
  frame: ({ route }) => ({
    statusBarColor: 'qz-component-screenNavigation-fill-primary',
    disableAndroidBackButton: route.params.assetNodeId !== undefined,
  }),
  props: (screen) => ({ ...screen.route.params, ...ways(screen) }),
});

/**
 * Asks for the home's address. If the user only edits an address, Android's back button asks for
 * confirmation before it closes the wizard.
 */
export function AddressStep(screen: ScreenProps<Route.Grow_AddPropertyMortgage_AddAddress>) {
  // The id comes from `editAddress`, and with `editAddress` the navigator opens on this very step,
  // so there is no earlier step to return to.
  const isFirst = screen.route.params.assetNodeId !== undefined;
  const closeModal = useCloseModal();
  // Listens only while this step has focus. It stays mounted below later steps, and a plain effect
  // would catch their back presses too. `useCallback` keeps the effect from removing and adding
  // the listener on every render.
  useFocusEffect(
    useCallback(() => {
      if (!isFirst) return undefined;
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        askToExitWizard({ closeModal });
        // `true` tells React Native that the press is handled, so listeners added earlier and the
        // default action don't run.
        return true;
      });
      return () => subscription.remove();
    }, [isFirst, closeModal]),
  );
  return <Address {...screen} />;
}

/**
 * The order of this list isn't the order of the flow, which follows from the callbacks that the
 * steps call. From the debt tab, for example, the flow begins at `AddStartDate` and never shows
 * the first entry.
 */
export const WIZARD_STEPS: ScreenEntry[] = [
  framed(Route.Grow_AddPropertyMortgage_MortgageInquery, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_AddStartDate, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_AddLoanAmount, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_AddRemainingBalance, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_AddInterestRate, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_SelectMortgage, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_PlaidLinkMortgage, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_HomeIntro, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_AddPurchaseDate, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_AddPurchasePrice, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_AddName, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_HomeValueTrackingPrompt, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_AddHomeValue, { props: ways }),
  framed(Route.Grow_AddPropertyMortgage_LoadingScreen, {
    // `replace` takes the loading step off the stack, so going back from the estimate leads to the
    // address and doesn't load again. `popTo` returns to the address step that is already open
    // instead of adding a second one, which is why the user only has to correct the wrong part.
    props: ({ navigation }) => ({
      navigateToHomeEstimate: (estimatedValue) =>
        navigation.replace(Route.Grow_AddPropertyMortgage_HomeEstimate, { estimatedValue }),
      // Passes only the status, because React Navigation adds the step's initial parameters, such
      // as the id of the edited asset.
      navigateToAddAddress: ({ status }) =>
        navigation.popTo(Route.Grow_AddPropertyMortgage_AddAddress, { velmorErrorStatus: status }),
    }),
  }),
  framed(Route.Grow_AddPropertyMortgage_HomeEstimate, {
    // The params carry `estimatedValue`, which the loading step passed along.
    props: (screen) => ({ ...screen.route.params, ...ways(screen) }),
  }),
  {
    ...framed(Route.Grow_AddPropertyMortgage_Complete, {
      // `navigateToComplete` has left this step alone in the stack, so `navigateBack` closes the
      // modal instead of going back a step. The header's arrow and close button are removed as
      // well, which leaves these two callbacks as the step's own ways out.
      props: ({ route, closeModal }) => ({
        ...route.params,
        navigateToNetWorth: () => leaveAddFlowFor('assets', { closeModal }),
        navigateBack: closeModal,
      }),
    }),
    options: { headerLeft: () => null, headerRight: () => null },
  },
];
