/*
 * Recognizes links from widgets by the widget name and size in their query, and tracks a tap only
 * if both are known values.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { logger } from '~/utilities/logger/logger';

const WIDGET_NAMES = ['Safe_to_Spend', 'Upcoming_Bills', 'Recent_Transactions', 'Spend_Trackers'];
const WIDGET_SIZES = ['small', 'medium', 'large'];

type Query = Readonly<Record<string, unknown>>;

/**
 * A missing value is logged as information and an invalid one as a warning, but both give null.
 * The comparison is case-sensitive, so `Small` is invalid, as is a value that isn't a string.
 */
function read(query: Query, key: string, what: string, known: readonly string[]): string | null {
  const value = query[key];
  if (value === undefined) logger.info(`No widget ${what} in deep link URL`);
  else if (typeof value === 'string' && known.includes(value)) return value;
  else logger.warn(`Invalid widget ${what} in deep link URL`);
  return null;
}

interface Check {
  params: Query;
  deepLink: string;
  deepLinkScreenName: string;
}

const trackWidgetAppLinkClicked = (
  tap: Omit<Check, 'params'> & { widgetName: string; widgetSize: string },
) => trackEvent('Widget App Link Clicked', { platform: 'android', ...tap });

/**
 * Returns whether a link comes from a widget on the phone's home screen. If so, tracks the tap on
 * the widget.
 */
export function checkIfWidgetDeepLinkAndSendSegmentEventIfValid(check: Check): boolean {
  const { params, deepLink, deepLinkScreenName } = check;
  // Links without parameters leave here, so they log nothing about widgets.
  if (Object.keys(params).length === 0) return false;
  // Both values are read before either is checked, so one link can log both problems.
  const widgetName = read(params, 'widgetName', 'name', WIDGET_NAMES);
  const widgetSize = read(params, 'widgetSize', 'size', WIDGET_SIZES);
  if (!widgetName || !widgetSize) return false;
  trackWidgetAppLinkClicked({ widgetName, widgetSize, deepLink, deepLinkScreenName });
  return true;
}
