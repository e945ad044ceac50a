import { visit } from 'graphql';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { setCohorts } from '~/state/slices/abtests/setCohorts';
import { addLogSink } from '~/utilities/logger/logger';
import { AbTestsCohortsDocument } from './ABTestsCohorts.generated';
import { fetchCohorts } from './fetchCohorts';

jest.mock('~/graphql/executeGraphQLQuery');
jest.mock('~/state/slices/abtests/setCohorts');

const messages: string[] = [];
addLogSink(({ message }) => messages.push(message));

/** The service's answer when every experiment gives the same variant. */
function answerWith(variant: string): Record<string, { slug: string }> {
  const viewer: Record<string, { slug: string }> = {};
  visit(AbTestsCohortsDocument, {
    Field({ alias, arguments: args = [] }) {
      const value = args[0]?.value;
      if (alias && value?.kind === 'StringValue') {
        viewer[alias.value] = { slug: `${value.value}_${variant}` };
      }
    },
  });
  return viewer;
}

const reply = (answer: object) =>
  jest.mocked(executeGraphQLQuery).mockResolvedValue(answer as never);
const stored = () => jest.mocked(setCohorts).mock.calls.at(-1)?.[0];

beforeEach(() => {
  jest.mocked(setCohorts).mockClear();
  messages.length = 0;
});

it.each(['on', 'off'])('reads every flag of its own experiment: all %s', async (variant) => {
  reply({ data: { viewer: answerWith(variant) } });
  await fetchCohorts();
  const flags = Object.values(stored()!);
  expect(flags).toHaveLength(29);
  expect(new Set(flags.filter((flag) => typeof flag === 'boolean'))).toEqual(
    new Set([variant === 'on']),
  );
});

it('takes other variants as each feature means them', async () => {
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
    streaks: false,
    bulkEdit: 'bulk-edit_date',
    userJourney: 'cut-waste-journey_off',
  });
  expect(messages).toContain('Unrecognized cohort for cut-waste-journey');
});

const { streaks: _streaks, ...incomplete } = answerWith('off');

it.each([
  ['nobody signed in', { data: { viewer: null } }, []],
  ['an answer with a hole', { data: { viewer: incomplete } }, ['Error fetching cohorts']],
  ['a failure', { error: new Error('offline') }, ['Error fetching cohorts']],
  ['an ended session', { error: { code: 'GRAPHQL_REQUIRES_AUTHENTICATION' } }, []],
])('changes nothing after %s', async (_case, answer, logged) => {
  reply(answer);
  await fetchCohorts();
  expect(setCohorts).not.toHaveBeenCalled();
  expect(messages).toEqual(logged);
});
