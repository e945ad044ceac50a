/*
 * Runs the start-up phases in a fixed order and then loads the app. `appInit` registers a lazy
 * component, whose first mount calls `load`: synchronous phases first, then the base and second
 * ones, then a wait for the background work collected in `pending`, and last the app module.
 * Errors in phases are reported and swallowed, so that later steps still run.
 */
import { registerRootComponent } from 'expo';
import { logger } from '~/utilities/logger/logger';
import { createLazyAppComponent, type RootAppModule } from './createLazyAppComponent';
import { noteAppShown } from './installRootErrorHandler';
import { logModuleStats } from './logModuleStats';
import { startupLog } from './startupLog';

export type SynchronousPhases = Record<string, () => void>;
export type AsynchronousPhases = Record<string, () => Promise<object>>;

let resolveBaseLatch: () => void;
const baseLatch = new Promise<void>((resolve) => {
  resolveBaseLatch = resolve;
});

/**
 * Can be awaited before the phases begin, and stays pending until the base phases and their
 * background work have ended. Failed phases do not hold it back.
 */
export const waitForBaseAsynchronousLoaders = (): Promise<void> => baseLatch;

/**
 * Writes to the console, because the logger has no output until one of the phases has set it up.
 */
const reportPhase = (name: string, error?: unknown): void =>
  // oxlint-disable-next-line no-console
  console.error(`appInit: Error loading module for phase "${name}".`, ...(error ? [error] : []));

function runSynchronousPhases(phases: SynchronousPhases): void {
  for (const [name, run] of Object.entries(phases)) {
    startupLog.startTimespan(`appInit_${name}`);
    try {
      run();
    } catch (error) {
      reportPhase(name, error);
    }
    // Stands after the `catch`, so that a phase that throws still gets an end time.
    startupLog.stopTimespan(`appInit_${name}`);
  }
}

/**
 * Turns a rejection of `loading` into a log entry. Otherwise `Promise.all` in `allOf` would reject
 * at the first failure, and the app would not be loaded.
 */
async function watch(name: string, loading: Promise<unknown>): Promise<void> {
  startupLog.startTimespan(`appInit_${name}_async`);
  try {
    await loading;
  } catch (error) {
    logger.error(`appInit: Error during async phase "${name}".`, { error });
  }
  startupLog.stopTimespan(`appInit_${name}_async`);
}

/**
 * Loads the phases one after another. If a phase has a `loading` promise, the next phase does not
 * wait for it.
 */
async function loadPhases(phases: AsynchronousPhases, pending: Set<Promise<void>>): Promise<void> {
  for (const [name, load] of Object.entries(phases)) {
    startupLog.startTimespan(`appInit_${name}`);
    try {
      const phase = (await load()) as { default?: unknown; loading?: Promise<unknown> };
      // Reports a module whose `default` is null or undefined. A phase that returns an object
      // without that key, such as `{}`, passes.
      if ('default' in phase && phase.default == null) reportPhase(name);
      if (phase.loading) pending.add(watch(name, phase.loading));
    } catch (error) {
      reportPhase(name, error);
    }
    startupLog.stopTimespan(`appInit_${name}`);
  }
}

const allOf = async (pending: Set<Promise<void>>): Promise<void> => {
  await Promise.all(pending);
};

/** Registers the root component immediately. The phases start when React first renders it. */
export async function appInit(
  synchronous: SynchronousPhases,
  base: AsynchronousPhases,
  second: AsynchronousPhases,
  loadRootApp: () => Promise<RootAppModule>,
): Promise<void> {
  // Either point may be undefined, so the timespan is added only if both were recorded.
  const [start, end] = ['initializeCore_start', 'initializeCore_end'].map(startupLog.getPoint);
  if (start !== undefined && end !== undefined) {
    startupLog.addTimespan('initializeCore', start, end);
  }
  startupLog.startTimespan('appInit');
  startupLog.startTimespan('appInit_registerComponent');
  startupLog.startTimespan('RootRegistry_untilRender');

  const load = async (): Promise<RootAppModule> => {
    runSynchronousPhases(synchronous);
    const pending = new Set<Promise<void>>();
    await loadPhases(base, pending);
    // At this point `pending` holds only the work of the base phases. The wait is not awaited, so
    // the second phases can start while that work still runs.
    void allOf(new Set(pending)).then(resolveBaseLatch);
    await loadPhases(second, pending);

    startupLog.startTimespan('appInit_waitOnPending');
    await allOf(pending);
    startupLog.stopTimespan('appInit_waitOnPending');

    startupLog.startTimespan('import_App_module');
    // Unlike the phases, this has no `catch`: a rejection must reach the lazy component, which
    // then shows the fallback screen.
    const rootApp = await loadRootApp();
    startupLog.stopTimespan('import_App_module');
    startupLog.stopTimespan('appInit');
    logModuleStats('appInit');
    startupLog.startTimespan('App_mount');
    return rootApp;
  };

  // Called from an effect once there is a component to show, not when `load` resolves.
  const onRender = (): void => {
    noteAppShown();
    startupLog.stopTimespan('RootRegistry_untilRender');
  };
  registerRootComponent(createLazyAppComponent(load, { onRender }));
  startupLog.stopTimespan('appInit_registerComponent');
}
