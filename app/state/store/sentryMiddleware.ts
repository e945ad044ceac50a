import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { HandledLoginErrorMessagesValues } from '~/api/sessionConstants';
import { crashReports } from '~/platform/crashReports/crashReports';
import { monitoring } from '~/platform/monitoring/monitoring';

import { REDUX_STORAGE_LOAD, REDUX_STORAGE_SAVE } from './storageActions';

/**
 * Whether the action's payload may contain sign-in data, addresses, credit reports or the stored
 * session.
 */
const isPrivate = ({ type }: UnknownAction): boolean =>
  type === REDUX_STORAGE_LOAD || /^(?:session|sso|reports)\//.test(type);

const isHandledLoginError = ({ payload }: UnknownAction): boolean =>
  payload instanceof Error && HandledLoginErrorMessagesValues.has(payload.message);

/**
 * Reports actions to monitoring and crash reports. If a reducer throws an error, reports it and
 * continues.
 */
export const sentryMiddleware = (): Middleware => () => (next) => (received) => {
  const action = received as UnknownAction;
  if (action.type === REDUX_STORAGE_SAVE) return next(action);
  if (action.type && action.type !== REDUX_STORAGE_LOAD) monitoring.addAction(action.type);
  if (isHandledLoginError(action)) return next(action);

  crashReports.addBreadcrumb({ category: 'redux', message: String(action.type) });
  try {
    return next(action);
  } catch (error) {
    // Does not use the logger, which would report the error a second time.
    // oxlint-disable-next-line no-console
    console.error('[sentry-middleware] Reporting error to Sentry:', error);
    crashReports.captureException(error, {
      extras: { action: isPrivate(action) ? { type: action.type } : action },
    });
    return undefined;
  }
};
