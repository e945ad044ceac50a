import { isSplashNeeded } from './useSplashDecision';

const open = { appStarted: true, touchIdEnabled: true, touchIdStatus: 'none', appState: 'active' };

test.each([
  ['before the app has started', { appStarted: false, touchIdEnabled: false }, true],
  [
    'without a lock, whatever its status',
    { touchIdEnabled: false, touchIdStatus: 'failed' },
    false,
  ],
  ['unlocked', {}, false],
  ['in the background', { appState: 'background' }, true],
  ['while the unlock is asked', { touchIdStatus: 'presented' }, true],
  ['after a failed unlock', { touchIdStatus: 'failed' }, true],
])('the splash covers the app: %s', (_, changes, expected) => {
  expect(isSplashNeeded({ ...open, ...changes })).toBe(expected);
});
