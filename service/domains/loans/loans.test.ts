/*
 * Tests loan applications from the submitted form to the offer's web page. Most tests use a
 * household with a fixed date and call the API as one of its members. The last one starts the
 * whole service, because it needs web pages, recorded requests and PDF files. Amounts are in
 * cents, except where a test converts them from dollars.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { DateTime } from 'luxon';
import { PDFDocument } from 'pdf-lib';
import { openTestHousehold } from '../../testHousehold.ts';
import { startTestService } from '../../testing.ts';
import { DOCUMENTS } from './documents.ts';
import { monthlyPayment, offersFor } from './offers.ts';

/**
 * Both the mutation and the query select these fields, so their results can be compared as a
 * whole.
 */
const LEAD = 'status offers { offerUrl } expirationDate';
const SUBMIT = `mutation SubmitVelmorLoansLead($input: SubmitVelmorLoansLeadInput!) {
  submitVelmorLoansLead(input: $input) { velmorLoansLead { ${LEAD} } } }`;
const LATEST = `{ viewer { velmorLoans { mostRecentLead { ${LEAD} } } } }`;

/**
 * Builds a valid application, in which a test replaces single fields. Fields of the address need
 * the second parameter, because a propertyAddress in changes would replace the whole address. The
 * income is $90,000.
 */
const application = (changes: object = {}, address: object = {}) => ({
  input: {
    firstName: 'Sam',
    lastName: 'Rivera',
    email: 'applicant@example.com',
    propertyAddress: {
      address_line_1: '18 Elm Ave',
      address_line_2: '',
      city: 'Madison',
      state_province: 'WI',
      postal_code: '53703',
      country: 'US',
      ...address,
    },
    residenceStatus: 'mortgage',
    ssn: '666123456',
    dob: '1988-04-12',
    annualIncome: 9_000_000,
    phoneNumber: '(608) 555 0142',
    employmentStatus: 'employed',
    loanPurpose: 'auto',
    consentedToVelmorLoansDisclosures: true,
    ...changes,
  },
});

/**
 * Opens a separate household for each call, so the number of leads starts at zero in each test.
 */
function open(today: string) {
  const household = openTestHousehold(today);
  const sam = household.as('sam');
  return {
    ...household,
    sam,
    submit: async (changes?: object) =>
      (await sam.ask(SUBMIT, application(changes))).submitVelmorLoansLead.velmorLoansLead,
    leads: () => household.db.prepare('SELECT * FROM loan_leads').all(),
  };
}

/** Sam’s yearly payments for the mortgage, the student loan and the car loan, in cents. */
const YEARLY_PAYMENTS = 3_388_560;
/**
 * The lowest income that is accepted: payments may be at most half of it. One cent less is
 * refused.
 */
const ENOUGH = { annualIncome: 2 * YEARLY_PAYMENTS };
const TOO_LITTLE = { annualIncome: ENOUGH.annualIncome - 1 };

// Both dates are hard cases for "the last year": the first day of a year, and a leap day, which
// has no counterpart in the year before. The payments must add up to the same sum on both.
for (const today of ['2027-01-01', '2028-02-29']) {
  test(`on ${today}, only applicants with enough income get loan offers`, async () => {
    const { sam, as, submit, leads, mail, moveTo } = open(today);
    const refused = await submit(TOO_LITTLE);
    assert.deepEqual(refused, { status: 'ineligible', offers: null, expirationDate: null });

    const accepted = await submit(ENOUGH);
    assert.equal(accepted.status, 'prequalified');
    assert.equal(accepted.offers.length, 3);
    // Rounds to whole days, so some hours between noon and the time of the submission don't
    // matter.
    const days = (Date.parse(accepted.expirationDate) - Date.parse(`${today}T12:00`)) / 86_400_000;
    assert.equal(Math.round(days), 30);
    assert.deepEqual(await submit(ENOUGH), accepted);

    // Repeats the refused application. It must become the most recent lead again, but add neither
    // a third row nor a second mail.
    await submit(TOO_LITTLE);
    assert.deepEqual((await sam.ask(LATEST)).viewer.velmorLoans.mostRecentLead, refused);
    assert.equal(leads().length, 2);
    const [reason, ...more] = mail.filter(({ to }) => to === 'applicant@example.com');
    // The amounts are 3,388,560 and 6,777,119 cents.
    assert.match(reason!.text, /\$33,885\.60, are more than half .* \$67,771\.19/);
    assert.equal(more.length, 0);
    // Leads belong to a person, so another user doesn't see Sam's.
    assert.equal((await as('new').ask(LATEST)).viewer.velmorLoans.mostRecentLead, null);

    // Moves to the exact time of expiry, when the old decision must no longer be reused. The
    // renewed offers therefore have other URLs.
    moveTo(accepted.expirationDate);
    const renewed = await submit(ENOUGH);
    assert.equal(renewed.status, 'prequalified');
    assert.notDeepEqual(renewed.offers, accepted.offers);
    assert.equal((await submit({ lastName: 'Registered' })).status, 'registered_user_error');
  });
}

test('a loan application with invalid data is refused, and the response names the field', async () => {
  const { sam, submit, leads } = open('2027-05-31');
  // Each case breaks one field. The applicant born on 2009-06-01 turns 18 one day after the date
  // of this household.
  const cases: [field: string, changes: object, address?: object][] = [
    ['address_line_1', {}, { address_line_1: 'PO Box 44' }],
    ['address_line_1', {}, { address_line_1: 'Main Street' }],
    ['address_line_2', {}, { address_line_2: 'P.O. Box 7' }],
    ['state_province', {}, { state_province: 'md' }],
    ['country', {}, { country: 'CA' }],
    ['dob', { dob: '2009-06-01' }],
    ['ssn', { ssn: '66612345' }],
    ['annualIncome', { annualIncome: 2_399_999 }],
    ['phoneNumber', { phoneNumber: '(800) 555 0142' }],
    ['email', { email: 'sam' }],
    ['loanPurpose', { loanPurpose: 'yacht' }],
    ['consentedToVelmorLoansDisclosures', { consentedToVelmorLoansDisclosures: false }],
  ];
  for (const [field, changes, address] of cases) {
    const { errors } = await sam.answer(SUBMIT, application(changes, address));
    // Compares the complete list of keys, so an error reported for a valid field fails the test
    // too. Fields of the address are named without their parent.
    assert.deepEqual(Object.keys(errors?.[0]?.extensions['fieldValidationErrors'] ?? {}), [field]);
  }
  assert.equal(leads().length, 0);
  // This applicant turns 18 on the same day, which is old enough.
  assert.equal((await submit({ dob: '2009-05-31' })).status, 'prequalified');
});

test('the amounts of loan offers depend on the income, up to a limit', () => {
  const amounts = (income: number) => offersFor(income * 100).map(({ cents }) => cents / 100);
  // For $90,000, the offers are 30, 20 and 10 percent of the income. For $24,000, these shares
  // would be 7200, 4800 and 2400, and the expected amounts are the next lower multiples of 500.
  assert.deepEqual(amounts(24_000), [7000, 4500, 2000]);
  assert.deepEqual(amounts(90_000), [27_000, 18_000, 9000]);
  assert.deepEqual(amounts(300_000), [45_000, 30_000]);
  // With an income of $300,000, two offers reach the limit of $45,000. Only the one with the lower
  // interest rate is returned.
  assert.equal(offersFor(30_000_000)[0]!.basisPoints, 1199);
  // Borrows $10,000 at 12 percent a year, or 1 percent a month. Over 36 months that makes $332.14
  // a month.
  assert.equal(monthlyPayment({ cents: 1_000_000, basisPoints: 1200, months: 36 }), 33_214);
});

test('the web page of a loan offer shows its terms until the offer expires after 30 days', async ({
  mock,
}) => {
  const { url, call, post, database } = await startTestService();
  const user = { email: 'ada@example.com', password: 'a long enough one', name: 'Ada Byron' };
  await post('/test/users', user);
  const { session } = (await post('/client-api/login', user)).json;
  const { json } = await post(
    '/secure-api/graphql',
    { query: SUBMIT, operationName: 'SubmitVelmorLoansLead', variables: application() },
    { 'x-carvolin-session': session, 'x-carvolin-timezone': 'Asia/Kolkata' },
  );
  const { offers, expirationDate } = json.data.submitVelmorLoansLead.velmorLoansLead;
  const [{ offerUrl }] = offers;
  const { text } = await call(offerUrl);
  // The web page must show the expiration day in the user's time zone, as the app does.
  const expiry = DateTime.fromISO(expirationDate, { zone: 'Asia/Kolkata', locale: 'en-US' });
  assert.ok(text.includes(`It’s good until ${expiry.toFormat('MMMM d, yyyy')}.`));
  // The income of $90,000 leads to a first offer of $27,000. The flag s lets the pattern run
  // across line breaks.
  assert.match(text, /\$27,000\.00.*13\.49% APR.*60 months.*\$621\.13/s);
  // Collects the links to the other offers, and checks that each leads to a page with the amount
  // and term that the link promises.
  const others = [...text.matchAll(/href="([^"]+)"[^>]*>See (\S+) over (\d+ months)/g)];
  assert.ok(others.length > 0);
  for (const [, href, amount, term] of others) {
    const other = (await call(href!)).text;
    assert.deepEqual([/\$[\d.,]+/.exec(other)?.[0], /\d+ months/.exec(other)?.[0]], [amount, term]);
  }
  assert.equal((await call(`${offerUrl}x`)).status, 404);
  // Replaces only Date, so the timers that network requests depend on keep running. An expired
  // offer answers with 410, unlike an unknown one, which gives 404.
  mock.timers.enable({ apis: ['Date'], now: Date.now() + 30 * 86_400_000 });
  assert.equal((await call(offerUrl)).status, 410);
  mock.timers.reset();

  const [{ variables }] = (await call('/test/requests?operation=SubmitVelmorLoansLead')).json;
  assert.deepEqual([variables.input.ssn, variables.input.dob], ['(redacted)', '(redacted)']);
  // Reads every table, so the test also finds the number or date of birth if some table other than
  // loan_leads stores it.
  const tables = database.prepare("SELECT name FROM sqlite_schema WHERE type = 'table'").all();
  const stored = JSON.stringify(
    tables.map(({ name }) => database.prepare(`SELECT * FROM "${String(name)}"`).all()),
  );
  // Shows that the search covers the stored application. Without this, the next check would also
  // pass on an empty database.
  assert.match(stored, /18 Elm Ave/);
  assert.doesNotMatch(stored, /666123456|1988-04-12/);

  for (const [name, { title }] of Object.entries(DOCUMENTS)) {
    const response = await fetch(new URL(`/www/partners/loans/documents/${name}`, url));
    const pdf = await PDFDocument.load(await response.arrayBuffer());
    assert.equal(pdf.getTitle(), `${title} (sample)`);
  }
});
