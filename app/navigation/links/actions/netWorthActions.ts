/*
 * Maps the links about net worth to the tab, in its asset or debt mode if the link names one, or
 * to the screen of one asset.
 */
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import type { DeepLinkActions } from '../DeepLinkAction';
import { tab } from '../open';
import { readNodeId } from '../readQuery';

/**
 * The last template reads two ids: '/dashboard/grow/assets/a1/as1' gives account a1 and asset as1.
 */
export const netWorthActions: DeepLinkActions = {
  '/dashboard/grow': tab(Route.Home_NetWorth),
  '/dashboard/grow/assets': tab(Route.Home_NetWorth, { mode: 'assets' }),
  '/dashboard/grow/debt': tab(Route.Home_NetWorth, { mode: 'debt' }),
  '/dashboard/grow/assets/:accountId/:assetId': ({ params }) =>
    navigateHomeStack(Route.HomeStack_AssetBackedLoanScreen, {
      accountNodeId: readNodeId(params, 'accountId'),
      assetNodeId: readNodeId(params, 'assetId'),
      mode: 'value',
    }),
};
