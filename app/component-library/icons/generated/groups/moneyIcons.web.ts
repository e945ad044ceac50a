/*
 * Maps money, banking and card icon names to drawings for web, in two ways. Twelve drawings are
 * imported statically, so they are evaluated before the table is built and ship with whatever
 * loads it. The other eighteen go through drawOnDemand with a dynamic import, which lets a bundler
 * place them in separate chunks.
 */
import { drawOnDemand } from '../../drawOnDemand';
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

/**
 * Static entries hold the component itself, and deferred ones hold what drawOnDemand returns. To
 * move an icon from static to deferred, remove its import above as well as changing its entry; a
 * static import left in use keeps the drawing in the initial load. For example, money is ready at
 * once, while moneyBag has to wait for its import to resolve.
 */
export const moneyIcons = {
  accountBalance: AccountBalance,
  bankBuilding: drawOnDemand(async () => (await import('../drawings/BankBuilding')).BankBuilding),
  bitcoin: drawOnDemand(async () => (await import('../drawings/Bitcoin')).Bitcoin),
  budget: Budget,
  coin: drawOnDemand(async () => (await import('../drawings/Coin')).Coin),
  creditCard: CreditCard,
  creditCardPayment: CreditCardPayment,
  goal: drawOnDemand(async () => (await import('../drawings/Goal')).Goal),
  ignore: drawOnDemand(async () => (await import('../drawings/Ignore')).Ignore),
  income: Income,
  internalTransfer: InternalTransfer,
  investment: Investment,
  lowerBills: drawOnDemand(async () => (await import('../drawings/LowerBills')).LowerBills),
  money: Money,
  moneyBag: drawOnDemand(async () => (await import('../drawings/MoneyBag')).MoneyBag),
  moneyCut: drawOnDemand(async () => (await import('../drawings/MoneyCut')).MoneyCut),
  moneyReduce: drawOnDemand(async () => (await import('../drawings/MoneyReduce')).MoneyReduce),
  moneyShield: drawOnDemand(async () => (await import('../drawings/MoneyShield')).MoneyShield),
  moneySign: MoneySign,
  moneySignOff: drawOnDemand(async () => (await import('../drawings/MoneySignOff')).MoneySignOff),
  moneyStack: MoneyStack,
  percentage: drawOnDemand(async () => (await import('../drawings/Percentage')).Percentage),
  piggyBank: PiggyBank,
  reimbursement: drawOnDemand(async () => (await import('../drawings/Reimbursement')).Reimbursement),
  savings: Savings,
  savingsTransfer: drawOnDemand(
    async () => (await import('../drawings/SavingsTransfer')).SavingsTransfer,
  ),
  taxDeductible: drawOnDemand(async () => (await import('../drawings/TaxDeductible')).TaxDeductible),
  vault: drawOnDemand(async () => (await import('../drawings/Vault')).Vault),
  velmorCard: drawOnDemand(async () => (await import('../drawings/VelmorCard')).VelmorCard),
  wallet: drawOnDemand(async () => (await import('../drawings/Wallet')).Wallet),
};
