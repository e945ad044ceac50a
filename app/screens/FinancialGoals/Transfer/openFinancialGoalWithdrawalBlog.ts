/*
 * Opens the page about withdrawal timing, without waiting for the outcome.
 */
import { URLS } from '~/config/URLS';
import { openExternalLink } from '~/utilities/links/openExternalLink';

export const openFinancialGoalWithdrawalBlog = (): void =>
  void openExternalLink(URLS.VELMOR_MONEY_FINANCIAL_GOALS_WITHDRAWAL_TIMING);
