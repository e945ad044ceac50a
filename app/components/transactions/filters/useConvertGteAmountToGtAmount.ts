import { useMemo } from 'react';
import type { AmountFilter } from './TransactionListFilters';

/**
 * Adds one cent to the minimum, because the filter excludes this amount but the API includes it.
 */
export function convertGteAmountToGtAmount(filter: AmountFilter | null | undefined): AmountFilter {
  if (!filter) return {};
  const { gteAmount } = filter;
  return gteAmount == null ? filter : { ...filter, gteAmount: gteAmount + 1 };
}

export const useConvertGteAmountToGtAmount = (filter: AmountFilter | null | undefined) =>
  useMemo(() => convertGteAmountToGtAmount(filter), [filter]);
