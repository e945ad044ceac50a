import assert from 'node:assert/strict';
import { test } from 'node:test';
import { leaveStep, linkBank } from './support/onboarding.ts';
import { openGoals, REFUSAL, signInSaver, type Saver } from './support/savings.ts';
import { signInToBank } from './support/signInToBank.ts';

async function chooseMethod({ press, see }: Saver): Promise<void> {
  for (const words of [/^We’ll move money into/, 'Smart Savings', 'Slower']) {
    await see(words);
    await press('Continue');
  }
  await see('Where should the money come from?');
}

/** From the name step to the choice of the source account. */
async function planGoal(saver: Saver, name: string): Promise<void> {
  await saver.input(/^Goal Name/).fill(name);
  await saver.press('Continue');
  await saver.input('Amount').fill('3000');
  await saver.press('Continue');
  await chooseMethod(saver);
}

async function startGoal(saver: Saver, name: string): Promise<void> {
  await saver.text('Save for a Vacation').click();
  await saver.press('Continue');
  await planGoal(saver, name);
}

async function agree({ text, pressTwice }: Saver): Promise<void> {
  await text(/^I agree to the savings plan terms/).click();
  await pressTwice('Agree and Continue');
}

async function giveName({ input, press }: Saver): Promise<void> {
  await input(/^First Name/).fill('Blake');
  await input(/^Last Name/).fill('Banks');
  await press(/^(Confirm|Continue)$/);
}

const ALREADY_DONE = 'Your earlier request went through. Nothing more was sent.';

test('a goal on a broken account is made once, after the repair', async (t) => {
  const saver = await openGoals(t, 'banks@example.com');
  const { press, text, page } = saver;
  await press('Continue');
  await startGoal(saver, 'Island');
  await text('Transfer From').click();
  await text(/^Seabright/).click();
  await agree(saver);
  await giveName(saver);

  await press('Fix Connection');
  assert.deepEqual(await saver.plans(), []);
  await signInToBank(page);
  await saver.control('Fix Connection').waitFor({ state: 'detached' });
  await saver.control('Collect Milestone').or(saver.control('Continue')).first().waitFor();
  if (await saver.control('Continue').isVisible()) await press('Continue');
  await press('Collect Milestone');

  await saver.control(/^Island, /).waitFor();
  assert.deepEqual(
    (await saver.plans()).map(({ name }) => name),
    ['Island'],
  );
  assert.equal(saver.requests('CreateSavingsGoal'), 2);
});

test('a refused set-up makes no goal, and one whose answer was lost makes one', async (t) => {
  const saver = await openGoals(t);
  const { press, see, arrange } = saver;
  const count = (await saver.plans()).length;
  const setUp = async (control?: object) => {
    await press('New goal');
    await startGoal(saver, 'Island');
    if (control) await arrange({ operation: 'CreateSavingsGoal', ...control });
    await agree(saver);
  };

  await setUp(REFUSAL);
  await see('We couldn’t create your goal');
  await press('Got it');
  assert.equal((await saver.plans()).length, count);

  await setUp({ status: 500 });
  await see(/may have gone through/);
  await arrange({ operation: 'CreateSavingsGoal', drop: true });
  await saver.pressTwice('Try Again');
  await saver.control('Try Again').waitFor();
  await press('Close');

  await saver.saying(ALREADY_DONE, setUp);
  await press('Collect Milestone');
  await saver.plan('Island');
  assert.equal(saver.requests('CreateSavingsGoal'), 4);
});

test('a first goal whose answer was lost is not made again by a set-up that skips the name', async (t) => {
  const saver = await openGoals(t, 'banks@example.com');
  await saver.press('Continue');
  await startGoal(saver, 'Island');
  await saver.arrange({ operation: 'CreateSavingsGoal', drop: true });
  await agree(saver);
  await giveName(saver);
  await saver.see('Your goal may have been saved');
  await saver.press('Close');

  await saver.press('New goal');
  await startGoal(saver, 'Island');
  await saver.saying(ALREADY_DONE, () => agree(saver));
  await saver.plan('Island');
});

test('onboarding sets up an open goal, gives it a target, and goes on', async (t) => {
  const saver = await signInSaver(t, 'returning@example.com');
  const { page, press, see } = saver;
  await leaveStep(page, 'and opt-in to Velmor Money sharing your data', 'Agree and Continue');
  await leaveStep(page, 'Welcome Back, Renata!');
  await leaveStep(page, 'How did you hear about us?', 'Skip');
  await press(/Copperline Card/);
  await signInToBank(page);
  await leaveStep(page, /^Link your accounts for the best/, 'Link another account');
  await linkBank(page, 'Northline Credit Union');
  await press('Continue');
  await saver.text('Maybe later').click();
  await leaveStep(page, 'Ready to start saving right away?', 'Skip');

  await press('Start Saving');
  await chooseMethod(saver);
  await agree(saver);
  await giveName(saver);
  await see('Review your plan');
  await saver.arrange({ operation: 'CreateSavingsGoal', drop: true });
  await saver.pressTwice('Start Saving');
  await saver.pressTwice('Try Again');

  await press('Customize goal');
  await saver.input(/^Goal Name/).fill('Rainy Day');
  await press('Continue');
  await press('Finalize goal');
  await press('Collect Milestone');
  await see(/^How often will you check in/);
  assert.deepEqual(
    (await saver.plans()).map(({ name }) => name),
    ['Rainy Day'],
  );
  assert.ok((await goalOf(saver, 'Rainy Day')).totalCentsToSave > 0);
  assert.equal(saver.requests('CreateSavingsGoal'), 2);
});

const GOALS = `financialGoalFeature { goals { name pausedAt totalCentsToSave config { __typename ... on SavingsGoalConfig { destinationAccount { savingsPlan { min_source_balance } } } } } }`;

const goalOf = async ({ ask }: Saver, name: string) =>
  (await ask(GOALS)).financialGoalFeature.goals.find(
    (goal: { name: string }) => goal.name === name,
  );

async function rename(saver: Saver, from: string, to: string): Promise<void> {
  await saver.openGoal(from);
  await saver.press('Goal options');
  await saver.press('Edit Goal');
  await saver.input(/^Goal Name/).fill(to);
  await saver.saying("We've updated your goal.", () => saver.press('Save'));
}

test('the incomplete goal is completed once, through a refusal, a failure and a lost answer', async (t) => {
  const saver = await openGoals(t);
  const { press, see } = saver;
  const operation = 'CompleteSavingsGoalSetUp';
  for (const [mishap, words, wayOut] of [
    [REFUSAL, 'We couldn’t create your goal', 'Got it'],
    [{ status: 500 }, 'Your goal may have been saved', 'Close'],
    [{ drop: true }, 'Your goal may have been saved', null],
  ] as const) {
    await press(/^New Car/);
    await planGoal(saver, 'New Car');
    await saver.arrange({ operation, ...mishap });
    await agree(saver);
    await see(words);
    if (wayOut) await press(wayOut);
  }
  await saver.saying(ALREADY_DONE, () => saver.pressTwice('Try Again'));
  await press('Collect Milestone');

  await saver.control(/^New Car, /).waitFor();
  await saver.plan('New Car');
  assert.equal((await goalOf(saver, 'New Car')).totalCentsToSave, 300_000);
  assert.equal(saver.requests(operation), 4);
});

test('a rename in either version changes only the name', async (t) => {
  const saver = await openGoals(t);
  for (const [cohort, from, to] of [
    ['on', 'A Little Extra', 'Spare Change'],
    ['off', 'Emergency Fund', 'Safety Net'],
  ] as const) {
    await saver.arrange({ experiment: 'open-goals-edit', cohort: `open-goals-edit_${cohort}` });
    await saver.restartApp();
    const before = await goalOf(saver, from);
    await rename(saver, from, to);
    assert.deepEqual(await goalOf(saver, to), { ...before, name: to });
  }
});

test('a goal is paused and resumed, and a failed pause says so', async (t) => {
  const saver = await openGoals(t);
  const { press, see } = saver;
  await saver.openGoal('Emergency Fund');
  await press('Goal options');
  await saver.arrange({ operation: 'SetSavingsGoalPaused', ...REFUSAL });
  await press('Pause Deposits');
  await press('Yes, pause anyway');
  await press('OK');
  assert.equal((await goalOf(saver, 'Emergency Fund')).pausedAt, null);

  await press('Pause Deposits');
  await press('Yes, pause anyway');
  await see('This goal is paused. Tap to resume.');
  assert.ok((await goalOf(saver, 'Emergency Fund')).pausedAt);

  await saver.text('This goal is paused. Tap to resume.').click();
  await saver.text('This goal is paused. Tap to resume.').waitFor({ state: 'detached' });
  assert.equal((await goalOf(saver, 'Emergency Fund')).pausedAt, null);
});
