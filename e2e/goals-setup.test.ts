/*
 * Creates, finishes, pauses and renames savings goals, and checks that each change happens once
 * even when a request fails or its response is lost. Small helpers walk through the setup screens
 * in a fixed order: name and target, method, source account, then agreement. Tests arrange a
 * failure just before the step that sends the request, repeat the step, and then compare the
 * service's goals and the number of requests. The tests share one user and must leave the app on
 * the Goals tab, except the last one, which signs in another user whose bank needs reconnecting.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { openGoals, REFUSAL, type Saver } from './support/savings.ts';
import { signInToBank } from './support/signInToBank.ts';

async function chooseMethod({ press, see }: Saver): Promise<void> {
  // Each screen has a button with the same name, so the words of the screen must appear first.
  // Otherwise two presses could hit the same screen.
  for (const words of [/^We’ll move money into/, 'Smart Savings', 'Slower']) {
    await see(words);
    await press('Continue');
  }
  await see('Where should the money come from?');
}

/**
 * Enters a goal's name and target and chooses how to save. Stops at the question about the source
 * account.
 */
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

/**
 * Presses the button twice, as an impatient user might. The request counts in the tests below show
 * that only one request goes out each time.
 */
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

/** All tests of this file share this phone. Each test starts on the Goals tab. */
const saver = await openGoals({ after });
const { press, see, arrange } = saver;

const GOALS = `financialGoalFeature { goals { name pausedAt totalCentsToSave config { __typename ... on SavingsGoalConfig { destinationAccount { savingsPlan { min_source_balance } } } } } }`;

/**
 * Returns the first goal with this name, or undefined if there is none, so the names must be
 * unique.
 */
const goalOf = async (name: string) =>
  (await saver.ask(GOALS)).financialGoalFeature.goals.find(
    (goal: { name: string }) => goal.name === name,
  );

test('a goal can be paused and resumed, and a failed pause is reported', async () => {
  await saver.openGoal('Emergency Fund');
  await press('Goal options');
  await saver.arrange({ operation: 'SetSavingsGoalPaused', ...REFUSAL });
  await press('Pause Deposits');
  await press('Yes, pause anyway');
  await press('OK');
  // A refused pause must leave the goal active, both in the app's message and on the service.
  assert.equal((await goalOf('Emergency Fund')).pausedAt, null);

  await press('Pause Deposits');
  await press('Yes, pause anyway');
  await see('This goal is paused. Tap to resume.');
  assert.ok((await goalOf('Emergency Fund')).pausedAt);

  await saver.text('This goal is paused. Tap to resume.').click();
  // The banner must disappear before the service is asked, because the request to resume may still
  // be on its way right after the click.
  await saver.text('This goal is paused. Tap to resume.').waitFor({ state: 'detached' });
  assert.equal((await goalOf('Emergency Fund')).pausedAt, null);
  await saver.toGoals();
});

test('a new goal is created only once, even if the response is lost and the user tries again', async () => {
  const count = (await saver.plans()).length;
  // The failure is arranged only after the earlier screens are filled in, right before the
  // agreement sends the request. Without `control`, the request goes through normally.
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
  // The four requests are the refusal, the status 500, the dropped retry, and the final attempt
  // that learns of the earlier success.
  assert.equal(saver.requests('CreateSavingsGoal'), 4);
});

test('retrying to finish a goal’s setup does not set up the goal twice', async () => {
  const operation = 'CompleteSavingsGoalSetUp';
  // The third mishap has no way out, so its message stays open and the "Try Again" after the loop
  // can be pressed.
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
  // The target was entered as 3000 dollars, so the service holds 300,000 cents.
  assert.equal((await goalOf('New Car')).totalCentsToSave, 300_000);
  // Three mishaps and one successful retry make four requests.
  assert.equal(saver.requests(operation), 4);
});

test('renaming a goal changes only its name, in both versions of the form', async () => {
  const rename = async (from: string, to: string) => {
    const before = await goalOf(from);
    await saver.openGoal(from);
    await press('Goal options');
    await press('Edit Goal');
    await saver.input(/^Goal Name/).fill(to);
    await saver.saying("We've updated your goal.", () => press('Save'));
    // Compares the whole goal with its earlier state, so a form that also resets the target or the
    // minimum balance of the source account fails here.
    assert.deepEqual(await goalOf(to), { ...before, name: to });
  };
  await rename('A Little Extra', 'Spare Change');
  // Selects the other form, and the restart lets the app start with that choice. The two renames
  // use different goals, since the first one no longer has its old name.
  await arrange({ experiment: 'open-goals-edit', cohort: 'open-goals-edit_off' });
  await saver.restartApp();
  await rename('Emergency Fund', 'Safety Net');
});

test('if a user has to reconnect a bank to create a goal, the goal is created only once', async (t) => {
  // This saver hides the shared one inside the test, so the goals and request counts below belong
  // to this user alone.
  const saver = await openGoals(t, 'banks@example.com');
  const { press, text } = saver;
  const plan = async () => {
    await startGoal(saver, 'Island');
    await text('Transfer From').click();
    await text(/^Seabright/).click();
    await agree(saver);
  };
  await press('Continue');
  await plan();
  await giveName(saver);

  await saver.control('Fix Connection').waitFor();
  assert.deepEqual(await saver.plans(), []);
  // Arranged before the reconnection, because the app creates the goal by itself after the bank
  // sign-in, without another press on the agreement.
  await saver.arrange({ operation: 'CreateSavingsGoal', drop: true });
  await press('Fix Connection');
  await signInToBank(saver.page);
  await saver.see('Your goal may have been saved');
  await press('Close');

  // The response was lost, so the user creates the goal again. There must still be only one goal.
  await press('New goal');
  // This time the app does not ask for the user's name, so `giveName` is not repeated.
  await saver.saying(ALREADY_DONE, plan);
  await press('Collect Milestone');
  await saver.control(/^Island, /).waitFor();
  assert.deepEqual(
    (await saver.plans()).map(({ name }) => name),
    ['Island'],
  );
  // One request came before the reconnection, one lost its response after it, and one repeated the
  // creation.
  assert.equal(saver.requests('CreateSavingsGoal'), 3);
});
