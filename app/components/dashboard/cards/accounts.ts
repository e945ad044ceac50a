/*
 * Describes the accounts card for the dashboard's card list. The placeholder is imported directly,
 * while the card itself sits behind a dynamic import.
 */
import { DashboardCardType } from '~/models/dashboard/DashboardCardType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemDashboardCard } from '../cardTypes';
import { AccountsCardLoader } from '../loaders';

export const accounts: SystemDashboardCard = {
  cardType: DashboardCardType.accounts,
  label: 'Accounts',
  isEnabled: true,
  renderLoader: AccountsCardLoader,
  renderItem: onDemand(
    async () => (await import('~/screens/dashboard/money/accounts/AccountsCard')).AccountsCard,
  ),
};
