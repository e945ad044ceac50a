/*
 * Loads the deposits, bills, utilities and subscriptions of the budget set-up and puts them into
 * session atoms. Each exported hook runs a query and hands the answer to useSync with a mapper
 * that turns rows into records. Callers get back just the fetching flag; the records themselves
 * are read from the atoms.
 */
import { useSetAtom } from 'jotai';
import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { startOfMonthsAgo } from '~/models/budget/budgetHistory';
import {
  createBillSubscription,
  createUISubscriptionModel,
  createUtilitySubscription,
  isBudgetable,
} from '~/models/budget/workflowCharges';
import {
  addNewRecordsToDict,
  createRecentBillTransaction,
  createRecentIncomeTransaction,
  type WorkflowRecord,
} from '~/models/budget/workflowRecords';
import * as atoms from '../state/atoms';
import type { RecordsAtom } from '../state/workflowState';
import * as queries from './workflowQueries.generated';

/** Smaller deposits are interest and refunds, not pay. */
const INCOME_THRESHOLD = 2000;

/**
 * Ties the service types that are asked for to the atom that receives them, so that a mode cannot
 * mix the two.
 */
const MODES = {
  SUBSCRIPTION: { serviceTypes: ['subscription'], atom: atoms.subscriptionWorkflowAtom },
  OTHER: {
    serviceTypes: ['fee', 'charity', 'student_loan', 'bundled', 'unknown'],
    atom: atoms.otherSubscriptionWorkflowAtom,
  },
};

export type ServiceTypeMode = keyof typeof MODES;

/** A sync that runs ahead of its step leaves a failure for that step to show. */
interface Options {
  /**
   * Reaches useQuery through the spread of the options.
   */
  suppressError?: boolean;
}

/** So many whole months; `endingDate` is the first day after them. */
export const getWholeMonths = (count: number) => ({
  startingDate: startOfMonthsAgo(count).toISODate(),
  endingDate: startOfMonthsAgo(0).toISODate(),
});

/** Adds what is new in each answer. `toRecords` has to be the same function every time. */
function useSync<Answer, Entry extends WorkflowRecord>(
  atom: RecordsAtom<Entry>,
  answer: Answer | undefined,
  toRecords: (answer: Answer) => Entry[],
): void {
  const setRecords = useSetAtom(atom);
  // Until there is an answer the records stay as they are. The updater form merges into the
  // current records and not into those of an older render. An inline toRecords would run this
  // after each render.
  useEffect(() => {
    if (answer) setRecords((all) => addNewRecordsToDict(all, toRecords(answer)));
  }, [answer, setRecords, toRecords]);
}

interface Charges {
  edges: readonly { node: FragmentType<typeof queries.WorkflowChargeFragmentDoc> }[];
}

/**
 * The nodes arrive as masked fragments and have to be unmasked before their fields can be read.
 */
const rowsOf = ({ edges }: Charges) =>
  edges.map(({ node }) => getFragment(queries.WorkflowChargeFragmentDoc, node));

/**
 * The mappers live at module level, which gives useSync the stable function it needs.
 */
const toBills = (charges: Charges) => rowsOf(charges).map(createBillSubscription);
const toUtilities = (charges: Charges) => rowsOf(charges).map(createUtilitySubscription);
/**
 * Unlike bills and utilities, subscriptions are filtered before they become records.
 */
const toSubscriptions = (charges: Charges) =>
  rowsOf(charges).filter(isBudgetable).map(createUISubscriptionModel);

const toPayments = (rows: { id: string; amount: number; date: string }[]) =>
  rows.map(({ id, amount, date }) =>
    createRecentBillTransaction({ id, amount, date: DateTime.fromISO(date) }),
  );

/**
 * Money coming in has a negative amount: a row of -150000 is kept, while 2500 or 0 is dropped. The
 * sign is passed on unchanged.
 */
const toIncome = ({ transactions }: NonNullable<queries.BudgetWorkflowIncomeQuery['viewer']>) =>
  transactions.edges
    .filter(({ node }) => node.amount < 0)
    .map(({ node: { id, shortName: name, amount, pending, date } }) =>
      createRecentIncomeTransaction({ id, name, amount, pending, date: DateTime.fromISO(date) }),
    );

export function useSyncIncomeToState(options?: Options) {
  const [{ data, fetching }] = useQuery({
    query: queries.BudgetWorkflowIncomeDocument,
    variables: { ...getWholeMonths(3), incomeThreshold: INCOME_THRESHOLD },
    ...options,
  });
  // A null viewer becomes undefined, which useSync takes as no answer yet.
  useSync(atoms.recentIncomeWorkflowAtom, data?.viewer ?? undefined, toIncome);
  return { fetching };
}

export function useSyncBillsToState(options?: Options) {
  // One query feeds two atoms, the bills and the payments made on them, so both cover the same
  // answer.
  const [{ data, fetching }] = useQuery({
    query: queries.BudgetWorkflowBillsDocument,
    variables: getWholeMonths(6),
    ...options,
  });
  useSync(atoms.billsWorkflowAtom, data?.viewer?.subscriptions, toBills);
  useSync(atoms.billPaymentsWorkflowAtom, data?.viewer?.billPayments, toPayments);
  return { fetching };
}

export function useSyncUtilitiesToState(options?: Options) {
  const [{ data, fetching }] = useQuery({
    query: queries.BudgetWorkflowUtilitiesDocument,
    ...options,
  });
  useSync(atoms.utilitiesWorkflowAtom, data?.viewer?.subscriptions, toUtilities);
  return { fetching };
}

/**
 * The mode picks the query's variables and the target atom together; the hooks below run in the
 * same order for either mode.
 */
export function useSyncSubscriptionsToState(mode: ServiceTypeMode, options?: Options) {
  const { serviceTypes, atom } = MODES[mode];
  const [{ data, fetching }] = useQuery({
    query: queries.BudgetWorkflowSubscriptionsDocument,
    variables: { serviceTypes },
    ...options,
  });
  useSync(atom, data?.viewer?.subscriptions, toSubscriptions);
  return { fetching };
}
