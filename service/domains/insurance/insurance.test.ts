/*
 * Tests linking an insurance policy and the quotes that follow, from rejected references to the
 * email after a slow search. The tests share one household, clock and mailbox, so their order
 * matters: the first one expects that nothing is linked yet, and the mail counts in the last one
 * add up.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { seal } from '../../support/seal.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { POLICY_SEAL } from './policies.ts';

/**
 * The tracking parameters bring an `offer` of their own, to show that it doesn't end up in the
 * links.
 */
const QUOTES = `{ viewer { trellisQuotes(urlTrackingParams: "utm_medium=a+b&offer=forged") {
  accountConnected quotesLoaded shouldRetry shouldRelink
  currentPlan { issuerName termLengthMonths totalPremiumCents }
  quotesAndAds { type buttonText clickUrl } } } }`;
const LINK = `mutation ($accountReference: String!) {
  getSearchResultsForTrellisAccount(input: { accountReference: $accountReference }) { viewer { id } } }`;

const { addUser, as, db, mail, moveTo } = openTestHousehold('2027-03-31');
const sam = as('sam');
const quotes = async () => (await sam.ask(QUOTES)).viewer.trellisQuotes;
const policy = (name: string) => ({ accountReference: seal(db, POLICY_SEAL, name) });

/**
 * Links at 21:00:00 and reads the quotes at the given second. Two seconds are enough for an
 * ordinary search, while 59 leave a slow one 11 seconds short.
 */
async function linkAndWait(name: string, seconds = '02') {
  moveTo('2027-03-31T21:00:00');
  await sam.ask(LINK, policy(name));
  moveTo(`2027-03-31T21:00:${seconds}`);
  return quotes();
}

test('an insurance policy is not linked if its reference is forged or the insurer refuses', async () => {
  const [, signature] = policy('cheapest').accountReference.split('.');
  const [content] = policy('usual').accountReference.split('.');
  // Three ways to fail: a name without a seal, the content of one policy with the signature of
  // another, and a proper seal made for a different purpose.
  for (const accountReference of ['usual', `${content}.${signature}`, seal(db, 'other', 'usual')]) {
    assert.equal(await sam.refusal(LINK, { accountReference }), 'VALIDATION_FAILED');
  }
  assert.equal(await sam.refusal(LINK, policy('refused')), 'EXTERNAL_SERVICE_ERROR');
  // Neither the forged references nor the refused policy may leave a link behind.
  assert.equal((await quotes()).accountConnected, false);
});

test('insurance quotes show the savings compared to the user’s car insurance bill, even a renamed one', async () => {
  // The issuer must still read GEICO below, because the plan prefers the service's name to the
  // user's own.
  db.exec("UPDATE subscriptions SET custom_name = 'Our car' WHERE plan_key = 'geico'");
  for (const [name, buttons] of [
    ['usual', ['Save $249', 'Save $169', 'Save $98', 'View']],
    ['partial', ['Get quote', 'View']],
    ['cheapest', []],
  ] as const) {
    const { currentPlan, quotesAndAds } = await linkAndWait(name);
    assert.deepEqual(currentPlan, {
      issuerName: 'GEICO',
      termLengthMonths: 6,
      totalPremiumCents: 89_160,
    });
    assert.deepEqual(
      quotesAndAds.map((entry: { buttonText: string }) => entry.buttonText),
      buttons,
    );
    // `a+b` has to survive being parsed and written again, and `offer` must hold the sealed quote
    // instead of the forged value.
    for (const { clickUrl } of quotesAndAds)
      assert.match(clickUrl, /\?utm_medium=a\+b&offer=(?!forged)/);
  }
});

test('quotes for car insurance promise no savings to a user without a car insurance bill', async () => {
  const ada = addUser('ada');
  await ada.ask(LINK, policy('usual'));
  // The previous test left the clock at 21:00:02, so this again allows two seconds.
  moveTo('2027-03-31T21:00:04');
  const { currentPlan, quotesAndAds } = (await ada.ask(QUOTES)).viewer.trellisQuotes;
  assert.equal(currentPlan, null);
  const buttons = quotesAndAds.map((entry: { buttonText: string }) => entry.buttonText);
  // Without a bill the price counts as 0, so the same policy that promised three savings above now
  // promises none.
  assert.deepEqual(buttons, ['Get quote', 'Get quote', 'Get quote', 'View']);
});

test('linking an outdated insurance policy again brings it up to date', async () => {
  assert.equal((await linkAndWait('outOfDate')).shouldRelink, true);
  // The same reference serves both times; what brings the policy up to date is linking it again.
  assert.equal((await linkAndWait('outOfDate')).shouldRelink, false);
});

test('a slow search for insurance quotes ends after 70 seconds and sends one email', async () => {
  const mails = () => mail.filter(({ subject }) => subject.includes('quotes are ready')).length;
  const searching = await linkAndWait('slow', '59');
  assert.deepEqual([searching.shouldRetry, searching.quotesLoaded, mails()], [true, false, 0]);
  moveTo('2027-03-31T21:01:10');
  // Reads twice, because a second look at finished quotes must not send another email.
  for (const time of ['first', 'second']) {
    const { shouldRetry, quotesLoaded } = await quotes();
    assert.deepEqual([shouldRetry, quotesLoaded, mails()], [false, true, 1], time);
  }

  // The app can also send a single request that waits for the quotes.
  await linkAndWait('slow', '59');
  // The search has 10 ms left, so the request starts while it is still running.
  moveTo('2027-03-31T21:01:09.990');
  // `replace` changes only the first parenthesis, the one that opens the arguments of
  // `trellisQuotes`.
  const waiting = sam.ask(QUOTES.replace('(', '(waitForTrellis: true, '));
  moveTo('2027-03-31T21:01:10');
  assert.deepEqual([(await waiting).viewer.trellisQuotes.quotesLoaded, mails()], [true, 2]);

  // The email goes to the person who linked the policy, here the partner.
  const partner = as('partner');
  // Puts the partner into Sam's household, so both see the same link.
  db.exec(`INSERT INTO organizations
    VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0)`);
  await partner.ask(LINK, policy('slow'));
  // The partner linked at 21:01:10, so the 70 seconds end here. Sam is the one who reads the
  // quotes, yet the email must go to the partner.
  moveTo('2027-03-31T21:02:20');
  await quotes();
  assert.deepEqual([mails(), mail.at(-1)!.to], [3, 'partner@example.com']);
});
