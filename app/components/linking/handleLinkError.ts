/*
 * Reports a link failure in several places before the caller hears of it. The severity chooses the
 * log method and decides, together with the error code, whether a crash report is sent. Errors of
 * the sign-in window are also stored as an event log. The app's log, analytics and crash reports
 * get condensed metadata, while `onError` receives it in full.
 */
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import { createEventLog } from '~/mutations/linking/createEventLog';
import { crashReports } from '~/platform/crashReports/crashReports';
import { logger } from '~/utilities/logger/logger';
import { condenseLinkMetadata } from './condenseLinkMetadata';
import { getErrorSeverity } from './getErrorSeverity';
import { getErrorWithType } from './getErrorWithType';
import type { ClassifiedError, KitMetadata, LinkFailure } from './linkTypes';

interface Failure {
  failure: unknown;
  metadata?: KitMetadata | undefined;
  institutionConnectPurpose: InstitutionConnectPurpose;
  onError: (failure: LinkFailure) => void;
}

/**
 * Prefers the message meant for display, and falls back if it is empty. JavaScript can throw any
 * value, so `String` covers those that are not errors.
 */
function getText({ errorType, error }: ClassifiedError): string {
  if (errorType === 'graphql') return error.message;
  if (errorType === 'plaid') return error.displayMessage || error.errorMessage;
  return error instanceof Error ? error.message : String(error);
}

/** The error code if the bank's sign-in window fails to open or returns no result. */
const NO_RESULT = 'No result returned.';

/**
 * Logs an error that occurred while linking or updating a bank, and passes the error to `onError`.
 */
export function handleLinkError(details: Failure): void {
  const { failure, metadata, institutionConnectPurpose, onError } = details;
  const classified = getErrorWithType(failure);
  const severity = getErrorSeverity(classified);
  // Stays undefined for other types of errors, and the log's title then has no code.
  const errorCode = classified.errorType === 'plaid' ? classified.error.errorCode : undefined;
  const errorString = getText(classified);
  const condensed = condenseLinkMetadata(metadata);

  logger[severity](`Plaid Link Error ${errorCode ?? ''}:`, {
    errorCode,
    institutionConnectPurpose,
    error: failure,
    metadata: condensed,
  });
  trackPlaidEvent('Plaid Linker Debug Error Handler Called', {
    errorCode,
    errorString,
    ...condensed,
    institutionConnectPurpose,
  });
  // A window without a result has the severity `error` too, so it needs its own exclusion from the
  // crash reports.
  if (severity === 'error' && errorCode !== NO_RESULT) {
    const isException = failure instanceof Error;
    // The window's errors are plain objects, so they are wrapped in an `Error`, and their fields
    // are added to `extras` to keep them.
    crashReports.captureException(isException ? failure : new Error(errorString), {
      extras: {
        action: 'showPlaidLinker',
        institutionConnectPurpose,
        metadata: condensed,
        ...(!isException && typeof failure === 'object' && failure),
      },
    });
  }
  if (classified.errorType === 'plaid') {
    const logData = { error: failure, metadata, institutionConnectPurpose };
    // Not awaited, and its failure is ignored, so it can neither delay nor prevent the call of
    // `onError`.
    createEventLog({ logData, eventType: 'plaid_sdk_on_exit' }).catch(() => {});
  }
  onError({ ...classified, metadata });
}
