import { accounts } from './features/accounts';
import { agent } from './features/agent';
import { authentication } from './features/authentication';
import { balanceAlerts } from './features/balanceAlerts';
import { billNegotiation } from './features/billNegotiation';
import { budget } from './features/budget';
import { budgetWorkflow } from './features/budgetWorkflow';
import { cancellation } from './features/cancellation';
import { categories } from './features/categories';
import { categoryReview } from './features/categoryReview';
import { challenges } from './features/challenges';
import { credit } from './features/credit';
import { creditCardQuiz } from './features/creditCardQuiz';
import { dashboard } from './features/dashboard';
import { debtPaydown } from './features/debtPaydown';
import { debug } from './features/debug';
import { feedback } from './features/feedback';
import { feeRefunds } from './features/feeRefunds';
import { goals } from './features/goals';
import { goalSetup } from './features/goalSetup';
import { help } from './features/help';
import { inputs } from './features/inputs';
import { insurance } from './features/insurance';
import { learning } from './features/learning';
import { linking } from './features/linking';
import { loans } from './features/loans';
import { netWorth } from './features/netWorth';
import { notifications } from './features/notifications';
import { offers } from './features/offers';
import { onboarding } from './features/onboarding';
import { paymentMethods } from './features/paymentMethods';
import { protection } from './features/protection';
import { recurring } from './features/recurring';
import { savingsAccount } from './features/savingsAccount';
import { settings } from './features/settings';
import { spending } from './features/spending';
import { streaks } from './features/streaks';
import { tags } from './features/tags';
import { transactionRules } from './features/transactionRules';
import { transactions } from './features/transactions';
import { watchlist } from './features/watchlist';
import { weeklyReview } from './features/weeklyReview';
import type { ScreenLoaders } from './screenTypes';

/** The loaders of all screens, by route. Each feature lists its own in a file in `features`. */
export const screenLoaders = {
  ...accounts,
  ...agent,
  ...authentication,
  ...balanceAlerts,
  ...billNegotiation,
  ...budget,
  ...budgetWorkflow,
  ...cancellation,
  ...categories,
  ...categoryReview,
  ...challenges,
  ...credit,
  ...creditCardQuiz,
  ...dashboard,
  ...debtPaydown,
  ...debug,
  ...feedback,
  ...feeRefunds,
  ...goals,
  ...goalSetup,
  ...help,
  ...inputs,
  ...insurance,
  ...learning,
  ...linking,
  ...loans,
  ...netWorth,
  ...notifications,
  ...offers,
  ...onboarding,
  ...paymentMethods,
  ...protection,
  ...recurring,
  ...savingsAccount,
  ...settings,
  ...spending,
  ...streaks,
  ...tags,
  ...transactionRules,
  ...transactions,
  ...watchlist,
  ...weeklyReview,
} satisfies ScreenLoaders;
