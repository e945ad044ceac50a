/*
 * Tests credit monitoring through GraphQL requests, the files behind its links, and direct looks
 * into the database. `open` prepares a household and adds helpers for enrolling, answering
 * identity questions and reading reports. Tests move the clock with moveTo to reach later reports,
 * scores and alerts. The SSN digits passed to `enroll` choose how the simulated credit bureau
 * reacts.
 */
import assert from 'node:assert/strict';
import { createHash } from 'node:crypto';
import { test } from 'node:test';
import type { RestRequest } from '../../service.ts';
import { openTestHousehold } from '../../testHousehold.ts';
import { linkBank } from '../linking/bankLinks.ts';
import { findChanges } from './alerts.ts';
import { creditFileOf, type FileAccount } from './creditFile.ts';
import { serveFile } from './files.ts';
import { reportEntries } from './report.ts';

/**
 * Valid details, of which a test replaces single fields. The apostrophe and hyphen in the last
 * name must be accepted. The digits 6789 lead to one round of identity questions.
 */
const DETAILS = {
  firstName: 'Ada',
  lastName: "O'Neil-Byron",
  address1: '12 Quince St',
  city: 'Madison',
  state: 'WI',
  zip: '53703',
  ssnFourDigits: '6789',
  dob: '1990-12-10',
};
const ENROLL = `mutation ($input: EnrollVelmorExperianUserInput!) { enrollVelmorExperianUser(input: $input) { viewer { id } } }`;
const SUBMIT = `mutation ($answers: [ExperianAnswerInput!]!) { submitVelmorExperianAnswers(input: { answers: $answers }) { success error moreQuestions } }`;
const DISENROLL = 'mutation { disenrollVelmorExperianUser(input: {}) { viewer { id } } }';
const MIGRATE = 'mutation { completeVelmorExperianMigration(input: {}) { viewer { id } } }';
/**
 * The street and city from DETAILS, in the capitals that the answer options use.
 */
const RIGHT = ['QUINCE ST', 'MADISON'];

/**
 * One option of an identity question. The server expects its answerChoiceId, although the input
 * field for it is called answerNumber.
 */
interface Choice {
  answer: string;
  answerNumber: string;
  answerChoiceId: string;
}
/** Right answers to the identity questions, by question type. */
type Known = Record<string, string[]>;
interface Account {
  name: string;
  number: string;
  date_opened: string;
  balance: string;
  open_closed: string;
}

/**
 * Opens a test household on the given day. 'ada' is added as a fresh user who is not enrolled, and
 * any other name signs in as that user of the household.
 */
function open(name: string, today = '2027-03-31') {
  const household = openTestHousehold(today);
  const user = name === 'ada' ? household.addUser(name) : household.as(name);
  const read = async (fields: string) =>
    (await user.ask(`{ viewer { experianSubscription { ${fields} } } }`)).viewer
      .experianSubscription;
  // Takes the token and the file name from the end of the link and calls the file handler
  // directly. The context belongs to no user, so the token alone has to give access.
  const get = (url: string) => {
    const [token, file] = url.split('/').slice(-2);
    return serveFile({
      service: household.contextOf(null),
      params: { token, name: file },
    } as unknown as RestRequest);
  };
  // Unwraps the script callback around the JSON and returns the data of its first entry. It throws
  // if the body has another form.
  const file = async (field: string) => {
    const body = String(get((await read(field))[field]).body);
    return JSON.parse(/^IMC\.TUI\.Integration\._callback\((.*)\);$/.exec(body)![1]!)[0].data;
  };
  const check = async () =>
    (
      await read(
        'velmorIdVerificationQuestions { error { code } questions { questionNumber questionType answerOption { answer answerNumber answerChoiceId } } }',
      )
    ).velmorIdVerificationQuestions;
  // Shared by `submit` and `choose`, so that a test can repeat exactly what was sent before.
  let last: object[] = [];
  /** Sends the given answers, or repeats the last ones. */
  const submit = async (answers = last) => {
    last = answers;
    return (await user.ask(SUBMIT, { answers })).submitVelmorExperianAnswers;
  };
  return {
    ...household,
    ...user,
    read,
    get,
    check,
    submit,
    report: async () => (await file('velmorCreditDataUrl'))[0],
    scores: () => file('velmorHistoricalCreditDataUrl'),
    status: async () =>
      (await user.ask('mutation { syncVelmorExperianUser(input: {}) { syncStatus } }'))
        .syncVelmorExperianUser.syncStatus,
    // Returns the code of the refusal, or null if enrolling worked.
    enroll: (more = {}) => user.refusal(ENROLL, { input: { ...DETAILS, ...more } }),
    /**
     * Answers all open questions, either rightly or wrongly. Finds the right answers in `RIGHT` and
     * `known`.
     */
    async choose(isRight: boolean, field: keyof Choice = 'answerChoiceId', known: Known = {}) {
      // Fetches the questions anew on each call, so the answers belong to the round that is open
      // now.
      const { questions } = await check();
      return submit(
        questions.map(
          ({
            questionNumber,
            questionType,
            answerOption,
          }: {
            questionNumber: number;
            questionType: string;
            answerOption: Choice[];
          }) => {
            // If no option is known to be right, the last one is taken as the right answer.
            const right =
              answerOption.find(({ answer }) =>
                [...RIGHT, ...(known[questionType] ?? [])].includes(answer),
              ) ?? answerOption.at(-1);
            // For a wrong answer, this picks the first option that is not the right one.
            const chosen = answerOption.find((choice) => (choice === right) === isRight)!;
            return { questionNumber: String(questionNumber), answerNumber: chosen[field] };
          },
        ),
      );
    },
  };
}

// The days include the end of a month, a leap day and the first of a month, where calculating with
// months easily goes wrong.
for (const today of ['2027-03-31', '2028-02-29', '2026-11-01', '2027-07-15']) {
  test(`on ${today}, the credit report shows the current balance of each card and loan`, async () => {
    const sam = open('sam', today);
    const { accounts, inquiries, report_date: date } = await sam.report();
    const entries = reportEntries(sam.contextOf('sam'));
    assert.equal(date, today);
    assert.equal(inquiries.length, 2);
    assert.equal(accounts.filter((account: Account) => account.open_closed === 'Closed').length, 2);
    assert.equal(entries.filter((entry) => entry.account_id).length, 6);
    // The entries and the accounts in the report have the same order, so the index pairs them.
    entries.forEach(({ hash, account_id: id }, index) => {
      const account: Account = accounts[index];
      // Calculates the hash from the fields in the report, as a reader of the file could. A change
      // to their order or to the separator would break stored aliases, which are found by this
      // hash.
      assert.equal(
        hash,
        createHash('md5')
          .update(`${account.name}|${account.number}|${account.date_opened}`)
          .digest('hex'),
      );
      const row = sam.db.prepare('SELECT balance FROM accounts WHERE id = ?').get(id);
      // The database holds cents and the report whole dollars, so 123,456 cents must appear as
      // 1235. Entries without an account in the database are skipped.
      if (row) assert.equal(Number(account.balance), Math.round(Number(row['balance']) / 100));
    });
    assert.deepEqual(
      await sam.read('all: creditAlertCount unread: creditAlertCount(isRead: false)'),
      { all: 7, unread: 3 },
    );
  });
}

test('a credit report stays the same for 30 days, while scores arrive weekly', async () => {
  const sam = open('sam');
  const [issued, scores] = [await sam.report(), await sam.scores()];
  // Hiding and renaming the loans in the app must change neither the issued report nor the names
  // in the next one.
  sam.db.exec("UPDATE accounts SET enabled = 0, custom_name = 'Mine' WHERE category = 'loan'");
  // This is day 29 after the report of March 31, the last day on which it must stay the same.
  sam.moveTo('2027-04-29');
  assert.deepEqual(await sam.report(), issued);
  // The newest score comes first. Four weekly scores have arrived, on April 7, 14, 21 and 28, so
  // the earlier ones begin at index 4.
  assert.deepEqual((await sam.scores()).slice(4), scores);
  assert.deepEqual(await sam.read('nextScoreDate nextReportDate'), {
    nextScoreDate: '2027-05-05',
    nextReportDate: '2027-04-30',
  });
  sam.moveTo('2027-04-30');
  const next = await sam.report();
  assert.equal(next.report_date, '2027-04-30');
  assert.deepEqual(
    next.accounts.map(({ name }: Account) => name),
    issued.accounts.map(({ name }: Account) => name),
  );
});

test('the credit report does not treat a newly linked card as newly opened', async () => {
  const ada = open('ada');
  await ada.enroll({ ssnFourDigits: '1111' });
  ada.moveTo('2027-04-02T21:00:00');
  const login = { userId: 'user_ada', institutionId: 'institution_copperline' };
  linkBank(ada.db, { ...login, masterAccountId: null }, ada.contextOf('ada').now());
  ada.moveTo('2027-04-30');
  // The card is reported with the day it was opened, months before it was linked on April 2.
  assert.deepEqual(
    (await ada.report()).accounts.map((account: Account) => account.date_opened),
    ['2027-01-02'],
  );
  const alerts = ada.db.prepare('SELECT document FROM credit_alerts').all();
  assert.doesNotMatch(JSON.stringify(alerts), /NewAccount/);
});

test('a card that a partner links appears only on the partner’s own credit report', async () => {
  const sam = open('sam');
  sam.as('partner');
  sam.db.exec(`INSERT INTO organizations
    VALUES ('user_sam', 'user_partner', 'Parker', 'partner@example.com', NULL, 0)`);
  const lendersOf = (name: string) =>
    creditFileOf(sam.contextOf(name)).accounts.map(({ lender }) => lender);
  const before = lendersOf('sam');
  // Links the same bank for the partner each time. Only the user under whom it is linked differs:
  // first the shared household of sam, then the partner's own.
  const linkFrom = (userId: string, day: string) => {
    const login = { userId, personId: 'user_partner', masterAccountId: null };
    const institutionId = 'institution_copperline';
    linkBank(sam.db, { ...login, institutionId }, sam.contextOf('sam').now());
    sam.moveTo(day);
    sam.as('partner');
  };
  linkFrom('user_sam', '2027-04-01');
  assert.deepEqual([lendersOf('sam'), lendersOf('partner')], [before, ['COPPERLINE CARD']]);
  sam.db.exec('DELETE FROM organizations');
  linkFrom('user_partner', '2027-04-02');
  // Linking the bank again outside the household must not list the card twice.
  assert.deepEqual([lendersOf('sam'), lendersOf('partner')], [before, ['COPPERLINE CARD']]);
});

test('the balance of an unlinked card is found without reading other users’ bank records', async () => {
  const sam = open('sam');
  await sam.report();
  sam.as('saver');
  // Removes the user's bank links, so the balances must now be found without them.
  sam.db.exec("DELETE FROM master_accounts WHERE user_id = 'user_sam'");
  // Joins lender, digits and balance into one text per account, so that a change in any of them
  // shows.
  const owed = () =>
    creditFileOf(sam.contextOf('sam')).accounts.map(({ lender, digits, balanceOn }) =>
      [lender, digits, balanceOn('2027-03-30')].join(),
    );
  const before = owed();
  // Spoils the records of all other bank customers. If the calculation read them, it would fail or
  // give other balances.
  sam.db.exec("UPDATE bank_days SET records = 'unreadable' WHERE bank_customer_id != 'sam'");
  assert.deepEqual(owed(), before);
});

test('a link to a credit file opens only that file, and only while credit monitoring is on', async () => {
  const sam = open('sam');
  const { velmorHistoricalCreditDataUrl: url } = await sam.read('velmorHistoricalCreditDataUrl');
  // Keeps the token and changes only the file name, which shows that a token is valid for one
  // file.
  assert.equal(sam.get(url.replace('score-history', 'credit-report')).status, 403);
  await sam.ask(DISENROLL);
  assert.equal(sam.get(url).status, 403);
  // After leaving, the fields are empty instead of causing an error.
  assert.deepEqual(
    await sam.read('velmorCreditDataUrl velmorHistoricalCreditDataUrl creditAlerts { id }'),
    {
      velmorCreditDataUrl: null,
      velmorHistoricalCreditDataUrl: null,
      creditAlerts: [],
    },
  );
});

test('enrolling in credit monitoring with invalid details or as a minor is refused', async () => {
  const ada = open('ada');
  // Each entry spoils one field. The user born on 2009-04-01 turns 18 one day after the test's
  // date, and 1990-02-30 does not exist.
  for (const details of [
    { firstName: 'Ada2' },
    { lastName: ' ' },
    { address1: '12 Quince St; DROP' },
    { city: 'St. Paul' },
    { state: 'WIS' },
    { zip: '5370' },
    { ssnFourDigits: '0000' },
    { dob: '2009-04-01' },
    { dob: '1990-02-30' },
  ])
    assert.equal(await ada.enroll(details), 'VALIDATION_FAILED', JSON.stringify(details));
  assert.equal(await ada.status(), 'NotEnrolled');
  // This user turns 18 on the very day of the test and is accepted.
  assert.equal(await ada.enroll({ dob: '2009-03-31' }), null);
  assert.equal(await ada.status(), 'Unverified');
  // If the credit bureau finds nobody with the corrected details, the open identity check ends.
  await ada.enroll({ ssnFourDigits: '2222' });
  assert.equal(await ada.status(), 'NotEnrolled');
});

for (const [digits, status, code] of [
  ['1111', 'Verified', undefined],
  ['2222', 'NotEnrolled', undefined],
  ['3333', 'Unverified', 'CONTACT_SUPPORT'],
  ['4444', 'Unverified', 'TRY_AGAIN'],
]) {
  test(`the simulated credit bureau answers the SSN digits ${digits} with ${status} ${code ?? ''}`, async () => {
    const ada = open('ada');
    await ada.enroll({ ssnFourDigits: digits });
    // `check` returns null when no identity check is open, so the code is then undefined.
    assert.deepEqual([await ada.status(), (await ada.check())?.error.code], [status, code]);
    await ada.enroll({ ssnFourDigits: digits });
    // With 4444 the error is gone on the second try, while 3333 gives the same error again.
    assert.equal((await ada.check())?.error?.code, code === 'TRY_AGAIN' ? undefined : code);
  });
}

test('a user can pass an identity check even if the app repeats requests after lost responses', async () => {
  const ada = open('ada');
  // The digits 5555 make the simulated bureau ask a second round of questions even after right
  // answers.
  await ada.enroll({ ssnFourDigits: '5555' });
  const asked = await ada.check();
  await ada.enroll({ ssnFourDigits: '5555' });
  // Enrolling again with the same details must keep the open questions, or the answers already on
  // their way would no longer fit.
  assert.deepEqual(await ada.check(), asked);
  // Enrolling with a corrected address replaces the questions.
  await ada.enroll({ ssnFourDigits: '5555', address1: '9 Elm St' });
  assert.notDeepEqual(await ada.check(), asked);
  await ada.enroll({ ssnFourDigits: '5555' });
  const more = { success: false, error: null, moreQuestions: true };
  assert.deepEqual(await ada.choose(true), more);
  // If a response is lost, the app repeats the answers. They do not count as wrong answers to the
  // new questions.
  for (let count = 0; count < 3; count += 1) assert.deepEqual(await ada.submit(), more);
  // Only now are the questions of the second round answered, so this completes the check.
  assert.equal((await ada.choose(true)).success, true);
  assert.equal((await ada.scores())[0].score, '9002');
});

test('credit monitoring asks about the user’s own accounts, and reports a new address only once', async () => {
  const sam = open('sam');
  const { accounts } = creditFileOf(sam.contextOf('sam'));
  const cards = accounts.filter(({ classification }) => classification === 'REVOLVING');
  const loans = accounts.filter((account) => !cards.includes(account));
  // This user has accounts, so right answers must come from the credit file. The street and city
  // are found through RIGHT.
  const known = {
    CreditCard: cards.map(({ lender }) => lender),
    Loan: loans.map(({ lender }) => lender),
    CardNumber: cards.map(({ digits }) => digits),
  };
  // The sample user is enrolled already and has to leave before starting a new identity check.
  await sam.ask(DISENROLL);
  await sam.enroll({ ssnFourDigits: '5555' });
  // The first round leads to more questions, and the second one succeeds.
  for (const moreQuestions of [true, false])
    assert.deepEqual(await sam.choose(true, 'answerChoiceId', known), {
      success: !moreQuestions,
      error: null,
      moreQuestions,
    });
  // The user’s new address must cause only one alert, even after enrolling again with the same
  // address.
  for (const day of ['2027-04-07', '2027-04-21']) {
    sam.moveTo(day);
    const { creditAlerts } = await sam.read('creditAlerts(gteDate: "2027-04-01") { nodeId }');
    // The dates are compared as text, where '2027-04-01' is greater than '2027-04'. LIKE ignores
    // the case of ASCII letters in SQLite, so it finds the street in either spelling.
    const moves = sam.db
      .prepare("SELECT id FROM credit_alerts WHERE date > '2027-04' AND document LIKE '%Quince%'")
      .all()
      .map(({ id }) => ({ nodeId: id }));
    assert.equal(moves.length, 1);
    assert.ok(creditAlerts.some(({ nodeId }: { nodeId: string }) => nodeId === moves[0]!.nodeId));
    await sam.ask(DISENROLL);
    // The address differs only in its capitals and must not count as another move.
    await sam.enroll({ ssnFourDigits: '1111', address1: '12 QUINCE ST' });
  }
});

test('an alert is raised when a card’s balance has risen by $600 within a week', () => {
  const [before, now] = ['2027-03-24', '2027-03-31'];
  // Builds a file with one card that owes $100 on every day but the last, and returns the kinds of
  // findings for the week.
  const findingsAfter = (rise: number, openedOn = '2020-01-01') => {
    const card: FileAccount = {
      accountId: null,
      lender: 'ASHFORD TRUST',
      digits: '0142',
      type: 'Credit Card',
      classification: 'REVOLVING',
      openedOn,
      balanceOn: (day) => (day === now ? 100 + rise : 100),
    };
    const file = { accounts: [card], inquiries: [], records: [], moves: [] };
    return findChanges(file, before, now).map(({ kind }) => kind);
  };
  // A rise of $599 is just too small. The third card rises by $600 as well, but was opened within
  // the week, so only its opening is reported.
  assert.deepEqual(
    [findingsAfter(599), findingsAfter(600), findingsAfter(600, '2027-03-26')],
    [[], ['CreditBalanceIncrease'], ['NewAccount']],
  );
});

test('after three failed identity checks, a user cannot enroll in credit monitoring for 72 hours', async () => {
  const ada = open('ada');
  await ada.enroll();
  // Sends the position of the right option instead of its choice id, which must not be accepted.
  assert.equal((await ada.choose(true, 'answerNumber')).success, false);
  assert.equal((await ada.choose(false)).success, false);
  const { questions } = await ada.check();
  // After a wrong answer, new questions are about the next topics. After the last topic, the first
  // one follows.
  assert.deepEqual(
    questions.map(({ questionType }: { questionType: string }) => questionType),
    ['CardNumber', 'City', 'CreditCard'],
  );
  // Answers each question with all of its options at once. The right ones are among them, but this
  // must not pass.
  const everyChoice = questions.flatMap(
    ({ answerOption }: { answerOption: Choice[] }, index: number) =>
      answerOption.map((choice) => ({
        questionNumber: String(index + 1),
        answerNumber: choice.answerChoiceId,
      })),
  );
  assert.equal((await ada.submit(everyChoice)).success, false);
  await ada.ask(DISENROLL);
  await ada.enroll();
  // Failures from before leaving still count, otherwise a single one after enrolling again could
  // not lock the user out.
  assert.equal((await ada.choose(false)).error, 'LockedOut');

  await ada.ask(DISENROLL);
  // One minute before the 72 hours are over, the user is still locked out, and leaving has not
  // changed that.
  ada.moveTo('2027-04-03T20:59:00');
  assert.equal(await ada.status(), 'LockedOut');
  // The digits 1111 would be verified at once, so only the lock can cause this refusal.
  const { errors } = await ada.answer(ENROLL, { input: { ...DETAILS, ssnFourDigits: '1111' } });
  assert.equal(
    errors?.[0]?.message,
    'You have exceeded the number of allowed retries for authentication.',
  );
  ada.moveTo('2027-04-03T21:00:00');
  // Only failures in a row count, so neither sequence locks the user out.
  for (const answers of [
    [false, false, true],
    [false, true],
  ]) {
    await ada.enroll();
    // Both sequences together hold three failures, but the success at the end of the first one
    // starts the count again.
    for (const isRight of answers) {
      const { success, error } = await ada.choose(isRight);
      assert.deepEqual([success, error === 'LockedOut'], [isRight, false]);
    }
    await ada.ask(DISENROLL);
  }
});

test('only users of the earlier credit monitoring product can move to the current one', async () => {
  const user = open('migrate');
  // Another user, who never had the earlier product, is refused with a code of its own.
  assert.equal(await user.as('new').refusal(MIGRATE), 'VELMOR_CREDIT_REACTIVATION_FAILED');
  assert.equal(await user.status(), 'NeedsMigration');
  await user.ask(MIGRATE);
  assert.equal(await user.status(), 'Verified');
  assert.equal((await user.report()).accounts.length, 1);
});

test('a user can rename accounts on their credit report, and mark only their own alerts as read', async () => {
  const user = open('credit');
  // The account on this report is not linked to one in the app, and must still accept an alias.
  const [{ hash }] = reportEntries(user.contextOf('credit')) as [
    { hash: string; account_id: null },
  ];
  const rename = (accountHash: string, alias: string) =>
    user.refusal(
      'mutation ($input: SetExperianAccountAliasInput!) { setExperianAccountAlias(input: $input) { viewer { id } } }',
      { input: { accountHash, alias } },
    );
  // A blank alias and an unknown hash are refused. The valid alias is stored without the spaces
  // around it, as the next assertions show.
  assert.deepEqual(
    [await rename(hash, '  '), await rename('nothing', 'Mine'), await rename(hash, ' Mine ')],
    ['VALIDATION_FAILED', 'VALIDATION_FAILED', null],
  );
  const { accountAliases, creditAlerts } = await user.read(
    'accountAliases { alias } creditAlerts { nodeId }',
  );
  assert.deepEqual(accountAliases, [{ alias: 'Mine' }]);
  const mark =
    'mutation ($ids: [ID!]!) { markExperianAlertsRead(input: { alertNodeIds: $ids }) { viewer { id } } }';
  const ids = creditAlerts.map(({ nodeId }: { nodeId: string }) => nodeId);
  // Another user sends ids that exist but are not theirs.
  assert.equal(await user.as('new').refusal(mark, { ids }), 'VALIDATION_FAILED');
  const unread = async () => (await user.read('creditAlertCount(isRead: false)')).creditAlertCount;
  // The refused request has left the alerts unread. More than one must remain, so that the next
  // request has several to mark.
  assert.ok((await unread()) > 1);
  await user.ask(mark, { ids });
  assert.equal(await unread(), 0);
});
