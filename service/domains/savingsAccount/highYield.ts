/*
 * Takes a person from an application to an open high-yield account. `apply`, `answerDueDiligence`
 * and `recordConsent` each store one of the conditions in the database, and `openHighYield` checks
 * them together before it creates the plan and books the first deposit. The answers must follow
 * the application, because they update its row. The consent has a table of its own, so it can come
 * at any time before the opening and outlasts a new application.
 */
import { momentOf, requirePerson, todayOf, type ServiceContext } from '../../context.ts';
import type { CreateHysaInput, RequestOpenHysaInput } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { addMonths } from '../../support/days.ts';
import { requireDay, requireText } from '../../validation.ts';
import { judgeName } from './judgeName.ts';
import { NO_METHOD, openPlan } from './plans.ts';
import { highYieldPlan } from './rows.ts';
import { requireSource } from './sources.ts';
import { deposit } from './transfers.ts';

export const HIGH_YIELD_NAME = 'High-Yield Savings';

export const OCCUPATIONS = [
  ['business', 'Business and management'],
  ['construction', 'Construction and trades'],
  ['education', 'Education'],
  ['finance', 'Finance and insurance'],
  ['government', 'Government and military'],
  ['healthcare', 'Healthcare'],
  ['hospitality', 'Hospitality and food service'],
  ['sales', 'Retail and sales'],
  ['technology', 'Science and technology'],
  ['transport', 'Transportation'],
  ['other', 'Another occupation'],
  ['none', 'Not currently working'],
].map(([choiceId = '', choiceDescription = '']) => ({ choiceId, choiceDescription }));

const EMPLOYMENT = [
  'Employed',
  'Retired',
  'Self_employed',
  'Stay_at_home_parent',
  'Student',
  'Unemployed',
];
const AGREEMENTS = ['hysa_disclosures', 'savings_plan_terms'];
/**
 * Lists only the states that differ from the usual minimum of 18, which `apply` uses for every
 * other state.
 */
const MINIMUM_AGES = new Map([
  ['AL', 19],
  ['NE', 19],
  ['MS', 21],
]);

/**
 * Decides on an application for high-yield savings. Stores only the name and the decision, because
 * the service does not need the other details again.
 */
export function apply(
  context: ServiceContext,
  { firstName, lastName, dateOfBirth, address, ssnToken }: RequestOpenHysaInput,
): string {
  const legalName = `${requireText('firstName', firstName)} ${requireText('lastName', lastName)}`;
  const verdict = judgeName(firstName, lastName);
  if (verdict === 'invalid') refuse('lastName', 'Name is invalid');
  if (!/^tok_sandbox_[A-Za-z0-9]+$/.test(ssnToken)) refuse('ssnToken', 'Token is invalid');
  for (const field of ['addressLine1', 'city', 'state', 'postalCode'] as const)
    requireText(field, address[field]);
  // Whoever was born on this day reaches the minimum age today and is accepted. For a minimum of
  // 18 on 2027-03-01, going back 216 months gives 2009-03-01; a birthday on 2009-03-02 is refused.
  const latestBirthday = addMonths(todayOf(context), -12 * (MINIMUM_AGES.get(address.state) ?? 18));
  if (requireDay('dateOfBirth', dateOfBirth) > latestBirthday)
    refuse('dateOfBirth', 'You’re not old enough to open an account');

  // 'invalid' was refused above, so 'blocked' and 'denied' remain, and both become 'denied'. A
  // denial is stored and returned like an approval, not raised as an error.
  const status = verdict === 'valid' ? 'approved' : 'denied';
  // Replacing the row also clears the employment and occupation from an earlier application, so
  // the person must answer those questions again.
  context.db
    .prepare(
      'INSERT OR REPLACE INTO hysa_applications (user_id, status, legal_name) VALUES (?, ?, ?)',
    )
    .run(requirePerson(context), status, legalName);
  return status;
}

export function answerDueDiligence(
  context: ServiceContext,
  employment: string,
  occupation: string,
): void {
  if (!EMPLOYMENT.includes(employment)) refuse('employmentStatus', 'Employment status is unknown');
  if (!OCCUPATIONS.some(({ choiceId }) => choiceId === occupation))
    refuse('occupationChoiceId', 'Occupation is unknown');
  const { changes } = context.db
    .prepare('UPDATE hysa_applications SET employment_status = ?, occupation = ? WHERE user_id = ?')
    .run(employment, occupation, requirePerson(context));
  // SQLite counts a matched row even if its values stay the same. Zero therefore means that the
  // person has no application, not that the answers were repeated.
  if (!changes) refuse('employmentStatus', 'There is no application yet');
}

export function recordConsent(context: ServiceContext, agreement: string): void {
  // Both agreements are accepted here, but only 'hysa_disclosures' counts when `openHighYield`
  // looks for consent.
  if (!AGREEMENTS.includes(agreement)) refuse('agreement', 'Agreement is unknown');
  context.db
    .prepare('INSERT OR REPLACE INTO savings_consents VALUES (?, ?, ?)')
    .run(requirePerson(context), agreement, momentOf(context));
}

/** Opens the account with its first deposit, and returns the plan's id. */
export function openHighYield(context: ServiceContext, input: CreateHysaInput): string {
  // All conditions must hold at once. A missing row, a denial, unanswered questions and a missing
  // consent all lead to the same refusal.
  const isReady = context.db
    .prepare(
      `SELECT 1 FROM hysa_applications JOIN savings_consents USING (user_id)
       WHERE user_id = ? AND status = 'approved' AND occupation IS NOT NULL AND agreement = 'hysa_disclosures'`,
    )
    .get(requirePerson(context));
  if (!isReady) refuse('application', 'The application is not approved and complete');
  if (highYieldPlan(context)) refuse('application', 'You already have a savings account');

  const plan = openPlan(context, {
    type: 'high_yield',
    category: 'hysa',
    name: HIGH_YIELD_NAME,
    sourceAccountId: requireSource(context, input.sourceAccountNodeId).id,
    method: NO_METHOD,
    minSourceBalance: input.minSourceBalance,
    targetCents: null,
    entryPoint: input.entryPoint,
  });
  // The deposit needs the plan, so it comes second. If it is refused, for example for 499 cents,
  // the caller's transaction must undo the plan, or the next attempt would find an existing
  // account.
  deposit(context, plan, {
    amount: input.initialDepositAmountCents,
    clientMutationId: input.clientMutationId,
  });
  return plan.id;
}
