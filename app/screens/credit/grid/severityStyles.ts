/*
 * Translates the severity of an account's status into what the screen shows: a color, a legend
 * text, a chip text and a chip variant. Both tables are keyed by severity, and the two functions
 * below read their colors from the first one, so a color is changed in a single place.
 */
import type { ColorName } from '~/component-library';
import { AccountStatusSeverity } from '~/models/credit/severity';

const { NoData, Good, Late, VeryLate, Bad } = AccountStatusSeverity;

export const SEVERITY_STYLES = {
  [NoData]: { color: 'qz-color-fill-track', legend: 'No data', chip: 'Status Unknown' },
  [Good]: { color: 'qz-component-paymentHistory-good', legend: 'Good', chip: 'On-Time' },
  [Late]: {
    color: 'qz-component-paymentHistory-30days',
    legend: '30 days late',
    chip: '30 Days Late',
  },
  [VeryLate]: {
    color: 'qz-component-paymentHistory-60days',
    legend: '60+ days late',
    chip: '60+ Days Late',
  },
  [Bad]: {
    color: 'qz-component-paymentHistory-90days',
    legend: '60+ days late',
    chip: 'Delinquent',
  },
} as const;

/**
 * `as const` keeps the names as literals, which lets them fit the `variant` prop of
 * `PaymentHistoryStatusChip`.
 */
export const SEVERITY_TO_CHIP_VARIANT_MAP = {
  [NoData]: 'bad',
  [Good]: 'good',
  [Late]: 'late',
  [VeryLate]: 'veryLate',
  [Bad]: 'bad',
} as const;

export const getColorForSeverity = (severity: AccountStatusSeverity): ColorName =>
  SEVERITY_STYLES[severity].color;

export const getWarningIndicator = (severity: AccountStatusSeverity) => ({
  name: 'warning',
  color: getColorForSeverity(severity),
});
