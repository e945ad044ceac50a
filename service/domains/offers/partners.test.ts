/*
 * Tests the partner pages, the energy enrollment by email and the car insurance offer. The first
 * two tests share one running service and its database, while the last opens a household of its
 * own. The enrollment test is one long story: each step relies on the links and settings that the
 * steps before it left behind, so steps cannot be reordered freely.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createUser } from '../../auth/users.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { startTestService } from '../../testing.ts';
import { offerCards } from './offerCards.ts';

const { url, database, call, submit } = await startTestService();

test('a partner’s sample page cannot read the app’s data, and ignores HTML in the page’s URL', async () => {
  const cards = offerCards(url).map((card) => card.url);
  // Pages that no offer card is sure to open. The slash at the end of `mortgage/` is deliberate,
  // because that address must work too.
  const paths = ['terms', 'mortgage/', 'energy', 'insurance-quotes', 'car-insurance'];
  for (const page of [
    ...paths.map((path) => `/www/partners/${path}`),
    ...cards.filter((address) => address.startsWith(url)),
  ]) {
    // The parameters decode to `<img>` and `"><img>`. The second would close an attribute, such as
    // the value of the hidden field on the energy page, if it were not escaped.
    const { status, text, headers } = await call(
      `${page}?utm_source=%3Cimg%3E&external_partner_id=%22%3E%3Cimg%3E`,
    );
    assert.equal(status, 200, page);
    assert.match(text, /<main>\s*<p class="notice" role="note">This is a sample page/);
    assert.doesNotMatch(text, /<img>/);
    // A sandbox without `allow-same-origin` gives the page an origin of its own, which keeps it
    // from the app's cookies and storage.
    assert.match(headers.get('content-security-policy')!, /sandbox (?!.*allow-same-origin)/);
  }
  for (const { image } of offerCards(url)) {
    // The app may ask for a denser variant of an icon, so that file name must be answered too.
    for (const file of [image, image.replace('.png', '@3x.png')])
      assert.equal((await call(file)).status, 200, file);
  }
});

test('an emailed link enrolls a user with the energy partner, and the next link ends the enrollment', async () => {
  const user = { id: 'user_ada', email: 'ada@example.com', name: 'Ada Byron' };
  createUser(database, { ...user, createdAt: new Date().toISOString() });
  // Gives undefined while no setting was ever saved, and null after an enrollment has ended,
  // because the row then stays with an empty value.
  const state = () =>
    database.prepare(`SELECT value FROM user_settings WHERE name = 'energy_partner'`).get()?.[
      'value'
    ];
  const ask = (id: string) => submit('/www/partners/energy', { external_partner_id: id });
  const mails = async () => (await call(`/test/mail?to=${user.email}`)).json as { link: string }[];
  const confirm = async (link: string) => {
    const token = new URL(link).searchParams.get('token')!;
    return (await submit('/www/partners/energy/confirm', { token })).status;
  };

  // Two simultaneous requests for one user must lead to a single email, and an unknown id must not
  // cause a failure.
  await Promise.all([ask(user.id), ask(user.id), ask('nobody')]);
  const [first, ...more] = await mails();
  // Opens the link as an email program would, which must leave the enrollment unset.
  await call(first!.link);
  assert.deepEqual([more, state()], [[], undefined]);
  assert.equal(await confirm(`${first!.link}x`), 404);
  assert.deepEqual([await confirm(first!.link), state()], [200, 'enrolled']);
  assert.equal(await confirm(first!.link), 404);

  // No wait is needed here, because confirming the first link deleted its row and with it the
  // pause.
  await ask(user.id);
  assert.deepEqual([await confirm((await mails()).at(-1)!.link), state()], [200, null]);

  // A user who finds no email can request another one, but not within a minute.
  await ask(user.id);
  // Falls within the pause, so the total stays at three: the two confirmed links and the one just
  // requested.
  await ask(user.id);
  assert.equal((await mails()).length, 3);
  // Moves the last link back by a minute, so that the pause is over without waiting.
  database.exec('UPDATE energy_links SET sent_at = sent_at - 60000');
  // Some links in the app contain the user's row number in the database instead of their id.
  await ask(String(database.prepare('SELECT rowid FROM users').get()!['rowid']));
  // Skips the two links that were used. The third email's link was replaced by the fourth, so only
  // the fourth still works.
  const [old, renewed] = (await mails()).slice(2);
  assert.equal(await confirm(old!.link), 404);
  // A link stops working after an hour. Makes the link an hour older, and then new again.
  for (const [age, status] of [
    [3_600_000, 404],
    [-3_600_000, 200],
  ]) {
    // The negative age in the second round undoes the first, so the same link is tried once
    // expired and once valid.
    database.exec(`UPDATE energy_links SET sent_at = sent_at - ${age}`);
    assert.equal(await confirm(renewed!.link), status);
  }

  // The user requests a link to end the enrollment, but another person in the household ends it
  // first. So the next link must enroll the user again.
  await ask(user.id);
  database.exec(`UPDATE energy_links SET sent_at = sent_at - 60000;
    DELETE FROM user_settings WHERE name = 'energy_partner'`);
  // This request overwrites the waiting link, including its direction, which is worked out again
  // from the deleted setting.
  await ask(user.id);
  assert.deepEqual([await confirm((await mails()).at(-1)!.link), state()], [200, 'enrolled']);
});

test('a user with a car insurance bill gets an insurance offer for that bill', async () => {
  const { as, addUser, db } = openTestHousehold();
  const ALERTS = '{ viewer { alerts(placement: "mobileAlerts", includeTrellisExperiment: true) } }';
  // A new user has no car insurance bill, so the list is empty.
  assert.deepEqual((await addUser('ada').ask(ALERTS)).viewer.alerts, []);
  const [offer] = (await as('sam').ask(ALERTS)).viewer.alerts;
  const { viewer } = await as('sam').ask(
    `{ viewer { subscription(subscriptionId: ${offer.subscriptionId}) { custom_name } } }`,
  );
  assert.equal(viewer.subscription.custom_name, 'GEICO');
  // The description is HTML, so `<` and `>` are removed from the bill's name.
  db.exec("UPDATE subscriptions SET custom_name = 'Car <i>' WHERE custom_name = 'GEICO'");
  const [renamed] = (await as('sam').ask(ALERTS)).viewer.alerts;
  assert.match(renamed.screen.description, /<b>Car i<\/b>/);

  // This event has no position, which the service must accept.
  await as('sam').ask(
    'mutation { recordOfferEvent(input: { type: "click", serviceOfferName: "Arbor" }) { clientMutationId } }',
  );
  const kept = db.prepare('SELECT user_id, type, offer_name FROM offer_events').all();
  assert.deepEqual(kept.map(Object.values), [['user_sam', 'click', 'Arbor']]);
});
