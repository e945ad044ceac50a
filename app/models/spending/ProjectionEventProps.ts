/*
 * Types the properties of two projection events: enabling needs a `SpendLimitType` and a
 * placement, while disabling accepts any string or null as the limit type.
 */
import type { SpendLimitType } from './spendLimitType';

export type EnableProjectionEventProps = {
  spendLimitType: SpendLimitType;
  placement: string;
  projectionToLimitRatio: number;
};

export type DisableProjectionEventProps = {
  spendLimitType: string | null;
  projectionToLimitRatio: number;
};
