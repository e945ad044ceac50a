import { onDemand } from '~/component-library/icons/onDemand';
import { AccountBalance } from '../drawings/AccountBalance';
import { Budget } from '../drawings/Budget';
import { CreditCard } from '../drawings/CreditCard';
import { CreditCardPayment } from '../drawings/CreditCardPayment';
import { Income } from '../drawings/Income';
import { InternalTransfer } from '../drawings/InternalTransfer';
import { Investment } from '../drawings/Investment';
import { Money } from '../drawings/Money';
import { MoneySign } from '../drawings/MoneySign';
import { MoneyStack } from '../drawings/MoneyStack';
import { PiggyBank } from '../drawings/PiggyBank';
import { Savings } from '../drawings/Savings';

export const moneyIcons = {
  accountBalance: AccountBalance,
  bankBuilding: onDemand(async () => (await import('../drawings/BankBuilding')).BankBuilding),
  bitcoin: onDemand(async () => (await import('../drawings/Bitcoin')).Bitcoin),
  budget: Budget,
  coin: onDemand(async () => (await import('../drawings/Coin')).Coin),
  creditCard: CreditCard,
  creditCardPayment: CreditCardPayment,
  goal: onDemand(async () => (await import('../drawings/Goal')).Goal),
  ignore: onDemand(async () => (await import('../drawings/Ignore')).Ignore),
  income: Income,
  internalTransfer: InternalTransfer,
  investment: Investment,
  lowerBills: onDemand(async () => (await import('../drawings/LowerBills')).LowerBills),
  money: Money,
  moneyBag: onDemand(async () => (await import('../drawings/MoneyBag')).MoneyBag),
  moneyCut: onDemand(async () => (await import('../drawings/MoneyCut')).MoneyCut),
  moneyReduce: onDemand(async () => (await import('../drawings/MoneyReduce')).MoneyReduce),
  moneyShield: onDemand(async () => (await import('../drawings/MoneyShield')).MoneyShield),
  moneySign: MoneySign,
  moneySignOff: onDemand(async () => (await import('../drawings/MoneySignOff')).MoneySignOff),
  moneyStack: MoneyStack,
  percentage: onDemand(async () => (await import('../drawings/Percentage')).Percentage),
  piggyBank: PiggyBank,
  reimbursement: onDemand(async () => (await import('../drawings/Reimbursement')).Reimbursement),
  savings: Savings,
  savingsTransfer: onDemand(
    async () => (await import('../drawings/SavingsTransfer')).SavingsTransfer,
  ),
  taxDeductible: onDemand(async () => (await import('../drawings/TaxDeductible')).TaxDeductible),
  vault: onDemand(async () => (await import('../drawings/Vault')).Vault),
  velmorCard: onDemand(async () => (await import('../drawings/VelmorCard')).VelmorCard),
  wallet: onDemand(async () => (await import('../drawings/Wallet')).Wallet),
};
