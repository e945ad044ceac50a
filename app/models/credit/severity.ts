/*
 * Ranks payment statuses from the bureau by how bad they are and gives them labels. Severities are
 * ordered numbers, so they can be compared.
 */
import { PaymentStatus } from './bureauValues';

export enum AccountStatusSeverity {
  NoData = 0,
  Good = 1,
  Late = 2,
  VeryLate = 3,
  Bad = 4,
}

/**
 * Statuses left out here, such as a charge-off or a payment plan, get `Bad` from the fallback in
 * `getSeverityForStatus`.
 */
const SEVERITIES = new Map<string, AccountStatusSeverity>([
  [PaymentStatus.NoData, AccountStatusSeverity.NoData],
  [PaymentStatus.Ok, AccountStatusSeverity.Good],
  [PaymentStatus.Late30Days, AccountStatusSeverity.Late],
  [PaymentStatus.Late60Days, AccountStatusSeverity.VeryLate],
  [PaymentStatus.Late90Days, AccountStatusSeverity.VeryLate],
  [PaymentStatus.Late120DaysPlus, AccountStatusSeverity.VeryLate],
]);

/** An unknown status counts as the worst. */
export const getSeverityForStatus = (status: string): AccountStatusSeverity =>
  SEVERITIES.get(status) ?? AccountStatusSeverity.Bad;

/**
 * Relies on the numeric order of the enum, so `VeryLate` and `Bad` count as late too.
 */
export const isLate = (severity: AccountStatusSeverity) => severity >= AccountStatusSeverity.Late;

/**
 * A status without a label gives undefined, so callers need a fallback.
 */
export const PAYMENT_STATUS_LABEL_MAP: Readonly<Partial<Record<string, string>>> = {
  [PaymentStatus.NoData]: 'No Data',
  [PaymentStatus.Ok]: 'Ok',
  [PaymentStatus.Late30Days]: 'Late 30 Days',
  [PaymentStatus.Late60Days]: 'Late 60 Days',
  [PaymentStatus.Late90Days]: 'Late 90 Days',
  [PaymentStatus.Late120DaysPlus]: 'Late 120+ Days',
  [PaymentStatus.ChargeOff]: 'Charge-Off',
  [PaymentStatus.Collection]: 'Collection',
  [PaymentStatus.Foreclosure]: 'Foreclosure',
  [PaymentStatus.VoluntarySurrender]: 'Voluntary Surrender',
  [PaymentStatus.Repossession]: 'Repossession',
  [PaymentStatus.PP_PaymentPlan]: 'Payment Plan',
  [PaymentStatus.RF_Repossession_Foreclosure]: 'Reposession / Foreclosure',
  [PaymentStatus.Other]: 'Other',
};
