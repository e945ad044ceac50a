/*
 * Defines the four steps in which the user picks the charges that count toward the budget. Each
 * one resets its own counter, reads its list from the workflow state, starts the matching sync and
 * hands everything to `IdentifyCharges`. The steps differ in their texts and in how a stored
 * amount becomes a monthly one. In each step the sync props are spread after the state props, so
 * they would win if both had a prop of the same name, and the props written out below them win
 * over both.
 */
import { getMonthlyAmount } from '~/models/recurring/getMonthlyAmount';
import type { StepProps } from '../frame/footerControls';
import type { Charge } from '../state/atoms';
import { useResetCounter } from '../state/useResetCounter';
import * as state from '../state/workflowState';
import * as syncs from '../sync/chargeSyncs';
import { IdentifyCharges } from './IdentifyCharges';

/**
 * For lists that store the amount of one charge. A quarterly 9000 becomes 9000 × 4 / 12 = 3000
 * cents a month.
 */
const toMonthlyAmount = ({ amount, frequency }: Charge): number =>
  getMonthlyAmount(amount, frequency);
/**
 * For lists whose stored amount is already monthly. Converting a second time would turn a
 * quarterly charge of $30.00 a month into $10.00. The frequency is still needed for the "billed
 * quarterly" text.
 */
const getStoredMonthlyAmount = ({ amount }: Charge): number => amount;

const FEELS_LIKE_A_BILL =
  'We know a subscription can feel like a bill, like a meal kit or streaming service.';

/**
 * The list starts ticked, and the user removes what should not count. Because of `countsNone`, an
 * empty list gives "Continue with 0 Bills" instead of a plain "Continue".
 */
export function BudgetWorkflowIdentifyBills({ onContinue }: StepProps) {
  useResetCounter('uncheckedBills');
  return (
    <IdentifyCharges
      {...state.useBudgetWorkflowBillsState()}
      {...syncs.useSyncQuery()}
      monthlyAmountOf={toMonthlyAmount}
      headingText="Uncheck any bills you want excluded below."
      paragraphText="Any bills you uncheck won’t count toward your Bills & Utilities budget."
      bannerText="Bills are typically expenses like your rent or mortgage, phone or internet bill, or insurance."
      label="Bills"
      screen="bills"
      counted={['Bill']}
      countsNone
      onContinue={onContinue}
    />
  );
}

/**
 * Passes its own plural, because the default only adds an "s" and would give "Utilitys".
 */
export function BudgetWorkflowIdentifyUtils({ onContinue }: StepProps) {
  useResetCounter('uncheckedUtils');
  return (
    <IdentifyCharges
      {...state.useBudgetWorkflowUtilitiesState()}
      {...syncs.useSyncUtilitiesToState()}
      monthlyAmountOf={toMonthlyAmount}
      headingText="Next up: Utilities"
      paragraphText="Uncheck any utilities you want excluded from your Bills & Utilities budget."
      bannerText="Utilities are expenses like water, electric, or gas."
      label="Utilities"
      screen="utilities"
      counted={['Utility', 'Utilities']}
      onContinue={onContinue}
    />
  );
}

export function BudgetWorkflowIdentifySubscriptions({ onContinue }: StepProps) {
  useResetCounter('checkedSubs');
  return (
    <IdentifyCharges
      {...state.useBudgetWorkflowSubscriptionState()}
      {...syncs.useSyncSubscriptionsToState('SUBSCRIPTION')}
      monthlyAmountOf={getStoredMonthlyAmount}
      headingText="Do you consider any of these to be bills?"
      paragraphText="Check any subscriptions you want included in your Bills & Utilities budget."
      bannerText={FEELS_LIKE_A_BILL}
      label="Subscriptions"
      screen="subscriptions"
      counted={['Subscription']}
      onContinue={onContinue}
    />
  );
}

export function BudgetWorkflowIdentifyOther({ onContinue }: StepProps) {
  useResetCounter('checkedRecurringPayments');
  const list = state.useBudgetWorkflowOtherState();
  // The heading speaks of found expenses only once there is a row to show, so an empty list gets
  // the neutral heading.
  const hasRows = Object.keys(list.records).length > 0;
  return (
    <IdentifyCharges
      {...list}
      {...syncs.useSyncSubscriptionsToState('OTHER')}
      monthlyAmountOf={getStoredMonthlyAmount}
      headingText={
        hasRows ? 'We found some other recurring expenses.' : 'Other recurring expenses.'
      }
      paragraphText="Check any you want included in your Bills & Utilities budget."
      bannerText={FEELS_LIKE_A_BILL}
      label="Other"
      screen="additional recurring payments"
      counted={['Recurring Expense']}
      onContinue={onContinue}
    />
  );
}
