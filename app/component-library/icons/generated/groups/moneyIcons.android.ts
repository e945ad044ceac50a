/*
 * Maps money, banking and card icon names to drawings for Android. Control passes from a table
 * entry to drawOnDemand, then to the arrow it was given, which requires one drawing module and
 * returns its named export. The require is synchronous, so the loader returns the component
 * directly and not a promise. The type import is erased at compile time and adds no run-time
 * dependency.
 */
import { drawOnDemand } from '../../drawOnDemand';
import type { DrawingProps } from '~/component-library/icons/createDrawing';

/**
 * Every entry is deferred here, even the twelve that the web table imports statically. To add an
 * icon, give it the same key in both tables, because code shared by the platforms looks it up by
 * that name. The path and the property read after it must name the same drawing: moneySignOff, for
 * example, requires '../drawings/MoneySignOff' and reads MoneySignOff. TypeScript does not check
 * that property, as require is untyped.
 */
export const moneyIcons = {
  accountBalance: drawOnDemand<DrawingProps>(
    () => require('../drawings/AccountBalance').AccountBalance,
  ),
  bankBuilding: drawOnDemand<DrawingProps>(() => require('../drawings/BankBuilding').BankBuilding),
  bitcoin: drawOnDemand<DrawingProps>(() => require('../drawings/Bitcoin').Bitcoin),
  budget: drawOnDemand<DrawingProps>(() => require('../drawings/Budget').Budget),
  coin: drawOnDemand<DrawingProps>(() => require('../drawings/Coin').Coin),
  creditCard: drawOnDemand<DrawingProps>(() => require('../drawings/CreditCard').CreditCard),
  creditCardPayment: drawOnDemand<DrawingProps>(
    () => require('../drawings/CreditCardPayment').CreditCardPayment,
  ),
  goal: drawOnDemand<DrawingProps>(() => require('../drawings/Goal').Goal),
  ignore: drawOnDemand<DrawingProps>(() => require('../drawings/Ignore').Ignore),
  income: drawOnDemand<DrawingProps>(() => require('../drawings/Income').Income),
  internalTransfer: drawOnDemand<DrawingProps>(
    () => require('../drawings/InternalTransfer').InternalTransfer,
  ),
  investment: drawOnDemand<DrawingProps>(() => require('../drawings/Investment').Investment),
  lowerBills: drawOnDemand<DrawingProps>(() => require('../drawings/LowerBills').LowerBills),
  money: drawOnDemand<DrawingProps>(() => require('../drawings/Money').Money),
  moneyBag: drawOnDemand<DrawingProps>(() => require('../drawings/MoneyBag').MoneyBag),
  moneyCut: drawOnDemand<DrawingProps>(() => require('../drawings/MoneyCut').MoneyCut),
  moneyReduce: drawOnDemand<DrawingProps>(() => require('../drawings/MoneyReduce').MoneyReduce),
  moneyShield: drawOnDemand<DrawingProps>(() => require('../drawings/MoneyShield').MoneyShield),
  moneySign: drawOnDemand<DrawingProps>(() => require('../drawings/MoneySign').MoneySign),
  moneySignOff: drawOnDemand<DrawingProps>(() => require('../drawings/MoneySignOff').MoneySignOff),
  moneyStack: drawOnDemand<DrawingProps>(() => require('../drawings/MoneyStack').MoneyStack),
  percentage: drawOnDemand<DrawingProps>(() => require('../drawings/Percentage').Percentage),
  piggyBank: drawOnDemand<DrawingProps>(() => require('../drawings/PiggyBank').PiggyBank),
  reimbursement: drawOnDemand<DrawingProps>(() => require('../drawings/Reimbursement').Reimbursement),
  savings: drawOnDemand<DrawingProps>(() => require('../drawings/Savings').Savings),
  savingsTransfer: drawOnDemand<DrawingProps>(
    () => require('../drawings/SavingsTransfer').SavingsTransfer,
  ),
  taxDeductible: drawOnDemand<DrawingProps>(() => require('../drawings/TaxDeductible').TaxDeductible),
  vault: drawOnDemand<DrawingProps>(() => require('../drawings/Vault').Vault),
  velmorCard: drawOnDemand<DrawingProps>(() => require('../drawings/VelmorCard').VelmorCard),
  wallet: drawOnDemand<DrawingProps>(() => require('../drawings/Wallet').Wallet),
};
