/*
 * Builds the stack entries for the credit report and its detail pages. The pages get ready-made
 * callbacks instead of the navigation object: some move within the home stack, others open a modal
 * above it. Two interchangeable openers decide how a link treats a page that is already open
 * further down the stack. Modals that list accounts get a callback that leads back into this
 * stack.
 */
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { ParamsArgument } from '~/navigation/helpers/RouteParams';
import { fullScreen, type ScreenEntry } from '../screenEntry';

/**
 * The shape shared by popTo and push, which lets links take either. The navigation and route are
 * bound first, and the result accepts just the params that this route requires.
 */
type Open = <R extends Route>(
  navigation: AppNavigation,
  route: R,
) => (...params: ParamsArgument<R>) => void;

/**
 * Goes back to the route if it is open, and otherwise opens it above the current page. React
 * Navigation's own `popTo` would replace the current page instead.
 */
const popTo: Open =
  (navigation, route) =>
  (...params) =>
    navigation.getState().routes.some(({ name }) => name === `${route}`)
      ? navigation.popTo(route, ...params)
      : navigation.navigate(route, ...params);

/**
 * Calls navigate without looking at the pages below, so a link from card usage can add a second
 * account detail page above an earlier one. popTo would return to the earlier one.
 */
const push: Open =
  (navigation, route) =>
  (...params) =>
    navigation.navigate(route, ...params);

/**
 * Binds setOptions to the page's own navigation object, so the page can change its header by
 * calling a plain function.
 */
const setter = (navigation: AppNavigation) => ({
  setNavigationOptions: navigation.setOptions.bind(navigation),
});

/**
 * The props shared by the score factor pages that link to both the help article and an account.
 * The caller picks the opener, and so whether an open page is reused.
 */
const links = (navigation: AppNavigation, open: Open) => ({
  ...setter(navigation),
  navigateToCreditScoreHelpArticle: open(navigation, Route.HomeStack_CreditScoreHelpArticle),
  navigateToCreditScoreAccountDetail: open(navigation, Route.HomeStack_CreditScoreAccountDetail),
});

/**
 * Takes the navigation object first and the index later, because the account is chosen in a modal.
 * The detail page then opens through the navigation of the page that opened the modal, so it lands
 * in the home stack.
 */
const showAccount = (navigation: AppNavigation) => (accountIndex: number) =>
  navigation.navigate(Route.HomeStack_CreditScoreAccountDetail, { accountIndex });

export const creditReportScreens: ScreenEntry[] = [
  {
    route: Route.HomeStack_CreditReport,
    component: fullScreen(Route.HomeStack_CreditReport, { props: () => ({}) }),
  },
  {
    route: Route.HomeStack_CreditScoreAccountDetail,
    component: fullScreen(Route.HomeStack_CreditScoreAccountDetail, {
      // The index is read from the params without a fallback, so each caller must pass one, as
      // showAccount does.
      props: ({ route, navigation }) => ({
        ...setter(navigation),
        accountIndex: route.params.accountIndex,
        navigateToCreditScoreHelpArticle: popTo(navigation, Route.HomeStack_CreditScoreHelpArticle),
      }),
    }),
  },
  {
    route: Route.HomeStack_CreditScoreAccountAge,
    component: fullScreen(Route.HomeStack_CreditScoreAccountAge, {
      // With popTo, if an account detail page is already below this one, its link goes back to
      // that page with the new params, and the pages above it are removed.
      props: ({ navigation }) => ({
        ...links(navigation, popTo),
        // The pressed year becomes the modal's starting year. A press on 2019 opens it with
        // initialYear 2019.
        onPressTimelineItem: ({ year }: { year: number }) =>
          openModal(Route.AppModal_CreditScoreYearlyAccounts, {
            initialYear: year,
            onSelectAccount: showAccount(navigation),
          }),
      }),
    }),
  },
  {
    route: Route.HomeStack_CreditScoreAccountMix,
    component: fullScreen(Route.HomeStack_CreditScoreAccountMix, {
      props: ({ navigation }) => links(navigation, popTo),
    }),
  },
  {
    route: Route.HomeStack_CreditScoreCardUsage,
    component: fullScreen(Route.HomeStack_CreditScoreCardUsage, {
      props: ({ navigation }) => links(navigation, push),
    }),
  },
  {
    route: Route.HomeStack_CreditScorePaymentHistory,
    component: fullScreen(Route.HomeStack_CreditScorePaymentHistory, {
      // Uses push, like card usage, so its links leave the earlier pages in place.
      props: ({ navigation }) => ({
        ...links(navigation, push),
        // Copies two fields out of the argument and adds onSelectAccount, so other fields of the
        // argument don't reach the modal.
        onOpenMonthlyPaymentStatus: (statuses) =>
          openModal(Route.AppModal_CreditScoreMonthlyPaymentStatus, {
            aggregatePaymentStatuses: statuses.aggregatePaymentStatuses,
            initialStatusIndex: statuses.initialStatusIndex,
            onSelectAccount: showAccount(navigation),
          }),
      }),
    }),
  },
  {
    route: Route.HomeStack_CreditScoreHardInquiries,
    component: fullScreen(Route.HomeStack_CreditScoreHardInquiries, {
      props: ({ navigation }) => ({
        ...setter(navigation),
        navigateToCreditScoreHelpArticle: push(navigation, Route.HomeStack_CreditScoreHelpArticle),
        // Inquiries are located by month as well as year, so both are passed. This modal gets no
        // account callback, so it can't lead to the detail page.
        onPressTimelineItem: ({ year, month }: { year: number; month: number }) =>
          openModal(Route.AppModal_CreditScoreHardInquiries, {
            initialYear: year,
            initialMonth: month,
          }),
      }),
    }),
  },
  {
    route: Route.HomeStack_CreditScoreDerogatoryMarks,
    component: fullScreen(Route.HomeStack_CreditScoreDerogatoryMarks, {
      props: ({ navigation }) => ({
        ...setter(navigation),
        navigateToCreditScoreHelpArticle: push(navigation, Route.HomeStack_CreditScoreHelpArticle),
        onPressTimelineItem: ({ year }: { year: number }) =>
          openModal(Route.AppModal_CreditScoreDerogatoryMarks, { initialYear: year }),
      }),
    }),
  },
  {
    route: Route.HomeStack_CreditScoreRecentEvents,
    component: fullScreen(Route.HomeStack_CreditScoreRecentEvents),
  },
];
