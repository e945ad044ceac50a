import { onDemand } from '~/component-library/icons/onDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

export const moneyIcons = {
  accountBalance: onDemand<DrawingProps>(
    () => require('../drawings/AccountBalance').AccountBalance,
  ),
  bankBuilding: onDemand<DrawingProps>(() => require('../drawings/BankBuilding').BankBuilding),
  bitcoin: onDemand<DrawingProps>(() => require('../drawings/Bitcoin').Bitcoin),
  budget: onDemand<DrawingProps>(() => require('../drawings/Budget').Budget),
  coin: onDemand<DrawingProps>(() => require('../drawings/Coin').Coin),
  creditCard: onDemand<DrawingProps>(() => require('../drawings/CreditCard').CreditCard),
  creditCardPayment: onDemand<DrawingProps>(
    () => require('../drawings/CreditCardPayment').CreditCardPayment,
  ),
  goal: onDemand<DrawingProps>(() => require('../drawings/Goal').Goal),
  ignore: onDemand<DrawingProps>(() => require('../drawings/Ignore').Ignore),
  income: onDemand<DrawingProps>(() => require('../drawings/Income').Income),
  internalTransfer: onDemand<DrawingProps>(
    () => require('../drawings/InternalTransfer').InternalTransfer,
  ),
  investment: onDemand<DrawingProps>(() => require('../drawings/Investment').Investment),
  lowerBills: onDemand<DrawingProps>(() => require('../drawings/LowerBills').LowerBills),
  money: onDemand<DrawingProps>(() => require('../drawings/Money').Money),
  moneyBag: onDemand<DrawingProps>(() => require('../drawings/MoneyBag').MoneyBag),
  moneyCut: onDemand<DrawingProps>(() => require('../drawings/MoneyCut').MoneyCut),
  moneyReduce: onDemand<DrawingProps>(() => require('../drawings/MoneyReduce').MoneyReduce),
  moneyShield: onDemand<DrawingProps>(() => require('../drawings/MoneyShield').MoneyShield),
  moneySign: onDemand<DrawingProps>(() => require('../drawings/MoneySign').MoneySign),
  moneySignOff: onDemand<DrawingProps>(() => require('../drawings/MoneySignOff').MoneySignOff),
  moneyStack: onDemand<DrawingProps>(() => require('../drawings/MoneyStack').MoneyStack),
  percentage: onDemand<DrawingProps>(() => require('../drawings/Percentage').Percentage),
  piggyBank: onDemand<DrawingProps>(() => require('../drawings/PiggyBank').PiggyBank),
  reimbursement: onDemand<DrawingProps>(() => require('../drawings/Reimbursement').Reimbursement),
  savings: onDemand<DrawingProps>(() => require('../drawings/Savings').Savings),
  savingsTransfer: onDemand<DrawingProps>(
    () => require('../drawings/SavingsTransfer').SavingsTransfer,
  ),
  taxDeductible: onDemand<DrawingProps>(() => require('../drawings/TaxDeductible').TaxDeductible),
  vault: onDemand<DrawingProps>(() => require('../drawings/Vault').Vault),
  velmorCard: onDemand<DrawingProps>(() => require('../drawings/VelmorCard').VelmorCard),
  wallet: onDemand<DrawingProps>(() => require('../drawings/Wallet').Wallet),
};
