import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';
import { checkIfWidgetDeepLinkAndSendSegmentEventIfValid } from '../widgets/checkIfWidgetDeepLink';

/**
 * Creates the handler of a link to the user's accounts. `deepLink` is the link's name in analytics,
 * because several links open this screen.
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
