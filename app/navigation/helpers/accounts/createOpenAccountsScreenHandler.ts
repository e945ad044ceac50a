import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';
import { checkIfWidgetDeepLinkAndSendSegmentEventIfValid } from '../widgets/checkIfWidgetDeepLink';

/**
 * Creates the action for a link that opens the user's accounts. Several links do, so analytics
 * events contain `deepLink` to distinguish them.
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
