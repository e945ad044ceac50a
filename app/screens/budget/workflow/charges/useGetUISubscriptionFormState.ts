/*
 * Turns a list of charges into the texts and handlers that a charge step displays: the section
 * header with its total, one row per charge, and the button label. It keeps no state, so a toggle
 * shows up when the caller passes in the changed records.
 */
import {
  createSubscriptionMonthlyTotal,
  createSubscriptionRowMonthlyTotal,
} from '~/models/budget/workflowCharges';
import { checkedOf, type Records } from '~/models/budget/workflowRecords';
import { continueWith } from '../frame/footerControls';
import type { Charge } from '../state/atoms';

export interface ChargeList {
  records: Records<Charge>;
  toggleCheckedRecord: (id: string) => void;
  /**
   * Returns cents per month. It is used for both the rows and the total, so the two agree.
   */
  monthlyAmountOf: (charge: Charge) => number;
  label: string;
  counted: [one: string, many?: string];
  /**
   * Whether the button shows the number of selected charges even if the list is empty. By default,
   * the button of an empty list says only "Continue".
   */
  countsNone?: boolean;
}

/**
 * Marks a price as approximate. One fluctuating charge is enough to mark a whole total.
 */
const about = (charges: Charge[]): string =>
  charges.some((charge) => charge.chargeAmountFluctuates) ? '~' : '';

export function useGetUISubscriptionFormState({
  records,
  toggleCheckedRecord,
  monthlyAmountOf,
  label,
  counted,
  countsNone,
}: ChargeList) {
  const charges = Object.values(records);
  // Only ticked charges count toward the total and its "~", so unticking the last fluctuating
  // charge removes the mark from the header, while its own row keeps it.
  const ticked = checkedOf(records);
  const hasRows = charges.length > 0;
  const total = ticked.reduce((sum, charge) => sum + monthlyAmountOf(charge), 0);
  // A list with rows but no ticks still shows a total of $0; a list without rows shows no total.
  return {
    sectionHeader: {
      leftLabel: label,
      rightLabel: hasRows ? about(ticked) + createSubscriptionMonthlyTotal(total) : undefined,
    },
    contentRows: charges.map((charge) => ({
      charge,
      description:
        about([charge]) +
        createSubscriptionRowMonthlyTotal(monthlyAmountOf(charge), charge.frequency),
      formProps: { selected: charge.checked, onChange: () => toggleCheckedRecord(charge.id) },
    })),
    buttonWithSubscriptionsText:
      hasRows || countsNone ? continueWith(ticked.length, ...counted) : 'Continue',
  };
}
