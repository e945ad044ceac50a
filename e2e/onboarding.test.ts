/*
 * Takes new users through the onboarding, once from start to end and once with restarts in
 * between. Helper functions play the longer passages, such as the invitation, the budget and the
 * goal, and stop where their callers go on differently. The tests share one app but use separate
 * users, so layouts and planted failures stay apart. Before a reload, a test waits until the
 * service has kept the progress, since the app continues from what was kept. At the end, answers,
 * mails and amounts are compared with what the user did on the way.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { startApp } from './support/app.ts';
import { eventually } from './support/eventually.ts';
import { inFront } from './support/hands.ts';
import { waitForHome } from './support/home.ts';
import { wholeDollars } from './support/money.ts';
import {
  finishFromChallenges,
  commit,
  FOUND,
  INVITE,
  layout,
  leaveStep,
  linkBank,
  NO_INTERSTITIALS,
  press,
  SAVING,
  see,
  shown,
  signUpToLinking,
  skipGoalAndCommit,
  variant,
  waitUntilKept,
} from './support/onboarding.ts';
import { askAs, mailTo } from './support/service.ts';
import { button } from './support/signIn.ts';
import { saying } from './support/watchFor.ts';

const app = await startApp({ after });
const control = (body: object) => app.service('POST', '/test/controls', body);
await control(NO_INTERSTITIALS);

/**
 * Spread into a control body next to the user and the operation that should fail.
 */
const FAILURE = { code: 'INTERNAL_SERVER_ERROR' };

/**
 * More than one tab may match, and Playwright refuses to click a locator with several matches, so
 * the last one is taken. The exact match keeps "All" from also finding longer names that contain
 * it.
 */
const openTab = (page: Page, name: string) =>
  page.getByRole('tab', { name, exact: true }).last().click();

/**
 * Gives a locator and not an element, so it is looked up again at each use and stays valid when
 * the form is drawn anew.
 */
const input = (page: Page, name: string | RegExp) => inFront(page.getByRole('textbox', { name }));

/**
 * Tries the form with one mistake after another: no name, a malformed address, the user's own
 * address and a failing service. Only the last attempt may send an invitation. The order matters,
 * because the check for requests is valid only before the first complete address is sent.
 */
async function invitePartner(page: Page, user: string): Promise<void> {
  const [name, email] = [input(page, "Partner's First Name"), input(page, "Partner's Email")];
  await leaveStep(page, INVITE, 'Share my account');
  await see(page, 'First name is required');
  await name.fill('Ben');
  await email.fill('ben@');
  await press(page, 'Share my account');
  await see(page, 'Email is invalid');
  const address = `/test/requests?operation=InviteToOrganization&user=${user}`;
  // The app itself must catch the missing name and the malformed address, so no request may have
  // reached the service yet.
  assert.deepEqual(await app.service('GET', address), []);

  // The user's own address is well formed, so it passes the check in the form and is turned down
  // with a message, which OK closes.
  await email.fill(user);
  await press(page, 'Share my account');
  await press(page, 'OK');
  await email.fill('ben@example.com');
  await control({ user, operation: 'InviteToOrganization', ...FAILURE });
  await press(page, 'Share my account');
  await press(page, 'OK');
  // After a failure both fields must still be filled, so that the user can try again without
  // typing.
  await eventually(async () =>
    assert.deepEqual(
      [await name.inputValue(), await email.inputValue()],
      ['Ben', 'ben@example.com'],
    ),
  );
  // A double click must still send a single invitation. The test that calls this counts the mails
  // to Ben later.
  await inFront(button(page, 'Share my account')).dblclick();
}

/**
 * Accepts what the budget setup suggests on every screen. The headings stand in the order in which
 * the screens must appear, so a skipped or additional screen stops the loop.
 */
async function planBudget(page: Page): Promise<void> {
  await press(page, 'Start My Budget');
  for (const heading of [
    /^First, let’s confirm/,
    /^How much do you expect/,
    'Great! Next is Bills & Utilities.',
    'What are Bills & Utilities?',
    /^Uncheck any bills/,
    'Next up: Utilities',
    /^Do you consider/,
    /[Oo]ther recurring expenses\.$/,
    'Here are all of your recurring expenses.',
    /^How much do you want/,
    /^You have \$/,
    /^Set your spending budget/,
  ]) {
    // The pattern matches only the beginning, so a label that goes on after "Continue" is found
    // too.
    await leaveStep(page, heading, /^Continue/);
  }
  await leaveStep(page, 'Your budget is all set!', /^(Done|Continue)$/);
}

async function nameGoal(page: Page): Promise<void> {
  await shown(page, 'Save for a Vacation').click();
  await press(page, 'Continue');
  await input(page, /^Goal Name/).fill('Island');
  await press(page, 'Continue');
  await input(page, 'Amount').fill('3000');
  await press(page, 'Continue');
}

/**
 * Stops after the name is confirmed, because the callers differ from there: one collects a
 * milestone, while the other reviews the plan first.
 */
async function planGoal(page: Page): Promise<void> {
  await leaveStep(page, /^We’ll move money into/);
  await leaveStep(page, 'Fixed Transfers');
  await leaveStep(page, /^No matter what you choose/);
  await shown(page, /^I agree to the savings plan terms/).click();
  await press(page, 'Agree and Continue');
  await input(page, /^First Name/).fill('Ann');
  await input(page, /^Last Name/).fill('Newman');
  await press(page, /^(Confirm|Continue)$/);
}

test('a new user completes the whole onboarding, and can then open their bills and create a goal', async (t) => {
  const user = 'whole@example.com';
  await control({ user, ...layout('off') });
  const page = await signUpToLinking(app, t, user);
  await press(page, /^Checking/);
  await linkBank(page, 'Northline Credit Union');
  await control({ user, operation: 'OnboardingLinkAccountsContinue', ...FAILURE });
  // The press is handed over as a function, so that watching can begin before it. A message that
  // vanishes by itself could otherwise be missed.
  await saying(page, 'Something went wrong. Please try again.', () => press(page, 'Continue'));
  await press(page, 'Continue');
  await see(page, FOUND);
  await leaveStep(page, /^4\s*Active Subscriptions/);
  await invitePartner(page, user);

  // Works out the yearly costs from the service's own data, to compare them with what the screens
  // say.
  const ask = await askAs(app, user);
  const { subscriptions } = await ask(`subscriptions(first: 100, active: true) {
    edges { node { service_type frequency nextCharge { chargeAmount } } } }`);
  let yearly = 0;
  // Counts only real subscriptions, since the list can hold other recurring charges. The frequency
  // is the number of charges in a year, so 12 charges of 1799 cents add 21,588.
  for (const { node } of subscriptions.edges) {
    if (node.service_type === 'subscription')
      yearly += node.frequency * node.nextCharge.chargeAmount;
  }
  // Two monthly charges, a yearly and a weekly one: 21,588 + 14,388 + 11,988 + 72,800 = 120,764
  // cents. This also makes sure that the total expected on the screens is not built on an empty
  // list.
  assert.equal(yearly, 12 * 1799 + 12 * 1199 + 11_988 + 52 * 1400);
  const total = wholeDollars(yearly);
  await leaveStep(page, SAVING, 'Review subscriptions');
  await leaveStep(page, `We detected 4 subscriptions costing you a total of ${total} a year.`);
  await leaveStep(page, 'Your Subscription breakdown');
  await skipGoalAndCommit(page);
  await finishFromChallenges(page);

  // The answers may be stored after the screen has moved on, hence the repetition. The whole
  // object is compared, so an answer that nobody gave fails too.
  await eventually(async () =>
    assert.deepEqual(await app.service('POST', '/test/onboarding/answers', { user }), {
      signup: { intent: ['track'], goals: [{ goalId: 'goal_debt', isPrimary: false }] },
      attributes: {
        satisfiedWithSavings: false,
        savingsObstacle: 'bills',
        isRenter: false,
        isHomeOwner: false,
        isMarried: true,
        hasKids: false,
        isCarOwner: false,
        hasStudentLoans: false,
        hasDebt: false,
      },
      survey: { channel: 'radio', campaign: 'radio-lakeshore-fm' },
    }),
  );
  // Exactly one, although the invitation was attempted several times and finally sent by a double
  // click.
  assert.equal((await mailTo(app, 'ben@example.com')).length, 1);

  await waitUntilKept(page, 'complete');
  await control({ user, ...variant('subscription-management-v2', 'off') });
  // The first visit to the dashboard must be recorded before the reload, because the reload is
  // meant to count as the second visit.
  await eventually(async () => {
    const { dismissibles } = await ask('dismissibles { stepName outcome }');
    assert.deepEqual(
      dismissibles.find(
        ({ stepName }: { stepName: string }) =>
          stepName === 'commit_to_finances_first_dashboard_view',
      )?.outcome,
      'completed',
    );
  });
  await page.reload();
  // Closes a pop-up that praises new users for their commitment. It appears on the second visit to
  // the dashboard.
  await press(page, 'Continue To My Dashboard');
  await openTab(page, 'Recurring');
  await openTab(page, 'All');
  // The same yearly total as in the onboarding, now on another screen.
  await see(page, `${total} per year`);

  await openTab(page, 'More');
  await openTab(page, 'Budget');
  // The onboarding of this user skipped the budget, so the tab offers to set one up. That offer
  // must be closed before another tab can be opened.
  await see(page, 'Start My Budget');
  await press(page, 'Close Modal');
  await openTab(page, 'More');
  await openTab(page, 'Goals');
  await press(page, 'Continue');
  await nameGoal(page);
  await planGoal(page);
  await press(page, 'Collect Milestone');
  // The button's name begins with the name of the goal and a comma, which tells it from other
  // mentions of the goal.
  await inFront(button(page, /^Island, /))
    .last()
    .waitFor();
});

test('if the app restarts during the onboarding, the user continues at the next step', async (t) => {
  const user = 'paused@example.com';
  await control({ user, ...layout('shortcut') });
  const page = await signUpToLinking(app, t, user);
  // Without this wait, the reload could come before the survey is kept, and the app would continue
  // at an earlier step.
  await waitUntilKept(page, 'survey');
  await page.reload();
  await press(page, 'Search for accounts');
  await linkBank(page, 'Northline Credit Union');
  // Reloads instead of pressing Continue. The invitation must come next anyway, since the bank is
  // already linked.
  await inFront(button(page, 'Continue')).waitFor();
  await page.reload();
  await see(page, INVITE);
  await shown(page, 'Maybe later').click();

  // At their end, both the budget setup and the goal setup must return to the onboarding.
  await leaveStep(page, SAVING, 'Create a budget');
  await planBudget(page);
  // This button comes after the budget is finished, so finding it shows that the setup returned to
  // the onboarding.
  await press(page, 'Start Saving');
  await planGoal(page);
  await leaveStep(page, 'Review your plan', 'Start Saving');
  await shown(page, /^Maybe later$/i).click();
  await commit(page);
  await leaveStep(page, 'Rise to the challenge', 'Join challenge');
  await waitForHome(page);
});
