import { navigateHomeStack } from '../navigate';
import { Route } from '../Route';
import { checkIfWidgetDeepLinkAndSendSegmentEventIfValid } from '../widgets/checkIfWidgetDeepLink';

/** Several links lead to the accounts; each is counted under its own name. */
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
