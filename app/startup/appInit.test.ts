/*
 * Runs the start-up sequence with small made-up phases and checks its order, its tolerance of
 * failures and what ends up on the screen. `start` calls `appInit`, takes the component that was
 * handed to the mocked `registerRootComponent` and renders it. The phases then continue in the
 * background, so the tests wait with `waitFor` or `settle` before they look at the results.
 */
import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import type { RootAppModule } from './createLazyAppComponent';

jest.mock('expo', () => ({ registerRootComponent: jest.fn() }));

type AppInit = typeof import('./appInit');

const RootApp = () => null;

/** Loads the modules again for each test, because start-up runs only once per process. */
async function start(
  phases: {
    synchronous?: Parameters<AppInit['appInit']>[0];
    base?: Parameters<AppInit['appInit']>[1];
    second?: Parameters<AppInit['appInit']>[2];
  },
  load = async (): Promise<RootAppModule> => ({ default: RootApp }),
) {
  const { appInit, waitForBaseAsynchronousLoaders } = require('./appInit') as AppInit;
  const { startupLog } = require('./startupLog') as typeof import('./startupLog');
  startupLog.clear();
  const loadRootApp = jest.fn(load);
  await appInit(phases.synchronous ?? {}, phases.base ?? {}, phases.second ?? {}, loadRootApp);
  const Root = jest.mocked(registerRootComponent).mock.lastCall?.[0];
  // `appInit` only registers the component. Mounting it here is what starts the phases.
  await render(createElement(Root!));
  return { loadRootApp, startupLog, waitForBaseAsynchronousLoaders };
}

/**
 * Gives promises and short timers 20 ms of real time, inside `act` so that React applies the state
 * updates they cause.
 */
const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve, 20)));

test('each start-up phase begins after the previous one has ended, and the app loads last', async () => {
  const order: string[] = [];
  // Records both ends of a phase around a timer. With 5 ms for `slow` and 0 ms for `quick`, phases
  // that ran side by side would record `quick ends` before `slow ends`.
  const phase = (name: string, ms: number) => async () => {
    order.push(`${name} begins`);
    await new Promise((resolve) => setTimeout(resolve, ms));
    order.push(`${name} ends`);
    return {};
  };
  const { loadRootApp } = await start({
    synchronous: { first: () => order.push('first') },
    base: { slow: phase('slow', 5), quick: phase('quick', 0) },
    second: { last: phase('last', 0) },
  });
  await waitFor(() => expect(loadRootApp).toHaveBeenCalledTimes(1));
  expect(order).toEqual([
    'first',
    'slow begins',
    'slow ends',
    'quick begins',
    'quick ends',
    'last begins',
    'last ends',
  ]);
});

test('the app still opens if a start-up phase fails', async () => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { loadRootApp, startupLog } = await start({
    synchronous: {
      broken: () => {
        throw new Error('no');
      },
    },
    base: {
      // Nothing is thrown here, but a `default` key without a value is reported like a failed
      // import.
      missing: async () => ({ default: undefined }),
      failing: async () => {
        throw new Error('no chunk');
      },
      // The phase itself loads, and only its background promise rejects. That goes to the logger
      // and not through `reportPhase`, so it is absent from the list below.
      rejecting: async () => ({ loading: Promise.reject(new Error('later')) }),
    },
  });
  await settle();
  const reported = report.mock.calls.map(([text]) => text as string);
  expect(reported).toEqual([
    'appInit: Error loading module for phase "broken".',
    'appInit: Error loading module for phase "missing".',
    'appInit: Error loading module for phase "failing".',
  ]);
  // Failed phases must still close their timespans, both the direct ones and those of background
  // work.
  expect(startupLog.getTimespans().get('appInit_broken')?.endTime).toBeDefined();
  expect(startupLog.getTimespans().get('appInit_rejecting_async')?.endTime).toBeDefined();
  expect(loadRootApp).toHaveBeenCalled();
  report.mockRestore();
});

test('at launch, the app waits for data that loads in the background before it opens', async () => {
  let finish = (): void => undefined;
  const loading = new Promise<void>((resolve) => {
    finish = resolve;
  });
  const later = jest.fn(async () => ({}));
  const { loadRootApp } = await start({
    base: { store: async () => ({ loading }) },
    second: { later },
  });
  await settle();
  // The second phases do not wait for the background work of the base phases. Only loading the app
  // does.
  expect(later).toHaveBeenCalled();
  expect(loadRootApp).not.toHaveBeenCalled();
  finish();
  await settle();
  expect(loadRootApp).toHaveBeenCalled();
});

// The two failures take different routes to the same screen: a rejected load makes the lazy
// component choose `RootErrorFallback`, while an error during rendering is caught by
// `LastBoundary`.
test.each([
  ['loaded', () => Promise.reject(new Error('no chunk'))],
  [
    'rendered',
    async () => ({
      default: () => {
        throw new Error('no theme');
      },
    }),
  ],
])('an app that can’t be %s shows a button to reload it', async (_, load) => {
  const report = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await start({}, load);
  await settle();
  expect(screen.getByRole('button', { name: 'Reload' })).toBeTruthy();
  report.mockRestore();
});
