/*
 * Maps the names of alert and status pictograms to drawings in browsers. The drawings are separate
 * dynamic imports, except `NetworkError`, which is imported statically and so arrives together
 * with this module.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';
import { NetworkError } from '../drawings/NetworkError';

/**
 * `networkError` must stay a static import. A dynamic one would need the network at the very
 * moment when the connection has failed, and the drawing could not appear. It is therefore a plain
 * component, without `drawOnDemand`.
 */
export const alertPictograms = {
  applyOnlineBankRewards: drawOnDemand(
    async () => (await import('../drawings/ApplyOnlineBankRewards')).ApplyOnlineBankRewards,
  ),
  authentication: drawOnDemand(
    async () => (await import('../drawings/Authentication')).Authentication,
  ),
  bankAlertTriangle: drawOnDemand(
    async () => (await import('../drawings/BankAlertTriangle')).BankAlertTriangle,
  ),
  idVerification: drawOnDemand(
    async () => (await import('../drawings/IdVerification')).IdVerification,
  ),
  issue: drawOnDemand(async () => (await import('../drawings/Issue')).Issue),
  lowBalanceAlert: drawOnDemand(
    async () => (await import('../drawings/LowBalanceAlert')).LowBalanceAlert,
  ),
  networkError: NetworkError,
  newSubscription: drawOnDemand(
    async () => (await import('../drawings/NewSubscription')).NewSubscription,
  ),
  subscriptionIncrease: drawOnDemand(
    async () => (await import('../drawings/SubscriptionIncrease')).SubscriptionIncrease,
  ),
  timeUp: drawOnDemand(async () => (await import('../drawings/TimeUp')).TimeUp),
  unsavedChanges: drawOnDemand(
    async () => (await import('../drawings/UnsavedChanges')).UnsavedChanges,
  ),
};
