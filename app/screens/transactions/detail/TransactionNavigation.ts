import type { AppNavigation } from '~/navigation/helpers/navigationRefs';

/** Functions with which the screen goes back, changes its header or shows another transaction. */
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
