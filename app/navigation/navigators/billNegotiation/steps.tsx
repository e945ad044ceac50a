/*
 * Defines the steps of the flow as a list of routes with their components, which the navigator
 * turns into screens. Each entry pairs a route with a function that builds the screen's props from
 * its navigation props and the shared flow state in FlowContext. Movement between steps is passed
 * down as callbacks, so the rules for what stays in the back stack are kept here. Some callbacks
 * push or pop a screen, while others rewrite the stack to drop steps the user must not return to.
 */
import { use } from 'react';
import { ScreenWrapper_Deprecated } from '~/navigation/frames/ScreenWrapper_Deprecated';
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import type { FeeParams, SuccessParams } from '~/screens/billNegotiation/BillNegotiationData';
import type { FrameScreen, PropsOf } from '../frameTypes';
import type { InModal, ScreenEntry } from '../screenEntry';
import { screenFor } from '../screenFor';
import type { ScreenComponent } from '../screenTypes';
import { getSubscriptionInfo } from './getInitialRoute';
import { FlowContext, type Flow } from './useFlowState';

/**
 * Runs while the module loads, not during rendering, so each route keeps the same component
 * identity. Creating these components in a render would make React remount the screen and lose its
 * local state.
 */
function step<R extends Route>(
  route: R,
  props: (screen: FrameScreen<R> & InModal, flow: Flow) => PropsOf<R>,
): ScreenEntry {
  const Content: ScreenComponent = screenFor(route);
  const Inner = (screen: FrameScreen<R>) => {
    const closeModal = useCloseModal();
    // The props are rebuilt on every render, so a screen sees the current flow state. The non-null
    // assertion requires an ancestor that provides FlowContext, which the navigator's Stack does.
    return <Content {...props({ ...screen, closeModal }, use(FlowContext)!)} />;
  };
  const Framed = (screen: FrameScreen<R>) => (
    <ScreenWrapper_Deprecated
      type="full"
      route={route}
      statusBarColor="qz-component-screenNavigation-fill-primary"
      backgroundColor="qz-color-surface-default"
    >
      <Inner {...screen} />
    </ScreenWrapper_Deprecated>
  );
  return { route, component: Framed };
}

export const WAITING_ROUTES: string[] = [
  Route.BillNegotiation_CredentialsLoading,
  Route.BillNegotiation_MFALoading,
];

/**
 * Opens the next step. Removes waiting screens and answered security questions, so that going back
 * skips them.
 */
function openNextStep(navigation: AppNavigation, name: Route, params?: object) {
  const state = navigation.getState();
  // Also drops an earlier entry of the target step, so it can't appear twice. For example, opening
  // Info from Fork, CredentialsLoading, MFA keeps only Fork, and the new stack is Fork, Info.
  const kept = state.routes.filter(
    (route) =>
      !WAITING_ROUTES.includes(route.name) &&
      route.name !== (Route.BillNegotiation_MFA as string) &&
      route.name !== (name as string),
  );
  // The new route is added after the kept ones, so its index equals their count: with one kept
  // route, index 1 points to the second entry.
  navigation.dispatch({
    type: 'RESET',
    payload: { ...state, index: kept.length, routes: [...kept, { name, params }] },
  });
}

/**
 * Replaces the whole stack with one route. Nothing is left to go back to, and the header shows no
 * back arrow there.
 */
const startAt = (navigation: AppNavigation, name: Route, params?: object) =>
  navigation.dispatch({ type: 'RESET', payload: { index: 0, routes: [{ name, params }] } });

const leadsOf = (navigation: AppNavigation) => ({
  navigateToBillNegotiationSelect: () => startAt(navigation, Route.BillNegotiation_Select),
  navigateToBillNegotiationFork: () => navigation.navigate(Route.BillNegotiation_Fork),
  navigateToBillNegotiationUpload: () => navigation.navigate(Route.BillNegotiation_TakePhoto),
  // Uses openNextStep because this step can follow a security question, which a plain navigate
  // would leave in the back stack.
  navigateToBillNegotiationInfo: () => openNextStep(navigation, Route.BillNegotiation_Info),
  navigateToBillNegotiationPayWhatsFair: (params: FeeParams) =>
    navigation.navigate(Route.BillNegotiation_PayWhatsFair, params),
  // Removes the earlier steps, so that nobody can go back to the form, which contains a PIN.
  navigateToBillNegotiationSuccess: (params: SuccessParams) =>
    startAt(navigation, Route.BillNegotiation_Success, params),
});

/**
 * The navigation callbacks are spread last, so they win over a flow value of the same name.
 */
const withFlow = ({ navigation }: { navigation: AppNavigation }, flow: Flow) => ({
  ...flow,
  ...leadsOf(navigation),
});

export const STEPS: ScreenEntry[] = [
  step(Route.BillNegotiation_Intro, ({ navigation }, { params, beginFlow }) => ({
    beginFlow,
    subscriptionId: getSubscriptionInfo(params).subscriptionId,
    // The service check comes first: a subscription with a known service goes to Fork even though
    // hasSubscription may be true as well.
    onContinue: ({ hasService, hasSubscription }) => {
      if (hasService) navigation.navigate(Route.BillNegotiation_Fork);
      else if (hasSubscription) navigation.navigate(Route.BillNegotiation_TakePhoto);
      else navigation.navigate(Route.BillNegotiation_Select);
    },
  })),
  step(Route.BillNegotiation_Select, (screen, flow) => ({
    ...withFlow(screen, flow),
    navigateToBillNegotiationOtherType: () =>
      screen.navigation.navigate(Route.BillNegotiation_OtherType),
  })),
  step(Route.BillNegotiation_Fork, ({ navigation }, flow) => ({
    ...withFlow({ navigation }, flow),
    // If one security question follows another, the answered one is replaced instead of stacked
    // under the new one.
    navigateToBillNegotiationMFA: (params) =>
      openNextStep(navigation, Route.BillNegotiation_MFA, params),
    handleOnSubmitLoginCredentials: () => {
      const { serviceId, serviceName } = flow.billNegotiationData;
      navigation.navigate(Route.BillNegotiation_CredentialsLoading, {
        serviceId: serviceId ?? '',
        serviceName,
      });
    },
    // Returns to the existing Fork screen and removes the loading screen above it, so the user can
    // try the login again.
    handleLoginError: () => navigation.popTo(Route.BillNegotiation_Fork),
  })),
  step(Route.BillNegotiation_TakePhoto, withFlow),
  step(Route.BillNegotiation_Info, withFlow),
  step(Route.BillNegotiation_MFA, ({ route: { params }, navigation }) => ({
    routeParams: params,
    onSuccess: leadsOf(navigation).navigateToBillNegotiationInfo,
    // The question stays in the stack beneath the loading screen until openNextStep removes it, so
    // goBack below can return to it.
    onMFASubmit: () =>
      navigation.navigate(Route.BillNegotiation_MFALoading, {
        serviceId: params.subscription.service?.id ?? '',
      }),
    navigateToBillNegotiationFork: () => navigation.popTo(Route.BillNegotiation_Fork),
    goBack: () => navigation.popTo(Route.BillNegotiation_MFA, params),
  })),
  step(Route.BillNegotiation_CredentialsLoading, ({ route }) => route.params),
  step(Route.BillNegotiation_MFALoading, ({ route }) => route.params),
  step(
    Route.BillNegotiation_PayWhatsFair,
    ({ route, navigation, closeModal }, { isFrictionReduced }) => ({
      // Both branches carry the same params, with the chosen percentage added. The modal variant
      // is given the callback that resets this stack to Success, because it opens outside this
      // navigator.
      onContinue: (cutPercent) => {
        const params = { ...route.params, paymentInfo: { type: 'paid' as const, cutPercent } };
        const { navigateToBillNegotiationSuccess } = leadsOf(navigation);
        if (isFrictionReduced)
          void openModal(Route.AppModal_BillNegotiationPayWhatsFairConfirmation, {
            ...params,
            navigateToBillNegotiationSuccess,
            closeNegotiation: closeModal,
          });
        else navigation.navigate(Route.BillNegotiation_PayWhatsFairConfirmFee, params);
      },
    }),
  ),
  step(Route.BillNegotiation_PayWhatsFairConfirmFee, ({ route, navigation }) => ({
    route,
    ...leadsOf(navigation),
  })),
  step(Route.BillNegotiation_Success, ({ route, navigation }) => ({
    route,
    ...leadsOf(navigation),
  })),
  step(Route.BillNegotiation_NeedsInfo, ({ route, closeModal }, { params }) => {
    // In needsInfo mode the id comes from the params of the whole flow, since the initial route
    // gets none of its own. In other modes it must be in the route's params, and a missing id
    // throws during rendering.
    const subscriptionId = (params.mode === 'needsInfo' ? params : route.params)?.subscriptionId;
    if (!subscriptionId)
      throw new Error('Cannot render BillNegotiationNeedsInfo without subscriptionId');
    return { subscriptionId, onRequestClose: closeModal };
  }),
  step(Route.BillNegotiation_OtherType, ({ navigation }) => ({
    // The OtherService step spreads these params after the flow values, so they take priority
    // where names match.
    navigateToBillNegotiationOtherService: (params) =>
      navigation.navigate(Route.BillNegotiation_OtherService, params),
    navigateToBillNegotiationOtherMedical: () =>
      navigation.navigate(Route.BillNegotiation_OtherMedical),
    navigateToBillNegotiationUnsupported: () =>
      navigation.navigate(Route.BillNegotiation_Unsupported),
  })),
  step(Route.BillNegotiation_OtherService, (screen, flow) => ({
    ...withFlow(screen, flow),
    ...screen.route.params,
  })),
  step(Route.BillNegotiation_OtherMedical, () => ({})),
  step(Route.BillNegotiation_Unsupported, ({ navigation, closeModal }) => ({
    ...leadsOf(navigation),
    onRequestClose: closeModal,
  })),
];
