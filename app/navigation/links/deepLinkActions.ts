import { bankingActions } from './actions/bankingActions';
import { billActions } from './actions/billActions';
import { creditActions } from './actions/creditActions';
import { dashboardActions } from './actions/dashboardActions';
import { goalActions } from './actions/goalActions';
import { netWorthActions } from './actions/netWorthActions';
import { offerActions } from './actions/offerActions';
import { recurringActions } from './actions/recurringActions';
import { settingsActions } from './actions/settingsActions';
import { spendingActions } from './actions/spendingActions';
import { testActions } from './actions/testActions';
import { transactionActions } from './actions/transactionActions';
import type { DeepLinkActions } from './DeepLinkAction';

/**
 * Maps each link template, such as `/support/chat/:conversationId`, to the action that opens the
 * link.
 */
export const deepLinkActions: DeepLinkActions = {
  ...settingsActions,
  ...dashboardActions,
  ...recurringActions,
  ...spendingActions,
  ...transactionActions,
  ...bankingActions,
  ...netWorthActions,
  ...creditActions,
  ...goalActions,
  ...billActions,
  ...offerActions,
  ...testActions,
};
