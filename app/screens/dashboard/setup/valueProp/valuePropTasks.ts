/*
 * Defines the setup tasks as data: their texts, their pictures and what happens when the user
 * starts one. The array's order is the order on screen, because useCompleteSetupTasks filters it
 * without sorting. The bills and payday tasks mark themselves as completed when pressed, while the
 * other three hand over to shared handlers, and useCompleteSetupTasks also checks whether their
 * features are in use.
 */
import { trackEvent } from '~/analytics/trackEvent';
import type { IconName, PictogramName } from '~/component-library';
import {
  handleActivateBudgeting,
  handleActivateSavings,
  handleReviewSubscriptions,
} from '~/components/completeSetup/setupActions';
import { jumpToHomeScreen } from '~/navigation/helpers/jumpToHomeScreen';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { markDismissible } from '~/state/dismissibles/markDismissible';

export interface TaskDefinition {
  /**
   * Looks up in useCompleteSetupTasks whether the feature is in use, identifies the carousel page
   * and goes into the “Task Dismissed” event. A new feature without an entry in that lookup needs
   * a `completed` mark to ever count as done.
   */
  feature: 'ReviewSubscriptions' | 'Bills' | 'Payday' | 'Budget' | 'FinancialGoals';
  /**
   * The key under which the task's outcome is stored. It must be unique, and the actions below
   * that store a mark repeat it, so both places have to change together.
   */
  stepName: string;
  /**
   * Also serves as the React key of the row in the list, so no two tasks may share a label.
   */
  label: string;
  description: string;
  cta: string;
  icon: IconName;
  customPicto: PictogramName;
  /** Shown next to `customPicto` in the task's large picture. */
  secondPicto: PictogramName;
  /**
   * Describes the large picture in the sheet. The list uses `label` for its small picture instead.
   */
  altText: string;
  /**
   * Both callers close their modal first, so this can navigate right away.
   */
  onPress: () => void;
}

export const VALUE_PROP_TASKS: TaskDefinition[] = [
  {
    feature: 'ReviewSubscriptions',
    stepName: 'complete_setup_subscriptions',
    label: 'Review your subscriptions',
    description: 'See what you pay for, and cancel what you no longer use.',
    cta: 'Review Subscriptions',
    icon: 'moneyCut',
    customPicto: 'cancelForMe',
    secondPicto: 'recurring',
    altText: 'A subscription that is crossed out',
    onPress: handleReviewSubscriptions,
  },
  {
    feature: 'Bills',
    stepName: 'complete_setup_bills',
    label: 'Stay ahead of your bills',
    description: 'See every upcoming charge on one calendar.',
    cta: 'See Upcoming Bills',
    icon: 'calendarToday',
    customPicto: 'recurring',
    secondPicto: 'lowerBills',
    altText: 'A calendar and a bill',
    onPress() {
      trackEvent('Dashboard_ActivationCard Upcoming Cal Tapped');
      // Opening the calendar is all this task asks for, so the press itself completes it. Without
      // this mark, it would stay in the list until the user removes it.
      markDismissible({ stepName: 'complete_setup_bills', outcome: 'completed' });
      void navigateHomeStack(Route.HomeStack_RecurringCalendar);
    },
  },
  {
    feature: 'Payday',
    stepName: 'complete_setup_payday',
    label: 'Plan until payday',
    description: 'See what you’ll have left after the bills due before your next paycheck.',
    cta: 'See Payday View',
    icon: 'money',
    customPicto: 'payday',
    secondPicto: 'recurring',
    altText: 'A banknote and a calendar',
    onPress() {
      trackEvent('Dashboard_ActivationCard Payday View Tapped');
      // As with the bills, nothing but this mark completes the task.
      markDismissible({ stepName: 'complete_setup_payday', outcome: 'completed' });
      void jumpToHomeScreen(Route.Home_Recurring, { mode: 'upcoming' });
    },
  },
  {
    feature: 'Budget',
    stepName: 'complete_setup_budget',
    label: 'Set up a budget',
    description: 'Decide where your money goes, and see how the month is going.',
    cta: 'Start your Budget',
    icon: 'budget',
    customPicto: 'budgeting',
    secondPicto: 'spendReport',
    altText: 'A pie chart of expenses',
    onPress: handleActivateBudgeting,
  },
  {
    feature: 'FinancialGoals',
    stepName: 'complete_setup_goals',
    label: 'Save for a goal',
    description: 'Put a little aside, automatically, for what matters to you.',
    cta: 'Create a Goal',
    icon: 'savings',
    customPicto: 'savePiggyBank',
    secondPicto: 'home',
    altText: 'A piggy bank in front of a house',
    onPress: handleActivateSavings,
  },
];
