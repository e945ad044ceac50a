/*
 * Maps link patterns about bank accounts, payment methods and fee refunds to what they open. Most
 * entries open a modal with fixed parameters. The entries for a linking issue and a fee refund
 * take their ids from the link instead.
 */
import { trackPlaidEvent } from '~/analytics/trackPlaidEvent';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { logger } from '~/utilities/logger/logger';
import type { DeepLinkAction, DeepLinkActions } from '../DeepLinkAction';
import { modal } from '../open';
import { maskLink } from '../parseLink';
import { readNodeId, getText } from '../readQuery';

/**
 * Shared by the plain bank account link and `resolveIssue`, which adds the ids of the institution
 * and the issue.
 */
const LINKING = {
  mode: 'selectBank',
  shouldPromptForAnotherLink: false,
  institutionConnectPurpose: 'transactions',
} as const;

const resolveIssue: DeepLinkAction = ({ query, fullUrl }) => {
  const institutionId = getText(query, 'institutionId');
  const issueId = getText(query, 'issueId');
  // Both ids are required. If either is missing or empty, the link opens nothing and only leaves
  // an error in the log.
  if (!institutionId || !issueId) {
    logger.error('Invalid plaid resolve issue deeplink params', {
      institutionId,
      issueId,
      fullUrl: maskLink(fullUrl),
    });
    return undefined;
  }
  // The link goes through `maskLink` here and in the log above, so neither receives the raw URL.
  trackPlaidEvent('Plaid Account Linking Issue Notification Opened', {
    institution_id: institutionId,
    issue_id: issueId,
    full_url: maskLink(fullUrl),
    source: 'notification',
  });
  return openModal(Route.AppModal_ConnectAccount, {
    ...LINKING,
    plaidInstitutionId: institutionId,
    plaidIssueId: issueId,
  });
};

/**
 * `/link/plaid-redirect` is a known pattern whose action does nothing.
 */
export const bankingActions: DeepLinkActions = {
  '/link/bankaccount': modal(Route.AppModal_ConnectAccount, LINKING),
  '/link/plaid-resolve-issue': resolveIssue,
  '/link/plaid-redirect': () => undefined,
  '/link/applecard': modal(Route.AppModal_AppleCard, {
    mode: 'import-instructions',
    fromConnectAccount: false,
    product: 'appleCard',
  }),
  '/link/createbalancealert': modal(Route.AppModal_BalanceAlert, { mode: 'create' }),
  '/link/selectpaymentmethod': modal(Route.AppModal_PaymentSelector, {
    showNativePay: false,
    shouldSetDefault: false,
  }),
  '/link/accountsharing': modal(Route.AppModal_AccountSharing),
  '/dashboard/feeRefund/:globalInstitutionId': ({ params }) =>
    openModal(Route.AppModal_FeeRefunds, {
      institutionId: readNodeId(params, 'globalInstitutionId'),
    }),
};
