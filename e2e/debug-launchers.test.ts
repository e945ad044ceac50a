/*
 * Drives the app's debug menu through its buttons and checks which screen each one leads to. Two
 * tables pair the route of a screen with the names to press, and the tests walk through them in
 * order. One shared phone serves all three tests, so each test begins where the one before it
 * stopped: the second presses a section without opening the menu, and the third first goes back to
 * the dashboard.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { ADMIN, openDebug } from './support/debug.ts';
import { saying } from './support/watchFor.ts';

/**
 * Registers the cleanup with the file's own after hook rather than with one test, because the same
 * phone must stay open until the last test has ended.
 */
const { page, press, see, seeRoute, control, fail, ask, follow, openMenu, throughRestart } =
  await openDebug({ after }, ADMIN);

/**
 * The first element is a pattern for the route that must appear, and the rest are pressed in turn.
 * The rest element allows several steps, such as a button and then a row that is matched by a
 * pattern.
 */
type Launcher = [route: RegExp, ...presses: (string | RegExp)[]];

/**
 * Matches a row by the amount at its start, whichever transaction it is. "-$1,250.00 Payroll"
 * fits: the optional minus, the dollar sign, digits with commas and dots, then the space that must
 * follow.
 */
const A_TRANSACTION = /^-?\$[\d,.]+ /;

/**
 * The keys are the sections of the menu. A section is pressed once for all its launchers, so the
 * entries hold only the presses inside it.
 */
const ABOVE_THE_MENU: Record<string, Launcher[]> = {
  Budgets: [
    [/^Budget_Workflow_Interstitial_SpendingSavings$/, 'Open Savings in Budgets Navigator'],
    [/PastMonthSummaryCard$/, 'Savings: Past Month Summary Card'],
    [/SavingsTargetTile_Debug$/, 'Open Savings Target Tile'],
    [/PastMonthSavingsTile_Debug$/, 'Open Past Month Savings Tile'],
  ],
  'Credit Score': [
    [/Migration_LandingScreen$/, 'Enter Velmor Credit Migration'],
    [/Migration_LandingScreen$/, 'Enter Locked-Out Migration'],
  ],
  Examples: [
    [/Carousel_Debug$/, 'Open Widget Carousel'],
    [/VgsInputExample_Debug$/, 'Open VGS SSN Example'],
  ],
  'Financial Improvement Survey': [[/_DebugCard$/, 'Open Financial Improvement Survey Card']],
  Goals: [
    [/PromptDepositBasedOnTransaction$/, 'Enter Prompt Deposit Paycheck Flow', A_TRANSACTION],
    [/PromptDepositBasedOnTransaction$/, 'Enter Prompt Deposit Tax Refund Flow', A_TRANSACTION],
    [/GoalClosureInProgress$/, 'View Goal Closure In Progress Modal'],
  ],
  Partnerships: [
    [/^CreditCardQuiz_Introduction$/, 'Credit Card Quiz / Bank Rate'],
    [/^Trellis_/, 'Trellis'],
    [/TrellisOfferIntro$/, 'Trellis Intro'],
    [/^Insurify_Intro$/, 'Insurify'],
    [/^Arbor_Information$/, 'Arbor'],
    [/PartnershipOffers$/, 'Open Partnership Offers Modal'],
    [/^BillNegotiation_OtherMedical$/, 'Goodbill'],
  ],
  'Velmor Loans': [
    [/^VelmorLoans_Introduction$/, 'Enter Velmor Loans Flow'],
    [/^VelmorLoans_NoOffers$/, 'Open Velmor Loans No Offers Screen'],
    [/^VelmorLoans_Error$/, 'Open Velmor Loans Error Screen'],
  ],
};

/**
 * These entries name their section themselves, because the menu is opened anew for each of them.
 */
const IN_PLACE_OF_THE_MENU: Launcher[] = [
  [/^AgentPhoneNumberOnboarding_/, 'Agent', 'Enter Agent Phone Onboarding'],
  [/^FinancialGoalsOnboarding_/, 'Goals', 'Enter Goal Setup (Onboarding)'],
  [/^FinancialGoalsBringOwnAccount_Choice$/, 'Goals', 'Enter Bring Your Own Account'],
  [/^WatchlistOnboarding_/, 'Watchlist', 'Open Watchlist Onboarding'],
  [/^Onboarding_InsightTeaser$/, 'Onboarding & Journey', 'Open Onboarding Insight Teaser Screen'],
  [
    /^Onboarding_AccountSharingInvite$/,
    'Onboarding & Journey',
    'Open Account Sharing Invite Screen',
  ],
  [/^UserJourney_/, 'Onboarding & Journey', 'User Journey', 'Open User Journey Onboarding'],
];

test('a screen that is opened from the debug menu appears in front of the menu', async () => {
  await openMenu();
  for (const [section, launchers] of Object.entries(ABOVE_THE_MENU)) {
    await press(section);
    for (const [route, ...presses] of launchers) {
      await press(...presses);
      await seeRoute(route);
      // While the launched screen is in front, the section must be out of reach. This check also
      // keeps the next step from running before the screen has taken over.
      await control(section).waitFor({ state: 'detached' });
      // Closes the screen directly, because the tests of each feature cover how users leave it.
      await page.evaluate(() =>
        window.toured?.navigationRefs.appModal?.current?.popTo('AppModal_Debug'),
      );
      // The optional chaining above does nothing if a navigation reference is missing. Waiting for
      // the menu's route turns that case into a failure here instead of a confusing one at the
      // next press.
      await seeRoute(/^AppModal_Debug$/);
    }
    // The second press on the same name folds the section again, so the next one starts from a
    // folded menu.
    await press(section);
  }
});

test('the debug menu’s test goal is created only once, even if the first attempt fails', async () => {
  // The failure must be set up before the press, because it has to hit the first request. The
  // second press then succeeds.
  await fail('CreateIncompleteSetupGoals');
  await press('Goals', 'Create Goal That Needs Setup');
  await see('Something went wrong');
  await press('OK', 'Create Goal That Needs Setup');
  await see('A goal that needs to be set up has been created');
  const { viewer } = await ask('{ viewer { financialGoalFeature { goals { name } } } }');
  const names = viewer.financialGoalFeature.goals.map(({ name }: { name: string }) => name);
  // Sorting makes the check independent of the order in which the goals arrive. If the failed
  // attempt had also left a goal behind, the list would hold three names.
  assert.deepEqual(names.sort(), ['Sea Kayak', 'Test Goal']);

  await press('OK', 'Examples', 'Open VGS SSN Example');
  await page.getByPlaceholder('XXX-XX-XXXX').fill('212456789');
  await saying(page, 'SSN tokenized successfully', () => press('Submit'));
});

test('the debug menu closes when it opens a setup or onboarding screen', async () => {
  await follow('/dashboard');
  for (const [route, ...presses] of IN_PLACE_OF_THE_MENU) {
    await openMenu(...presses);
    await seeRoute(route);
    await control('Debug').waitFor({ state: 'detached' });
    // No link leads out of the onboarding, so the app is restarted.
    if (/\^(Onboarding|UserJourney)_/.test(route.source)) await throughRestart();
    else await follow('/dashboard');
  }
  await openMenu('Test Triggers', 'Run Extended Onboarding');
  await press('Close Modal');
  await seeRoute(/^Onboarding_DevExtendedOnboardingIntro$/);
});
