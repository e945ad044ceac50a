/*
 * Opens the article about withdrawal times without waiting for the result.
 */
import { URLS } from '~/config/URLS';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';

export const openFinancialGoalWithdrawalBlog = (): void =>
  void openExternalLink(URLS.VELMOR_MONEY_FINANCIAL_GOALS_WITHDRAWAL_TIMING);
