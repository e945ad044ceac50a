import { onDemand } from '~/component-library/icons/onDemand';

export const alertPictograms = {
  applyOnlineBankRewards: onDemand(
    () => require('../drawings/ApplyOnlineBankRewards').ApplyOnlineBankRewards,
  ),
  authentication: onDemand(() => require('../drawings/Authentication').Authentication),
  bankAlertTriangle: onDemand(() => require('../drawings/BankAlertTriangle').BankAlertTriangle),
  idVerification: onDemand(() => require('../drawings/IdVerification').IdVerification),
  issue: onDemand(() => require('../drawings/Issue').Issue),
  lowBalanceAlert: onDemand(() => require('../drawings/LowBalanceAlert').LowBalanceAlert),
  networkError: onDemand(() => require('../drawings/NetworkError').NetworkError),
  newSubscription: onDemand(() => require('../drawings/NewSubscription').NewSubscription),
  subscriptionIncrease: onDemand(
    () => require('../drawings/SubscriptionIncrease').SubscriptionIncrease,
  ),
  timeUp: onDemand(() => require('../drawings/TimeUp').TimeUp),
  unsavedChanges: onDemand(() => require('../drawings/UnsavedChanges').UnsavedChanges),
};
