/*
 * Answers the mutations that change subscriptions, trials, their transactions and the credit card
 * settings. Most edits of one row go through `update`, which checks that the row exists, writes
 * the given columns and answers the row as read afterwards. New rows come from `insert`, which
 * needs the household id that `change` hands to its callback. Input is validated before the
 * statement that would store it. Deleting only hides a row, so its payments keep something to
 * refer to.
 */
import { randomUUID } from 'node:crypto';
import type { SQLInputValue } from 'node:sqlite';
import { viewerOf, type ServiceContext } from '../../context.ts';
import type {
  MutationResolvers,
  Resolvers,
  AddManualSubscriptionInput,
} from '../../schema.generated.ts';
import { change, refuse, requireFound } from '../../support/change.ts';
import { saveHouseholdSetting } from '../../support/settings.ts';
import { requireCents, requireDay, requireText } from '../../validation.ts';
import { requireCategory } from '../categories/rows.ts';
import { categoryId } from '../categories/standardCategories.ts';
import { services } from '../services/rows.ts';
import { overrideTransactions } from '../transactions/overrides.ts';
import { findTransaction, requireTransactions } from '../transactions/rows.ts';
import { findSubscription, nextCharge } from './subscriptions.ts';

/**
 * Charges a year: the monthly cost is the amount times this, divided by 12. So 12 is monthly and
 * 52 is weekly.
 */
const FREQUENCIES = [1, 2, 3, 4, 6, 12, 24, 26, 52];

const SERVICE_TYPES = [
  'subscription',
  'bundled',
  'bill',
  'utility',
  'credit_card_payment',
  'transfer',
  'internal_transfer',
  'income',
  'other',
];

/**
 * Only the listed schedules pass, so 5 is refused although it is a valid number.
 */
function readFrequency(frequency: number): number {
  const isKnown = FREQUENCIES.includes(frequency);
  return isKnown ? frequency : refuse('frequency', 'Schedule is unknown');
}

function readServiceType(type: string): string {
  return SERVICE_TYPES.includes(type) ? type : refuse('service_type', 'Type is unknown');
}

/** Writes columns of one of the user's subscriptions and answers it as it then is. */
function update(
  context: ServiceContext,
  id: string,
  columns: Record<string, SQLInputValue>,
  field = 'subscriptionId',
) {
  // The lookup comes first because the UPDATE matches by id alone and would silently change
  // nothing for an unknown one. `field` names the input that a refusal points to, as mutations
  // call their id differently.
  change(context, () => {
    requireFound(findSubscription(context, id), field);
    const names = Object.keys(columns);
    // Without columns the statement would read `SET WHERE`, which is not valid SQL. An edit that
    // gives no fields therefore answers the row unchanged.
    if (names.length === 0) return;
    // Column names become part of the SQL text, so they must be keys written in this code and
    // never user input. The values are bound, in the same order as the names.
    context.db
      .prepare(
        `UPDATE subscriptions SET ${names.map((name) => `${name} = ?`).join(', ')} WHERE id = ?`,
      )
      .run(...Object.values(columns), Number(id));
  });
  return { subscription: findSubscription(context, id) };
}

type ServiceFields = Pick<AddManualSubscriptionInput, 'service_id' | 'service_name'>;

/**
 * Settles the service and the display name together. An unknown service id is refused, while no id
 * gives null, which makes `editTrial` clear a service that was set before.
 */
function readService(
  context: ServiceContext,
  { service_id: id, service_name: name }: ServiceFields,
) {
  const service = id ? requireFound(services(context).get(id), 'service_id') : null;
  // `||` rather than `??`, so that a name of only spaces also falls back to the service's own
  // name. If neither gives a text, `requireText` gets undefined.
  const text = name?.trim() || service?.name;
  return { service_id: service?.id ?? null, custom_name: requireText('service_name', text) };
}

/**
 * Changes only the fields that were given: an empty or absent one spreads nothing, and its column
 * keeps its value. The amount is compared with null instead, so that 0 still counts as given.
 */
const updateSubscription: MutationResolvers['updateSubscription'] = (_, { input }, context) => {
  // The old row is needed before the write, since its `is_income` decides the sign of the new
  // amount.
  const old = requireFound(findSubscription(context, input.id), 'id');
  const name = input.service_name?.trim();
  const amount = input.amount ?? null;
  // A typed 2500 is stored as -2500 on a paycheck and as 2500 on a bill. A typed amount also ends
  // `fluctuates`, and a chosen schedule ends `is_new`.
  return update(
    context,
    input.id,
    {
      ...(name && { custom_name: requireText('service_name', name) }),
      ...(input.service_id && {
        service_id: requireFound(services(context).get(input.service_id), 'service_id').id,
      }),
      ...(input.service_type && { service_type: readServiceType(input.service_type) }),
      // Paychecks are money in, whatever sign was typed.
      ...(amount !== null && {
        amount: Math.abs(requireCents('amount', amount)) * (old.is_income ? -1 : 1),
        fluctuates: 0,
      }),
      ...(input.frequency && { frequency: readFrequency(input.frequency), is_new: 0 }),
      ...(input.next_expected_date && {
        anchor_date: requireDay('next_expected_date', input.next_expected_date),
      }),
      ...(input.start_date && { start_date: requireDay('start_date', input.start_date) }),
    },
    'id',
  );
};

type NewCharge = ServiceFields & Pick<AddManualSubscriptionInput, 'amount' | 'frequency'>;

/**
 * Adds a subscription marked as manual and answers its id as text. The callers must have checked
 * `day` and `trialEnd`, which are stored as they come; the other values are checked here.
 */
function insert(
  context: ServiceContext,
  householdId: string,
  input: NewCharge,
  more: { day: string; serviceType: string; trialEnd?: string },
): string {
  const { service_id: service, custom_name: name } = readService(context, input);
  // Only the exact type 'subscription' gets the entertainment category; every other type,
  // 'bundled' among them, starts under bills.
  const category =
    more.serviceType === 'subscription' ? 'entertainment_recreation' : 'bills_utilities';
  // `anchor_date` is the given day, but `start_date` is today. The calendar lists expected charges
  // of a manual bill from `start_date` on, as long as it has no transactions.
  const { lastInsertRowid } = context.db
    .prepare(
      `INSERT INTO subscriptions (user_id, service_id, custom_name, service_type, category_id,
         amount, frequency, anchor_date, manual, start_date, trial_end_date)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, 1, ?, ?)`,
    )
    .run(
      householdId,
      service,
      name,
      readServiceType(more.serviceType),
      categoryId(category),
      requireCents('amount', input.amount, { min: 1 }),
      readFrequency(input.frequency),
      more.day,
      context.now().toISODate(),
      more.trialEnd ?? null,
    );
  // SQLite hands back a number or a bigint, whereas the lookups here take ids as text.
  return String(lastInsertRowid);
}

const addManualSubscription: MutationResolvers['addManualSubscription'] = (
  _,
  { input },
  context,
) => {
  const id = change(context, (householdId) => {
    const day = requireDay('next_expected_date', input.next_expected_date);
    const serviceType = input.service_type ?? 'bill';
    const created = insert(context, householdId, input, { day, serviceType });
    // Claims past transactions by name, but leaves alone those that already belong to a
    // subscription. The names travel as one JSON array, so a single placeholder serves any number
    // of them, and an empty list matches nothing.
    context.db
      .prepare(
        `UPDATE transactions SET subscription_id = ?
         WHERE user_id = ? AND subscription_id IS NULL
           AND clean_name IN (SELECT value FROM json_each(?))`,
      )
      .run(Number(created), householdId, JSON.stringify(input.transactionNames ?? []));
    return created;
  });
  return { subscription: findSubscription(context, id) };
};

/**
 * The date must be strictly later than today, so today itself is refused. ISO days can be compared
 * as text because their parts run from year to day with fixed widths.
 */
function readTrialEnd(context: ServiceContext, day: string): string {
  const isLater = requireDay('reminder_date', day) > context.now().toISODate()!;
  return isLater ? day : refuse('reminder_date', 'Date must be in the future');
}

/**
 * A trial is a manual subscription whose first charge falls on the day the trial ends, so the one
 * date fills both `anchor_date` and `trial_end_date`.
 */
const addTrial: MutationResolvers['addTrial'] = (_, { input }, context) => {
  const created = change(context, (householdId) => {
    const day = readTrialEnd(context, input.reminder_date);
    const id = insert(context, householdId, input, {
      day,
      serviceType: 'subscription',
      trialEnd: day,
    });
    return { id, viewer: viewerOf(context) };
  });
  return { viewer: created.viewer, subscription: findSubscription(context, created.id) };
};

/**
 * Unlike `updateSubscription`, this rewrites the whole set of trial columns, so service, amount,
 * frequency and date are all taken from the input. Moving the date moves both the trial's end and
 * the day that charges are counted from.
 */
const editTrial: MutationResolvers['editTrial'] = (_, { input }, context) => {
  const day = readTrialEnd(context, input.reminder_date);
  const { subscription } = update(
    context,
    input.id,
    {
      ...readService(context, input),
      amount: requireCents('amount', input.amount, { min: 1 }),
      frequency: readFrequency(input.frequency),
      anchor_date: day,
      trial_end_date: day,
    },
    'id',
  );
  return { viewer: viewerOf(context), subscription };
};

/**
 * Attaches transactions to a subscription, or detaches them when `subscriptionId` is null.
 */
function attach(context: ServiceContext, transactionIds: string[], subscriptionId: string | null) {
  change(context, (householdId) => {
    const ids = requireTransactions(context, transactionIds).map(({ id }) => id);
    const subscription =
      subscriptionId &&
      requireFound(findSubscription(context, subscriptionId), 'subscriptionNodeId');
    // The transactions take over the subscription's category if it has one. Detaching sends no
    // `category_id`, so they keep the category they have.
    overrideTransactions(context.db, householdId, ids, {
      subscription_id: subscription ? Number(subscription.id) : null,
      ...(subscription && subscription.category_id && { category_id: subscription.category_id }),
    });
  });
  // Reads the transactions again after the change, and drops ids that no longer lead to one.
  return { transactions: transactionIds.flatMap((id) => findTransaction(context, id) ?? []) };
}

function saveChoice(context: ServiceContext, name: string, value: string) {
  change(context, () => saveHouseholdSetting(context, name, value));
  return {};
}

/**
 * A cancelled subscription stays visible with today as its end, unlike a deleted one, which is
 * hidden.
 */
const moveToInactive = (context: ServiceContext, id: string) =>
  update(context, id, { active: 0, end_date: context.now().toISODate() });

const resolvers: Resolvers = {
  Mutation: {
    attachTransactionsToSubscription: (_, { input }, context) =>
      attach(context, input.transactionNodeIds, input.subscriptionNodeId),
    removeTransactionsFromSubscription: (_, { input }, context) =>
      attach(context, input.transactionNodeIds, null),
    // The row is kept with both flags off. `changeSubscriptionCategory` sets them again, so it can
    // bring a deleted subscription back.
    deleteSubscription: (_, { input }, context) => {
      update(context, input.subscriptionId, { visible: 0, active: 0 });
      return { deletedId: input.subscriptionId };
    },
    // `manual` matters beyond this row: `joinPayments` looks for payments only of subscriptions
    // that have it set.
    markSubscriptionActive: (_, { input }, context) =>
      update(context, input.subscriptionId, { active: 1, manual: 1, end_date: null }),
    userCancelled: (_, { input }, context) => moveToInactive(context, input.subscriptionId),
    userConfirmedCancelled: (_, { input }, context) =>
      moveToInactive(context, input.subscriptionId),
    // Undoes `moveToInactive`, and leaves `manual` as it was.
    userConfirmedNotCancelled: (_, { input }, context) =>
      update(context, input.subscriptionId, { active: 1, end_date: null }),
    markSubscriptionUserNotRecognized: (_, { input }, context) =>
      update(context, input.subscriptionId, { visible: 0, active: 0 }),
    markSubscriptionPaid: (_, { input }, context) => {
      change(context, () => {
        const row = requireFound(findSubscription(context, input.subscriptionId), 'subscriptionId');
        // Without a given day, the next expected charge is the one marked as paid. If there is
        // none either, `requireDay` gets undefined.
        const day = input.chargeDate ?? nextCharge(context, row)?.chargeDate;
        context.db
          .prepare(
            `INSERT OR IGNORE INTO subscription_payments (subscription_id, charge_date)
             VALUES (?, ?)`,
          )
          .run(Number(row.id), requireDay('chargeDate', day));
      });
      return { subscription: findSubscription(context, input.subscriptionId) };
    },
    // Files the subscription and its existing transactions under one category, and answers the
    // transactions that moved.
    setSubscriptionTransactionCategory: (_, { input }, context) => {
      const { subscriptionNodeId: id, transactionCategoryNodeId: category } = input;
      requireCategory(context, category, 'transactionCategoryNodeId');
      const updated = change(context, (householdId) => {
        requireFound(findSubscription(context, id), 'subscriptionNodeId');
        // Transactions already in the category are passed over, so they get no override and do not
        // appear in `updatedTransactions`.
        const rows = context.db
          .prepare('SELECT id FROM transactions WHERE subscription_id = ? AND category_id <> ?')
          .all(Number(id), category);
        const ids = rows.map((row) => row['id'] as string);
        overrideTransactions(context.db, householdId, ids, { category_id: category });
        return ids;
      });
      return {
        ...update(context, id, { category_id: category }),
        updatedTransactions: updated.flatMap((entry) => findTransaction(context, entry) ?? []),
      };
    },
    // SQLite has no boolean type and node:sqlite does not bind one, hence the 0 or 1.
    setUseMinimumDue: (_, { input }, context) =>
      update(
        context,
        input.subscriptionNodeId,
        { use_minimum_due: Number(input.useMinimumDue) },
        'subscriptionNodeId',
      ),
    setSubscriptionLiabilityPreference: (_, { input }, context) =>
      update(
        context,
        input.subscriptionNodeId,
        { payment_type: input.paymentType },
        'subscriptionNodeId',
      ),
    updateSubscription,
    // `custom_service_type` is written even when it is absent, which clears the former one, while
    // an absent `service_type` stays as it is.
    changeSubscriptionCategory: (_, { input }, context) =>
      update(context, input.subscriptionId, {
        ...(input.service_type && { service_type: readServiceType(input.service_type) }),
        custom_service_type: input.custom_service_type ?? null,
        visible: 1,
        active: 1,
      }),
    addManualSubscription,
    addTrial,
    editTrial,
    enableCreditCardExperience: (_, { input }, context) =>
      saveChoice(context, 'credit_card_experience', input.enabled ? 'on' : 'off'),
    enrollInLiabilityEntitlement: (_, __, context) =>
      saveChoice(context, 'liability_entitlement', 'on'),
    // Sets the choice for all of the household's subscriptions tied to a liability account, where
    // `setSubscriptionLiabilityPreference` changes a single one.
    setCreditCardPaymentPreference: (_, { input: { paymentType } }, context) =>
      change(context, (householdId) => {
        context.db
          .prepare(
            `UPDATE subscriptions SET payment_type = ?
             WHERE user_id = ? AND liability_account_id IS NOT NULL`,
          )
          .run(paymentType, householdId);
        return { paymentType };
      }),
    // Each dismissal is a new row with its own random id. The subscription is optional, but offer
    // and placement are required.
    dismissOffer: (_, { input }, context) =>
      change(context, (householdId) => {
        context.db
          .prepare(
            `INSERT INTO dismissed_offers (id, user_id, service_offer_id, subscription_id, placement)
             VALUES (?, ?, ?, ?, ?)`,
          )
          .run(
            `dismissal_${randomUUID()}`,
            householdId,
            requireText('serviceOfferId', input.serviceOfferId),
            input.subscriptionId ?? null,
            requireText('placement', input.placement),
          );
        return { viewer: viewerOf(context) };
      }),
  },
};

export default resolvers;
