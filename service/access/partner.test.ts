import assert from 'node:assert/strict';
import { test } from 'node:test';
import { FIRST_DAY } from '../fixedClockAndIds.ts';
import { accept, sharingOf } from '../domains/sharing/sharing.ts';
import { openTestHousehold } from '../testHousehold.ts';
import { callsOf, type Call } from './calls.ts';
import { ownValueOf, prepareSam } from './ownValues.ts';
import { variablesOf } from './variablesOf.ts';
import { watchRows } from './watchRows.ts';

// Partners share their money and nothing else. These tables contain personal data, so a partner
// must neither see nor change the owner's rows.
const PERSONAL = [
  'bureau_accounts',
  'challenges',
  'credit_aliases',
  'credit_alerts',
  'credit_associations',
  'credit_files',
  'credit_report_entries',
  'credit_reports',
  'credit_scores',
  'credit_subscriptions',
  'device_tokens',
  'dismissibles',
  'energy_links',
  'feedback',
  'goal_survey_answers',
  'hysa_applications',
  'joined_cohorts',
  'learning_events',
  'loan_leads',
  'nps_responses',
  'offer_events',
  'phone_codes',
  'recent_addresses',
  'savings_consents',
  'sessions',
  'streak_entries',
  'survey_submissions',
  'text_enrolments',
  'velmor_accounts',
  'verified_phones',
  'waitlist_entries',
];

/**
 * The user who becomes Sam's partner. This user has a credit report, so that the API returns data
 * for the credit fields, too.
 */
const PARTNER = 'credit';

const { db, schema, as, contextOf } = openTestHousehold(FIRST_DAY);
prepareSam(contextOf('sam'));
await as('sam').ask(
  `mutation { inviteToOrganization(input: { name: "Cory", email: "credit@example.com" }) { viewer { id } } }`,
);
accept(contextOf(null), sharingOf(db, 'user_sam')!, 'user_credit');
const calls = callsOf(schema);

/** Sends a call as the partner, with the owner's ids in all arguments that take an id. */
const askAsPartner = ({ query, variables }: Call) =>
  as(PARTNER).answer(
    query,
    variablesOf(variables, (place, isRequired) => ownValueOf(db, ['sam'], place, isRequired)),
  );

test('a partner cannot change the owner’s personal data', async () => {
  const watching = watchRows(db);
  const found = [];
  for (const call of calls.filter(({ name }) => name.startsWith('Mutation.'))) {
    const { touched } = await watching('user_sam', () => askAsPartner(call));
    const theirs = touched.filter((table) => PERSONAL.includes(table as string));
    if (theirs.length > 0) found.push(`${call.name} touches ${theirs.join()}`);
  }
  assert.deepEqual(found, []);
});

test('a partner cannot see the owner’s personal data', async () => {
  const answers = async () => {
    const told = [];
    for (const call of calls.filter(({ name }) => !name.startsWith('Mutation.'))) {
      told.push(`${call.name} ${JSON.stringify(await askAsPartner(call))}`);
    }
    return told;
  };
  const before = await answers();
  for (const table of PERSONAL) db.exec(`DELETE FROM ${table} WHERE user_id = 'user_sam'`);
  db.exec(`UPDATE users SET phone = NULL, birthday = NULL WHERE id = 'user_sam'`);
  const after = await answers();
  assert.deepEqual(
    before.filter((answer, index) => answer !== after[index]).map((answer) => answer.slice(0, 200)),
    [],
  );
});
