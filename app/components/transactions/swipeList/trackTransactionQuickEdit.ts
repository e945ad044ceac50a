/*
 * Adds the common prefix to an action, so `Rename Pressed` is sent as `Transaction Swipe Quick
 * Edit Rename Pressed`.
 */
import type { AnalyticsProperties } from '~/analytics/AnalyticsProperties';
import { trackEvent } from '~/analytics/trackEvent';
import type { TransactionQuickEditAction } from './TRANSACTION_QUICK_EDIT_ACTIONS';

export const trackTransactionQuickEdit = (
  action: TransactionQuickEditAction,
  properties?: AnalyticsProperties,
): void => trackEvent(`Transaction Swipe Quick Edit ${action}`, properties);
