/*
 * Turns a classified link failure into an alert, as far as the caller's settings cover it. Errors
 * of the sign-in window use the `plaid` settings, and the service's relink error uses the
 * `graphql` settings. The result says whether an alert was requested, not what the user answered,
 * because the alert is not awaited.
 */
import type { AnalyticsProperties } from '~/analytics/AnalyticsProperties';
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import type { ParsedGraphQLError } from '~/graphql/parseGraphQLError';
import type { AlertParams } from '~/navigation/helpers/alertParams';
import { showAlert } from '~/navigation/helpers/showAlert';
import type { BankLinkError } from '~/platform/bankLink/types';
import { LINK_FAILED_MESSAGE } from './LINK_FAILED_MESSAGE';
import type { LinkFailure } from './linkTypes';

interface Settings {
  errorConfig: {
    /**
     * If `getAlertProps` returns null, `handleCommonLinkErrors` shows no alert, and its caller must
     * handle the error.
     */
    plaid?: { getAlertProps: (error: BankLinkError) => AlertParams | null | undefined };
    /**
     * Covers a single error code. Other errors of the service come back as not handled.
     */
    graphql?: {
      RELINK_REQUIRED_ERROR?: {
        onLinkAgainPress: () => unknown;
        /**
         * Can replace the title and the message but not the buttons, which are set after it.
         */
        getAlertProps?: (error: ParsedGraphQLError) => AlertParams;
      };
    };
  };
  eventTrackingContext: AnalyticsProperties;
}

/**
 * Shows an alert if `errorConfig` has settings for the error. Otherwise, `errorHandled` is false,
 * and the caller must handle the error.
 */
export function handleCommonLinkErrors(
  failure: LinkFailure,
  { errorConfig: { plaid, graphql }, eventTrackingContext }: Settings,
): { errorHandled: boolean } {
  if (failure.errorType === 'plaid') {
    const alertProps = plaid?.getAlertProps(failure.error);
    if (!alertProps) return { errorHandled: false };
    const message = failure.error.displayMessage || LINK_FAILED_MESSAGE;
    // The caller's properties come last, so they replace the default title and message.
    void showAlert({ title: 'Error', message, ...alertProps });
    return { errorHandled: true };
  }
  const relink = graphql?.RELINK_REQUIRED_ERROR;
  // Also narrows the type of `failure`, so that its message can be read below.
  const isRelinkRequired =
    failure.errorType === 'graphql' &&
    failure.error.code === GraphQLErrorCode.RELINK_REQUIRED_ERROR;
  if (!isRelinkRequired || !relink) return { errorHandled: false };
  void showAlert({
    title: 'Relink is Required',
    message: failure.error.message,
    ...relink.getAlertProps?.(failure.error),
    buttons: [
      {
        text: 'Link Again',
        variant: 'primary',
        onPress: () => {
          trackPlaidEvent('Plaid Link Again Opened', eventTrackingContext);
          void relink.onLinkAgainPress();
        },
      },
      {
        text: 'Try again later',
        variant: 'secondary',
        onPress: () => trackPlaidEvent('Plaid Link Again Skipped', eventTrackingContext),
      },
    ],
  });
  return { errorHandled: true };
}
