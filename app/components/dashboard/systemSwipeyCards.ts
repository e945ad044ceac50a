/*
 * Collects the carousel's entries and arranges them by `CHART_CARD_ORDER`, whatever their order in
 * `CARDS`. A card whose type is missing from that order is left out without an error.
 * `useSystemSwipeyCards` hands the result to `useSwipeyCards`.
 */
import { CHART_CARD_ORDER } from '~/models/dashboard/SwipeyCardsType';
import { cashManagement } from './cards/cashManagement';
import { creditScoreChart } from './cards/creditScoreChart';
import { currentSpend } from './cards/currentSpend';
import { netWorth } from './cards/netWorth';
import { simpleSpendLimit } from './cards/simpleSpendLimit';
import { streaks } from './cards/streaks';
import type { SystemSwipeyCard } from './cardTypes';

const CARDS: SystemSwipeyCard[] = [
  cashManagement,
  creditScoreChart,
  currentSpend,
  netWorth,
  simpleSpendLimit,
  streaks,
];

/** The cards of the dashboard's carousel, in their default order. */
export const systemSwipeyCards = CHART_CARD_ORDER.flatMap((type) =>
  CARDS.filter(({ cardType }) => cardType === type),
);
