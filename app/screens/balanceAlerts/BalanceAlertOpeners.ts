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

/** Each shows a page that hands its value back to the form. */
export interface BalanceAlertOpeners {
  navigateToBalanceAlertSelectAccount: (params: SelectAccountParams) => void;
  navigateToBalanceAlertChooseDirection: (params: ChooseDirectionParams) => void;
  navigateToBalanceAlertEnterAmount: (params: EnterAmountParams) => void;
}
