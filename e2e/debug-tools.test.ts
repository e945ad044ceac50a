/*
 * Tests the diagnostic side of the debug menu: error screens, crash reports, app updates, and what
 * the menu reveals about the build and the session. The first two tests share the phone of a
 * tester, and the first closes the menu so that the second can open it again. The last test opens
 * a phone of its own as an administrator, because it needs a special build variable. Reports are
 * read back from the test service, while updates are simulated on the device inside the page.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { ADMIN, openDebug, TESTER } from './support/debug.ts';
import { eventually } from './support/eventually.ts';
import { waitForHome } from './support/home.ts';
import { saying } from './support/watchFor.ts';

const tester = await openDebug({ after }, TESTER, { updates: {} });

test('the debug menu opens four error screens, and the app reports the crashes that the menu triggers', async () => {
  const { app, page, press, see, openMenu } = tester;
  await openMenu();
  for (const [kind, words] of [
    ['Client', /^Something went wrong in the app/],
    ['Network', 'We can’t connect right now'],
    ['Firewall', 'Your connection was blocked'],
    ['GraphQL', /^Something went wrong on our side/],
  ] as const) {
    // "Try again" brings the menu back with its sections folded. The section is therefore pressed
    // in each round, and once more before the triggers below.
    await press('Test Triggers', `Show ${kind} Error Screen`);
    await see(words);
    await press('Try again');
  }

  await press('Test Triggers');
  // The patterns run over the body as one line of JSON. Where a pattern contains a level, the
  // level must come before the message, as ".*" only looks forward.
  for (const [trigger, report] of [
    ['Capture Message', /"level":"debug".*DEBUG MENU TRIGGER.*with Sentry\.captureMessage/],
    ['Capture Exception', /"level":"debug".*DEBUG MENU TRIGGER.*ManualErrorWithCaptureException/],
    ['Reject Unhandled Promise', /ManualRejectionInOnPress/],
    ['Throw Uncaught Error', /ManualErrorInSetTimeout.*Error about to be thrown/],
    ['Trigger Native Crash', /"level":"fatal".*Native crash about to be triggered/],
  ] as const) {
    await press(trigger);
    // A report may arrive some time after the press, so the events are fetched again until it is
    // there.
    await eventually(async () => {
      const events = await app.service<{ path: string; body: object }[]>('GET', '/test/events');
      const reports = events.filter(({ path }) => path.endsWith('crash-reports'));
      // Looks through all reports, because those of the earlier triggers are still in the list.
      // This works only as long as no pattern matches the report of another trigger.
      assert.ok(
        reports.some(({ body }) => report.test(JSON.stringify(body))),
        trigger,
      );
    });
  }
  await saying(page, 'Test Success Title', () => press('Show Test Toast'));
  await tester.closeMenu();
});

test('an app update can be installed and rolled back from the debug menu', async () => {
  const { page, press, see, openMenu, throughRestart } = tester;
  // Replaces the whole updates object of the simulated device. A later call that leaves out
  // "download" therefore also ends the failure that an earlier call had set.
  const play = (updates: object) =>
    page.evaluate(
      (played) => Object.assign(Reflect.get(globalThis, 'testDevice'), { updates: played }),
      updates,
    );
  // The panel shortens the identifier to its first eight and last four characters, so this one
  // must appear as "7f3a9c1e…5e6f".
  const published = { kind: 'new', id: '7f3a9c1e-52b8-4d07-9e61-0a2b3c4d5e6f', group: 'spring' };
  const openPanel = () => openMenu('Versions', /^Over-the-air Updates/);

  await openPanel();
  await see('Embedded');
  await play({ published, download: 'fail' });
  await press(/^Ready to check/);
  // The failed download leaves the panel at this stage, from which the same update can be tried
  // again.
  await see('Update is ready to download');
  await press('Log entries');
  await see(/Checking for updates failed$/);
  await play({ published });
  await press('Ready to download');
  await see('Update is ready to install');
  // Opens the manifest down to its metadata, which must contain the group of the update published
  // above.
  await press('Manifest', /metadata: /);
  await see('"spring"');
  await throughRestart(() => press(/^Restart to install update/));

  await openPanel();
  await see('Over-the-air');
  await see('7f3a9c1e…5e6f');
  // A rollback goes through the same check and restart as an update, but the app must end on the
  // embedded version again.
  await play({ published: { kind: 'rollback', id: 'back' } });
  await press(/^Ready to check/);
  await see('Rollback');
  await throughRestart(() => press(/^Restart to install update/));
  await openPanel();
  await see('Embedded');
});

test('the debug menu shows neither secrets of the build nor the user’s session', async (t) => {
  const SECRET = 'hunter2-of-the-build';
  const { page, inFront, press, see, openMenu, throughRestart, sessionIn, control } =
    await openDebug(t, ADMIN, {
      buildVariables: { SINGULAR_API_SECRET: SECRET },
    });
  const radio = page.getByRole('radio', { name: 'Captioned Content Cards' });
  const scenario = control(/^Test Case Scenario/);

  await openMenu('Content Cards', 'Onboarding & Journey');
  await radio.click();
  await scenario.click();
  await page.getByText('Zero Subscription Groups').locator(inFront).click();
  // Folds the section and unfolds it again, to show that the choice does not depend on the section
  // staying open.
  await press('Onboarding & Journey', 'Onboarding & Journey');
  await scenario.getByText('Zero Subscription Groups').waitFor();

  await press('Environment Variables', 'Read-Only Values', 'Local State');
  await see('contentCardTest ●');
  // The names of the stores begin with a small letter, which sets them apart from the other
  // foldable rows, such as "Read-Only Values".
  const stores = page
    .locator('[aria-expanded]')
    .locator(inFront)
    .filter({ hasText: /^[a-z]/ });
  for (const store of await stores.all()) {
    await store.click();
    // Waits for each store to unfold. Otherwise the text could be read too early, and a secret
    // inside a folded store would be missed.
    await store.and(page.locator('[aria-expanded=true]')).waitFor();
  }
  await see('mockCards: "caption"');
  // Together with the line above, this proves that the values are on the screen. Without it, the
  // search for secrets would also pass on an empty page.
  await see('••••••••');
  const shown = await page.locator('body').innerText();
  // The session is fetched through a restart, so the text of the menu has to be read before.
  const session = await sessionIn(throughRestart);
  for (const secret of [SECRET, session]) assert.ok(!shown.includes(secret));

  await openMenu('Content Cards', 'Onboarding & Journey', 'Read-Only Values');
  // After the restart, the choice of content cards is kept, while the scenario below is back at
  // "None".
  await radio.and(page.locator('[aria-checked=true]')).waitFor();
  await scenario.getByText('None').waitFor();

  const larger = page.getByRole('switch', { name: 'Allow increased font scale' });
  await larger.click();
  // The switch disappears because changing it takes the user out of the menu and back to the home
  // screen. Opening the menu again shows whether the setting was kept.
  await larger.waitFor({ state: 'detached' });
  await waitForHome(page);
  await openMenu('Read-Only Values');
  await larger.and(page.locator('[aria-checked=true]')).waitFor();
});
