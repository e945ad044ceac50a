/*
 * Turns a route into the screen name and category that analytics receives. The name is cut out of
 * the route's own text, so renaming a route also renames its screen in analytics. The category
 * comes from an ordered table of patterns, where the first match wins: a route containing
 * `TransactionRule` also matches the later `Transaction` row and would change category if the two
 * rows swapped places. A separate set of all route values, built once at load, tells whether an
 * arbitrary string is a route.
 */
import { Route } from '~/navigation/helpers/Route';
import { ScreenCategory } from './ScreenCategory';

interface AnalyticsConfig {
  name: string;
  /**
   * Undefined when no pattern matches the route.
   */
  category?: ScreenCategory;
}

/** The first matching pattern applies, so narrow patterns come before wide ones. */
const CATEGORIES: [RegExp, ScreenCategory][] = [
  [
    /^ConnectAccount_|LinkAccounts|SelectBank|Akoya|AppleCard|LinkedAccount|DismissAccount/,
    ScreenCategory.AccountLinking,
  ],
  [
    /^(AccountScreen|AssetScreen|AssetBackedLoanScreen)_|_AccountScreen$|FinancialAccounts/,
    ScreenCategory.Account,
  ],
  [/BalanceAlert/, ScreenCategory.BalanceAlert],
  [/^Authentication(Modal)?_|SSOSuccess/, ScreenCategory.Authentication],
  [/^ManualIncome_|ManualIncome/, ScreenCategory.ManualIncome],
  [/BillNegotiation/, ScreenCategory.BillNegotiation],
  [
    /CancelSubscription|ResetServicePassword|MembershipAddress/,
    ScreenCategory.SubscriptionCancellation,
  ],
  [/Watch[Ll]ist/, ScreenCategory.WatchList],
  [/Challenge|Streaks|WeeklyReview/, ScreenCategory.Challenges],
  [/ChatBot|Chatbot|AgentPhoneNumber/, ScreenCategory.ChatBot],
  [
    /^Onboarding_|^LegacyCv_|^ReviewSubscriptionsOnboarding_|^UserJourney_/,
    ScreenCategory.Onboarding,
  ],
  [/SpendProjection|ProjectedSpend|SpendLimit/, ScreenCategory.SpendTrajectory],
  [/Budget|SavingsTarget/, ScreenCategory.Budget],
  [/CreditScore|CreditReport|Experian/, ScreenCategory.CreditScore],
  [/Debt(Manager|Paydown)/, ScreenCategory.DebtPaydown],
  [/FinancialGoal|^Home_Goals$|AppModal_Goals/, ScreenCategory.FinancialGoals],
  [/HYSA/, ScreenCategory.SmartSavings],
  [/FinEd/, ScreenCategory.FinancialEducationCenter],
  [/^Learning_|^Home_Learning$/, ScreenCategory.Learning],
  [/FendWell/, ScreenCategory.FendWell],
  [/CashManagement/, ScreenCategory.CashManagement],
  [/Feedback|Survey|^NpsFeedback_|Canny/, ScreenCategory.Feedback],
  [
    /^(Arbor|Insurify|Trellis|VelmorLoans|CreditCardQuiz|MortgageRefinance)_|Offer/,
    ScreenCategory.Affiliate,
  ],
  [/TransactionRule/, ScreenCategory.TransactionRules],
  [/TransactionTag|TagsSummary|TagColor/, ScreenCategory.TransactionTags],
  [/Categor/, ScreenCategory.Categories],
  [/Transaction/, ScreenCategory.Transactions],
  [/Recurring|Subscription|Bill|FreeTrial|Paycheck/, ScreenCategory.Recurring],
  [/Spending|SpendToIncome/, ScreenCategory.Spending],
  [/AppAppearance/, ScreenCategory.AppAppearance],
];

/**
 * Drops everything up to the first underscore, then splits the rest into words. For example,
 * `AppModal_HYSAIntroV2` gives `HYSAIntroV2`, then `HYSAIntro V2`, then `HYSA Intro V2`, and
 * finally `HYSA Intro`. The suffix must go last, because its pattern needs the space that an
 * earlier step inserts. A route without an underscore is kept whole, since `indexOf` returns -1
 * and the slice starts at 0.
 */
const words = (route: Route): string =>
  route
    .slice(route.indexOf('_') + 1)
    .replace(/_/g, ' ')
    .replace(/([a-z0-9])([A-Z])/g, '$1 $2')
    .replace(/([A-Z]+)([A-Z][a-z])/g, '$1 $2')
    .replace(/ V2$/, '');

/**
 * Typed as plain strings, so that `has` accepts a string that may not be a route.
 */
const screenRoutes: ReadonlySet<string> = new Set(Object.values(Route));

export const isScreenRoute = (route: string | null | undefined): boolean =>
  route != null && screenRoutes.has(route);

/**
 * Derives a screen's name and category in analytics from its route, so that no screen can be
 * forgotten.
 */
export const routeToAnalyticsConfig = (route: Route): AnalyticsConfig => ({
  name: words(route),
  category: CATEGORIES.find(([pattern]) => pattern.test(route))?.[1],
});
