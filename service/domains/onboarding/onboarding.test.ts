/*
 * Checks onboarding through requests to a test household: which bank data ends it, which steps can
 * be skipped, which survey answers and product names are accepted, and when a user of the earlier
 * app must link banks again. The tests for new users start from `signUp`, and read the outcome
 * back through the viewer. The bank test has to link a bank and then deliver its data before the
 * viewer shows accounts.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { signInAnswer } from '../../auth/signInAnswer.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { deliverBankData, linkBank } from '../linking/bankLinks.ts';
import controls from './controls.ts';

const STANDING = `{ viewer { shouldEnterVelmorMoneyOnboarding hasLowAccountBalanceAfterFLA
  subscriptionGroupCounts { all active inactive bills cancellable negotiable }
  masterAccounts(first: 9) { edges { node { accounts(first: 9) { edges { node { customType } } } } } } } }`;
const MARK = `mutation ($input: MarkDismissibleInput!) { markDismissible(input: $input) { clientMutationId } }`;

/**
 * Clears the onboarding time after adding Ada, so that she counts as a new user in the tests that
 * follow.
 */
function signUp(today?: string) {
  const household = openTestHousehold(today);
  const ada = household.addUser('ada');
  household.db.exec("UPDATE users SET onboarded_at = NULL WHERE id = 'user_ada'");
  return { ...household, ada };
}

const NOTHING = { all: 0, active: 0, inactive: 0, bills: 0, cancellable: 0, negotiable: 0 };
/**
 * The counts overlap: all four are active and cancellable, and the bills and the negotiable one
 * are among them. Only `active` and `inactive` add up to `all`.
 */
const FOUND = { all: 4, active: 4, inactive: 0, bills: 2, cancellable: 4, negotiable: 1 };

// Bluefield has a checking account, so it ends onboarding even with a low balance and no
// subscriptions. Copperline delivers only a credit card, so onboarding goes on, and the low
// balance flag is true there too.
for (const [bank, types, isOnboarded, isLow, counts] of [
  ['northline', ['checking', 'credit'], true, false, FOUND],
  ['bluefield', ['checking'], true, true, NOTHING],
  ['copperline', ['credit'], false, true, NOTHING],
] as const) {
  test(`a new user who links ${bank} finishes onboarding only if this bank has a checking account`, async () => {
    const { ada, db, contextOf } = signUp('2028-02-29');
    // Linking and delivery get the same moment, so no time passes between them.
    const now = contextOf('ada').now();
    const login = { userId: 'user_ada', institutionId: `institution_${bank}` };
    linkBank(db, { ...login, masterAccountId: null }, now, 'onboarding_transactions');
    deliverBankData(db, 'user_ada', now);

    const { viewer } = await ada.ask(STANDING);
    assert.deepEqual(
      viewer.masterAccounts.edges[0].node.accounts.edges,
      types.map((customType) => ({ node: { customType } })),
    );
    // The field holds the reason for entering onboarding, and null means that there is none left.
    assert.equal(viewer.shouldEnterVelmorMoneyOnboarding === null, isOnboarded);
    assert.equal(viewer.hasLowAccountBalanceAfterFLA, isLow);
    assert.deepEqual(viewer.subscriptionGroupCounts, counts);
  });
}

test('a new user who skips linking a checking account can still finish onboarding', async () => {
  const { ada } = signUp();
  // Skips one step and returns the reason that remains. The calls share one user, so the skipped
  // steps add up.
  const reasonAfter = async (stepName: string) => {
    await ada.ask(MARK, { input: { stepName, outcome: 'skipped' } });
    return (await ada.ask(STANDING)).viewer.shouldEnterVelmorMoneyOnboarding;
  };
  assert.equal(await reasonAfter('onboarding_survey_completed'), 'velmorMoney_newUser');
  assert.equal(await reasonAfter('checking_requirement'), null);
});

test('in the survey about how users found the app, an ad must belong to the chosen channel', async () => {
  const { ada, contextOf } = signUp();
  // Returns null if the answer is accepted, and the refusal otherwise.
  const answer = (channel: string, campaign: string | null) =>
    ada.refusal(
      'mutation ($input: AnswerAttributionSurveyInput!) { answerAttributionSurvey(input: $input) { clientMutationId } }',
      { input: { marketingAdChannelNodeId: channel, marketingCampaignNodeId: campaign } },
    );
  assert.equal(await answer('adChannel_friend', null), null);
  assert.equal(await answer('adChannel_radio', 'adCampaign_radio-lakeshore-fm'), null);
  assert.ok(await answer('adChannel_pigeon', null));
  assert.ok(await answer('adChannel_podcast', 'adCampaign_radio-lakeshore-fm'));
  // The radio answer replaced the one about a friend, and the two refused answers after it changed
  // nothing. Slugs are stored without the prefix of their ids.
  assert.deepEqual(controls.answers(contextOf('ada')).survey, {
    channel: 'radio',
    campaign: 'radio-lakeshore-fm',
  });
});

test('a user cannot accept the terms of an unknown product', async () => {
  // The sample of this user sets `terms_accepted_at` to NULL, which the first assertion relies on.
  const user = openTestHousehold().as('returning');
  const acceptedAfter = async (productName: string) => {
    await user.answer(
      'mutation ($input: ActivateProductInput!) { activateProduct(input: $input) { clientMutationId } }',
      { input: { productName } },
    );
    const { viewer } = await user.ask('{ viewer { products { velmorMoney { termsAccepted } } } }');
    return viewer.products.velmorMoney.termsAccepted;
  };
  // The unknown product comes first, because terms stay accepted once they are.
  assert.equal(await acceptedAfter('velmor_boats'), false);
  assert.equal(await acceptedAfter('velmor_money'), true);
});

test('a user of the earlier app is asked to link their banks again until they have done so', async () => {
  const { as, db } = openTestHousehold();
  const isAsked = async (name: string) =>
    (await as(name).ask('{ viewer { shouldEnterLegacyCvReonboarding } }')).viewer
      .shouldEnterLegacyCvReonboarding;
  assert.deepEqual([await isAsked('former'), await isAsked('new')], [true, false]);
  await as('former').ask(MARK, {
    input: { stepName: 'legacy_cv_reonboarding', outcome: 'completed' },
  });
  assert.equal(await isAsked('former'), false);

  // A bank that has lost its connection still counts as linked, but a manual debt does not.
  as('returning');
  // The status is `ok`, so that only the source can be the reason why this account does not count.
  db.exec(`INSERT INTO master_accounts (id, user_id, institution_id, status, meta_status, source,
      attributes, created_at)
    SELECT 'debts', 'user_new', id, 'ok', 'ok', 'manual_debt', '[]', '' FROM institutions LIMIT 1`);
  const hasBank = (name: string) => signInAnswer(db, `user_${name}`, '')['hasMasterAccountsLinked'];
  assert.deepEqual([hasBank('returning'), hasBank('new')], [true, false]);
});
