/*
 * Collects breadcrumbs, tags and the user id in module state and adds them to each report that
 * goes to the outbox. Before `start`, reports are dropped, but that state is already recorded and
 * appears in later reports.
 */
import { getCurrentEnvironment } from '~/config/getCurrentEnvironment';
import { deviceInfo } from '~/platform/deviceInfo/deviceInfo';
import { createOutbox } from '../outbox/createOutbox';
import { getEventsUrl } from '../outbox/getEventsUrl';
import { endProcess } from './endProcess';
import { redactText } from './redact';
import type { Breadcrumb, CrashReports, ReportDetails } from './types';

const MOST_BREADCRUMBS = 100;

const outbox = createOutbox(() => getEventsUrl('crash-reports'));
const breadcrumbs: Breadcrumb[] = [];
const tags: Record<string, string> = {};
let userId: string | null = null;
let isStarted = false;

/**
 * Later spreads win: `details` can replace the level "error", and `content` replaces both. Tags
 * are merged instead, and those in `details` win over the shared ones.
 */
function report(content: object, details: ReportDetails = {}): void {
  if (!isStarted) return;
  outbox.send({
    type: 'crash-report',
    level: 'error',
    ...details,
    ...content,
    tags: { ...tags, ...details.tags },
    environment: getCurrentEnvironment(),
    release: `${deviceInfo.appVersion}+${deviceInfo.buildNumber}`,
    userId,
    timestamp: Date.now(),
    breadcrumbs: [...breadcrumbs],
  });
}

export const crashReports: CrashReports = {
  start() {
    isStarted = true;
  },
  setUser(id) {
    userId = id;
  },
  setTag(key, value) {
    tags[key] = value;
  },
  addBreadcrumb(breadcrumb) {
    breadcrumbs.push({ timestamp: Date.now(), ...breadcrumb });
    if (breadcrumbs.length > MOST_BREADCRUMBS) breadcrumbs.shift();
  },
  captureException(thrown, details) {
    // A thrown value that isn't an `Error` becomes the message of a new one, whose stack starts
    // here.
    const { name, message, stack } = thrown instanceof Error ? thrown : new Error(String(thrown));
    report({ name, message: redactText(message), stack: stack && redactText(stack) }, details);
  },
  captureMessage: (message, details) =>
    report({ message: redactText(message) }, { level: 'info', ...details }),
  nativeCrash() {
    const error = new Error('Test crash of the native code');
    report({ name: 'NativeCrash', message: error.message }, { level: 'fatal' });
    // The process may end only after the flush, so that the report can go out first.
    void outbox.flush().then(() => endProcess(error));
  },
  wrap: (Root) => Root,
};
