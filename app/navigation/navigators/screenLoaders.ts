import { accounts } from './features/accounts';
import { agent } from './features/agent';
import { authentication } from './features/authentication';
import { feeRefunds } from './features/feeRefunds';
import { billNegotiation } from './features/billNegotiation';
import { budget } from './features/budget';
import { budgetWorkflow } from './features/budgetWorkflow';
import { cancellation } from './features/cancellation';
import { categories } from './features/categories';
import { creditCardQuiz } from './features/creditCardQuiz';
import { credit } from './features/credit';
import { dashboard } from './features/dashboard';
import { debtPaydown } from './features/debtPaydown';
import { debug } from './features/debug';
import { engagement } from './features/engagement';
import { learning } from './features/learning';
import { goals } from './features/goals';
import { goalSetup } from './features/goalSetup';
import { help } from './features/help';
import { inputs } from './features/inputs';
import { loans } from './features/loans';
import { netWorth } from './features/netWorth';
import { notifications } from './features/notifications';
import { offers } from './features/offers';
import { onboarding } from './features/onboarding';
import { recurring } from './features/recurring';
import { savingsAccount } from './features/savingsAccount';
import { settings } from './features/settings';
import { spending } from './features/spending';
import { tags } from './features/tags';
import { transactionRules } from './features/transactionRules';
import { transactions } from './features/transactions';
import { watchlist } from './features/watchlist';
import type { ScreenLoaders } from './screenTypes';

/** Every screen that is built, by route. A feature's own file holds its rows. */
export const screenLoaders = {
  ...accounts,
  ...agent,
  ...authentication,
  ...feeRefunds,
  ...billNegotiation,
  ...budget,
  ...budgetWorkflow,
  ...cancellation,
  ...categories,
  ...creditCardQuiz,
  ...credit,
  ...dashboard,
  ...debtPaydown,
  ...debug,
  ...engagement,
  ...learning,
  ...goals,
  ...goalSetup,
  ...help,
  ...inputs,
  ...loans,
  ...netWorth,
  ...notifications,
  ...offers,
  ...onboarding,
  ...recurring,
  ...savingsAccount,
  ...settings,
  ...spending,
  ...tags,
  ...transactionRules,
  ...transactions,
  ...watchlist,
} satisfies ScreenLoaders;
