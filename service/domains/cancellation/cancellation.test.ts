/*
 * Plays through cancellations of subscriptions from the request to the end, through the GraphQL
 * API and in a household whose clock the tests move. Each test calls `open`, whose helpers find a
 * subscription by name, send mutations and step the time forward. The sign-in bot and the
 * concierge act as time passes, so many checks wait a few seconds for a sign-in and about two
 * minutes for the result. Login names select what the simulated bot runs into. Some tests also
 * change the database or create tickets directly.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { openTestHousehold } from '../../testHousehold.ts';
import type { RestRequest } from '../../service.ts';
import billControls from '../billNegotiation/controls.ts';
import controls from './controls.ts';
import routes from './routes.ts';

const HOLDER = { name: 'Sam', email: 'sam@example.com', terms: true };
const PLACE = { street: '1 Elm Street', city: 'Madison', state: 'WI', zip: '53703' };

/**
 * Derives the input type from the field name, so 'requestCancelV3' takes a RequestCancelV3Input.
 */
const mutation = (field: string, fields = '__typename') =>
  `mutation ($input: ${field[0]!.toUpperCase()}${field.slice(1)}Input!) { ${field}(input: $input) { ${fields} } }`;
const REQUEST = mutation('requestCancelV3', 'handleMFA subscription { id }');

function open() {
  const household = openTestHousehold('2027-03-31');
  const sam = household.as('sam');
  // This clock starts on the household's date and moves only in `after`. A direct call of moveTo
  // leaves it behind, so the next `after` counts from the earlier time.
  let now = DateTime.fromISO('2027-03-31T21:00:00');

  // Takes the first match for the name, and fails if the list has none. The ticket is returned
  // under a short name and is null if there is no cancellation.
  async function read(name: string) {
    const { viewer } = await sam.ask(`{ viewer { subscriptions(query: "${name}") { edges { node {
      id active lastTransaction { id } negotiation { isActive }
      cancellationTicket { id status cancelMethod canAbort completedAt requestedInfo { inputFields { id } }
        run: automationRunStateV2 { loginResult errorMessage prompts { id retry answer } } } } } } } }`);
    const { cancellationTicket: ticket, ...charge } = viewer.subscriptions.edges[0].node;
    return { ...charge, ticket };
  }
  // Fields in `more` replace the defaults, including nodeId. The named subscription is looked up
  // in any case, so it must be in the list.
  const input = async (name: string, more: object) => ({
    input: { nodeId: (await read(name)).id, details: HOLDER, handleMFA: true, ...more },
  });
  const request = async (name: string, more: object = {}) =>
    (await sam.ask(REQUEST, await input(name, more))).requestCancelV3;

  return {
    ...household,
    sam,
    read,
    request,
    refusal: async (name: string, more: object = {}) =>
      sam.refusal(REQUEST, await input(name, more)),
    logIn: (login: string, password = 'hunter2-secret', alternate?: string) =>
      request('Netflix', {
        subscriptionCredentials: { login, password, passwords_alternate: alternate },
      }),
    send: async (field: string, name: string, more: object = {}) =>
      sam.ask(mutation(field), { input: { subscriptionId: (await read(name)).id, ...more } }),
    /** Moves the clock forward, and returns the subscription as it is then. */
    after(seconds: number, name: string) {
      now = now.plus({ seconds });
      household.moveTo(now.toISO()!);
      return read(name);
    },
  };
}

test('a cancellation continues even if the user removes the subscription from their list', async () => {
  const { sam, db, request, after, send, moveTo } = open();
  const { subscription } = await request('Adobe');
  await send('deleteSubscription', 'Adobe');
  moveTo('2027-03-31T21:02:00');
  // Looks for the subscription among the tickets in the badge items, because `read` cannot find it
  // once it is off the list.
  const isAsked = async () =>
    JSON.stringify(
      await sam.ask('{ viewer { badgeItems { cancellationTickets { subscription { id } } } } }'),
    ).includes(subscription.id);
  assert.equal(await isAsked(), true);

  // Giving the subscription a type again returns it to the list, which `read` and `send` need. The
  // clock of `after` is still at 21:00:00, so 130 seconds lead to 21:02:10, just past the moveTo
  // above.
  const back = { subscriptionId: subscription.id, service_type: 'subscription' };
  await sam.ask(mutation('changeSubscriptionCategory'), { input: back });
  assert.equal((await after(130, 'Adobe')).ticket.status, 'needs_more_info');
  await send('requestCancelAbort', 'Adobe');
  assert.equal(await isAsked(), false);

  await request('Adobe');
  await after(130, 'Adobe');
  await send('deleteSubscription', 'Adobe');
  // Sends the stored id directly, because `send` would look up the removed subscription by name.
  await sam.ask(mutation('submitMissingCancellationInformation'), {
    input: {
      subscriptionId: subscription.id,
      missingInfo: { card_last_four: '1234', plan: 'Monthly' },
    },
  });
  moveTo('2027-05-20');
  assert.equal(await isAsked(), false);
  // No payments after 1 April show that the cancellation went through although the user had
  // removed the subscription.
  const payments = db
    .prepare("SELECT 1 FROM transactions WHERE clean_name LIKE 'Adobe%' AND date > '2027-04-01'")
    .all();
  assert.deepEqual(payments, []);
});

test('a user can correct a wrong login for a subscription without starting a second cancellation', async () => {
  const { logIn, after } = open();
  const tickets = new Set();
  // Every row sends another login for the same ticket. The login name selects the outcome; the
  // last row has a wrong first password, and its alternate one succeeds. 'constructor' is also a
  // property that plain objects inherit, and must work like an ordinary login.
  for (const [login, password, loginResult, status, alternate] of [
    ['sam', 'wrong', 'invalidCredentials', 'needs_more_info'],
    ['thirdparty', 'x', 'thirdPartyLogin', 'needs_more_info'],
    ['nopassword', 'x', 'missingPassword', 'needs_more_info'],
    ['notsetup', 'x', 'accountNotSetUp', 'needs_more_info'],
    ['error', 'x', null, 'needs_more_info'],
    ['failure', 'x', 'failure', 'bot_failed'],
    ['unexpected', 'x', 'accountUnderReview', 'review_requested'],
    ['hang', 'x', null, 'bot_run_initiated'],
    ['constructor', 'wrong', 'success', 'requested', 'right'],
  ] as const) {
    assert.equal((await logIn(login, password, alternate)).handleMFA, true);
    // After 1 second, the result of the former login is gone and the new one is not there yet; 3
    // more seconds bring it.
    assert.equal((await after(1, 'Netflix')).ticket.run.loginResult, null);
    const { ticket } = await after(3, 'Netflix');
    assert.deepEqual([ticket.run.loginResult, ticket.status], [loginResult, status], login);
    assert.equal(Boolean(ticket.run.errorMessage), login === 'error');
    tickets.add(ticket.id);
  }
  assert.equal(tickets.size, 1);
  // Once the bot has signed in, a new login doesn't start it again.
  await logIn('sam', 'wrong');
  assert.equal((await after(3, 'Netflix')).ticket.run.loginResult, 'success');

  const done = await after(121, 'Netflix');
  assert.deepEqual([done.active, done.ticket.status], [false, 'cancelled']);
  // If the last payment is still the same after 40 days, nothing more was charged.
  const later = await after(40 * 86_400, 'Netflix');
  assert.deepEqual(later.lastTransaction, done.lastTransaction);
});

test('for a cancellation, only the newest emailed sign-in code works, and no code or login is stored', async () => {
  const { as, db, mail, logIn, after, read, send } = open();
  const lastCode = () => mail.findLast(({ code }) => code)!.code!;
  // Answers the open prompt and checks that it disappears at once. The bot gets 4 more seconds to
  // judge the code, so the returned run shows its reaction.
  async function answer(code: string) {
    const [{ id: promptId }] = (await read('Netflix')).ticket.run.prompts;
    await send('submitUserMFAPrompts', 'Netflix', { prompts: [{ promptId, code }] });
    assert.deepEqual((await read('Netflix')).ticket.run.prompts, []);
    return (await after(4, 'Netflix')).ticket.run;
  }

  db.exec(`INSERT INTO organizations
    VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0)`);
  // Each partner gets the codes for their own login.
  await as('partner').ask(REQUEST, {
    input: {
      nodeId: (await read('Netflix')).id,
      details: HOLDER,
      handleMFA: true,
      subscriptionCredentials: { login: 'code', password: 'right' },
    },
  });
  await after(4, 'Netflix');
  assert.equal(mail.at(-1)!.to, 'partner@example.com');
  await logIn('twice@mail.example');
  await after(4, 'Netflix');
  assert.equal(mail.at(-1)!.to, 'sam@example.com');
  const first = lastCode();
  // A new code could happen to equal the first, which would make the first one valid, so this asks
  // until they differ.
  while (lastCode() === first) await send('requestNewMFACode', 'Netflix');
  const second = lastCode();
  // An answer to a prompt that is no longer open doesn't count as a wrong code.
  const late = { promptId: 'prompt_former', code: first };
  await send('submitUserMFAPrompts', 'Netflix', { prompts: [late] });
  assert.equal((await read('Netflix')).ticket.run.prompts.length, 1);
  // The replaced code counts as wrong and brings a retry. The current one is accepted, and this
  // login then asks for another code, which is a new prompt and no retry.
  assert.equal((await answer(first)).prompts[0].retry, true);
  assert.equal((await answer(second)).prompts[0].retry, false);

  // Reads every table as text while a prompt is still open, so that a stored password, login or
  // code would show up.
  const kept = JSON.stringify(
    db
      .prepare(`SELECT name FROM sqlite_schema WHERE type = 'table'`)
      .all()
      .map(({ name }) => db.prepare(`SELECT * FROM "${name as string}"`).all()),
  );
  // The codes are searched with their quotes, because the same digits could occur inside a longer
  // number.
  for (const secret of ['hunter2', 'mail.example', `"${second}"`, `"${lastCode()}"`]) {
    assert.ok(!kept.includes(secret), secret);
  }
  // A code that is copied from the mail may end with a space, but must still work.
  assert.equal((await answer(`${lastCode()} `)).loginResult, 'success');
});

test('after five wrong codes, a cancellation asks the user for the login again', async () => {
  const { logIn, after, send } = open();
  await logIn('code');
  for (let count = 0; count < 5; count += 1) {
    // The next prompt appears once the bot has had time to react, so its id is read afresh in each
    // round.
    const { run } = (await after(4, 'Netflix')).ticket;
    const [{ id: promptId }] = run.prompts;
    await send('submitUserMFAPrompts', 'Netflix', { prompts: [{ promptId, code: 'guess' }] });
  }
  const { ticket } = await after(4, 'Netflix');
  assert.match(ticket.run.errorMessage, /^Too many wrong codes/);
  assert.equal(ticket.status, 'needs_more_info');
});

test('a cancellation asks for the login again if the user did not confirm the sign-in in time', async () => {
  const { logIn, after, send } = open();
  await logIn('confirm');
  await after(4, 'Netflix');
  // 601 seconds are just over ten minutes, which is enough for the sign-in to time out.
  const { ticket } = await after(601, 'Netflix');
  assert.match(ticket.run.errorMessage, /sign-in timed out/);
  assert.deepEqual(ticket.requestedInfo.inputFields, [{ id: 'login' }, { id: 'password' }]);
  await send('submitMissingCancellationInformation', 'Netflix', {
    missingInfo: {},
    subscriptionCredentials: { login: 'confirm', password: 'right' },
  });
  // This second attempt ends with the bot giving up, yet the cancellation is still completed about
  // two minutes later.
  assert.equal((await after(4, 'Netflix')).ticket.status, 'bot_failed');
  assert.equal((await after(121, 'Netflix')).active, false);
});

test('an emailed link that approves a sign-in stops working once it is used, replaced or expired', async ({
  mock,
}) => {
  const { contextOf, db, mail, logIn, after } = open();
  // The page behind the link uses the clock of this process, not the household's.
  mock.timers.enable({ apis: ['Date'], now: Date.parse('2027-03-31T21:00') });
  // Calls the page's handler directly with the last part of the link as the secret. A response
  // without a status counts as 200.
  const visit = async (link: string) => {
    const request = { service: contextOf(null), params: { secret: link.split('/').at(-1) } };
    return (await routes[0]!.handler(request as unknown as RestRequest)).status ?? 200;
  };
  const links = [];
  for (const login of ['confirm', 'confirm']) {
    await logIn(login);
    await after(4, 'Netflix');
    links.push(mail.at(-1)!.link!);
  }
  const [former = '', link = ''] = links;
  // The visits run in this order: the link from the first login was replaced by the second, the
  // current link works once, and another visit finds it used.
  assert.deepEqual([await visit(former), await visit(link), await visit(link)], [404, 200, 404]);
  assert.equal((await after(4, 'Netflix')).ticket.run.loginResult, 'success');

  // After a successful sign-in, a new login would not start the bot again, so the result is
  // cleared first.
  db.exec(`UPDATE cancellation_runs SET login_result = NULL`);
  await logIn('confirm');
  await after(4, 'Netflix');
  // Dates the current step far into the past, which makes the link expired by the clock of the
  // page.
  db.exec('UPDATE cancellation_runs SET step_at = 1');
  assert.equal(await visit(mail.at(-1)!.link!), 404);
});

test('answers about a cancellation are refused if one is missing or the cancellation is complete', async () => {
  const { db, request, after, send } = open();
  for (const notes of ['One seat', 'Two seats'])
    await request('Adobe', { details: { ...HOLDER, notes } });
  assert.equal((await after(121, 'Adobe')).ticket.status, 'needs_more_info');
  const submit = (missingInfo: object) =>
    send('submitMissingCancellationInformation', 'Adobe', { missingInfo });
  await assert.rejects(submit({ plan: 'Annual' }));
  await submit({ plan: 'Annual', card_last_four: '0142' });
  // The concierge needs the answers from the request and from the later question.
  const { details } = db
    .prepare("SELECT details FROM cancellation_tickets WHERE status = 'more_info_received'")
    .get()!;
  assert.match(String(details), /"Two seats".*"Annual"/);
  // Sending the answers again after 100 seconds does not restart the wait: with 21 more, the
  // cancellation is done 121 seconds after the first answers.
  await after(100, 'Adobe');
  await submit({ plan: 'Annual', card_last_four: '0142' });
  assert.equal((await after(21, 'Adobe')).ticket.status, 'cancelled');
  await assert.rejects(submit({ plan: 'Monthly', card_last_four: '0142' }), /no longer open/);
});

test('a second request to cancel restarts a cancellation that was waiting for the user', async () => {
  const { sam, request, after, read } = open();
  const letter = { details: { ...HOLDER, address: PLACE, membership_address: PLACE } };
  // The first subscription stops at a question to the user, the second at waiting for confirmation
  // of a letter. In both cases, the second request must lead back to 'requested' and through the
  // same steps again.
  for (const [name, more, status] of [
    ['Adobe', {}, 'needs_more_info'],
    ['Planet', letter, 'awaiting_confirmation'],
  ] as const) {
    for (const time of ['first', 'second']) {
      await request(name, more);
      assert.equal((await read(name)).ticket.status, 'requested', `${name}, ${time}`);
      assert.equal((await after(121, name)).ticket.status, status);
    }
  }
  // Later forms suggest the address that the user entered for the cancellation by letter.
  const { viewer } = await sam.ask('{ viewer { recentAddress { address_line1 } } }');
  assert.deepEqual(viewer.recentAddress, { address_line1: PLACE.street });
});

// Each row lists the user's reports in order and the state that follows from the last one. A
// report of success can be taken back, as in the third row.
for (const [answers, status, active] of [
  [['userConfirmedCancelled'], 'cancelled', false],
  [['userConfirmedNotCancelled'], 'confirmation_needed', true],
  [['userConfirmedCancelled', 'userConfirmedNotCancelled'], 'confirmation_needed', true],
] as const) {
  test(`a cancellation by letter succeeds in the end, whatever the user reports first: ${answers.join()}`, async () => {
    const { request, after, send, read } = open();
    await request('Planet', { details: { ...HOLDER, address: PLACE, membership_address: PLACE } });
    assert.equal((await read('Planet')).ticket.canAbort, true);
    await after(121, 'Planet');
    // A day later, the cancellation by letter waits for the user's report and can no longer be
    // aborted.
    const { ticket } = await after(86_400, 'Planet');
    assert.deepEqual([ticket.status, ticket.canAbort], ['awaiting_confirmation', false]);
    for (const answer of answers) await send(answer, 'Planet');
    const charge = await read('Planet');
    assert.deepEqual([charge.ticket.status, charge.active], [status, active]);
    // The completion time exists just while the subscription counts as ended, so taking back the
    // report also clears it.
    assert.equal(Boolean(charge.ticket.completedAt), !active);
    assert.equal((await after(121, 'Planet')).active, false);
  });
}

test('a user who has canceled without our help can report the cancellation, and take the report back', async () => {
  const { send, read } = open();
  for (const [answer, isActive] of [
    ['userConfirmedCancelled', false],
    ['userConfirmedNotCancelled', true],
  ] as const) {
    await send(answer, 'Netflix');
    const { active, ticket } = await read('Netflix');
    assert.deepEqual([active, ticket], [isActive, null]);
  }
});

test('a cancellation replaces a negotiation only if the user agrees and the request is valid', async () => {
  const { contextOf, request, refusal, read } = open();
  billControls.start(contextOf('sam'), { name: 'Xfinity' });
  const voiding = { shouldVoidConflictingNegotiations: true, canVoidConflictingNegotiations: true };
  // Without the user's consent, the negotiation blocks the request. With consent but empty
  // details, validation fails, and the negotiation must survive: it may be voided only once the
  // whole request is valid.
  assert.equal(await refusal('Xfinity'), 'CONFLICTING_BILL_NEGOTIATION_EXISTS');
  assert.equal(await refusal('Xfinity', { ...voiding, details: {} }), 'VALIDATION_FAILED');
  assert.equal((await read('Xfinity')).negotiation.isActive, true);
  await request('Xfinity', voiding);
  const { negotiation, ticket } = await read('Xfinity');
  assert.deepEqual([negotiation, ticket.status], [null, 'requested']);
});

test('a bill with an open cancellation is not offered for canceling or lowering', async () => {
  const { sam, request } = open();
  await request('Xfinity');
  const { viewer } = await sam.ask(`{ viewer {
    cancellableSubscriptions { edges { node { custom_name yearlyCost } } }
    negotiableSubscriptions { edges { node { custom_name yearlyCost } } } } }`);
  const costs = (list: { edges: { node: { custom_name: string; yearlyCost: number } }[] }) =>
    new Map(list.edges.map(({ node }) => [node.custom_name, node.yearlyCost]));
  const toCancel = costs(viewer.cancellableSubscriptions);
  // A missing name reads as undefined, so two of these bills are not on offer. The yearly cost of
  // 21,588 is 12 payments of 1,799.
  assert.deepEqual(
    ['Netflix', 'Xfinity', 'Amazon Prime'].map((name) => toCancel.get(name)),
    [21_588, undefined, undefined],
  );
  assert.deepEqual(
    [...costs(viewer.negotiableSubscriptions).keys()],
    ['Verizon Wireless', 'GEICO'],
  );
});

test('a manual subscription can be canceled only if it has payments or is a free trial', async () => {
  const { sam, request, refusal, read } = open();
  const add = (name: string, more: object = {}) =>
    sam.ask(mutation('addManualSubscription'), {
      input: {
        service_name: name,
        amount: 1000,
        frequency: 12,
        next_expected_date: '2027-04-10',
        ...more,
      },
    });
  await add('Wine Club');
  // Naming the service is not enough, because no payment is linked to this subscription.
  assert.equal(await refusal('Wine Club', { serviceName: 'Wine Club' }), 'VALIDATION_FAILED');

  const { viewer } = await sam.ask(
    '{ viewer { transactions(metaCategory: spent, first: 1) { edges { node { id } } } } }',
  );
  // One linked payment makes the subscription cancelable; the first of the user's spending
  // transactions serves here.
  await add('Cheese Club', { transactionNodeIds: [viewer.transactions.edges[0].node.id] });
  // A free trial has no payments yet, but can be canceled without them.
  await sam.ask(mutation('addTrial'), {
    input: { service_name: 'Tea Club', amount: 900, frequency: 12, reminder_date: '2027-04-10' },
  });
  for (const name of ['Cheese Club', 'Tea Club']) {
    await request(name, { serviceName: name });
    assert.equal((await read(name)).ticket.status, 'requested');
  }
});

test('an invalid request to cancel a subscription is refused, and creates no ticket', async () => {
  const { refusal, read } = open();
  // Rows two and four lack what other tests supply for the same subscriptions: a login, and the
  // addresses for a letter. Row three declines the terms. The last two lack the name of the
  // service, and the service id in the last row does not make up for it.
  for (const [name, more] of [
    ['Amazon Prime', {}],
    ['Netflix', {}],
    ['Adobe', { details: { ...HOLDER, terms: false } }],
    ['Planet', {}],
    ['Bright Box', {}],
    ['Bright Box', { serviceId: 'service_icloud' }],
  ] as const) {
    assert.equal(await refusal(name, more), 'VALIDATION_FAILED', name);
    assert.equal((await read(name)).ticket, null);
  }
  assert.equal(await refusal('Bright Box', { serviceName: 'Bright Box' }), null);
});

test('a cancellation can be stopped until it is complete', async () => {
  const { request, send, read, after } = open();
  await request('Bright Box', { serviceName: 'Bright Box' });
  // The second call checks that stopping a cancellation twice raises no error.
  await send('requestCancelAbort', 'Bright Box');
  await send('requestCancelAbort', 'Bright Box');
  assert.equal((await read('Bright Box')).ticket, null);

  await request('Bright Box', { serviceName: 'Bright Box' });
  assert.equal((await read('Bright Box')).ticket.cancelMethod, 'concierge');
  assert.equal((await after(120, 'Bright Box')).ticket.status, 'cancelled');
  await assert.rejects(send('requestCancelAbort', 'Bright Box'), /can no longer be stopped/);
});

test('a request to cancel a service applies to the user’s existing subscription, if there is one', async () => {
  const { sam, request, read, send } = open();
  // Requests with a service id in place of the subscription id; the subscription named here is
  // looked up, but its id is replaced.
  const subscriptionFor = async (nodeId: string) =>
    (await request('Adobe', { nodeId })).subscription.id;
  // An existing subscription for the service is used. Otherwise the first request adds one, and a
  // repeated request finds that one again.
  assert.equal(await subscriptionFor('service_adobe'), (await read('Adobe')).id);
  const former = await subscriptionFor('service_max');
  assert.equal(await subscriptionFor('service_max'), former);
  // After the user has confirmed the cancellation, another request for the same service adds a new
  // subscription.
  await send('userConfirmedCancelled', 'Max');
  assert.notEqual(await subscriptionFor('service_max'), former);

  // If a request names the company behind an unknown charge, the company is stored with the charge.
  await request('Bright Box', { serviceId: 'service_max' });
  const { viewer } = await sam.ask(
    '{ viewer { subscriptions(query: "Bright Box") { edges { node { service { id } } } } } }',
  );
  assert.deepEqual(viewer.subscriptions.edges, [{ node: { service: { id: 'service_max' } } }]);
});

test('a subscription ends only if the app has reported that its cancellation succeeded', async () => {
  const { sam, read, after, contextOf } = open();
  const input = { globalSubscriptionId: (await read('Peacock')).id, actionsPerformed: [] };
  const start = () => sam.ask(mutation('deviceAssistedCancellationStarted'), { input });
  // Returns the error code of a refused report, or null if it was accepted.
  const complete = (result: string) =>
    sam.refusal(mutation('deviceAssistedCancellationCompleted'), { input: { ...input, result } });

  assert.equal(await complete('success'), 'VALIDATION_FAILED');
  // An attempt ends without success either by a failed report or by silence for more than ten
  // minutes. Both remove the ticket and leave the subscription active. The check after 121 seconds
  // shows that the concierge does not complete the cancellation in the meantime.
  for (const end of [() => complete('freeAccount'), () => after(601, 'Peacock')]) {
    await start();
    assert.equal((await after(121, 'Peacock')).ticket.status, 'requested');
    await end();
    const { active, ticket } = await read('Peacock');
    assert.deepEqual([active, ticket], [true, null]);
  }
  await start();
  // Reporting success twice must not fail, for example if the app repeats the report.
  assert.deepEqual([await complete('success'), await complete('success')], [null, null]);
  assert.equal((await read('Peacock')).active, false);

  // The concierge team is already working on this cancellation. A failed attempt in the app must
  // not stop it.
  controls.ticket(contextOf('sam'), { name: 'Peacock', status: 'requested' });
  await complete('freeAccount');
  assert.equal((await read('Peacock')).ticket.status, 'requested');
});

test('the user gets no mail about a wrong login for a cancellation if they correct it in time', async () => {
  const { request, logIn, after, mail } = open();
  const asked = () =>
    mail.flatMap(({ to, subject }) => (/ to cancel /.test(subject) ? [`${to}: ${subject}`] : []));
  await request('Adobe');
  await after(130, 'Adobe');
  const adobe = 'sam@example.com: We need more information to cancel Adobe Creative Cloud';
  assert.deepEqual(asked(), [adobe]);
  assert.match(mail.at(-1)!.link!, /\/dashboard\/subscription\/\d+$/);

  // The wrong login is corrected after 10 seconds. Another 900 seconds later, there is still just
  // the earlier mail, so the notice about a wrong login is held back for a while rather than sent
  // at once.
  await logIn('sam', 'wrong');
  await after(10, 'Netflix');
  await logIn('sam');
  await after(900, 'Netflix');
  assert.deepEqual(asked(), [adobe]);
});

test('after a charge for a canceled subscription, the user is asked whether to cancel it again', async () => {
  const { db, mail, after, logIn, read, send } = open();
  await logIn('sam');
  await after(10, 'Netflix');
  assert.equal((await after(130, 'Netflix')).ticket.status, 'cancelled');
  const day = 24 * 3600;
  const { id: bill } = db.prepare("SELECT id FROM subscriptions WHERE plan_key = 'spotify'").get()!;
  // The id is made of date, name and amount, so two charges must differ in one of them. By
  // default, the charge is linked to no subscription.
  const charge = (date: string, name: string, amount: number, subscription: unknown = null) =>
    db
      .prepare(
        `INSERT INTO transactions (id, user_id, account_id, date, bank_date, amount, bank_name,
           clean_name, category_id, type, subscription_id)
         VALUES (?1 || ?2 || ?3, 'user_sam', 'account_sam_checking', ?1, ?1, ?3, ?2, ?2, 'category_other', 'purchase', ?4)`,
      )
      .run(date, name, amount, subscription as number | null);
  // These four must not count as a new charge: the first is on the day of the cancellation, the
  // second has another amount, the third another merchant, and the fourth belongs to another bill.
  charge('2027-03-31', 'Netflix', 1799);
  charge('2027-04-01', 'Netflix', 5000);
  charge('2027-04-01', 'Netbooks', 1799);
  charge('2027-04-01', 'NETFLIX', 1799, bill);
  assert.equal((await after(2 * day, 'Netflix')).ticket.status, 'cancelled');
  // The last payment above is named "NETFLIX", but belongs to Spotify's bill. It is no new charge
  // for Netflix, even after the user deletes Spotify's bill.
  await send('deleteSubscription', 'Spotify');
  assert.equal((await after(day, 'Netflix')).ticket.status, 'cancelled');

  charge('2027-04-03', 'NETFLIX', 1799);
  assert.equal((await after(day, 'Netflix')).ticket.status, 'billed_after_confirmed');
  const told = () => mail.filter(({ subject }) => subject.startsWith('Netflix charged you')).length;
  assert.equal(told(), 1);
  // Canceling again settles the charge of 3 April: two days later the ticket is still 'cancelled',
  // and no second mail has been sent.
  await send('submitBilledAfterConfirmedOption', 'Netflix', { choice: 'recancel' });
  assert.equal((await after(130, 'Netflix')).ticket.status, 'cancelled');
  assert.equal((await after(2 * day, 'Netflix')).ticket.status, 'cancelled');
  assert.equal(told(), 1);

  charge('2027-04-08', 'NETFLIX', 1799);
  assert.equal((await after(4 * day, 'Netflix')).ticket.status, 'billed_after_confirmed');
  // A user who marks the subscription as active does not want to cancel it again, so the
  // cancellation is deleted.
  await send('markSubscriptionActive', 'Netflix');
  assert.equal((await read('Netflix')).ticket, null);
});

test('if a subscription that the app canceled on a website is charged again, the concierge can cancel it', async () => {
  const { contextOf, after, send } = open();
  // Creates the ticket as if the app itself had done the first cancellation, which leaves the
  // second to the concierge.
  controls.ticket(contextOf('sam'), {
    name: 'Peacock',
    status: 'billed_after_confirmed',
    cancelMethod: 'device_assisted',
  });
  await send('submitBilledAfterConfirmedOption', 'Peacock', { choice: 'recancel' });
  assert.equal((await after(130, 'Peacock')).ticket?.status, 'cancelled');
});
