import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';
import { checkIfWidgetDeepLinkAndSendSegmentEventIfValid } from '../widgets/checkIfWidgetDeepLink';

/**
 * Creates the handler of a link to the user's accounts. Several links lead there, and `deepLink` is
 * the name under which this one is tracked.
 */
export const createOpenAccountsScreenHandler =
  (deepLink: string) =>
  ({ query }: { query: Readonly<Record<string, unknown>> }): Promise<void> => {
    const deepLinkScreenName = Route.HomeStack_SettingsFinancialAccounts;
    checkIfWidgetDeepLinkAndSendSegmentEventIfValid({
      params: query,
      deepLink,
      deepLinkScreenName,
    });
    return navigateHomeStack(Route.HomeStack_SettingsFinancialAccounts);
  };
