/*
 * Checks with fake timers that a scheduled callback is dropped once another session has begun.
 */
import { CarvolinManager } from '~/platform/nativeModule/CarvolinManager';
import { runLaterInSession } from './runLaterInSession';

test('what a user set off does not reach the next one', () => {
  jest.useFakeTimers();
  const runs: string[] = [];
  CarvolinManager.handleSessionAuthenticated('first', 1);
  runLaterInSession(() => runs.push('in time'), 1000);
  jest.advanceTimersByTime(1000);
  // Is scheduled under `first` but due under `second`, so the ids differ and it does not run.
  runLaterInSession(() => runs.push('too late'), 1000);
  CarvolinManager.handleSessionInvalidated();
  CarvolinManager.handleSessionAuthenticated('second', 2);
  jest.advanceTimersByTime(1000);
  jest.useRealTimers();
  expect(runs).toEqual(['in time']);
});
