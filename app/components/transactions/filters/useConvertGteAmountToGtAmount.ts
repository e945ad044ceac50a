import { useMemo } from 'react';
import type { AmountFilter } from './TransactionListFilters';

/** The API includes its lower bound; "greater than" doesn't. */
export function convertGteAmountToGtAmount(filter: AmountFilter | null | undefined): AmountFilter {
  if (!filter) return {};
  const { gteAmount } = filter;
  return gteAmount == null ? filter : { ...filter, gteAmount: gteAmount + 1 };
}

/** An amount filter as a query asks for it. */
export const useConvertGteAmountToGtAmount = (filter: AmountFilter | null | undefined) =>
  useMemo(() => convertGteAmountToGtAmount(filter), [filter]);
