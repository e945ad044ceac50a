import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';
import { checkIfWidgetDeepLinkAndSendSegmentEventIfValid } from '../widgets/checkIfWidgetDeepLink';

/**
 * Creates the handler for a link to the user's accounts. Several links open this screen, so
 * analytics events name the link in `deepLink`.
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
