/*
 * Renders the dashboard card for cash management. One data object is reduced to a single state,
 * and both halves of the card receive that same state, so the color of the amount above and the
 * sentence below cannot disagree. Both halves also lead to the same screen when pressed.
 */
import { memo } from 'react';
import { Card } from '~/component-library';
import type { ChartCardProps } from '~/components/dashboard/cardTypes';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { CashManagementCardBody } from './CashManagementCardBody';
import { CashManagementCardFooter } from './CashManagementCardFooter';
import {
  type CashManagementData,
  getCashManagementState,
  GOOD_CARD_DATA,
} from './cashManagementData';

/**
 * Defined outside the component, so both halves get a handler whose identity stays the same
 * between renders.
 */
const open = () => void navigateHomeStack(Route.HomeStack_CashManagement);

/**
 * Without a fixture the card falls back to GOOD_CARD_DATA, whose two alert dates are null, so the
 * state is then 'safe'.
 */
export const CashManagementCard = memo(function CashManagementSwipeyCard({
  cashManagementDataFixture: data = GOOD_CARD_DATA,
}: Partial<ChartCardProps> & { cashManagementDataFixture?: CashManagementData }) {
  const state = getCashManagementState(data);
  return (
    <Card>
      <CashManagementCardBody
        cashManagementState={state}
        lowBalanceCents={data.lowBalanceCents}
        currentBalanceCents={data.currentBalanceCents}
        neededForBillsCents={data.neededForNext30DaysCents}
        onPress={open}
      />
      <CashManagementCardFooter cashManagementState={state} onPress={open} />
    </Card>
  );
});
