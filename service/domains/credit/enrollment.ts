/*
 * Takes a user through the identity check for credit monitoring and switches monitoring on or off.
 * Enrolling validates the form, derives an outcome from the SSN digits and then verifies at once,
 * starts a set of questions or just records the pending check. Submitted answers lead to
 * verification, another set of questions or a lockout. What has to survive between calls lives in
 * the subscription row, so the address must be stored there before verification reads it.
 */
import { type ServiceContext, ServiceError, todayOf } from '../../context.ts';
import type { EnrollVelmorExperianUserInput, ExperianAnswerInput } from '../../schema.generated.ts';
import { refuse } from '../../support/change.ts';
import { addMonths } from '../../support/days.ts';
import { lookUp } from '../../support/lookUp.ts';
import { requireDay } from '../../validation.ts';
import { type Address, factsOf, saveFacts } from './creditFile.ts';
import { startMonitoring } from './monitoring.ts';
import { askNewSet, openQuestions, type Question } from './questions.ts';
import {
  type IdentityCheck,
  isEnrolled,
  isLockedOut,
  isVerified,
  subscriptionOf,
  updateSubscription,
} from './subscription.ts';

/**
 * The count survives leaving and enrolling again. Only verification or the lock itself sets it
 * back to 0. With 2 failures stored, the next wrong set makes 2 + 1 >= 3 and locks the user out.
 */
const MAX_FAILURES = 3;
const LOCK_HOURS = 72;

/**
 * The lookahead demands at least one character that is not a space, so a name of three spaces
 * fails although spaces are allowed.
 */
const NAME = /^(?=.*\S)[A-Za-z\s'-]{1,30}$/;

/**
 * The keys must match the input's field names, because `validate` uses them both to read the value
 * and to report the field.
 */
const RULES = {
  firstName: [NAME, 'First name can only contain letters, spaces, apostrophes, and hyphens'],
  lastName: [NAME, 'Last name can only contain letters, spaces, apostrophes, and hyphens'],
  address1: [
    /^(?=.*\S)[A-Za-z\d\s./#-]{1,180}$/,
    'Street address can only contain letters, numbers, spaces, ., -, /, and #',
  ],
  address2: [
    /^[A-Za-z\d\s./#-]{0,180}$/,
    'Apt/Unit/Floor can only contain letters, numbers, spaces, ., -, /, and #',
  ],
  city: [/^(?=.*\S)[A-Za-z\s]{1,30}$/, 'City can only contain letters and spaces'],
  state: [/^[A-Za-z]{2}$/, 'State must be 2 characters'],
  zip: [/^\d{5}$/, 'Please enter a 5 digit zip code'],
  ssnFourDigits: [/^(?!0000)\d{4}$/, 'SSN is invalid'],
} as const;

/**
 * Simulated results of the identity check, by the last four digits of the SSN. With any other
 * digits, the user must answer questions to prove their identity.
 */
const OUTCOMES: Record<string, IdentityCheck | 'verified' | 'nobody'> = {
  1111: 'verified',
  2222: 'nobody',
  3333: 'contact-support',
  4444: 'try-again',
  5555: 'two-rounds',
};

function validate(context: ServiceContext, input: EnrollVelmorExperianUserInput): void {
  for (const field of Object.keys(RULES) as (keyof typeof RULES)[]) {
    const [pattern, message] = RULES[field];
    // A missing field is tested as an empty string, which only the pattern of `address2` accepts.
    if (!pattern.test(input[field] ?? '')) refuse(field, message);
  }
  // Someone born on 2000-05-10 reaches 2018-05-10 here and is accepted from that day on, because
  // only a later date is refused.
  if (addMonths(requireDay('dob', input.dob), 12 * 18) > todayOf(context))
    refuse('dob', 'You must be 18 years or older to get a credit score.');
}

function verify(context: ServiceContext): void {
  const address = JSON.parse(subscriptionOf(context).address!) as Address;
  const { moves } = factsOf(context);
  const last = moves.at(-1)?.address;
  startMonitoring(context);
  // Only the street line counts, whatever its case, so `1 Main St` and `1 MAIN ST` are the same
  // home. Without an earlier move there is nothing to compare with, and none is added.
  if (last && last.address_line.toUpperCase() !== address.address_line.toUpperCase()) {
    // Dates the user’s move tomorrow. The next weekly check only reports changes after today, so it
    // would miss a move that is dated today.
    saveFacts(context, {
      moves: [...moves, { on: context.now().plus({ days: 1 }).toISODate()!, address }],
    });
  }
}

export function enroll(context: ServiceContext, input: EnrollVelmorExperianUserInput): void {
  const row = subscriptionOf(context);
  if (isLockedOut(context, row)) {
    throw new ServiceError(
      'EXPERIAN_IDENTITY_TRY_AGAIN_ERROR',
      'You have exceeded the number of allowed retries for authentication.',
    );
  }
  validate(context, input);
  // Comes after validation, so a verified user still gets errors for a bad form, but a good one
  // changes nothing.
  if (isVerified(row)) return;

  const chosen = lookUp(OUTCOMES, input.ssnFourDigits) ?? 'questions';
  // `try-again` can occur only once per user: the first 4444 stores the flag, and the next one
  // leads to questions. Disenrolling does not clear the flag.
  const outcome = chosen === 'try-again' && row.has_tried_again ? 'questions' : chosen;
  if (outcome === 'nobody') return isEnrolled(row) ? disenroll(context) : undefined;
  const address = JSON.stringify({
    address_line: input.address1.trim(),
    city: input.city.trim(),
    state: input.state,
    zipcode: input.zip,
  } satisfies Address);
  // Sending the same form again keeps the open questions instead of replacing them. This never
  // applies to `verified`, which is stored as null and therefore differs from the outcome.
  const isRepeat = isEnrolled(row) && row.address === address && row.identity_check === outcome;
  if (isRepeat) return;

  updateSubscription(context, {
    source: 'velmor',
    is_verified: 0,
    address,
    enrollment_path: input.enrollmentPath?.slice(0, 100) ?? null,
    identity_check: outcome === 'verified' ? null : outcome,
    has_tried_again: Number(row.has_tried_again || outcome === 'try-again'),
    questions: null,
  });
  if (outcome === 'verified') verify(context);
  else if (outcome === 'questions' || outcome === 'two-rounds') askNewSet(context);
}

/**
 * Keeps the failure count, the lock and the `try-again` flag, so that leaving and enrolling again
 * does not give the user fresh attempts.
 */
export function disenroll(context: ServiceContext): void {
  updateSubscription(context, {
    source: null,
    is_verified: 0,
    address: null,
    identity_check: null,
    questions: null,
    fulfillment_failed_at: null,
  });
}

export function submitAnswers(
  context: ServiceContext,
  answers: readonly ExperianAnswerInput[],
): { success?: true; error?: string; next?: Question[] } {
  const row = subscriptionOf(context);
  if (isLockedOut(context, row)) return { error: 'LockedOut' };
  if (isVerified(row)) return { success: true };
  const questions = openQuestions(row);
  if (!questions.length) return { error: 'There are no questions to answer. Please start again.' };

  // If no answer belongs to the open questions, this is a retry after a lost response. Return the
  // open questions, so that the retry does not count as a failure.
  const choices = questions.flatMap((question) => question.choices.map(({ id }) => id));
  if (!answers.some(({ answerNumber }) => choices.includes(answerNumber)))
    return { next: questions };

  // Require one answer to each question. Otherwise, sending every choice at once would pass.
  const areRight =
    answers.length === questions.length &&
    questions.every(({ rightChoice }, index) =>
      answers.some(
        ({ questionNumber, answerNumber }) =>
          questionNumber === String(index + 1) && answerNumber === rightChoice,
      ),
    );
  // The first right set only lowers the check to `questions`. The next right set then skips this
  // branch and verifies the user.
  if (areRight && row.identity_check === 'two-rounds') {
    updateSubscription(context, { identity_check: 'questions' });
    return { next: askNewSet(context) };
  }
  if (areRight) {
    verify(context);
    return { success: true };
  }
  if (row.failures + 1 >= MAX_FAILURES) {
    disenroll(context);
    // Runs after `disenroll`, which leaves these two fields alone. The count restarts at 0, so the
    // user has three attempts again once the lock ends.
    updateSubscription(context, {
      failures: 0,
      locked_until: context.now().plus({ hours: LOCK_HOURS }).toUTC().toISO(),
    });
    return { error: 'LockedOut' };
  }
  updateSubscription(context, { failures: row.failures + 1 });
  askNewSet(context);
  return {
    error: 'Some of your answers didn’t match our records. Please try a new set of questions.',
  };
}

/**
 * Takes over a subscription already verified under the source `experian` without asking questions.
 * `startMonitoring` changes the source and rebuilds the scores. Unlike `verify`, this does not
 * compare addresses.
 */
export function migrate(context: ServiceContext): void {
  const row = subscriptionOf(context);
  if (isVerified(row)) return;
  if (row.source !== 'experian' || !row.is_verified || isLockedOut(context, row)) {
    throw new ServiceError(
      'VELMOR_CREDIT_REACTIVATION_FAILED',
      'There is no subscription to reactivate.',
    );
  }
  startMonitoring(context);
}
