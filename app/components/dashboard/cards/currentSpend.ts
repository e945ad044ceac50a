/*
 * Describes the current spend card for the dashboard's carousel and imports its component
 * dynamically through `onDemand`.
 */
import { SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import { onDemand } from '~/utilities/react/onDemand';
import type { SystemSwipeyCard } from '../cardTypes';

export const currentSpend: SystemSwipeyCard = {
  cardType: SwipeyCardsType.currentSpend,
  label: 'Current Spend',
  isEnabled: true,
  getComponent: onDemand(
    async () =>
      (await import('~/screens/dashboard/money/currentSpend/CurrentSpendCard')).CurrentSpendCard,
  ),
};
