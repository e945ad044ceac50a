/*
 * Gives the debug menu one trigger for each way the app can report a problem: an uncaught error,
 * an unhandled rejection, a native crash, a captured message and a captured exception. Each
 * function leaves a breadcrumb through `note` before it acts, so the report that follows shows
 * what led up to it. The errors come from `named`, with a distinct name per trigger so that they
 * can be told apart.
 */
import { crashReports } from '~/platform/crashReports/crashReports';
import type { ReportDetails } from '~/platform/crashReports/types';
import { runLater } from '~/utilities/timing/runLater';

/**
 * Passed only to the two explicit captures. The uncaught paths have no call that could take these
 * details. The fixed fingerprint lets both captures be grouped together although their texts
 * differ.
 */
const DETAILS: ReportDetails = {
  level: 'debug',
  fingerprint: ['DEBUG MENU TRIGGER'],
  extras: { custom: 'from the debug menu' },
};

const note = (message: string) =>
  crashReports.addBreadcrumb({ category: 'debug menu', level: 'debug', message });

/**
 * Sets `name` as an own property that hides the inherited "Error", so a report shows, for example,
 * ManualErrorInSetTimeout.
 */
const named = (name: string, message: string) => Object.assign(new Error(message), { name });

export function throwUncaughtError(): void {
  note('An error will be thrown in 100 ms');
  // The throw has to happen in the delayed callback, after this function has returned. Thrown
  // directly, the error could be caught by whoever called the press handler.
  runLater(() => {
    note('Error about to be thrown');
    throw named(
      'ManualErrorInSetTimeout',
      'This error was thrown manually from the debug menu inside a setTimeout',
    );
  }, 100);
}

export function rejectUnhandled(): void {
  note('An error will be rejected');
  // `void` only discards the promise and attaches no handler, so the rejection stays unhandled,
  // which is the case to be tested.
  void Promise.reject(
    named(
      'ManualRejectionInOnPress',
      'This error was rejected manually from the debug menu inside an onPress',
    ),
  );
}

export function crashNatively(): void {
  note('Native crash about to be triggered from debug menu');
  crashReports.nativeCrash();
  // Reached only if the native call returns, so this breadcrumb tells whether JavaScript was still
  // running after it.
  note('Native crash triggered from debug menu');
}

export function captureMessage(): void {
  note('Message about to be captured');
  crashReports.captureMessage(
    'This message was captured manually from the debug menu with Sentry.captureMessage',
    DETAILS,
  );
}

export function captureException(): void {
  note('Error about to be captured');
  crashReports.captureException(
    named(
      'ManualErrorWithCaptureException',
      'This error was captured manually from the debug menu with Sentry.captureException',
    ),
    DETAILS,
  );
}
