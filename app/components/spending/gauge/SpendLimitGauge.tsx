/*
 * Maps a spend limit status to its drawing and shows it at a fixed size of 60 × 36, the area that
 * the coordinates in the drawings are made for.
 */
import { useEffect, type ComponentType } from 'react';
import type { SpendLimitStatus } from '~/models/spending/getSpendLimitStatus';
import type { GaugeSize } from './Gauge';
import {
  BadStatusGauge,
  BestStatusGauge,
  GoodStatusGauge,
  InactiveStatusGauge,
  OkayStatusGauge,
} from './statusGauges';

const DRAWINGS: Record<SpendLimitStatus, ComponentType<GaugeSize>> = {
  Best: BestStatusGauge,
  Good: GoodStatusGauge,
  Ok: OkayStatusGauge,
  Bad: BadStatusGauge,
  NotEnabled: InactiveStatusGauge,
};

interface Props {
  status: SpendLimitStatus;
  /** Called after each render. The function itself decides whether to send an event. */
  emitAnalyticsEvent?: (() => void) | undefined;
}

export function SpendLimitGauge({ status, emitAnalyticsEvent }: Props) {
  // Has no dependency list on purpose: a call that sends nothing now can still send on a later
  // render.
  useEffect(() => emitAnalyticsEvent?.());
  const Drawing = DRAWINGS[status];
  return <Drawing width={60} height={36} />;
}
