/*
 * Tests the path from a response to the stored flags, with the network call and the store's setter
 * mocked. `answerWith` derives its responses from the real query document, so they cover new
 * experiments without a change here. `reply` sets the response, `fetchCohorts` runs, and `stored`
 * reads what reached the setter.
 */
import { visit } from 'graphql';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { addLogSink } from '~/utilities/logger/logger';
import { AbTestsCohortsDocument } from './ABTestsCohorts.generated';
import { fetchCohorts } from './fetchCohorts';

jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('~/state/slices/abtests/setCohorts');

const messages: string[] = [];
// The sink stays registered for all tests and adds to this one array.
addLogSink(({ message }) => messages.push(message));

/** Creates a response of the service that assigns the user to `variant` in every experiment. */
function answerWith(variant: string): Record<string, { slug: string }> {
  const viewer: Record<string, { slug: string }> = {};
  visit(AbTestsCohortsDocument, {
    Field({ alias, arguments: args = [] }) {
      // Relies on the query giving each field an alias and passing the experiment's name as a
      // literal first argument. The alias becomes the key in `viewer`.
      const value = args[0]?.value;
      if (alias && value?.kind === 'StringValue') {
        viewer[alias.value] = { slug: `${value.value}_${variant}` };
      }
    },
  });
  return viewer;
}

/**
 * The answer applies to all later calls, including retries, until the next `reply`.
 */
const reply = (answer: object) =>
  jest.mocked(executeGraphQLQuery).mockResolvedValue(answer as never);
/**
 * Undefined if the setter was not called since the last `mockClear`.
 */
const stored = () => jest.mocked(setCohorts).mock.calls.at(-1)?.[0];

beforeEach(() => {
  jest.mocked(setCohorts).mockClear();
  // Empties the array in place, because the sink holds on to it.
  messages.length = 0;
});

it('each flag depends only on its own experiment', async () => {
  const off = answerWith('off');
  const switched: string[] = [];
  for (const [experiment, cohort] of Object.entries(answerWith('on'))) {
    // Exactly one experiment is on; the rest stay off.
    reply({ data: { viewer: { ...off, [experiment]: cohort } } });
    await fetchCohorts();
    // Flags that hold a slug, such as `bulkEdit`, are never `true`, so they drop out here.
    const on = Object.entries(stored()!).filter(([, value]) => value === true);
    expect(on.every(([flag]) => flag.startsWith(experiment))).toBe(true);
    switched.push(...on.map(([flag]) => flag));
  }
  const flags = Object.entries(stored()!);
  expect(flags).toHaveLength(29);
  // Each boolean flag must have been switched exactly once. A flag that reads the wrong experiment
  // would be missing or appear twice.
  expect(switched.toSorted()).toEqual(
    flags.flatMap(([flag, value]) => (typeof value === 'boolean' ? flag : [])).toSorted(),
  );
});

it('an unknown variant turns a feature off, except features that only the variant “off” turns off', async () => {
  reply({
    data: {
      viewer: {
        ...answerWith('later'),
        bulkEdit: { slug: 'bulk-edit_date' },
        cutWasteJourney: { slug: 'cut-waste-journey_new' },
      },
    },
  });
  await fetchCohorts();
  expect(stored()).toMatchObject({
    spendMonitorActivation: true,
    transactionCategoryAiRecommendation: true,
    streaks: false,
    bulkEdit: 'bulk-edit_date',
    userJourney: 'cut-waste-journey_off',
  });
  expect(messages).toContain('Unrecognized cohort for cut-waste-journey');
});

it('after a network failure, fetchCohorts tries again until the variants have loaded', async () => {
  jest.useFakeTimers();
  const lost = { error: { networkError: new Error('offline') } };
  reply(lost);
  const fetched = fetchCohorts();
  // Fake timers let the pauses between attempts pass without real waiting.
  await jest.advanceTimersByTimeAsync(10_000);
  expect(setCohorts).not.toHaveBeenCalled();
  reply({ data: { __typename: 'Query', viewer: answerWith('on') } });
  await jest.advanceTimersByTimeAsync(10_000);
  await fetched;
  expect(stored()).toMatchObject({ streaks: true });
  jest.useRealTimers();
});

/**
 * Without `streaks`, `getCohortFlags` throws when it reads the slug.
 */
const { streaks: _streaks, ...incomplete } = answerWith('off');

it.each([
  ['a response without a user', { data: { viewer: null } }, []],
  ['an incomplete response', { data: { viewer: incomplete } }, ['Error fetching cohorts']],
  ['a failure', { error: new Error('offline') }, ['Error fetching cohorts']],
  ['an ended session', { error: { code: 'GRAPHQL_REQUIRES_AUTHENTICATION' } }, []],
])('fetchCohorts keeps the stored variants after %s', async (_case, answer, logged) => {
  reply(answer);
  await fetchCohorts();
  expect(setCohorts).not.toHaveBeenCalled();
  expect(messages).toEqual(logged);
});
