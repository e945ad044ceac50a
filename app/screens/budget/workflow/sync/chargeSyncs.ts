import { useAtomValue } from 'jotai';
import { DateTime } from 'luxon';
import { useCallback, useMemo } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import {
  createBillSubscription,
  createUISubscriptionModel,
  createUtilitySubscription,
  isBudgetable,
} from '~/models/budget/workflowCharges';
import { createRecentBillTransaction } from '~/models/budget/workflowRecords';
import * as atoms from '../state/atoms';
import { getWholeMonths } from './getWholeMonths';
import { type SyncOptions, useSync } from './useSync';
import * as queries from './workflowQueries.generated';

const MODES = {
  SUBSCRIPTION: { serviceTypes: ['subscription'], atom: atoms.subscriptionWorkflowAtom },
  OTHER: {
    serviceTypes: ['fee', 'charity', 'student_loan', 'bundled', 'unknown'],
    atom: atoms.otherSubscriptionWorkflowAtom,
  },
};

type Mode = keyof typeof MODES;

interface Charges {
  edges: readonly { node: FragmentType<typeof queries.WorkflowChargeFragmentDoc> }[];
}

const useRows = (charges: Charges | undefined) =>
  getFragment(queries.WorkflowChargeFragmentDoc, useMemoizedNodesFromConnection(charges));

function useBillsSubscriptionsQuery(options?: SyncOptions) {
  const [{ data, fetching }] = useQuery({
    query: queries.BudgetWorkflowBillsDocument,
    variables: getWholeMonths(6),
    isEssential: true,
    ...options,
  });
  const viewer = data?.viewer;
  return { data: useRows(viewer?.subscriptions), transactions: viewer?.billPayments, fetching };
}

function useUtilitiesSubscriptionsQuery(options?: SyncOptions) {
  const [{ data, fetching }] = useQuery({
    query: queries.BudgetWorkflowUtilitiesDocument,
    isEssential: true,
    ...options,
  });
  return { data: useRows(data?.viewer?.subscriptions), fetching };
}

function useWorkflowSubscriptionQuery(mode: Mode, options?: SyncOptions) {
  const [{ data, fetching }] = useQuery({
    query: queries.BudgetWorkflowSubscriptionsDocument,
    variables: { serviceTypes: MODES[mode].serviceTypes },
    isEssential: true,
    ...options,
  });
  const rows = useRows(data?.viewer?.subscriptions);
  return { data: useMemo(() => rows.filter(isBudgetable), [rows]), fetching };
}

const toPayment = ({ id, amount, date }: { id: string; amount: number; date: string }) =>
  createRecentBillTransaction({ id, amount, date: DateTime.fromISO(date) });

/** Loads the bills and their payments into the state of the budget setup. */
export function useSyncQuery(options?: SyncOptions) {
  const { data, transactions, fetching } = useBillsSubscriptionsQuery(options);
  useSync(atoms.billsWorkflowAtom, data, createBillSubscription);
  useSync(atoms.billPaymentsWorkflowAtom, transactions, toPayment);
  return { fetching };
}

export function useSyncUtilitiesToState(options?: SyncOptions) {
  const { data, fetching } = useUtilitiesSubscriptionsQuery(options);
  useSync(atoms.utilitiesWorkflowAtom, data, createUtilitySubscription);
  return { fetching };
}

export function useSyncSubscriptionsToState(mode: Mode, options?: SyncOptions) {
  const { data, fetching } = useWorkflowSubscriptionQuery(mode, options);
  const added = useAtomValue(atoms.addedChargesAtom);
  const toRecord = useCallback(
    (row: queries.WorkflowChargeFragment) => ({
      ...createUISubscriptionModel(row),
      checked: added.includes(row.id),
    }),
    [added],
  );
  useSync(MODES[mode].atom, data, toRecord);
  return { fetching };
}
