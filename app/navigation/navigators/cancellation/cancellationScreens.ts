/*
 * Pairs each step of the cancellation flow with the props of its component and the colours of its
 * frame. Each screen receives the moves made by `getCancelNavigation`, so it can open another step
 * without handling `navigation`. The steps differ mainly in whether their route parameters arrive
 * as one object or as separate props.
 */
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { Route } from '~/navigation/helpers/Route';
import { fullScreen } from '../screenEntry';
import { getCancelNavigation } from './getCancelNavigation';

/**
 * A theme token, not a colour value: the navigator resolves it for a header, and the screen below
 * that header gets it as a prop, so the two match.
 */
export const PINK = 'qz-color-fill-accent';

const plain = {
  statusBarColor: 'qz-component-screenNavigation-fill-primary',
  backgroundColor: 'qz-color-surface-default',
} as const;
const subtle = {
  statusBarColor: 'qz-color-surface-subtle',
  backgroundColor: 'qz-color-surface-subtle',
} as const;
/**
 * Spread after `plain` or `subtle`. It has no key in common with them, so their colours stay.
 */
const ownBars = { statusBarConfig: 'qz-utility-statusBar-default' } as const;

interface Given<Params> {
  route: { params: Params };
  navigation: AppNavigation;
}

const withParams = <Params>({ route, navigation }: Given<Params>) => ({
  params: route.params,
  ...getCancelNavigation(navigation),
});

/**
 * Here the parameters become separate props. The moves are spread last, so a parameter with the
 * same name as one of them would be overridden.
 */
const spreadParams = <Params>({ route, navigation }: Given<Params>) => ({
  ...route.params,
  ...getCancelNavigation(navigation),
});

export const Intro = fullScreen(Route.CancelSubscription_Intro, {
  frame: { ...subtle, ...ownBars },
  props: withParams,
});
export const IntroPlanetFitness = fullScreen(Route.CancelSubscription_IntroPlanetFitness, {
  frame: { ...subtle, ...ownBars },
  props: (screen) => ({ ...withParams(screen), planetFitnessColor: PINK }) as const,
});
export const ServiceSearch = fullScreen(Route.CancelSubscription_ServiceSearch, {
  frame: plain,
  props: spreadParams,
});
export const ChooseType = fullScreen(Route.CancelSubscription_ChooseType, {
  frame: plain,
  // This screen takes its parameters under a third name, `formProps`, so neither helper above
  // fits.
  props: (screen) => ({
    ...getCancelNavigation(screen.navigation),
    formProps: screen.route.params,
  }),
});
export const AlreadyCancelled = fullScreen(Route.CancelSubscription_AlreadyCancelled, {
  frame: plain,
  props: withParams,
});
export const NotCancellable = fullScreen(Route.CancelSubscription_NotCancellable, {
  frame: { ...plain, ...ownBars },
  props: spreadParams,
});
export const Form = fullScreen(Route.CancelSubscription_Form, { frame: plain, props: withParams });
export const Instructions = fullScreen(Route.CancelSubscription_SelfOnlineInstructions, {
  frame: subtle,
  props: withParams,
});
export const DeviceAssisted = fullScreen(Route.CancelSubscription_DeviceAssistedCancellation, {
  frame: plain,
  // Also lets the screen change its header, whose title the navigator first sets from
  // `displayName`.
  props: (screen) => ({
    ...withParams(screen),
    setNavigationOptions: screen.navigation.setOptions,
  }),
});
export const LetsCancelTogether = fullScreen(Route.CancelSubscription_LetsCancelTogether, {
  frame: subtle,
  props: withParams,
});
export const Success = fullScreen(Route.CancelSubscription_Success, {
  frame: { ...plain, ...ownBars },
  props: withParams,
});
export const ProvideInfo = fullScreen(Route.CancelSubscription_ProvideInfo, {
  frame: plain,
  props: spreadParams,
});
export const Search = fullScreen(Route.CancelSubscription_Search, {
  frame: plain,
  props: spreadParams,
});
export const HandleMFA = fullScreen(Route.CancelSubscription_HandleMFA, {
  frame: plain,
  props: spreadParams,
});
