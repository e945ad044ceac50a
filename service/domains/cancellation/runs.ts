import { randomInt, randomUUID } from 'node:crypto';
import type { SQLInputValue } from 'node:sqlite';
import { newSecret, sign } from '../../auth/secrets.ts';
import { findUser } from '../../auth/users.ts';
import { requirePerson, type ServiceContext } from '../../context.ts';
import type { SubscriptionCredentialsInput } from '../../schema.generated.ts';
import { lookUp } from '../../support/lookUp.ts';
import { WRONG_PASSWORD } from '../services/providerLogins.ts';
import { CONFIRM_PATH } from './pages.ts';
import { later, TICKET_MS, writeTicket } from './tickets.ts';

export interface RunRow {
  ticket_id: string;
  person_id: string;
  steps: string;
  step_at: number | null;
  prompt_id: string | null;
  secret_digest: string | null;
  wrong_codes: number;
  login_result: string | null;
  error_message: string | null;
}

const STEP_MS = 3000;
const PROMPT_MS = 10 * 60_000;
const MOST_WRONG_CODES = 5;

/**
 * The steps of the simulated sign-in, by login name. For example, the login `code` asks for a code,
 * and then succeeds.
 */
const STEPS: Record<string, string[]> = {
  code: ['code', 'success'],
  twice: ['code', 'code', 'success'],
  confirm: ['confirm', 'success'],
  failure: ['failure'],
  thirdparty: ['thirdPartyLogin'],
  nopassword: ['missingPassword'],
  notsetup: ['accountNotSetUp'],
  unexpected: ['accountUnderReview'],
  error: ['error'],
  hang: ['hang'],
};

/**
 * Maps a login's result to the ticket's status if the concierge can continue. After any other
 * result, the user has to help.
 */
const CONCIERGE_GOES_ON: Record<string, string> = {
  success: 'requested',
  failure: 'bot_failed',
  accountUnderReview: 'review_requested',
};

export const runOf = ({ db }: ServiceContext, ticketId: string) =>
  db.prepare('SELECT * FROM cancellation_runs WHERE ticket_id = ?').get(ticketId) as
    RunRow | undefined;

export const stepsOf = (run: RunRow) => JSON.parse(run.steps) as string[];

function writeRun({ db }: ServiceContext, run: RunRow, columns: Record<string, SQLInputValue>) {
  const assignments = Object.keys(columns).map((name) => `${name} = ?`);
  db.prepare(`UPDATE cancellation_runs SET ${assignments.join(', ')} WHERE ticket_id = ?`).run(
    ...Object.values(columns),
    run.ticket_id,
  );
}

/**
 * Returns a digest of a mailed code or link. Uses a secret key, because a six-digit code could be
 * found from a plain digest by trying all numbers.
 */
export const digestOf = ({ db }: ServiceContext, secret: string) =>
  sign(db, `cancellation-prompt:${secret}`);

const isPrompt = (step: string) => step === 'code' || step === 'confirm';

/**
 * Starts the bot’s sign-in, without storing the login. If `isWatched` is false, no screen can ask
 * the user for a code, so a sign-in that needs one fails.
 */
export function startRun(
  context: ServiceContext,
  ticketId: string,
  { login, password, passwords_alternate: alternate }: SubscriptionCredentialsInput,
  isWatched: boolean,
): void {
  const isRefused = [password, alternate].every((one) => !one || one === WRONG_PASSWORD);
  const word = login?.trim().toLowerCase().split('@')[0] ?? '';
  const planned = isRefused ? ['invalidCredentials'] : (lookUp(STEPS, word) ?? ['success']);
  const steps = !isWatched && planned.some(isPrompt) ? ['failure'] : planned;
  context.db
    .prepare(
      'INSERT OR REPLACE INTO cancellation_runs (ticket_id, person_id, steps, step_at) VALUES (?, ?, ?, ?)',
    )
    .run(ticketId, requirePerson(context), JSON.stringify(steps), later(context, STEP_MS));
  writeTicket(context, ticketId, { status: 'bot_run_initiated', step_at: null });
}

/**
 * Call this when a person leaves the household. Deletes the sign-ins in which the bot uses their
 * logins, so that open cancellations ask for a new login.
 */
export function forgetLoginsOf({ db }: ServiceContext, householdId: string, personId: string) {
  const theirs = `(SELECT ticket_id FROM cancellation_runs WHERE person_id = :personId)
    AND user_id = :householdId`;
  db.prepare(
    `UPDATE cancellation_tickets SET status = 'needs_more_info', step_at = NULL, ask_at = 0
     WHERE id IN ${theirs} AND status NOT IN ('cancelled', 'billed_after_confirmed')`,
  ).run({ householdId, personId });
  db.prepare(
    `DELETE FROM cancellation_runs
     WHERE ticket_id IN (SELECT id FROM cancellation_tickets WHERE id IN ${theirs})`,
  ).run({ householdId, personId });
}

/** Mails a new code or link, which replaces the one before. */
export function sendPrompt(context: ServiceContext, run: RunRow, serviceName: string): void {
  const to = findUser(context.db, run.person_id)!.email;
  const isCode = stepsOf(run)[0] === 'code';
  const secret = isCode ? String(randomInt(1_000_000)).padStart(6, '0') : newSecret();
  const link = `${context.address}${CONFIRM_PATH}/${secret}`;
  writeRun(context, run, {
    prompt_id: run.prompt_id ?? `prompt_${randomUUID()}`,
    secret_digest: digestOf(context, secret),
    step_at: later(context, PROMPT_MS),
  });
  context.sendMail(
    isCode
      ? { to, subject: `Your ${serviceName} code`, text: `Your code is ${secret}.`, code: secret }
      : {
          to,
          subject: `Confirm your ${serviceName} sign-in`,
          text: `Was this you? Confirm here: ${link}`,
          link,
        },
  );
}

function endRun(context: ServiceContext, run: RunRow, result: string | null, error?: string): void {
  writeRun(context, run, {
    step_at: null,
    prompt_id: null,
    secret_digest: null,
    login_result: result,
    error_message: error ?? null,
  });
  const status = lookUp(CONCIERGE_GOES_ON, result ?? '');
  writeTicket(context, run.ticket_id, {
    status: status ?? 'needs_more_info',
    step_at: status ? later(context, TICKET_MS) : null,
    // Waits before it mails the user about a failed sign-in, because most users correct a wrong
    // password at once.
    ask_at: status ? null : later(context, PROMPT_MS),
  });
}

export function answerPrompt(context: ServiceContext, run: RunRow, secret: string): void {
  const isRight = run.secret_digest === digestOf(context, secret.trim());
  if (!isRight && run.wrong_codes + 1 >= MOST_WRONG_CODES) {
    return endRun(context, run, null, 'Too many wrong codes. Please sign in again.');
  }
  writeRun(context, run, {
    prompt_id: null,
    step_at: later(context, STEP_MS),
    ...(isRight
      ? { steps: JSON.stringify(stepsOf(run).slice(1)), secret_digest: null, wrong_codes: 0 }
      : { wrong_codes: run.wrong_codes + 1 }),
  });
}

/** Takes the next step of the bot's sign-in at a company, such as asking the user for a code. */
export function advanceRun(context: ServiceContext, run: RunRow, serviceName: string): void {
  const [step = 'success'] = stepsOf(run);
  if (run.prompt_id) {
    endRun(context, run, null, `Your ${serviceName} sign-in timed out. Please sign in again.`);
  } else if (run.secret_digest) {
    // The user's answer to the last prompt was wrong. Asks again without a new email, because the
    // mailed code or link stays valid.
    writeRun(context, run, {
      prompt_id: `prompt_${randomUUID()}`,
      step_at: later(context, PROMPT_MS),
    });
  } else if (isPrompt(step)) {
    sendPrompt(context, run, serviceName);
  } else if (step === 'error') {
    endRun(context, run, null, `${serviceName} has locked this account for now.`);
  } else if (step === 'hang') {
    // Simulates a company that never responds to a sign-in. The concierge continues the
    // cancellation once the app has stopped waiting.
    writeRun(context, run, { step_at: null });
    writeTicket(context, run.ticket_id, { step_at: later(context, 2 * TICKET_MS) });
  } else {
    endRun(context, run, step);
  }
}
