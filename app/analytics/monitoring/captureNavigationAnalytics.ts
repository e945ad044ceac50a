import type { NavigationState } from '@react-navigation/native';
import { getActiveRoute } from '~/navigation/helpers/getActiveRoute';
import { crashReports } from '~/platform/crashReports/crashReports';
import { getNormalizedDataForSentry } from './getNormalizedDataForSentry';

const category = 'navigation';

/** Records each screen that the user opens, so that a crash report shows what happened before. */
export function captureNavigationAnalytics(state: NavigationState | undefined): void {
  if (!state) return;
  const route = getActiveRoute(state);
  if (!route) {
    crashReports.addBreadcrumb({ category, message: 'No active route', timestamp: Date.now() });
    return;
  }
  // Leaves out private data that `redact` cannot recognize by name, such as payment histories and
  // PINs in forms.
  const data = getNormalizedDataForSentry({
    ...route.params,
    inputValues: undefined,
    aggregatePaymentStatuses: undefined,
  });
  crashReports.addBreadcrumb({ category, message: route.name, data });
  crashReports.setTag('screen', route.name);
}
