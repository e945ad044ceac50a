import { DateTime } from 'luxon';

export interface CashManagementData {
  accounts: readonly unknown[];
  startDate: DateTime;
  /**
   * The current balance minus the bills of the next 30 days. The card shows this amount as “Safe to
   * spend”.
   */
  lowBalanceCents: number;
  currentBalanceCents: number;
  overDraftRiskDate: DateTime | null;
  balanceAlertDate: DateTime | null;
  neededForNext30DaysCents: number;
}

export type CashManagementState = 'overdraft_risk' | 'low_balance_risk' | 'safe';

export function getCashManagementState(data: CashManagementData): CashManagementState {
  if (data.overDraftRiskDate) return 'overdraft_risk';
  return data.balanceAlertDate ? 'low_balance_risk' : 'safe';
}

const soon = DateTime.local().plus({ days: 5 });

// Made-up amounts, because the service does not calculate real ones. So the card is turned off for
// all users.
export const GOOD_CARD_DATA: CashManagementData = {
  accounts: [],
  startDate: DateTime.local().minus({ days: 7 }),
  lowBalanceCents: 30_000,
  currentBalanceCents: 50_000,
  overDraftRiskDate: null,
  balanceAlertDate: null,
  neededForNext30DaysCents: 20_000,
};

export const LOW_BALANCE_CARD_DATA: CashManagementData = {
  ...GOOD_CARD_DATA,
  lowBalanceCents: 15_000,
  currentBalanceCents: 20_000,
  balanceAlertDate: soon,
  neededForNext30DaysCents: 5000,
};

export const OVERDRAFT_CARD_DATA: CashManagementData = {
  ...GOOD_CARD_DATA,
  lowBalanceCents: -20_000,
  currentBalanceCents: 10_000,
  overDraftRiskDate: soon,
  neededForNext30DaysCents: 30_000,
};

export const OVERDRAFT_CARD_DATA_WITH_BALANCE_ALERT: CashManagementData = {
  ...OVERDRAFT_CARD_DATA,
  balanceAlertDate: soon,
};
