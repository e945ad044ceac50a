import { Platform } from 'react-native';
import type { AsynchronousPhases, SynchronousPhases } from './appInit';

/**
 * Creates a phase that loads its code with `require` instead of `import()`. With `import()`, each
 * phase would be a separate bundle and slow down the start.
 */
const bundled = (load: () => object) => async () => load();

/**
 * A phase without code. The platform or another phase does the work, but the start-up log still
 * lists the phase's name.
 */
const nothing = bundled(() => ({}));

/**
 * The background tasks by name. This build never runs them, because it does not register them with
 * the system.
 */
export const backgroundTasks: Record<string, () => Promise<void>> = {};

export const synchronousPhases: SynchronousPhases = {
  defineBackgroundTasks: () => {
    backgroundTasks['task-ota-update'] = async () => {
      const { otaBackgroundTask } = await import('./otaUpdates');
      await otaBackgroundTask();
    };
  },
  splashScreenPreventAutohide: () => {
    const { splash } =
      require('~/platform/splash/splash') as typeof import('~/platform/splash/splash');
    void splash.preventAutoHide();
  },
};

export const basePhases: AsynchronousPhases = {
  baseline: nothing,
  loadUiLibrary: bundled(() => {
    const { loadFonts } =
      require('~/component-library/fonts/loadFonts') as typeof import('~/component-library/fonts/loadFonts');
    return { loading: loadFonts() };
  }),
  loadNativeUi: nothing,
  sentry: bundled(() => {
    const { crashReports } =
      require('~/platform/crashReports/crashReports') as typeof import('~/platform/crashReports/crashReports');
    crashReports.start();
    return {};
  }),
  rootErrorHandler: bundled(() => {
    const { installRootErrorHandler } =
      require('./installRootErrorHandler') as typeof import('./installRootErrorHandler');
    installRootErrorHandler();
    return {};
  }),
  sentryLogger: bundled(() => {
    const { initSentryLogger } =
      require('~/analytics/monitoring/initSentryLogger') as typeof import('~/analytics/monitoring/initSentryLogger');
    initSentryLogger();
    return {};
  }),
  languagePolyfills: nothing,
  urlPolyfill: nothing,
};

export const secondPhases: AsynchronousPhases = {
  configureLogOverlay: nothing,
  traceRerenders: nothing,
  otaUpdates: bundled(() => {
    const { initOtaUpdates } = require('./otaUpdates') as typeof import('./otaUpdates');
    initOtaUpdates();
    return {};
  }),
  loadGestureKit: nothing,
  configureNativeScreens: bundled(() => {
    if (Platform.OS === 'web') return {};
    const { enableScreens } =
      require('react-native-screens') as typeof import('react-native-screens');
    enableScreens();
    return {};
  }),
  loadNavigationKit: nothing,
  loadNativeExceptionsManager: nothing,
  initializeSingular: bundled(() => {
    const { initializeSingular } =
      require('~/analytics/initializeSingular') as typeof import('~/analytics/initializeSingular');
    initializeSingular();
    return {};
  }),
  loadIntlPolyfill: bundled(() => {
    if (Platform.OS !== 'web') return {};
    const { setBrowserLocale } =
      require('./setBrowserLocale') as typeof import('./setBrowserLocale');
    setBrowserLocale();
    return {};
  }),
  initializeStateStore: bundled(() => require('./phases/stateStore')),
  setAnalyticsSessionId: bundled(() => require('./phases/analyticsSessionId')),
  initializeSso: bundled(() => require('./phases/sso')),
  configurePush: bundled(() => require('./phases/push')),
  setAppStarted: bundled(() => require('./phases/appStarted')),
  overwritePerformanceOverlay: nothing,
};
