/*
 * Uses the reset and sync buttons of the debug menu and then checks their effect outside the menu,
 * on the goal, the dashboard cards and the routes of the app. The tests share one phone and run in
 * order. Several operations are first made to fail, so that the tests cover both the error message
 * and a successful second attempt. Some effects show only after a restart, which the last test
 * therefore includes.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { card } from './support/dashboard.ts';
import { ADMIN, openDebug } from './support/debug.ts';
import { eventually } from './support/eventually.ts';
import { saying } from './support/watchFor.ts';

const phone = await openDebug({ after }, ADMIN);
const { app, page, press, see, text, type, control, fail, follow } = phone;
const { openMenu, closeMenu, throughRestart, seeRoute } = phone;

test('syncing transactions in the debug menu adds a pending deposit to its goal only once', async () => {
  const SYNC = 'Sync Helix Sandbox Transactions';
  // Matches only the start of the goal's label, because the text after the name can change with
  // its balance.
  const openWithdrawal = () => press(/^Sea Kayak, /, 'Withdraw');
  const toTab = (name: string) => page.getByRole('tab', { name }).click();

  await toTab('More');
  await toTab('Goals');
  await openWithdrawal();
  // On the first day of a month, the goal contains one dollar more, because it has received a
  // bonus.
  await see(/You can withdraw up to \$10[01]\.00/);
  await press('Close Modal');
  await text('Pending Transfers').waitFor({ state: 'detached' });
  await press(/^(Go )?back|^Close Modal$/i);
  await toTab('Dashboard');

  await openMenu('Test Triggers');
  // Only the first press is meant to fail. The next one has to find the one transaction, and the
  // one after that has to find nothing left to update.
  await fail('DebugSyncCoreproTransactions');
  await press(SYNC);
  await see('Something went wrong');
  await press('OK');
  await saying(page, '1 of 1 transaction saw an update', () => press(SYNC));
  await saying(page, 'No updates needed', () => press(SYNC));
  await closeMenu();

  await toTab('More');
  await toTab('Goals');
  await openWithdrawal();
  // The synced deposit is 45 dollars: 100 becomes 145, or 101 becomes 146 on the first day of a
  // month. If the later sync had added it again, the amount would be 190 or 191.
  await see(/\$14[56]\.00/);
  await text('Pending Transfers').waitFor({ state: 'detached' });
});

test('the debug menu can change which learning items the dashboard shows', async () => {
  await follow('/dashboard');
  // VIEWED is the title of finEd_first-budget, FIRST that of finEd_debt-quiz and SECOND that of
  // finEd_consolidation. The expected lists below follow the order in which the set is typed, less
  // the items that are hidden at that moment.
  const [VIEWED, FIRST, SECOND] = [
    'Your first budget in three numbers',
    'Paying down debt',
    'When combining debts helps',
  ];
  const learning = card(page, 'financialEducationCenter');
  // Compares the whole list, so a missing, additional or misplaced item fails. The check is
  // repeated because the card may still be updating when the menu has closed.
  const seeItems = (titles: string[]) =>
    eventually(async () => {
      await learning.scrollIntoViewIfNeeded();
      // Takes the title from the part of each label before the first comma. A title that itself
      // contains a comma would be cut short and could not be compared this way.
      const labels = await learning
        .locator('[aria-label*=", "]')
        .evaluateAll((items) => items.map((item) => item.ariaLabel!.split(',')[0]));
      assert.deepEqual(labels, titles);
    });
  // Returns only when the card is back, so that seeItems can start on the dashboard straight away.
  const inMenu = async (work: () => Promise<unknown>) => {
    await openMenu('Financial Education');
    await work();
    await closeMenu();
    await learning.waitFor();
  };

  await inMenu(async () => {
    await press('Set Users Content Set');
    // One known and one unknown identifier: the whole entry must be refused, and the message must
    // name the unknown one.
    await type('New Content Set', 'finEd_debt-quiz,101');
    await press('Save');
    await see(/There is no content "101"/);
    await press('OK');
    const field = page.getByRole('textbox', { name: 'New Content Set' });
    // After the refusal the field must still hold what was typed, so that the user can correct it.
    await eventually(async () => assert.equal(await field.inputValue(), 'finEd_debt-quiz,101'));
    // The stray spaces and the empty entry between the two commas must be ignored. The first
    // budget is left out of the saved set shown below, because it counts as viewed until the
    // reset.
    await field.fill('finEd_debt-quiz , finEd_first-budget,,finEd_consolidation');
    await press('Save');
    await see('Current Content Set: [finEd_debt-quiz,finEd_consolidation]');
  });
  await seeItems([FIRST, SECOND]);

  await inMenu(async () => {
    await fail('ResetViewedContentEvents');
    await press('Reset Viewed Content', 'Yes, Reset Views');
    await see('Something went wrong');
    // The confirmation is still open after the failure, so only its button is pressed again.
    await press('OK', 'Yes, Reset Views');
    // With its views gone, the first budget belongs to the current set again.
    await see(/^Current Content Set: .*first-budget/);
    await press('Viewed Items');
    await see('No views tracked');
  });
  await seeItems([FIRST, VIEWED, SECOND]);

  // Waits until the item is stored as seen, because the editor in the debug menu lists only such
  // items.
  await page.waitForFunction(() =>
    localStorage.getItem('velmor-money/cv-redux-store')?.includes('finEd_debt-quiz'),
  );
  await inMenu(async () => {
    await press('Increment Viewport Views');
    await type('Views of finEd_debt-quiz', '3');
    // Raises the number just typed by one before saving, so that both ways of editing are used.
    // With the new count, the debt quiz must leave the card.
    await press('One view more of finEd_debt-quiz', 'Save');
  });
  await seeItems([VIEWED, SECOND]);

  await inMenu(() => press('Reset Stale Content/Viewport Views', 'Yes, Reset Stale Content'));
  // The debt quiz returns to its old place, which shows that the raised count had only hidden it
  // and had not changed the set.
  await seeItems([FIRST, VIEWED, SECOND]);
});

test('the debug menu can reset a user’s budget, credit enrollment and completed setup steps', async () => {
  await follow('/dashboard');

  // Unfolds both sections at once, because the loop uses one button from each.
  await openMenu('Budgets', 'Credit Score');
  // Each row holds the button, its confirmation, the operation that fails once, and the word that
  // starts the message. For the first row, the loop expects "Budget reset was unsuccessful" and
  // then "Budget reset was successful".
  for (const [name, confirm, operation, subject] of [
    ['Reset Budget Plan', 'Yes, Reset Budget', 'ResetBudgetPlanDefault', 'Budget'],
    [
      'Reset Experian Enrollment',
      'Yes, Reset Enrollment',
      'DisenrollVelmorExperianUser',
      'Experian',
    ],
  ] as const) {
    await fail(operation);
    await press(name);
    await saying(page, `${subject} reset was unsuccessful`, () => press(confirm));
    // Unlike the reset of the views, this one starts again from the first button after a failure.
    await press(name);
    await saying(page, `${subject} reset was successful`, () => press(confirm));
  }
  await control('Reset Experian Enrollment').waitFor({ state: 'detached' });
  await closeMenu();
  // Follows the links a user would take: without a budget the app offers to start one, and without
  // an enrollment it leads to the enrollment.
  await follow('/link/budget');
  await control('Start My Budget').waitFor();
  await follow('/dashboard/creditReport');
  await seeRoute(/^CreditScoreEnroll/);

  const experiment = 'cut-waste-journey';
  // Puts the user into the cohort "cut-waste-journey_savings". The restart comes afterwards, so
  // that the app starts with the new cohort.
  await app.service('POST', '/test/controls', { experiment, cohort: `${experiment}_savings` });
  await throughRestart();
  const seeStep = (label: RegExp) => card(page, 'journeyCard').getByLabel(label).waitFor();
  await seeStep(/^Cancel unwanted subscriptions, completed/);

  await openMenu('Onboarding & Journey', 'User Journey');
  await fail('ResetServerSideDismissibles');
  await press('Reset Journey Dismissibles');
  await see('Something went wrong');
  await press('OK');
  // Pressing the button restarts the app by itself, so the press is handed to throughRestart
  // instead of being awaited before it.
  await throughRestart(() => press('Reset Journey Dismissibles'));
  // The label now goes on with a full stop instead of ", completed", so the step is open again.
  await seeStep(/^Cancel unwanted subscriptions\. /);
  await seeStep(/^Lower your bills, upcoming/);
});
