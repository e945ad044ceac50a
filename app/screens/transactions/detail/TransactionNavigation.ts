/*
 * Describes the navigation functions that the detail screen receives as props, so that its
 * components need not take the whole navigation object.
 */
import type { AppNavigation } from '~/navigation/helpers/navigationRefs';

export interface TransactionNavigation {
  goBack: () => void;
  setNavigationOptions: AppNavigation['setOptions'];
  setNavigationParams: (params: {
    transactionId: string;
    showRelated?: boolean;
    isIncome?: boolean | undefined;
  }) => void;
  setTransactionId: (transactionId: string) => void;
}
