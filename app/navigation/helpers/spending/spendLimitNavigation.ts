import type { EnableProjectionEventProps } from '~/models/spending/ProjectionEventProps';
import { jumpToHomeScreen } from '../jumpToHomeScreen';
import { openModal } from '../openModal';
import { Route } from '../Route';

export const navigateBackToSpendTabFromSpendLimit = (): void =>
  void jumpToHomeScreen(Route.Home_Spending, { mode: 'summary' });

/**
 * Opens the spending tab on the current month. The timestamp makes the tab select that month again,
 * even if the user has chosen another one since.
 */
export const navigateToSpendTab = (): void =>
  void jumpToHomeScreen(Route.Home_Spending, {
    mode: 'summary',
    timestamp: Date.now(),
    forTimeRange: 'thisMonth',
  });

export const openEditSpendLimitSheet = (): void =>
  void openModal(Route.AppModal_EditSpendLimitSheet);

export const openEnableSpendProjectionModal = (params: {
  enableProjectionEventProps: EnableProjectionEventProps;
}): void => void openModal(Route.AppModal_EnableSpendProjectionModal, params);

export const navigateToProjectedSpendDetails = (): void =>
  void openModal(Route.AppModal_ProjectedSpendDetails);

export const openSpendProjectionUpcomingBills = (): void =>
  void openModal(Route.AppModal_SpendProjectionUpcomingBills);
