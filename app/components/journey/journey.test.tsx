import { act, renderHook } from '@testing-library/react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { trackLevelProgressed } from './journeyAnalytics';
import { getLine } from './progressLineGeometry';
import { useJourneyCardRevealIntro } from './useJourneyCardRevealIntro';

jest.mock('~/analytics/trackEvent', () => ({ trackEvent: jest.fn() }));
jest.mock('./motion', () => ({ useJourneyCardRevealBodyExpandMotion: () => ({ duration: 300 }) }));

test.each([
  [[80], { length: 0, dashes: 0 }],
  [[30, 30], { top: 21, length: 30, dashes: 2 }],
  [[80, 80, 80], { top: 36, length: 172, dashes: 10 }],
])('the line through steps of %j px', (heights, line) => {
  expect(getLine(heights, 12)).toMatchObject(line);
});

test.each([
  ['skipped', ['a'], ['b', 'c']],
  ['completed', ['a', 'b'], ['c']],
] as const)('a %s level tells which steps were begun', (outcome, stepsStarted, stepsSkipped) => {
  const steps = [
    { step: 'a', status: 'completed' },
    { step: 'b', status: 'current' },
    { step: 'c', status: 'upcoming' },
  ];
  trackLevelProgressed('cut_waste', 'savings', steps, outcome);
  expect(trackEvent).toHaveBeenLastCalledWith('Journey Level Progressed', {
    fromLevel: 'Cut Waste',
    toLevel: 'Savings',
    outcome,
    stepsStarted,
    stepsSkipped,
  });
});

test('the reveal waits for the data, then for the badges, and only then frees the steps', async () => {
  jest.useFakeTimers();
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const onExpandAnimationComplete = jest.fn();
  const { result, rerender } = await renderHook(
    (fetching: boolean) =>
      useJourneyCardRevealIntro({
        enabled: true,
        fetching,
        levelOrderLength: 6,
        reducedMotion: false,
        onExpandAnimationComplete,
      }),
    { initialProps: true },
  );
  await wait(3000);
  expect(result.current.revealTitleOverride).toBe('Getting started');
  await rerender(false);
  await wait(1);
  expect(result.current).toMatchObject({
    revealHeaderCarouselLevel: 'getting_started',
    revealBadgeTokenForHeader: 1,
  });
  await act(async () => void result.current.onRevealBadgeTransitionComplete?.());
  await wait(2000);
  expect(result.current).toMatchObject({ phase: 'expanding_steps', revealStepsInteractive: false });
  await wait(300);
  expect(result.current.revealStepsInteractive).toBe(true);
  expect(onExpandAnimationComplete).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
