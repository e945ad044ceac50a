import { crashReports } from '~/platform/crashReports/crashReports';
import { addLogSink, type LogEntry } from '~/utilities/logger/logger';
import { redactText } from '~/platform/crashReports/redact';
import { getAnalyticSessionIdForSegment } from '../analyticSessionId';
import { findExpectedError } from './findExpectedError';
import { getNormalizedDataForSentry } from './getNormalizedDataForSentry';
import { getScreenDataForSentry } from './getScreenDataForSentry';
import { unwrapErrorForSentry } from './unwrapErrorForSentry';

/** An error that nobody threw is still known by the place that logged it. */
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

/** From now on every log call leaves a trace in crash reports, and what went wrong is reported. */
export const initSentryLogger = (): void => void addLogSink(sendToSentry);
