/*
 * Checks the splash decision as a pure function: a row changes some fields of a started, unlocked
 * app and states whether the splash screen must cover it.
 */
import { isSplashNeeded } from './useSplashDecision';

/**
 * The lock is on here but already passed, so the row without changes expects false and the others
 * show what their changes alone do.
 */
const open = { appStarted: true, touchIdEnabled: true, touchIdStatus: 'none', appState: 'active' };

test.each([
  ['covers the app before it has started', { appStarted: false, touchIdEnabled: false }, true],
  [
    'does not cover an app without a lock, even after a failed unlock',
    { touchIdEnabled: false, touchIdStatus: 'failed' },
    false,
  ],
  ['does not cover an unlocked app', {}, false],
  ['covers the app in the background', { appState: 'background' }, true],
  ['covers the app while the user is asked to unlock it', { touchIdStatus: 'presented' }, true],
  ['covers the app after a failed unlock', { touchIdStatus: 'failed' }, true],
])('the splash screen %s', (_, changes, expected) => {
  expect(isSplashNeeded({ ...open, ...changes })).toBe(expected);
});
