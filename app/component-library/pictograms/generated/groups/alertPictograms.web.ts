import { onDemand } from '~/component-library/icons/onDemand';
import { NetworkError } from '../drawings/NetworkError';

export const alertPictograms = {
  applyOnlineBankRewards: onDemand(
    async () => (await import('../drawings/ApplyOnlineBankRewards')).ApplyOnlineBankRewards,
  ),
  authentication: onDemand(async () => (await import('../drawings/Authentication')).Authentication),
  bankAlertTriangle: onDemand(
    async () => (await import('../drawings/BankAlertTriangle')).BankAlertTriangle,
  ),
  idVerification: onDemand(async () => (await import('../drawings/IdVerification')).IdVerification),
  issue: onDemand(async () => (await import('../drawings/Issue')).Issue),
  lowBalanceAlert: onDemand(
    async () => (await import('../drawings/LowBalanceAlert')).LowBalanceAlert,
  ),
  networkError: NetworkError,
  newSubscription: onDemand(
    async () => (await import('../drawings/NewSubscription')).NewSubscription,
  ),
  subscriptionIncrease: onDemand(
    async () => (await import('../drawings/SubscriptionIncrease')).SubscriptionIncrease,
  ),
  timeUp: onDemand(async () => (await import('../drawings/TimeUp')).TimeUp),
  unsavedChanges: onDemand(async () => (await import('../drawings/UnsavedChanges')).UnsavedChanges),
};
