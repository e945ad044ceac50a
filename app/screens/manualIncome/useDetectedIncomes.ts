/*
 * Requests the incomes behind a set of deposits and exposes the progress as one value: 'waiting',
 * 'failed' or the incomes themselves.
 */
import { useEffect, useState } from 'react';
import { getFragment } from '~/graphql/getFragment';
import { submitIncomeTransactions } from '~/mutations/manualIncome/submitIncomeTransactions';
import {
  SubmitIncomeTransactions_AperiodicIncomesFragmentDoc as AperiodicDocument,
  SubmitIncomeTransactions_RecurringIncomesFragmentDoc as RecurringDocument,
} from '~/mutations/manualIncome/SubmitIncomeTransactions.generated';
import type { Incomes } from './createSubmitRuleMutationInput';

async function findIncomes(transactionIds: string[]): Promise<Incomes> {
  const found = (await submitIncomeTransactions({ transactionIds })).data?.submitIncomeTransactions;
  // An answer without a payload is thrown, so it ends as 'failed' just like a rejected request.
  if (!found) throw new Error('The answer holds no incomes');
  return {
    recurringIncomes: getFragment(RecurringDocument, found.recurringIncomes),
    aperiodicIncomes: getFragment(AperiodicDocument, found.aperiodicIncomes),
  };
}

/**
 * Lets the service detect incomes among the deposits. The request stores nothing, so it can be
 * repeated.
 */
export function useDetectedIncomes(transactionIds: string[]) {
  const [found, setFound] = useState<Incomes | 'waiting' | 'failed'>('waiting');
  const isWaiting = found === 'waiting';

  // Entering 'waiting' is what starts a request, both at first and through `retry`. Storing the
  // outcome runs the effect once more, but then it does nothing. Callers must pass the same array
  // on each render, since a new one during the wait would send another request.
  useEffect(() => {
    if (isWaiting) findIncomes(transactionIds).then(setFound, () => setFound('failed'));
  }, [isWaiting, transactionIds]);

  return { found, retry: () => setFound('waiting') };
}
