import type { NavigationState } from '@react-navigation/native';
import { getActiveRoute } from '~/navigation/helpers/getActiveRoute';
import { crashReports } from '~/platform/crashReports/crashReports';
import { getNormalizedDataForSentry } from './getNormalizedDataForSentry';

const category = 'navigation';

/** Leaves a trace of where the user goes, for the report of what goes wrong there. */
export function captureNavigationAnalytics(state: NavigationState | undefined): void {
  if (!state) return;
  const route = getActiveRoute(state);
  if (!route) {
    crashReports.addBreadcrumb({ category, message: 'No active route', timestamp: Date.now() });
    return;
  }
  // The answers of a form may hold a PIN under any name.
  const data = getNormalizedDataForSentry({
    ...route.params,
    inputValues: undefined,
    aggregatePaymentStatuses: undefined,
  });
  crashReports.addBreadcrumb({ category, message: route.name, data });
  crashReports.setTag('screen', route.name);
}
