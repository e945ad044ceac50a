import { BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES } from './BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES';
import { getStatementProduct } from './getStatementProduct';

interface Account {
  enabled: boolean;
  source: string;
  customType?: string | null | undefined;
}

/** Statements hold no balance that could be watched. */
export const canHaveBalanceAlert = ({ enabled, source, customType }: Account): boolean =>
  enabled &&
  !getStatementProduct(source) &&
  BALANCE_ALERT_ACCOUNT_CUSTOM_TYPES.some((type) => type === customType);
