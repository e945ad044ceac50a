/*
 * Turns the enabled cards into the variables of the dashboard query: one boolean flag for each
 * known card type, plus settings and date ranges.
 */
import { DateTime } from 'luxon';
import { type DashboardCardType, VERTICAL_CARD_ORDER } from '~/models/dashboard/DashboardCardType';
import { CHART_CARD_ORDER, type SwipeyCardsType } from '~/models/dashboard/SwipeyCardsType';
import type { FinEdContentState } from '~/state/slices/finEdContent/finEdContentReducer';
import { getDashboardVariables } from './getDashboardVariables';

export type CardType = DashboardCardType | SwipeyCardsType;

export const CARD_TYPES: CardType[] = [...CHART_CARD_ORDER, ...VERTICAL_CARD_ORDER];

interface Settings {
  useEquity: boolean;
  finEdContent: FinEdContentState;
}

export function getDashboardQueryVariables(
  enabled: readonly CardType[],
  { useEquity, finEdContent }: Settings,
) {
  // Cards that aren't enabled get an explicit false. With only `offers` enabled, that flag is true
  // and the others are false.
  const flags = Object.fromEntries(
    CARD_TYPES.map((type) => [type, enabled.includes(type)]),
  ) as Record<`${CardType}`, boolean>;
  // The order matters: an entry after `...flags` replaces a flag of the same name.
  return {
    ...flags,
    completeSetupCardViewer: flags.activation || flags.journeyCard,
    smartRecommendation: true,
    useEquity,
    finEdViewportEvents: JSON.stringify(finEdContent),
    ...getDashboardVariables(DateTime.local()),
  };
}
