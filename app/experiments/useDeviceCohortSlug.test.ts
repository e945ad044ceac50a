/*
 * Checks when the hook asks the service for a variant and when it reports one, with the query and
 * analytics mocked. The order of the first table matters: the hook's module remembers the reported
 * experiments across cases, and nothing here resets that memory.
 */
import { renderHook } from '@testing-library/react-native';
import { trackAnonymousCohort } from '~/analytics/trackAnonymousCohort';
import { useQuery } from '~/graphql/useQuery';
import { useDeviceCohortSlug } from './useDeviceCohortSlug';

jest.mock('~/analytics/trackAnonymousCohort');
jest.mock('~/graphql/useQuery');

interface Arguments {
  variables: { experimentSlug: string };
  pause: boolean;
}

const refetch = jest.fn();

beforeEach(() => {
  // Clears the recorded calls, so that the counts of each case start at zero.
  jest.clearAllMocks();
  // The fake query answers at once with a slug made from the experiment, such as `asked_on` for
  // `asked`, and has no data while it is paused.
  jest
    .mocked(useQuery)
    .mockImplementation((({ variables, pause }: Arguments) => [
      pause ? {} : { data: { deviceCohort: { slug: `${variables.experimentSlug}_on` } } },
      refetch,
    ]) as never);
});

type Options = Parameters<typeof useDeviceCohortSlug>[1];

it.each<[string, Options, string | null, number]>([
  ['asked', {}, 'asked_on', 1],
  // The same experiment on a second screen is not reported again.
  ['asked', {}, 'asked_on', 0],
  ['unplaced', { placeInCohort: false }, 'unplaced_on', 0],
  ['disabled', { disabled: true }, null, 0],
])(
  'the variant of the experiment “%s” with the options %j is reported to analytics at most once',
  async (experiment, options, slug, reports) => {
    const { result } = await renderHook(() => useDeviceCohortSlug(experiment, options));
    expect(result.current).toBe(slug);
    expect(trackAnonymousCohort).toHaveBeenCalledTimes(reports);
  },
);

// The expected counts hold for a test device that reports the platform `android` and the class
// `high`.
it.each<[Options, number]>([
  [{ eligibility: () => false }, 0],
  [{ eligibility: async () => true }, 1],
  [{ eligibility: { platform: 'ios' } }, 0],
  [{ eligibility: { platform: ['ios', 'android'], deviceClass: 'high' } }, 1],
  [{ eligibility: { deviceClass: 'low' } }, 0],
  [{ eligibility: () => true, disabled: true }, 0],
])('only eligible devices ask the service for their variant (case %#)', async (options, times) => {
  await renderHook(() => useDeviceCohortSlug('held', options));
  // With any eligibility set, the first render must not send the query by itself. An eligible
  // device asks through `refetch` instead.
  expect(jest.mocked(useQuery).mock.calls[0]![0]).toMatchObject({ pause: true });
  expect(refetch).toHaveBeenCalledTimes(times);
});
