import { useMemo } from 'react';
import {
  AppModalCloseButton_Deprecated,
  useTheme,
  type ColorName,
  type Theme,
} from '~/component-library';
import { trackAkoyaEvent } from '~/analytics/trackAkoyaEvent';
import { closeAppModal } from '~/navigation/helpers/closeAppModal';
import { Route } from '~/navigation/helpers/Route';
import { fullScreen, type ScreenEntry } from '../screenEntry';
import { screenFor } from '../screenFor';
import type { ScreenProps } from '../screenTypes';
import { getHeaderStyles, useHeaderStyles, type HeaderStyles } from '../useHeaderStyles';

type Options = ScreenEntry['options'];

const BASE: Options = {
  headerBackVisible: false,
  // The browser draws its arrow back all the same.
  headerLeft: () => null,
  headerTitle: '',
  headerShadowVisible: false,
};

interface CloseButtonOptions {
  name: Route;
  theme: Theme;
  options?: Options;
  closeButtonColor?: ColorName;
  returnHomeOnClose?: boolean;
}

/** A page over everything with nothing in its header but the way out. */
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
    headerRight: () => (
      <AppModalCloseButton_Deprecated
        color={closeButtonColor}
        routeName={name}
        returnHomeOnClose={returnHomeOnClose}
      />
    ),
    headerStyle: getHeaderStyles(theme).headerSecondary,
    ...options,
  } satisfies Options,
});

const surface = { statusBarColor: 'qz-color-surface-default' } as const;
const transparent = { statusBarColor: 'transparent' } as const;
const primary = { statusBarColor: 'qz-component-screenNavigation-fill-primary' } as const;

const close = (route: Route) => () => void closeAppModal(route);

// oxlint-disable-next-line typescript/no-explicit-any
type Screen = ScreenProps<any>;

const setOptions = ({ navigation }: Screen) => navigation.setOptions.bind(navigation);

/** The parameters, and what a page needs to set its header and to close itself. */
const standardProps = (route: Route) => (screen: Screen) => ({
  ...screen.route.params,
  route: screen.route,
  navigation: screen.navigation,
  setNavigationOptions: setOptions(screen),
  onRequestClose: close(route),
  popModal: close(route),
});

type Settings = Parameters<typeof fullScreen>[1];

const page = (route: Route, settings: Settings = {}): ScreenEntry => ({
  route,
  component: fullScreen(route, { props: standardProps(route), ...settings }),
});

const learning = (route: Route, frame: typeof primary | typeof transparent): ScreenEntry =>
  page(route, {
    frame: ({ route: { params } }) => ({
      ...frame,
      screenTrackingProps: { openedFrom: params?.entryPoint },
    }),
    props: ({ route: { params } }) => ({ ...params, close: close(route) }),
  });

/** Flows that draw their own frame and header. */
const bare = (route: Route): ScreenEntry => ({
  route,
  component: screenFor(route),
  options: { headerShown: false },
});

const screens: ScreenEntry[] = [
  page(Route.AppModal_AddFreeTrial),
  page(Route.AppModal_EditFreeTrial),
  page(Route.AppModal_CompleteSetupValuePropList, {
    frame: surface,
    props: ({ route: { params } }) => ({
      viewer: params?.viewer,
      close: close(Route.AppModal_CompleteSetupValuePropList),
    }),
  }),
  page(Route.AppModal_GrowAddCreditReportDebt, {
    props: ({ route: { params } }) => ({
      account: params?.account,
      onDone: close(Route.AppModal_GrowAddCreditReportDebt),
      onboarding: false,
      allowIgnore: params?.allowIgnore ?? true,
    }),
  }),
  page(Route.AppModal_TrellisOfferIntro, {
    props: ({ route: { params } }) => ({ queryParams: params?.queryParams ?? {} }),
  }),
  page(Route.AppModal_TransactionsListFilterByTransactionType),
  bare(Route.AppModal_FinancialGoalsBringOwnAccountChoice),
  page(Route.AppModal_HYSAAddMoney, {
    frame: transparent,
    props: ({ route: { params } }) => ({
      accountNodeId: params?.accountNodeId,
      onDismiss: close(Route.AppModal_HYSAAddMoney),
    }),
  }),
  page(Route.AppModal_CustomizeDashboard, {
    props: ({ navigation }) => ({
      setOnClose: (onClose: () => void) =>
        navigation.setOptions({
          headerRight: () => (
            <AppModalCloseButton_Deprecated
              routeName={Route.AppModal_CustomizeDashboard}
              onClose={onClose}
            />
          ),
        }),
    }),
  }),
  page(Route.AppModal_AgentPhoneNumberOnboarding, { frame: transparent }),
  page(Route.AppModal_EnablePushNotificationModal),
  page(Route.AppModal_EnableSpendProjectionModal),
  learning(Route.AppModal_FinEdCenterArticleView, primary),
  learning(Route.AppModal_FinEdCenterVideoView, transparent),
  learning(Route.AppModal_FinEdCenterSlideshowView, primary),
  page(Route.CancelSubscription_LetterUserResponseNo),
  page(Route.CancelSubscription_LetterUserResponseYes),
  page(Route.AppModal_FinancialImprovementSurveyConfirmation),
  page(Route.AppModal_DebtPaydownAccountTransactions, { frame: surface }),
  page(Route.AppModal_SettingsNotifications),
  // Whoever began the link must hear of its end, which leaving by the system's button would skip.
  page(Route.AppModal_AkoyaLinkCompete, { frame: { ...primary, disableAndroidBackButton: true } }),
  bare(Route.AppModal_Budget_SavingsInBudgets_Debug_ActivationEntry),
  // Draws its own frame, and colours its header by the category.
  {
    route: Route.AppModal_TransactionDetail,
    component: screenFor(Route.AppModal_TransactionDetail),
  },
  ...[
    Route.AppModal_TransactionAdd,
    Route.AppModal_TransactionRelatedHistory,
    Route.AppModal_SplitTransaction,
    Route.AppModal_AssignTransactionToSubscription,
    Route.AppModal_TransactionsListFilterByCategory,
    Route.AppModal_TransactionsListFilterByAccount,
    Route.AppModal_TransactionsListFilterByAmount,
    Route.AppModal_TransactionsListFilterByDate,
    Route.AppModal_TransactionsListFilterByTag,
    Route.AppModal_CategorySummaryListModal,
    Route.AppModal_TagsSummaryModal,
    Route.AppModal_SectionedTagsSummaryModal,
    Route.AppModal_TransactionTagCreateModal,
    Route.AppModal_TransactionTagEditModal,
    Route.AppModal_SpendingLargestTransactions,
    Route.AppModal_SpendingFrequentSpend,
    Route.AppModal_SpendingUncategorized,
    Route.AppModal_SpendingNoteworthy,
    Route.AppModal_SpendingRefundSpend,
    Route.SpendingQuiz,
    Route.AppModal_AddressInput,
    Route.AppModal_MembershipAddressInput,
    Route.AppModal_AkoyaLinkConsent,
    Route.AppModal_UserInquiry,
    Route.AppModal_FinancialGoalsPromptDepositBasedOnTransaction,
    Route.AppModal_FendWell,
    Route.AppModal_PartnershipOffers,
    Route.AppModal_LeaveFeedback,
    Route.AppModal_ReviewCategories,
    Route.AppModal_WeeklyReview,
    Route.AppModal_VelmorMoneyReferralsFork,
    Route.AppModal_CannyScreen,
    Route.AppModal_Notifications,
    Route.AppModal_FinEdCenterVideoTranscript,
    Route.AppModal_Debug,
    Route.AppModal_Budget_SavingsInBudgets_Debug_PastMonthSummaryCard,
    Route.AppModal_Budget_SavingsTargetTile_Debug,
    Route.AppModal_Budget_PastMonthSavingsTile_Debug,
    Route.AppModal_FinancialImprovementSurvey_DebugCard,
    Route.AppModal_Subscription,
    Route.AppModal_Webview,
    Route.HelpArticleWebView,
    Route.AppModal_ProjectedSpendDetails,
    Route.AppModal_SpendProjectionUpcomingBills,
    Route.AppModal_FinancialGoalsMoneySelector,
    Route.AppModal_FinancialGoalsAutomaticSavingsPlanGoalCalculator,
    Route.AppModal_FinancialGoalsCustomSavingsPlanGoalCalculator,
    Route.AppModal_OnboardingChatbotAssistantTerms,
    Route.AppModal_SettingsNewCategory,
  ].map((route) => page(route)),
  ...[
    Route.AppModal_HYSAVaporTest,
    Route.AppModal_HYSAOnboarding,
    Route.AppModal_HYSAWithdrawal,
    Route.AppModal_ManualIncome,
    Route.AppModal_ExperianVelmorCreditMigration,
    Route.AppModal_KTVRefiType,
    Route.AppModal_AccountScreen,
    Route.AppModal_Goals,
    Route.AppModal_Challenges,
  ].map(bare),
];

interface AkoyaResult {
  linkResult?: string;
  onCancel?: () => void;
  onComplete?: (result: AkoyaResult) => void;
}

function finishAkoyaLink(result: AkoyaResult): void {
  trackAkoyaEvent({ action: 'flowCompleteGoBack' });
  if (result.linkResult === 'failure') result.onCancel?.();
  else result.onComplete?.(result);
}

/** Headers that need the theme, or the parameters the page was opened with. */
const ownOptions = (
  styles: HeaderStyles,
): Partial<Record<Route, (screen: Pick<Screen, 'route'>) => Options>> => ({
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
  // Opened by itself, the question wants one of its two answers.
  [Route.AppModal_EnablePushNotificationModal]: ({ route: { params } }) =>
    params?.hideCloseButton ? { headerRight: () => null } : {},
  [Route.AppModal_AkoyaLinkConsent]: () => ({ headerStyle: styles.headerSurfaceSubtle }),
  [Route.AppModal_AkoyaLinkCompete]: ({ route: { params } }) => ({
    headerStyle: styles.headerPrimary,
    headerRight: () => (
      <AppModalCloseButton_Deprecated
        routeName={Route.AppModal_AkoyaLinkCompete}
        dismissModal={false}
        onClose={() => finishAkoyaLink(params ?? {})}
      />
    ),
  }),
});

export interface ModalPage extends Omit<ScreenEntry, 'options'> {
  options: (screen: Pick<Screen, 'route'>) => NonNullable<Options>;
}

export function useFullModalScreens(): ModalPage[] {
  const theme = useTheme();
  const styles = useHeaderStyles();
  return useMemo(() => {
    const own = ownOptions(styles);
    return screens.map(({ route, component, options }) => ({
      route,
      component,
      options: (screen) => ({
        ...withCloseButtonProps({ name: route, theme }).options,
        ...options,
        ...own[route]?.(screen),
      }),
    }));
  }, [theme, styles]);
}
