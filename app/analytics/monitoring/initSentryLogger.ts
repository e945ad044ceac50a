import { crashReports } from '~/platform/crashReports/crashReports';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { redactText } from '~/platform/crashReports/redact';
import { getAnalyticSessionIdForSegment } from '../analyticSessionId';
import { findExpectedError } from './findExpectedError';
import { getNormalizedDataForSentry } from './getNormalizedDataForSentry';
import { getScreenDataForSentry } from './getScreenDataForSentry';
import { unwrapErrorForSentry } from './unwrapErrorForSentry';

/** Creates an error for a log entry that has none. Its stack shows where the entry was logged. */
function createErrorFor({ message, stack }: LogEntry): Error {
  const error = new Error(message || 'No message provided');
  if (stack) error.stack = stack;
  return error;
}

function sendToSentry(entry: LogEntry): void {
  const { level, message, context } = entry;
  const { error: given, ...data } = context;
  const isMissing = given === undefined || given === null;
  const fallback = level === 'error' ? createErrorFor(entry) : undefined;
  const error = isMissing ? fallback : unwrapErrorForSentry(given);
  const isCaptured = error !== undefined && level !== 'info';
  const filter = isCaptured ? findExpectedError(error) : undefined;

  const extras = getNormalizedDataForSentry(data, error);
  const category = `log:${level}`;
  const tags = {
    source: 'logger',
    analyticSessionId: String(getAnalyticSessionIdForSegment()),
  };
  const errorMessage = error instanceof Error ? error.message : '';
  crashReports.addBreadcrumb({
    category,
    message: redactText(message || errorMessage),
    level,
    data: { ...extras, ...(filter && { suppressedError: true, filter }), ...tags },
  });
  if (!isCaptured || filter) return;
  crashReports.captureException(error, {
    level,
    tags: { ...tags, category, ...getScreenDataForSentry(data) },
    extras,
  });
}

/**
 * Connects the log to crash reports. Every log entry is recorded for later reports, and unexpected
 * errors cause a report of their own.
 */
export const initSentryLogger = (): void => void addLogSink(sendToSentry);
