/*
 * Creates sample users in different states of credit monitoring. Most start with a linked bank,
 * and then either get a year of scores and alerts or have their subscription row set to a special
 * state. `monitorForAYear` does the larger part: it saves a file's facts, starts the monitoring
 * and replays past weeks to find alerts.
 */
import { momentOf } from '../../context.ts';
import type { Samples, UserDay } from '../../domain.ts';
import { createBankCustomer } from '../../banks/createBankCustomer.ts';
import { addDays, addMonths, startOfMonth } from '../../support/days.ts';
import { addAlert, findChanges, type Finding } from './alerts.ts';
import { creditFileOf, type FileFacts, saveFacts } from './creditFile.ts';
import { startMonitoring } from './monitoring.ts';
import { familyFile, troubledFile } from './sampleFiles.ts';
import { updateSubscription } from './subscription.ts';

const WEEKS_MONITORED = 61;
const ALERTS = 7;
const UNREAD = 3;

/**
 * The first day of the month three months ago, where the sample bank data begins.
 */
const since = (today: string) => startOfMonth(addMonths(today, -3));

function linkBank({ db, userId, today }: UserDay): void {
  const plan = { kind: 'measured', busyness: 0.4 } as const;
  createBankCustomer(db, {
    id: userId.replace(/^user_/, ''),
    userId,
    plan,
    from: since(today),
    today,
  });
}

/**
 * Adds past weekly scores, and a few of the alerts that the user would have received in those
 * weeks. Rare kinds of alerts take priority over balance increases.
 */
function monitorForAYear({ context, today }: UserDay, facts: FileFacts): void {
  // The facts must be saved before the monitoring starts and before the file is read, because the
  // alerts are to reflect them.
  saveFacts(context, facts);
  startMonitoring(context, WEEKS_MONITORED);
  const file = creditFileOf(context);
  // Gives 1 for balance increases and 0 for other kinds, so sorting by it puts the others first.
  const isJump = ({ kind }: Finding) => Number(kind === 'CreditBalanceIncrease');
  const newestFirst = (a: Finding, b: Finding) => b.date.localeCompare(a.date);
  // Compares the file at both ends of each week, from the current one back to 60 weeks ago. With
  // five rare findings and twenty increases, the cut to seven keeps the five and the two newest
  // increases. The second sort restores the order by date, so that the three newest stay unread
  // whatever their kind.
  Array.from({ length: WEEKS_MONITORED }, (_, week) => addDays(today, -7 * week))
    .flatMap((day) => findChanges(file, addDays(day, -7), day))
    .sort((a, b) => isJump(a) - isJump(b) || newestFirst(a, b))
    .slice(0, ALERTS)
    .sort(newestFirst)
    .forEach((finding, place) => addAlert(context, finding, place >= UNREAD));
}

/**
 * Functions that create a sample user's credit data. In `POST /test/users`, the field `credit`
 * chooses one of them.
 */
export const CREDIT_USERS = {
  unenrolled: linkBank,
  credit(sample: UserDay) {
    linkBank(sample);
    monitorForAYear(sample, troubledFile(sample.today));
  },
  // `is_verified` is set, yet `isVerified` stays false because of the source. The status is
  // therefore "NeedsMigration".
  migrate(sample: UserDay) {
    linkBank(sample);
    updateSubscription(sample.context, { source: 'experian', is_verified: 1 });
  },
  // The failure date is added after the monitoring has started. It stops reports without undoing
  // the verification.
  noreport(sample: UserDay) {
    linkBank(sample);
    startMonitoring(sample.context);
    updateSubscription(sample.context, {
      fulfillment_failed_at: momentOf(sample.context),
    });
  },
};

export default {
  users: {
    credit: { name: 'Cory Reddick', since, make: (sample) => CREDIT_USERS.credit(sample) },
    migrate: { name: 'Mina Gratton', since, make: (sample) => CREDIT_USERS.migrate(sample) },
    noreport: { name: 'Nora Eppler', since, make: (sample) => CREDIT_USERS.noreport(sample) },
  },
  additions: {
    // Additions extend users that exist already, so no bank is linked here.
    admin: (sample) => monitorForAYear(sample, troubledFile(sample.today)),
    sam: (sample) => monitorForAYear(sample, familyFile(sample.today)),
  },
} satisfies Samples;
