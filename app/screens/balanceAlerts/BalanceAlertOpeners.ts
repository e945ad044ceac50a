import type { BalanceAlertValues } from './BalanceAlertValues';

export interface SelectAccountParams {
  setAccount: (account: BalanceAlertValues['account']) => void;
}

export interface ChooseDirectionParams {
  setDirection: (direction: BalanceAlertValues['direction']) => void;
}

export interface EnterAmountParams {
  amount: number;
  setAmount: (amount: number) => void;
}

/** Each function opens a page on which the user chooses a value of the form. */
export interface BalanceAlertOpeners {
  navigateToBalanceAlertSelectAccount: (params: SelectAccountParams) => void;
  navigateToBalanceAlertChooseDirection: (params: ChooseDirectionParams) => void;
  navigateToBalanceAlertEnterAmount: (params: EnterAmountParams) => void;
}
