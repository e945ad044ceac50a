import { BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES } from './BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES';
import { getStatementProduct } from './getStatementProduct';

interface Account {
  enabled: boolean;
  source: string;
  customType?: string | null | undefined;
}

/**
 * Excludes accounts that are filled from uploaded statements, because a statement does not contain
 * today’s balance.
 */
export const canHaveBalanceAlert = ({ enabled, source, customType }: Account): boolean =>
  enabled &&
  !getStatementProduct(source) &&
  BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES.some((type) => type === customType);
