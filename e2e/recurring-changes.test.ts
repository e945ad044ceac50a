/*
 * Drives the screens for recurring charges in a browser page and compares them with the data that
 * the service returns. One app and one page, opened before the first test, serve the whole run, so
 * a change made by one test is still there for the next. Most steps follow one pattern: `fail`
 * arranges a failure for a named operation, the first attempt runs into it, and a second attempt
 * has to succeed. `ask` then reads the stored result, which shows whether a repeated attempt left
 * a duplicate or lost a change.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { inDays } from './support/days.ts';
import { eventually } from './support/eventually.ts';
import { amountOf, dollars } from './support/money.ts';
import { openRecurring } from './support/recurring.ts';

const { app, page, inFront, text, press, row, type, choose, follow, openAll, ask, fail, turnTo } =
  await openRecurring({ after });

/**
 * The alias `named` gives the result a fixed key, whatever name is searched for. The length of
 * `named.edges` is then the number of charges found, so a duplicate shows up as 2.
 */
const countOf = (name: string) =>
  `named: subscriptions(query: "${name}") { edges { node { id } } }`;

test('a user can stop the cancellation of a subscription while it is in progress', async () => {
  const user = 'sam@example.com';
  // Both tickets and the negotiation are in place before `openAll`, so the list has them when it
  // opens.
  await app.service('POST', '/test/cancellation/ticket', {
    user,
    name: 'Spotify',
    status: 'billed_after_confirmed',
  });
  await app.service('POST', '/test/cancellation/ticket', {
    user,
    name: 'Xfinity',
    status: 'requested',
  });
  await app.service('POST', '/test/billNegotiation/start', { user, name: 'Xfinity' });
  await openAll();
  await text(/^Your bill negotiation is in progress/).waitFor();

  // A locator searches the page again at each use. The same constant can therefore wait for the
  // message to appear and, later, to disappear.
  const running = text(/^We’re canceling this subscription for you/);
  await fail('RequestCancelAbort');
  // The first round is refused: `OK` closes the error, and the cancellation must still be shown as
  // running. The second round has no `OK`, because it succeeds and ends on the list.
  for (const label of ['Stop Cancellation', 'Yes, stop Cancellation', 'OK']) await press(label);
  await running.waitFor();
  for (const label of ['Stop Cancellation', 'Yes, stop Cancellation']) await press(label);
  await text('Recurring Monthly Spend').waitFor();
  // Relies on the wait for the list just before it. `hidden` is also satisfied by an element that
  // is absent, so on a page that is still loading this check would pass at once.
  await running.waitFor({ state: 'hidden' });

  await fail('SubmitBilledAfterConfirmedOption');
  // Attempt, close the error, attempt again: only the second `Yes, cancel` goes through.
  for (const label of ['Yes, cancel', 'OK', 'Yes, cancel']) await press(label);
  await running.waitFor();

  const spotify = 'subscriptions(query: "Spotify") { edges { node { _id } } }';
  const { subscriptions } = await ask(spotify);
  const link = `/dashboard/subscription/${subscriptions.edges[0].node._id}`;
  await follow(link);
  await text('Options').waitFor();
  // Leaves the page of the charge while the ticket changes. The second `follow` then opens it from
  // elsewhere, and it must show the new status.
  await openAll();
  await app.service('POST', '/test/cancellation/ticket', {
    user,
    name: 'Spotify',
    status: 'needs_more_info',
  });
  await follow(link);
  await text('Fix this').waitFor();
});

test('dismissed offers and answered questions about recurring charges do not appear again', async () => {
  const offer = text('Compare your car insurance');
  async function openGeico(): Promise<void> {
    await openAll();
    // Waits for the list first, because the dashboard has a card for the same bill, too.
    await page.getByRole('tab', { name: 'All', selected: true }).waitFor();
    await row('GEICO').click();
    await text('Options').waitFor();
  }
  await openGeico();
  await offer.waitFor();
  await fail('DismissOffer');
  // The refused attempt must leave the offer on the page. The second attempt gives a different
  // reason, and the offer has to go while the page of the charge stays open.
  for (const label of ['Dismiss', 'Other', 'OK']) await press(label);
  await offer.waitFor();
  for (const label of ['Dismiss', 'I am happy with my current rate']) await press(label);
  await text('Options').waitFor();
  await offer.waitFor({ state: 'hidden' });

  const link = '/dashboard/userInquiry/inquiry_sam_rent';
  await follow(link);
  await page.getByRole('radio', { name: 'Maple Grove After School' }).click();
  await fail('SubmitInquiryResponse');
  for (const label of ['Submit', 'OK', 'Submit']) await press(label);
  await text('Thanks for letting us know!').waitFor();
  const { named } = await ask(
    'named: subscriptions(query: "After School") { edges { node { transactionCategory { id } } } }',
  );
  // The answer must reach the charge itself: naming it as the rent moves it to the housing
  // category.
  assert.equal(named.edges[0].node.transactionCategory.id, 'category_home_housing');

  await page.reload();
  await page.getByRole('tab', { name: 'Recurring' }).waitFor();
  // Starts listening before the link is followed, because a response that arrives before the call
  // is missed. The empty `userInquiries` list proves that the service has no question left to ask.
  // Some bodies cannot be read, such as that of a redirect; `catch` turns them into an empty text,
  // which does not match.
  const answered = page.waitForResponse(async (answer) =>
    (await answer.text().catch(() => '')).includes('"userInquiries":[]'),
  );
  await follow(link);
  await answered;
  await openGeico();
  // `count` does not wait, so a zero means something only once the page and the answer about
  // inquiries have arrived. The pattern covers both the offer and the question about the rent.
  assert.equal(await page.getByText(/Compare your car insurance|your rent\?/).count(), 0);
});

// Runs before a payment is assigned to the same bill. If that payment is recent, it counts for the
// next due date, so the bill would no longer be among the upcoming charges.
test('a charge that is marked as paid stays in the list of upcoming charges', async () => {
  await follow('/dashboard/recurring');
  await choose('Piano Lessons', 'Mark as paid', 'Yes, it’s paid');
  await row('Piano Lessons').getByLabel('Paid').waitFor();
});

test('a transaction can be assigned to a bill or to a paycheck', async () => {
  // Each entry holds the search text of a transaction, the name of the switch, the charge to
  // assign it to, and the button that appears afterwards. The bill leads to `See Subscription`,
  // the paycheck to `See Income`.
  for (const [query, toggle, charge, history] of [
    ['Venmo', /Recurring/, 'Piano Lessons', /^See Subscription/],
    ['Interest Payment', /Paycheck|Recurring/, 'Lakeside Health', /^See Income/],
  ] as const) {
    const { transactions } = await ask(
      `transactions(first: 1, query: "${query}") { edges { node { id } } }`,
    );
    await follow(`/dashboard/transaction/${transactions.edges[0].node.id}/edit`);
    await page.getByRole('switch', { name: toggle }).locator(inFront).click();
    await fail('AttachTransactionsToSubscription');
    // The first choice is refused. The list of charges must stay usable, because the same row is
    // chosen again without closing anything.
    await row(charge).click();
    await text(`Error Assigning to ${charge}`).waitFor();
    await row(charge).click();
    await text(`Assigned to ${charge}`).waitFor();
    await press(history);
    await text('Options').waitFor();
    // The history of the charge must now contain the transaction, recognized by the text that was
    // used to find it.
    await text(query).waitFor();
    await follow('/dashboard/recurring');
    await text('Coming up').waitFor();
  }
});

test('a bill that the user adds is created only once, even if the response is lost', async () => {
  const name = 'Dog walker';
  // A date 45 days ahead is never in the current month, so both date pickers below have to be
  // turned by one or two months.
  const due = inDays(45);
  const billsCost = (cents: number) => text(dollars(cents)).waitFor();
  await openAll();
  // `..` selects the parent element, which holds the amount beside the label. All later totals are
  // compared with this one in cents: a bill of $60 must give `before + 6000`.
  const before = await amountOf(text(/^\d+ Bills \+ Utilities$/).locator('..'));

  await press('Add a bill');
  await press(/^Add a bill or subscription/);
  await type(/Search/, name);
  await press(new RegExp(`^Add “${name}”`));
  await type(/Search my/, 'venmo');
  await page.getByRole('checkbox', { name: 'Venmo' }).click();
  await press(/^Continue \(\d+\)$/);

  await type('Name', '');
  await type('Amount', '0');
  await press('Save');
  await text('Must be at least $0.01').waitFor();
  // The name has been emptied and no due date is chosen yet, hence two messages. `count` does not
  // wait, so `eventually` repeats the assertion until both are there.
  await eventually(async () => assert.equal(await page.getByText('Required').count(), 2));
  await type('Name', name);
  await type('Amount', '60');
  await press(/Next bill due/);
  await turnTo(due, 'Next month');
  await press(due.toFormat('EEEE, MMMM d, yyyy'));
  // With `drop`, the response is lost although the bill may have been created. The app reports an
  // error, and the second `Save` must not create another bill.
  await fail('AddManualSubscription', { drop: true });
  await press('Save');
  await press('OK');
  // The form has to keep the chosen date after the error, because the next `Save` sends it again
  // without new input.
  await text(due.toFormat('MM/dd/yyyy')).waitFor();
  await press('Save');
  await billsCost(before + 6000);
  assert.equal((await ask(countOf(name))).named.edges.length, 1);
  const { items } =
    await ask(`items: subscriptionCalendarItems(startDate: "${inDays(1).toISODate()}",
    endDate: "${due.toISODate()}") { chargeDate subscription { custom_name } }`);
  // Comparing the whole filtered list also rules out extra items: a duplicate bill or a charge
  // before the due date would make it longer than one.
  assert.deepEqual(
    items.filter(
      (item: { subscription: { custom_name: string } }) => item.subscription.custom_name === name,
    ),
    [{ chargeDate: due.toISODate(), subscription: { custom_name: name } }],
  );

  await choose(name, 'Edit details');
  await type('Next amount', '75.50');
  await fail('UpdateSubscription');
  await press('Save');
  await text(`Could not save ${name}`).waitFor();
  await press('OK');
  // Saves again without typing, so the form must have kept 75.50. The new amount replaces the old
  // one: the total becomes `before + 7550`, not `before + 13550`.
  await press('Save');
  await billsCost(before + 7550);
  assert.equal(await amountOf(row(name)), 7550);
  await row(name).click();
  await text(/^You've spent \$[\d,]+ over /).waitFor();

  await follow('/dashboard/recurring/calendar');
  await turnTo(due, 'Next Month');
  // The button of a day has the date and then the charges in its name, so the pattern finds a text
  // such as `March 4, … Dog walker`.
  const openDay = () => press(new RegExp(`${due.toFormat('MMMM d')}, .*${name}`));
  await openDay();
  await fail('MarkSubscriptionPaid');
  await choose(name, 'Mark as paid', 'Yes, it’s paid');
  await text(`We couldn’t mark ${name} as paid. Please try again.`).waitFor();
  await press('OK');
  await openDay();
  // Listens before the payment is marked. Without this wait, the day could be opened with the
  // items loaded earlier, which do not have the label `Paid` yet.
  const refreshed = page.waitForResponse(async (answer) =>
    (await answer.text().catch(() => '')).includes('"subscriptionCalendarItems"'),
  );
  await choose(name, 'Mark as paid', 'Yes, it’s paid');
  await text('Marked as Paid').waitFor();
  await refreshed;
  await openDay();
  await row(name).getByLabel('Paid').waitFor();
  assert.equal(await amountOf(row(name)), 7550);
});

test('a recurring charge can be deactivated, reactivated, deleted, and restored with its history', async () => {
  /**
   * Makes two attempts. The service refuses the first one, and the app must show the message
   * `failure`.
   */
  async function insist(operation: string, failure: string, attempt: () => Promise<void>) {
    // The failure hits the first attempt only. The outcome of the second one is left to the
    // caller, because each operation ends with a different message.
    await fail(operation);
    await attempt();
    await text(failure).waitFor();
    await press('OK');
    await attempt();
  }
  await openAll();
  await insist(
    'MarkSubscriptionUserNotRecognized',
    'We couldn’t remove Netflix. Please try again.',
    () => choose('Netflix', 'I don’t recognize this', 'Yes, remove it'),
  );
  await text('Subscription Removed').waitFor();
  await row('Netflix').waitFor({ state: 'hidden' });

  // `insist` does not fit here, because it presses `OK` after the message. These steps go straight
  // on to the second attempt.
  await fail('UserCancelled');
  await choose('Disney+', 'Remove from list', 'Move to inactive');
  await text('There was a problem removing Disney+ from your recurring list.').waitFor();
  await choose('Disney+', 'Remove from list', 'Move to inactive');
  await text('Subscription Moved').waitFor();
  await row('Disney+').waitFor({ state: 'hidden' });

  await press(/^View inactive/);
  await row('Disney+')
    .getByText(/^Inactive since/)
    .waitFor();
  await insist(
    'MarkSubscriptionActive',
    'We couldn’t mark Disney+ as active. Please try again.',
    () => choose('Disney+', 'Mark as active', 'Yes, it’s active'),
  );
  await text('Subscription Activated').waitFor();
  // This is the list of inactive charges, which is still open. An activated charge has to leave
  // it.
  await row('Disney+').waitFor({ state: 'hidden' });

  // Deleting a charge on its own screen must lead back to the list of inactive charges.
  await row('Hulu').click();
  await insist('DeleteSubscription', 'We couldn’t delete Hulu. Please try again.', async () => {
    for (const label of ['Options', 'Delete from Velmor Money', 'Yes, delete it'])
      await press(label);
  });
  await text('Sort by: Inactive date').waitFor();
  await row('Hulu').waitFor({ state: 'hidden' });

  await openAll();
  await row('Disney+').click();
  // Keeps the sentence with the total spent. The same sentence must appear after the charge is
  // deleted and restored, which shows that its payments are attached again.
  const history = await text(/^You've spent /).innerText();
  for (const label of ['Options', 'Remove from list', 'Delete this subscription'])
    await press(label);
  await text('Recurring Monthly Spend').waitFor();
  await row('Disney+').waitFor({ state: 'hidden' });

  await press('Add');
  await type(/Search/, 'disney');
  await text('Removed from your list').waitFor();
  // Playwright refuses to click a locator that matches several elements, so `first` picks one if
  // the search shows more than one row.
  await insist('UnhideSubscription', 'Could not add Disney+', () => row('Disney+').first().click());
  await text('Recurring Monthly Spend').waitFor();
  await row('Disney+').click();
  await text(history).waitFor();
});

test('a bill without a name of its own shows the name of its company', async () => {
  await openAll();
  await choose('Harborview Mortgage', 'Edit details');
  await type('Name', '');
  await press(/^Category/);
  await text('Groceries').click();
  // One `Save` carries two changes, and only the category is refused. The removal of the name must
  // still take effect, so the row changes from `Harborview Mortgage` to `Harborview Bank`.
  await fail('SetSubscriptionTransactionCategory');
  await press('Save');
  await text('Could not change category for Harborview Mortgage').waitFor();
  await press('OK');
  await row('Harborview Bank').waitFor();
});

test('a free trial is added only once and can be edited', async () => {
  await follow('/link/track-free-trial');
  await type('Amount', '0');
  await press('Save');
  await text('Please select a bill').waitFor();
  await text('Must be at least $0.01').waitFor();
  await type(/^Name/, 'crunch');
  await text('Crunchyroll').click();
  await text('Detach from service').waitFor();
  await type('Amount', '7.99');
  await fail('AddTrial', { drop: true });
  await press('Save');
  // Accepts any wording, but the alert must contain a letter or digit, so that an empty alert
  // element does not count.
  await page.getByRole('alert').filter({ hasText: /\w/ }).first().waitFor();
  await press('Save');
  await text('Trial Reminder Added').waitFor();
  // The first request lost its response and the second one repeated it, yet only one charge may
  // exist.
  assert.equal((await ask(countOf('Crunchyroll'))).named.edges.length, 1);

  await openAll();
  await row('Crunchyroll').getByLabel('Free trial').waitFor();
  await choose('Crunchyroll', 'Edit free trial');
  await type('Amount', '9.99');
  await fail('EditTrial');
  await press('Save');
  await page.getByRole('alert').filter({ hasText: /\w/ }).first().waitFor();
  await press('Save');
  await text('Trial Reminder Updated').waitFor();
  await row('Crunchyroll').getByText('$9.99').waitFor();
});
