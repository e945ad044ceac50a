/*
 * Builds the list of full-screen modal pages together with their header options. A module-level
 * table pairs each page's route with a component and, for some pages, fixed header options.
 * `useFullModalScreens` turns the options of each row into a function that takes the current
 * screen. That function stacks three layers: the close-button defaults for the theme, the row's
 * fixed options, and the options computed from header styles or route parameters. Later layers
 * win, so the order of the spreads decides what a header shows.
 */
import { useMemo } from 'react';
import {
  AppModalCloseButton_Deprecated,
  useTheme,
  type ColorName,
  type Theme,
} from '~/component-library';
import { trackAkoyaEvent } from '~/analytics/trackAkoyaEvent';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsOf } from '~/navigation/helpers/RouteParams';
import type { ScreenProps } from '~/navigation/helpers/ScreenProps';
import type { FrameScreen } from '../frameTypes';
import { bare, unframed, type FullFrame, type InModal, type ScreenEntry } from '../screenEntry';
import { getHeaderStyles, useHeaderStyles, type HeaderStyles } from '../useHeaderStyles';
import { page } from './page';

/**
 * Can be undefined, because entries built by `page` have no `options` key. Spreading undefined
 * adds nothing, so those pages keep the defaults.
 */
type Options = ScreenEntry['options'];

const BASE: Options = {
  headerBackVisible: false,
  // Removes the back arrow in browsers, where `headerBackVisible` has no effect.
  headerLeft: () => null,
  headerTitle: '',
  headerShadowVisible: false,
};

/**
 * `options` is merged last and can replace any default, even the close button. The color and
 * `returnHomeOnClose` reach the button as given, undefined included.
 */
interface CloseButtonOptions {
  name: Route;
  theme: Theme;
  options?: Options;
  closeButtonColor?: ColorName;
  returnHomeOnClose?: boolean;
}

/** Returns the props of a modal page whose header contains only a close button. */
export const withCloseButtonProps = ({
  name,
  theme,
  options,
  closeButtonColor,
  returnHomeOnClose,
}: CloseButtonOptions) => ({
  name,
  options: {
    ...BASE,
    // The button's `routeName` is the page's own `name`, so the two can't differ.
    headerRight: () => (
      <AppModalCloseButton_Deprecated
        color={closeButtonColor}
        routeName={name}
        returnHomeOnClose={returnHomeOnClose}
      />
    ),
    headerStyle: getHeaderStyles(theme).headerPrimary,
    ...options,
  } satisfies Options,
});

/**
 * `as const` keeps the color names in these shared frames as literal types instead of widening
 * them to `string`.
 */
const surface = { statusBarColor: 'qz-color-surface-default' } as const;
const transparent = { statusBarColor: 'transparent' } as const;
const primary = { statusBarColor: 'qz-component-screenNavigation-fill-primary' } as const;

/**
 * Settings for pages whose parameters include `entryPoint`. The type argument gives both functions
 * the parameter type of the page's own route.
 */
const viewer = <Params extends { entryPoint: string }>(frame: FullFrame) => ({
  // A function, because the tracking value is known only once the page has parameters: an
  // `entryPoint` of 'home' is tracked as `openedFrom: 'home'`.
  frame: ({ route: { params } }: { route: { params: Params } }) => ({
    ...frame,
    screenTrackingProps: { openedFrom: params.entryPoint },
  }),
  // `close` follows the spread, so a parameter with that name can't replace the function that
  // closes the modal.
  props: ({ route: { params }, closeModal }: { route: { params: Params } } & InModal) => ({
    ...params,
    close: closeModal,
  }),
});

/**
 * Replaces the entry's `options` instead of merging into them, so a title set on the entry before
 * this call is lost. The default close button disappears with the header, which is why many of
 * these pages receive `closeModal` as a prop.
 */
const withOwnHeader = (entry: ScreenEntry): ScreenEntry => ({
  ...entry,
  options: { headerShown: false },
});

/**
 * Nothing in this table may depend on the theme, because it is built once when the module loads;
 * such headers belong in `ownOptions`. When a row sets `props`, that function replaces the
 * standard props of `page` completely instead of adding to them.
 */
const screens: ScreenEntry[] = [
  page(Route.AppModal_AddFreeTrial),
  page(Route.AppModal_EditFreeTrial),
  page(Route.AppModal_CompleteSetupValuePropList, {
    frame: surface,
    // The component gets these two props in place of the standard ones, so `route` and
    // `navigation` are not among them.
    props: ({ route: { params }, closeModal }) => ({
      viewer: params.viewer,
      close: closeModal,
    }),
  }),
  page(Route.AppModal_GrowAddCreditReportDebt, {
    // `??` replaces only a missing `allowIgnore` with true. An explicit false is kept.
    props: ({ route: { params }, closeModal }) => ({
      account: params.account,
      onDone: closeModal,
      allowIgnore: params.allowIgnore ?? true,
    }),
  }),
  page(Route.AppModal_TrellisOfferIntro, {
    // This page can be opened without parameters, so both levels have a fallback and the screen
    // gets an object in either case.
    props: ({ route: { params } }) => ({ queryParams: params?.queryParams ?? {} }),
  }),
  page(Route.AppModal_TransactionsListFilterByTransactionType),
  bare(Route.AppModal_FinancialGoalsBringOwnAccountChoice),
  {
    ...page(Route.AppModal_HYSAAddMoney, {
      frame: transparent,
      // Passes on one parameter and offers closing as `onDismiss`. The title is added outside the
      // call, because `page` doesn't take header options.
      props: ({ route: { params }, closeModal }) => ({
        accountNodeId: params.accountNodeId,
        onDismiss: closeModal,
      }),
    }),
    options: { headerTitle: 'Add Money' },
  },
  page(Route.AppModal_CustomizeDashboard, { frame: { statusBarColor: 'qz-color-surface-subtle' } }),
  withOwnHeader(page(Route.AppModal_AgentPhoneNumberOnboarding, { frame: transparent })),
  page(Route.AppModal_ChatBotOnboarding),
  page(Route.AppModal_EnablePushNotificationModal),
  page(Route.AppModal_EnableSpendProjectionModal),
  withOwnHeader(
    page(
      Route.AppModal_FinEdCenterArticleView,
      viewer<ParamsOf<Route.AppModal_FinEdCenterArticleView>>(primary),
    ),
  ),
  withOwnHeader(
    page(
      Route.AppModal_FinEdCenterVideoView,
      viewer<ParamsOf<Route.AppModal_FinEdCenterVideoView>>(transparent),
    ),
  ),
  withOwnHeader(
    page(
      Route.AppModal_FinEdCenterSlideshowView,
      viewer<ParamsOf<Route.AppModal_FinEdCenterSlideshowView>>(primary),
    ),
  ),
  page(Route.CancelSubscription_LetterUserResponseNo, { frame: primary }),
  page(Route.CancelSubscription_LetterUserResponseYes, { frame: primary }),
  page(Route.AppModal_FinancialImprovementSurveyConfirmation),
  page(Route.AppModal_DebtPaydownAccountTransactions, { frame: surface }),
  page(Route.AppModal_SettingsNotifications),
  // Disables Android's back button, because it would close the page without reporting the result to
  // the code that opened it.
  page(Route.AppModal_AkoyaLinkCompete, { frame: { ...primary, disableAndroidBackButton: true } }),
  bare(Route.AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry),
  // The details of a transaction already contain a `ScreenWrapper_Deprecated`, and `page` would add
  // a second one.
  unframed(Route.AppModal_TransactionDetail),
  page(Route.AppModal_TransactionAdd),
  page(Route.AppModal_TransactionRelatedHistory),
  page(Route.AppModal_SplitTransaction),
  page(Route.AppModal_AssignTransactionToSubscription),
  page(Route.AppModal_TransactionsListFilterByCategory),
  page(Route.AppModal_TransactionsListFilterByAccount),
  page(Route.AppModal_TransactionsListFilterByAmount),
  page(Route.AppModal_TransactionsListFilterByDate),
  page(Route.AppModal_TransactionsListFilterByTag),
  page(Route.AppModal_CategorySummaryListModal),
  page(Route.AppModal_TagsSummaryModal),
  page(Route.AppModal_SectionedTagsSummaryModal),
  page(Route.AppModal_TransactionTagCreateModal),
  page(Route.AppModal_TransactionTagEditModal),
  {
    ...page(Route.AppModal_SpendingLargestTransactions),
    options: { headerTitle: 'Largest Purchases' },
  },
  { ...page(Route.AppModal_SpendingFrequentSpend), options: { headerTitle: 'Frequent Spend' } },
  {
    ...page(Route.AppModal_SpendingUncategorized),
    options: { headerTitle: 'Needs Categorization' },
  },
  { ...page(Route.AppModal_SpendingNoteworthy), options: { headerTitle: 'Noteworthy' } },
  page(Route.AppModal_SpendingRefundSpend),
  page(Route.AppModal_AddressInput),
  page(Route.AppModal_MembershipAddressInput),
  page(Route.AppModal_AkoyaLinkConsent),
  page(Route.AppModal_UserInquiry),
  withOwnHeader(
    page(Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction, {
      // Both callbacks follow the spread, so parameters with the same names can't replace them. An
      // error closes the page just as a normal close does.
      props: ({ route, closeModal }) => ({
        ...route.params,
        onClose: closeModal,
        onError: closeModal,
      }),
    }),
  ),
  page(Route.AppModal_FendWell),
  page(Route.AppModal_PartnershipOffers),
  page(Route.AppModal_LeaveFeedback),
  page(Route.AppModal_ReviewCategories),
  page(Route.AppModal_ChallengeCompleted),
  page(Route.AppModal_CannyScreen),
  page(Route.AppModal_Notifications, {
    frame: { statusBarColor: 'qz-color-surface-sunbeam-start' },
  }),
  page(Route.AppModal_FinEdCenterVideoTranscript),
  { ...page(Route.AppModal_Debug), options: { headerTitle: 'Debug' } },
  page(Route.AppModal_Carousel_Debug),
  withOwnHeader(
    page(Route.AppModal_VgsInputExample_Debug, {
      props: ({ closeModal }) => ({ onBack: closeModal }),
    }),
  ),
  page(Route.AppModal_Budget_SavingsInBudgets_Debug_PastMonthSummaryCard),
  page(Route.AppModal_Budget_SavingsTargetTile_Debug),
  page(Route.AppModal_Budget_PastMonthSavingsTile_Debug),
  page(Route.AppModal_FinancialImprovementSurvey_DebugCard),
  page(Route.AppModal_Subscription, {
    // `setOptions` is bound because the screen calls it as a plain function, detached from
    // `navigation`.
    props: ({ route, navigation, closeModal }) => ({
      route,
      setNavigationOptions: navigation.setOptions.bind(navigation),
      goBack: closeModal,
      conversionScreen: Route.AppModal_Subscription,
    }),
  }),
  page(Route.AppModal_Webview),
  page(Route.HelpArticleWebView),
  { ...page(Route.AppModal_ProjectedSpendDetails), options: { headerTitle: 'Projected Spend' } },
  {
    ...page(Route.AppModal_SpendProjectionUpcomingBills),
    options: { headerTitle: 'Upcoming Bills' },
  },
  withOwnHeader(
    page(Route.AppModal_FinancialGoalsMoneySelector, {
      // The header is hidden here, so the page's own back button gets the function that closes the
      // modal. The two goal calculators below do the same.
      props: ({ route, closeModal }) => ({
        ...route.params,
        onBackButtonPress: closeModal,
      }),
    }),
  ),
  withOwnHeader(
    page(Route.AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator, {
      props: ({ route, closeModal }) => ({
        ...route.params,
        onBackButtonPress: closeModal,
      }),
    }),
  ),
  withOwnHeader(
    page(Route.AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator, {
      props: ({ route, closeModal }) => ({
        ...route.params,
        onBackButtonPress: closeModal,
      }),
    }),
  ),
  page(Route.AppModal_OnboardingChatbotAssistantTerms),
  page(Route.AppModal_SettingsNewCategory),
  page(Route.AppModal_SettingsEditCategory),
  bare(Route.AppModal_HYSAVaporTest),
  bare(Route.AppModal_HYSAOnboarding),
  bare(Route.AppModal_HYSAWithdrawal),
  bare(Route.AppModal_ManualIncome),
  bare(Route.AppModal_ExperianVelmorCreditMigration),
  bare(Route.AppModal_KTVRefiType),
  bare(Route.AppModal_AccountScreen),
  withOwnHeader(
    page(Route.AppModal_Goals, {
      frame: transparent,
      props: ({ route, closeModal }) => ({ ...route.params, onClose: closeModal }),
    }),
  ),
  bare(Route.AppModal_Challenges),
  { ...page(Route.AppModal_WeeklyReview), options: { headerShown: false } },
  { ...page(Route.AppModal_VelmorMoneyReferralsFork), options: { headerShown: false } },
];

/**
 * All fields are optional, so a page opened without parameters can be treated as an empty result.
 */
interface AkoyaResult {
  linkResult?: string;
  onCancel?: () => void;
  onComplete?: (result: AkoyaResult) => void;
}

/**
 * Sends the tracking event first, then calls at most one callback. Only the exact value 'failure'
 * leads to `onCancel`; any other value, or none, leads to `onComplete`, which receives the whole
 * object. With `{ linkResult: 'failure' }` and no `onCancel`, just the event is sent.
 */
function finishAkoyaLink(result: AkoyaResult): void {
  trackAkoyaEvent({ action: 'flowCompleteGoBack' });
  if (result.linkResult === 'failure') result.onCancel?.();
  else result.onComplete?.(result);
}

/**
 * Ties each function's `route` to the parameters of its own key, so reading a parameter that the
 * page doesn't have is a type error.
 */
type OwnOptions = { [R in Route]?: (screen: Pick<FrameScreen<R>, 'route'>) => Options };

type Screen = Pick<ScreenProps, 'route'>;

/** Headers that depend on the theme or on the page's parameters. */
const ownOptions = (styles: HeaderStyles): OwnOptions => ({
  // Defines its own button, because the default one is created without `returnHomeOnClose` and
  // this page takes that value from its parameters.
  [Route.AppModal_SettingsNotifications]: ({ route: { params } }) => ({
    headerStyle: styles.headerTertiary,
    headerShadowVisible: true,
    headerTitle: 'Notifications',
    headerRight: () => (
      <AppModalCloseButton_Deprecated
        routeName={Route.AppModal_SettingsNotifications}
        returnHomeOnClose={params?.returnHomeOnClose}
      />
    ),
  }),
  // The header with the close button can be hidden, because the page also has a "Not now" link.
  [Route.AppModal_EnablePushNotificationModal]: ({ route: { params } }) =>
    params?.hideCloseButton ? { headerShown: false } : {},
  // Matches the subtle surface color that this page's row sets for the status bar. Change both
  // together.
  [Route.AppModal_CustomizeDashboard]: () => ({ headerStyle: styles.headerSurfaceSubtle }),
  // The next two pages begin with a colored band behind a company's logo. Their headers have the
  // same color.
  [Route.AppModal_Subscription]: () => ({ headerStyle: styles.headerSecondary }),
  [Route.AppModal_TransactionRelatedHistory]: () => ({ headerStyle: styles.headerSecondary }),
  // Closing has to go through `finishAkoyaLink`, because the default button knows nothing of the
  // callbacks in the parameters and the opener would not hear the result.
  [Route.AppModal_AkoyaLinkCompete]: ({ route: { params } }) => ({
    headerRight: () => (
      <AppModalCloseButton_Deprecated
        routeName={Route.AppModal_AkoyaLinkCompete}
        dismissModal={false}
        onClose={() => finishAkoyaLink(params ?? {})}
      />
    ),
  }),
});

/**
 * Differs from `ScreenEntry` in that `options` is always a function and its result is never
 * undefined, because the defaults are always part of it.
 */
export interface ModalPage extends Omit<ScreenEntry, 'options'> {
  options: (screen: Screen) => NonNullable<Options>;
}

/**
 * The result keeps its identity until the theme or the header styles change. `screens` isn't a
 * dependency, because it is a module constant.
 */
export function useFullModalScreens(): ModalPage[] {
  const theme = useTheme();
  const styles = useHeaderStyles();
  return useMemo(() => {
    // Inside the loop a route is just some `Route`, so the link between key and parameters is lost
    // and needs this cast. It holds because each function is looked up by the route of the entry
    // whose screen it receives.
    const own = ownOptions(styles) as Partial<Record<Route, (screen: Screen) => Options>>;
    return screens.map(({ route, component, options }) => ({
      route,
      component,
      // The merge is shallow and the last value wins. For `AppModal_HYSAAddMoney` the title goes
      // from '' to 'Add Money' in the second layer. For `AppModal_Subscription` the third layer
      // swaps `headerPrimary` for `headerSecondary`. A route without an entry in `own` adds
      // nothing.
      options: (screen) => ({
        ...withCloseButtonProps({ name: route, theme }).options,
        ...options,
        ...own[route]?.(screen),
      }),
    }));
  }, [theme, styles]);
}
