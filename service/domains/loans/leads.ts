/*
 * Decides on loan applications and stores the decisions as leads. A submission first compares a
 * year of loan payments with the stated income, then either reuses a stored decision that is still
 * valid or inserts a new one. The column turn orders a person's leads by their latest submission,
 * so a repeated application becomes the most recent one again without a new row.
 */
import { requirePerson, todayOf, type ServiceContext } from '../../context.ts';
import { change } from '../../support/change.ts';
import { addDays, addMonths } from '../../support/days.ts';
import { dollars } from '../../support/dollars.ts';
import { sumTransactions } from '../transactions/transactionSums.ts';
import { offersFor, type Offer } from './offers.ts';
import type { Application } from './readApplication.ts';

/**
 * One row of loan_leads, with offers parsed from its JSON text. The offers are an empty array
 * unless the status is "prequalified".
 */
export interface Lead {
  id: number;
  user_id: string;
  status: 'prequalified' | 'ineligible' | 'registered_user_error';
  offers: Offer[];
  expires_at: string;
}

const DAYS_VALID = 30;

const toLead = (row: Record<string, unknown> | undefined): Lead | null =>
  row ? ({ ...row, offers: JSON.parse(row['offers'] as string) } as Lead) : null;

/**
 * Sorts by turn and not by id, because a repeated application keeps its old row. Returns null if
 * the person has not applied yet.
 */
export const mostRecentLead = (context: ServiceContext): Lead | null =>
  toLead(
    context.db
      .prepare('SELECT * FROM loan_leads WHERE user_id = ? ORDER BY turn DESC LIMIT 1')
      .get(requirePerson(context)),
  );

export const findLead = (db: ServiceContext['db'], id: number): Lead | null =>
  toLead(db.prepare('SELECT * FROM loan_leads WHERE id = ?').get(id));

function yearlyLoanPayments(context: ServiceContext): number {
  // The added day avoids counting the same date twice: for 2027-01-01, the year starts on
  // 2026-01-02.
  const today = todayOf(context);
  // Counts calendar months, because 365 days would miss a monthly payment in a leap year.
  const gteDate = addDays(addMonths(today, -12), 1);
  const year = { gteDate, lteDate: today, transactionFilterType: 'debit' };
  return (
    sumTransactions(context, { ...year, categories: ['loan_repayment'] }) +
    // Rent and repairs have the same category as mortgage payments. Searching for "mortgage" leaves
    // them out.
    sumTransactions(context, { ...year, categories: ['home_housing'], query: 'mortgage' })
  );
}

/**
 * Payments of exactly half the income are still accepted. With payments of 3,388,560 cents, an
 * income of 6,777,120 passes and 6,777,119 does not. The last name is checked first, so the income
 * has no effect on that status.
 */
function decide({ lastName, annualIncome }: Application, payments: number): Lead['status'] {
  if (lastName === 'Registered') return 'registered_user_error';
  return payments * 2 > annualIncome ? 'ineligible' : 'prequalified';
}

/**
 * Submits a loan application and returns the decision with its offers. Until the decision expires,
 * the same application gets the same decision.
 */
export function submitLead(context: ServiceContext, application: Application): Lead {
  const { db } = context;
  // In UTC, all timestamps have the same format, so SQL can compare expires_at as text.
  const now = context.now().toUTC();
  // Applications count as the same only if this text is equal, so a change to any field leads to a
  // new decision.
  const text = JSON.stringify(application);
  const payments = yearlyLoanPayments(context);
  const status = decide(application, payments);

  const isNew = change(context, (_, personId) => {
    const turn = db
      .prepare('SELECT coalesce(max(turn), 0) + 1 AS next FROM loan_leads WHERE user_id = ?')
      .get(personId)!['next'] as number;
    // Tries to reuse a decision before inserting one. If a row is updated, its stored status and
    // offers stand, and the status computed above is dropped. A decision that expires at this very
    // moment is no longer reused.
    const { changes: repeats } = db
      .prepare(
        'UPDATE loan_leads SET turn = ? WHERE user_id = ? AND application = ? AND expires_at > ?',
      )
      .run(turn, personId, text, now.toISO());
    if (repeats) return false;
    const offers = status === 'prequalified' ? offersFor(application.annualIncome) : [];
    db.prepare(
      `INSERT INTO loan_leads (user_id, application, status, offers, turn, expires_at)
       VALUES (?, ?, ?, ?, ?, ?)`,
    ).run(
      personId,
      text,
      status,
      JSON.stringify(offers),
      turn,
      now.plus({ days: DAYS_VALID }).toISO(),
    );
    return true;
  });

  // A repeated application sends no second mail, because isNew is false for it.
  if (isNew && status === 'ineligible') {
    context.sendMail({
      to: application.email,
      subject: 'About your loan application',
      text:
        `We can't offer you a loan at this time. Your loan payments over the last year, ` +
        `${dollars(payments)}, are more than half of the income you reported, ` +
        `${dollars(application.annualIncome)}. This is a sample decision: no lender was involved.`,
    });
  }
  // Never null here, because the change above has either inserted a row or given one the highest
  // turn.
  return mostRecentLead(context)!;
}
