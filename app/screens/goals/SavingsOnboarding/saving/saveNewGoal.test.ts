/*
 * Checks what saveNewGoal and saveOpenGoal send to a scripted GraphQL API. A table of cases first
 * compares the input of the latest request with the answers held in the setup state, for creating,
 * completing and editing. The last test then makes the create request fail and checks which
 * repeated setups reuse the same clientMutationId. All tests share one service and its request
 * log, so the last test counts the earlier requests before it sends its own.
 */
import { DateTime } from 'luxon';
import { createClientForSessionCacheKey } from '~/graphql/createClientForSessionCacheKey';
import type { FinancialGoal } from '~/models/goals/goalKinds';
import { keyValueStorage } from '~/platform/keyValueStorage/keyValueStorage';
import { resetStoresOnLogout } from '~/state/stores/resetStoresOnLogout';
import { scriptApi } from '~/testing/scriptApi';
import type { CreationModeDetail, SetupState } from '../setupState';
import { saveNewGoal, saveOpenGoal } from './saveNewGoal';

/**
 * The cadence and minimum balance here differ on purpose from those in stateOf, so the edit cases
 * show which of the two sources the saved config came from.
 */
const weekly = {
  __typename: 'CustomSavingsGoalConfig',
  transferConfig: { transferCadence: 'weekly' },
  destinationAccount: { savingsPlan: { min_source_balance: 45_600 } },
};
const goal = {
  id: 7,
  name: 'Trip',
  config: weekly,
  monthlySavings: { minSavingsCents: 32_100 },
} as unknown as FinancialGoal;
/**
 * Differs from goal only in the config's type name, which marks it as a goal without a target.
 */
const openGoal = {
  ...goal,
  config: { ...weekly, __typename: 'CustomOpenSavingsGoalConfig' },
} as FinancialGoal;

const service = scriptApi({
  CreateSavingsGoal: { createSavingsGoal: { goal: { config: weekly } } },
  CompleteSavingsGoalSetUp: { completeSavingsGoalSetUp: { goal: { config: weekly } } },
  EditFinancialGoal: { editFinancialGoal: { goal: { config: weekly } } },
});

/**
 * Builds a finished setup in which only the creation mode varies. The date carries a time of 22:15
 * so that the cases can tell whether the time of day is sent.
 */
const stateOf = (creationModeDetail: CreationModeDetail): SetupState => ({
  creationModeDetail,
  step: 5,
  goalName: 'Lisbon',
  totalCentsToSave: 250_000,
  sourceAccountDetail: { sourceAccountNodeId: 'checking', minimumSourceBalanceCents: 12_300 },
  name: { firstName: 'Ada', lastName: 'Byron' },
  savingsGoalTypeDetail: {
    goalType: 'custom_savings',
    config: {
      type: 'CustomSavings',
      settings: { monthlySavingsCents: 9900, transferCadence: 'everyTwoWeeks' },
    },
    desiredAchievedDate: DateTime.fromISO('2027-09-30T22:15'),
    hasGoals: false,
    minSavingsCents: 9900,
    maxSavingsCents: 9900,
  },
});

beforeAll(() => createClientForSessionCacheKey('goals', false));

/**
 * The input shared by the create and complete cases. The account and name details are expected as
 * flat fields, and the date as midnight of 2027-09-30 rather than 22:15.
 */
const answers = {
  goalName: 'Lisbon',
  totalCentsToSave: 250_000,
  sourceAccountNodeId: 'checking',
  minimumSourceBalanceCents: 12_300,
  firstName: 'Ada',
  lastName: 'Byron',
  source: 'dashboard',
  config: { customSaving: { monthlySavingsCents: 9900, transferCadence: 'everyTwoWeeks' } },
  desiredAchievedDate: expect.stringMatching(/^2027-09-30T00:00/),
};

const template = { creationMode: 'create', goalTemplate: { id: 3, name: 'Travel' } } as const;

// Each row holds a label, the save function, the creation mode, the expected operation and the
// expected input. The edit rows expect the goal's own plan: 32,100 cents a month, not the 9,900 in
// the setup state, because an edit changes only the name and target. The open goal row expects a
// null target although the state holds 250,000.
test.each([
  ['a new goal', saveNewGoal, template, 'CreateSavingsGoal', { ...answers, templateId: 3 }],
  [
    'an open goal',
    saveOpenGoal,
    template,
    'CreateSavingsGoal',
    { ...answers, templateId: null, totalCentsToSave: null },
  ],
  [
    'an unfinished goal',
    saveNewGoal,
    { creationMode: 'complete', goal },
    'CompleteSavingsGoalSetUp',
    { ...answers, incompleteGoalId: 7 },
  ],
  [
    'an edited goal with its existing savings plan',
    saveNewGoal,
    { creationMode: 'edit', goal },
    'EditFinancialGoal',
    {
      goalId: 7,
      name: 'Lisbon',
      totalCentsToSave: 250_000,
      config: {
        customSaving: {
          monthlySavingsCents: 32_100,
          minSourceBalanceCents: 45_600,
          transferCadence: 'weekly',
        },
      },
    },
  ],
  [
    'an open goal that gets a target',
    saveNewGoal,
    { creationMode: 'edit', goal: openGoal },
    'EditFinancialGoal',
    { totalCentsToSave: 250_000, config: { customSaving: { monthlySavingsCents: 32_100 } } },
  ],
] as const)(
  'saving %s sends everything that the user entered in the setup',
  async (_, save, detail, operation, input) => {
    await save({ currentState: stateOf(detail), entryPoint: 'dashboard' });
    // The log also holds requests from earlier rows, so only the last one counts. toMatchObject
    // ignores additional fields such as clientMutationId.
    expect(service.requestsOf(operation).at(-1)?.variables['input']).toMatchObject(input);
  },
);

test('repeating the same goal setup after a lost response does not create a second goal', async () => {
  const first = stateOf(template);
  const source = first.sourceAccountDetail!;
  const plan = first.savingsGoalTypeDetail!;
  // Each entry is applied alone to the first setup. The first entry must keep the request's id,
  // and the other five must each get a new one.
  const changes: Partial<SetupState>[] = [
    // If the first request has created the goal, the setup does not ask for the legal name again.
    // The second request must still count as a repeat of the first one.
    { name: undefined },
    { goalName: 'Porto' },
    { totalCentsToSave: 260_000 },
    { sourceAccountDetail: { ...source, sourceAccountNodeId: 'joint' } },
    { sourceAccountDetail: { ...source, minimumSourceBalanceCents: 45_600 } },
    {
      savingsGoalTypeDetail: {
        ...plan,
        config: {
          type: 'CustomSavings',
          settings: { monthlySavingsCents: 8800, transferCadence: 'weekly' },
        },
      },
    },
  ];
  service.answer({ CreateSavingsGoal: () => Promise.reject(new TypeError('Connection lost')) });
  // The create cases above have already logged requests, and this count lets the slice below skip
  // them.
  const count = service.requestsOf('CreateSavingsGoal').length;
  // The empty change sends the original setup, so seven requests go out: the original and six
  // variations.
  for (const change of [{}, ...changes]) {
    await expect(saveNewGoal({ currentState: { ...first, ...change } })).rejects.toThrow(
      'Connection lost',
    );
    // Resetting the stores between attempts means that the id has to survive a logout to be found
    // again.
    resetStoresOnLogout();
  }
  const sent = service
    .requestsOf('CreateSavingsGoal')
    .slice(count)
    .map(({ variables }) => variables['input'] as { clientMutationId: string });
  // The order follows the loop: the original setup, the one without a name, then the five real
  // changes.
  const [lost, again, ...changed] = sent;
  expect(again!.clientMutationId).toBe(lost!.clientMutationId);
  // Seven requests share six ids, because only the first two are the same setup. That equals the
  // six entries in changes.
  expect(new Set(sent.map((input) => input.clientMutationId)).size).toBe(changes.length);
  // The request's id must be stored on the device. Otherwise, a repeat after a restart of the app
  // could create a second goal.
  expect(await keyValueStorage.getItem('savingsTransferKeys')).toContain(lost!.clientMutationId);
  // Confirms that the new ids belong to requests that really carried the changed answers.
  expect(changed).toMatchObject([
    { goalName: 'Porto' },
    { totalCentsToSave: 260_000 },
    { sourceAccountNodeId: 'joint' },
    { minimumSourceBalanceCents: 45_600 },
    { config: { customSaving: { monthlySavingsCents: 8800, transferCadence: 'weekly' } } },
  ]);
});
