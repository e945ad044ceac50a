/*
 * Changes subscriptions on the user's behalf: adding, editing, hiding, cancelling and marking them
 * paid, along with their trials, attached transactions and payment settings. Resolvers write
 * through change, either directly or by way of update, saveChoice or attach, so each block of work
 * commits whole or rolls back when a check inside it throws. Checks refuse by throwing an error
 * that names the input field at fault. Where a subscription is answered, it is looked up again
 * once change has returned and called forget, so the answer reflects the write.
 */
import { randomUUID } from 'node:crypto';
import type { SQLInputValue } from 'node:sqlite';
import type { ServiceContext } from '../context.ts';
import { categoryId } from '../data/categories.ts';
import { overrideTransactions } from '../data/overrides.ts';
import type { Resolvers } from '../schema.ts';
import { requireCents, requireDay, requireText } from '../validation.ts';
import {
  change,
  refuse,
  requireCategory,
  requireFound,
  requireTransactions,
} from './support/change.ts';
import { findTransaction, services } from './support/rows.ts';
import { saveSetting } from './support/settings.ts';
import { findSubscription, nextCharge, subscriptions } from './support/subscriptions.ts';

type Input<Fields> = { input: Fields };

/**
 * Charges per year: monthlyCost multiplies an amount by this number and divides by 12, so 12 is
 * monthly, 52 weekly and 1 yearly. A number outside the list, such as 5, is refused.
 */
const FREQUENCIES = [1, 2, 3, 4, 6, 12, 24, 26, 52];
/**
 * The values service_type may be given here. The bill and subscription totals count just bill,
 * utility, subscription and bundled, so moving a row to another type takes it out of both.
 */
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
 * Both readers can use refuse as a plain branch of an expression: it returns never, so the result
 * type stays that of the accepted value.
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
  change(context, () => {
    // The UPDATE below filters by id alone, so an id this lookup doesn't find has to stop here.
    // The field argument lets the error name whatever the calling mutation calls its id.
    requireFound(findSubscription(context, id), field);
    const names = Object.keys(columns);
    // An edit that carries nothing but an id leaves no columns, and an empty SET list would be a
    // syntax error. The subscription is then answered unchanged.
    if (names.length === 0) return;
    // Column names are spliced into the SQL, so the keys must be literals from this code and not
    // come from input; the values are bound. Keys and values come out in the same order: { active:
    // 0, end_date: day } becomes "active = ?, end_date = ?" run with 0, day and the id.
    context.db
      .prepare(
        `UPDATE subscriptions SET ${names.map((name) => `${name} = ?`).join(', ')} WHERE id = ?`,
      )
      .run(...Object.values(columns), Number(id));
  });
  // Read after change has returned, because change calls forget as its last step.
  return { subscription: findSubscription(context, id) };
}

interface ServiceFields {
  service_name?: string | null;
  service_id?: string | null;
}

/**
 * Answers keys named after columns, so editTrial can spread the result straight into update. Both
 * keys are present each time: without a service id, service_id is null and not left out.
 */
function readService(
  context: ServiceContext,
  { service_id: id, service_name: name }: ServiceFields,
) {
  const service = id ? requireFound(services(context).get(id), 'service_id') : null;
  // A typed name wins over the service's own. A name of nothing but spaces trims to an empty
  // string and falls back as well, which is why this uses || and not ??.
  const text = name?.trim() || service?.name;
  return { service_id: service?.id ?? null, custom_name: requireText('service_name', text) };
}

function updateSubscription(
  _: unknown,
  {
    input,
  }: Input<
    ServiceFields & {
      id: string;
      service_type?: string | null;
      amount?: number | null;
      frequency?: number | null;
      next_expected_date?: string | null;
      start_date?: string | null;
    }
  >,
  context: ServiceContext,
) {
  // The old row is needed for is_income, which decides the sign of a new amount below.
  const old = requireFound(findSubscription(context, input.id), 'id');
  const name = input.service_name?.trim();
  // Folds a left-out amount and null together, so that the test below can be against null and an
  // amount of 0 still counts as an edit.
  const amount = input.amount ?? null;
  // Each column is spread in just when its input was given; spreading a falsy value adds no key,
  // so the stored value stays. Null therefore means "leave as is" here and can't clear a column.
  // For the amount, 1500 and -1500 are both stored as -1500 on income and as 1500 on anything
  // else. Typing an amount also ends its fluctuating state, and choosing a frequency ends the
  // "new" state.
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
}

interface NewCharge extends ServiceFields {
  amount: number;
  frequency: number;
}

/**
 * Opens no transaction of its own: call it from inside change, which also supplies the userId. A
 * check that throws halfway then undoes the caller's other writes too.
 */
function insert(
  context: ServiceContext,
  userId: string,
  input: NewCharge,
  more: { day: string; serviceType: string; trialEnd?: string },
): string {
  const { service_id: service, custom_name: name } = readService(context, input);
  // Only the plain subscription type starts in the entertainment category; every other type,
  // bundled included, starts under bills.
  const category =
    more.serviceType === 'subscription' ? 'entertainment_recreation' : 'bills_utilities';
  // Eleven columns meet ten bound values, because manual is the literal 1 between anchor_date and
  // start_date. Keep that gap in mind when adding a column. The start date is today, while the
  // schedule is anchored on the day passed in.
  const { lastInsertRowid } = context.db
    .prepare(
      `INSERT INTO subscriptions (user_id, service_id, custom_name, service_type, category_id,
         amount, frequency, anchor_date, manual, start_date, trial_end_date)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, 1, ?, ?)`,
    )
    .run(
      userId,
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
  // SQLite hands back a numeric rowid, but ids travel as strings through the resolvers and are
  // turned into numbers again when bound.
  return String(lastInsertRowid);
}

function addManualSubscription(
  _: unknown,
  {
    input,
  }: Input<
    NewCharge & {
      next_expected_date: string;
      service_type?: string | null;
      transactionNames?: string[] | null;
    }
  >,
  context: ServiceContext,
) {
  // Creating the subscription and linking its past transactions share one transaction, so a
  // failure in the second leaves no subscription behind.
  const id = change(context, (userId) => {
    const day = requireDay('next_expected_date', input.next_expected_date);
    const serviceType = input.service_type ?? 'bill';
    const created = insert(context, userId, input, { day, serviceType });
    // Claims the user's transactions whose clean_name is exactly one of the given names. Those
    // already attached to a subscription keep it, thanks to the IS NULL test. Without names the
    // list is "[]", which matches nothing.
    context.db
      .prepare(
        `UPDATE transactions SET subscription_id = ?
         WHERE user_id = ? AND subscription_id IS NULL
           AND clean_name IN (SELECT value FROM json_each(?))`,
      )
      .run(Number(created), userId, JSON.stringify(input.transactionNames ?? []));
    return created;
  });
  return { subscription: findSubscription(context, id) };
}

type TrialInput = NewCharge & { reminder_date: string };

/**
 * ISO days sort as text in date order, so comparing strings is enough. The comparison is strict:
 * today is refused, tomorrow is the first day accepted.
 */
function readTrialEnd(context: ServiceContext, day: string): string {
  const isLater = requireDay('reminder_date', day) > context.now().toISODate()!;
  return isLater ? day : refuse('reminder_date', 'Date must be in the future');
}

function addTrial(_: unknown, { input }: Input<TrialInput>, context: ServiceContext) {
  const created = change(context, (userId) => {
    const day = readTrialEnd(context, input.reminder_date);
    // The day the trial ends is also the anchor of the schedule, so the first paid charge is
    // counted from it. editTrial moves both columns together for the same reason.
    const id = insert(context, userId, input, { day, serviceType: 'subscription', trialEnd: day });
    return { id, viewer: { id: userId } };
  });
  return { viewer: created.viewer, subscription: findSubscription(context, created.id) };
}

function editTrial(
  _: unknown,
  { input }: Input<TrialInput & { id: string }>,
  context: ServiceContext,
) {
  const day = readTrialEnd(context, input.reminder_date);
  // Unlike updateSubscription, this replaces the whole set of trial columns. Leaving out
  // service_id unlinks the service, and the name must then come from service_name.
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
  return { viewer: { id: context.userId }, subscription };
}

/**
 * Attaches the transactions to a subscription, or detaches them when subscriptionId is null.
 */
function attach(context: ServiceContext, transactionIds: string[], subscriptionId: string | null) {
  change(context, (userId) => {
    // requireTransactions drops duplicates and refuses an empty list or an id it can't find for
    // this user, so either every transaction is changed or none is.
    const ids = requireTransactions(context, transactionIds).map(({ id }) => id);
    const subscription =
      subscriptionId &&
      requireFound(findSubscription(context, subscriptionId), 'subscriptionNodeId');
    // Attaching also moves the transactions into the subscription's category, if it has one.
    // Detaching leaves their category as it is.
    overrideTransactions(context.db, userId, ids, {
      subscription_id: subscription ? Number(subscription.id) : null,
      ...(subscription && subscription.category_id && { category_id: subscription.category_id }),
    });
  });
  // Goes by the ids as they were sent, so the answer keeps their order and an id sent twice
  // appears twice.
  return { transactions: transactionIds.flatMap((id) => findTransaction(context, id) ?? []) };
}

function saveChoice(context: ServiceContext, name: string, value: string) {
  change(context, () => saveSetting(context, name, value));
  return {};
}

/**
 * Ends the subscription today but leaves it visible, in contrast to deleting it.
 */
const moveToInactive = (context: ServiceContext, id: string) =>
  update(context, id, { active: 0, end_date: context.now().toISODate() });

type ById = Input<{ subscriptionId: string }>;

const resolvers: Resolvers = {
  Mutation: {
    attachTransactionsToSubscription: (
      _: unknown,
      { input }: Input<{ transactionNodeIds: string[]; subscriptionNodeId: string }>,
      context: ServiceContext,
    ) => attach(context, input.transactionNodeIds, input.subscriptionNodeId),
    removeTransactionsFromSubscription: (
      _: unknown,
      { input }: Input<{ transactionNodeIds: string[] }>,
      context: ServiceContext,
    ) => attach(context, input.transactionNodeIds, null),
    // Hides the row and keeps it, so its transactions stay linked and a query for visible: false
    // can still list it.
    deleteSubscription: (_: unknown, { input }: ById, context: ServiceContext) => {
      update(context, input.subscriptionId, { visible: 0, active: 0 });
      return { deletedId: input.subscriptionId };
    },
    // Also sets manual, the flag that insert gives to hand-made subscriptions;
    // userConfirmedNotCancelled reactivates without touching it. Both clear the end date that
    // moveToInactive wrote.
    markSubscriptionActive: (_: unknown, { input }: ById, context: ServiceContext) =>
      update(context, input.subscriptionId, { active: 1, manual: 1, end_date: null }),
    userCancelled: (_: unknown, { input }: ById, context: ServiceContext) =>
      moveToInactive(context, input.subscriptionId),
    userConfirmedCancelled: (_: unknown, { input }: ById, context: ServiceContext) =>
      moveToInactive(context, input.subscriptionId),
    userConfirmedNotCancelled: (_: unknown, { input }: ById, context: ServiceContext) =>
      update(context, input.subscriptionId, { active: 1, end_date: null }),
    // Writes the same columns as deleteSubscription, but answers with the subscription instead of
    // its id.
    markSubscriptionUserNotRecognized: (_: unknown, { input }: ById, context: ServiceContext) =>
      update(context, input.subscriptionId, { visible: 0, active: 0 }),
    markSubscriptionPaid: (
      _: unknown,
      { input }: Input<{ subscriptionId: string; chargeDate?: string | null }>,
      context: ServiceContext,
    ) => {
      change(context, () => {
        const row = requireFound(findSubscription(context, input.subscriptionId), 'subscriptionId');
        // Without a date, the charge that is due next is the one marked as paid.
        const day = input.chargeDate ?? nextCharge(context, row)?.chargeDate;
        // With OR IGNORE, a row that breaks a uniqueness constraint is skipped without an error. A
        // day that requireDay refuses throws inside change, so nothing is written.
        context.db
          .prepare(
            `INSERT OR IGNORE INTO subscription_payments (subscription_id, charge_date)
             VALUES (?, ?)`,
          )
          .run(Number(row.id), requireDay('chargeDate', day));
      });
      return { subscription: findSubscription(context, input.subscriptionId) };
    },
    setSubscriptionTransactionCategory: (
      _: unknown,
      { input }: Input<{ subscriptionNodeId: string; transactionCategoryNodeId: string }>,
      context: ServiceContext,
    ) => {
      const { subscriptionNodeId: id, transactionCategoryNodeId: category } = input;
      // Accepts the shared categories and the user's own; any other id is refused before a row is
      // touched.
      requireCategory(context, category, 'transactionCategoryNodeId');
      const updated = change(context, (userId) => {
        requireFound(findSubscription(context, id), 'subscriptionNodeId');
        // Transactions already in the category are skipped, so updatedTransactions lists just
        // those that moved. With ten attached and four already there, six ids come back.
        const rows = context.db
          .prepare('SELECT id FROM transactions WHERE subscription_id = ? AND category_id <> ?')
          .all(Number(id), category);
        const ids = rows.map((row) => row['id'] as string);
        overrideTransactions(context.db, userId, ids, { category_id: category });
        return ids;
      });
      // The subscription takes the category too, and attach copies it to transactions that are
      // attached later.
      return {
        ...update(context, id, { category_id: category }),
        updatedTransactions: updated.flatMap((entry) => findTransaction(context, entry) ?? []),
      };
    },
    // The flag is stored as 0 or 1, since node:sqlite can't bind a boolean.
    setUseMinimumDue: (
      _: unknown,
      { input }: Input<{ subscriptionNodeId: string; useMinimumDue: boolean }>,
      context: ServiceContext,
    ) =>
      update(
        context,
        input.subscriptionNodeId,
        { use_minimum_due: Number(input.useMinimumDue) },
        'subscriptionNodeId',
      ),
    // Sets the payment type for one subscription. setCreditCardPaymentPreference writes the same
    // column for all that have a liability account, so whichever ran last wins.
    setSubscriptionLiabilityPreference: (
      _: unknown,
      { input }: Input<{ subscriptionNodeId: string; paymentType: string }>,
      context: ServiceContext,
    ) =>
      update(
        context,
        input.subscriptionNodeId,
        { payment_type: input.paymentType },
        'subscriptionNodeId',
      ),
    updateSubscription,
    // A missing service_type keeps the stored one, but a missing custom_service_type clears its
    // column. Choosing a type also brings a hidden or inactive subscription back.
    changeSubscriptionCategory: (
      _: unknown,
      {
        input,
      }: Input<{
        subscriptionId: string;
        service_type?: string | null;
        custom_service_type?: string | null;
      }>,
      context: ServiceContext,
    ) =>
      update(context, input.subscriptionId, {
        ...(input.service_type && { service_type: readServiceType(input.service_type) }),
        custom_service_type: input.custom_service_type ?? null,
        visible: 1,
        active: 1,
      }),
    addManualSubscription,
    addTrial,
    editTrial,
    enableCreditCardExperience: (
      _: unknown,
      { input }: Input<{ enabled: boolean }>,
      context: ServiceContext,
    ) => saveChoice(context, 'credit_card_experience', input.enabled ? 'on' : 'off'),
    enrollInLiabilityEntitlement: (_: unknown, __: unknown, context: ServiceContext) =>
      saveChoice(context, 'liability_entitlement', 'on'),
    setCreditCardPaymentPreference: (
      _: unknown,
      { input: { paymentType } }: Input<{ paymentType: string }>,
      context: ServiceContext,
    ) =>
      change(context, (userId) => {
        // Reaches every subscription of the user that has a liability account, hidden and inactive
        // ones included. Having none is no error: the choice is answered all the same.
        context.db
          .prepare(
            `UPDATE subscriptions SET payment_type = ?
             WHERE user_id = ? AND liability_account_id IS NOT NULL`,
          )
          .run(paymentType, userId);
        return { paymentType };
      }),
    dismissOffer: (
      _: unknown,
      {
        input,
      }: Input<{ serviceOfferId: string; placement: string; subscriptionId?: string | null }>,
      context: ServiceContext,
    ) =>
      change(context, (userId) => {
        // The id is made here, so each dismissal is a row of its own, with a null subscription
        // when the offer wasn't tied to one.
        context.db
          .prepare(
            `INSERT INTO dismissed_offers (id, user_id, service_offer_id, subscription_id, placement)
             VALUES (?, ?, ?, ?, ?)`,
          )
          .run(
            `dismissal_${randomUUID()}`,
            userId,
            requireText('serviceOfferId', input.serviceOfferId),
            input.subscriptionId ?? null,
            requireText('placement', input.placement),
          );
        return { viewer: { id: userId } };
      }),
    requestCancelAbort: (_: unknown, { input }: ById, context: ServiceContext) => {
      change(context, () => {
        requireFound(subscriptions(context).get(input.subscriptionId), 'subscriptionId');
        // The condition sits in the DELETE itself, so checking the ticket and removing it are one
        // step, and the count tells whether it qualified.
        const { changes } = context.db
          .prepare(
            `DELETE FROM cancellation_tickets
             WHERE subscription_id = ? AND (can_abort = 1 OR status = 'needs_more_info')`,
          )
          .run(Number(input.subscriptionId));
        // Zero rows means either no ticket at all or one past the point of stopping; both get the
        // same message.
        if (!changes) refuse('subscriptionId', 'This cancellation can’t be stopped any more');
      });
      return { subscription: findSubscription(context, input.subscriptionId) };
    },
    submitBilledAfterConfirmedOption: (
      _: unknown,
      { input }: Input<{ subscriptionId: string; choice: string }>,
      context: ServiceContext,
    ) => {
      change(context, () => {
        requireFound(findSubscription(context, input.subscriptionId), 'subscriptionId');
        const id = Number(input.subscriptionId);
        // Recancelling puts the existing ticket back to requested. Any other choice removes it,
        // which leaves the subscription without a cancellation.
        if (input.choice === 'recancel') {
          context.db
            .prepare(
              `UPDATE cancellation_tickets SET status = 'requested' WHERE subscription_id = ?`,
            )
            .run(id);
        } else {
          context.db.prepare('DELETE FROM cancellation_tickets WHERE subscription_id = ?').run(id);
        }
      });
      return { subscription: findSubscription(context, input.subscriptionId) };
    },
  },
};

export default resolvers;
