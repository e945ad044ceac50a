/*
 * Maps the names of alert and status pictograms to drawings on Android. Each entry gives
 * `drawOnDemand` a function that requires one module and picks its named export.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * `require` is untyped, so the type checker does not notice a misspelled export name here. It
 * would give undefined at run time. Unlike on the web, `networkError` needs no special case.
 */
export const alertPictograms = {
  applyOnlineBankRewards: drawOnDemand(
    () => require('../drawings/ApplyOnlineBankRewards').ApplyOnlineBankRewards,
  ),
  authentication: drawOnDemand(() => require('../drawings/Authentication').Authentication),
  bankAlertTriangle: drawOnDemand(() => require('../drawings/BankAlertTriangle').BankAlertTriangle),
  idVerification: drawOnDemand(() => require('../drawings/IdVerification').IdVerification),
  issue: drawOnDemand(() => require('../drawings/Issue').Issue),
  lowBalanceAlert: drawOnDemand(() => require('../drawings/LowBalanceAlert').LowBalanceAlert),
  networkError: drawOnDemand(() => require('../drawings/NetworkError').NetworkError),
  newSubscription: drawOnDemand(() => require('../drawings/NewSubscription').NewSubscription),
  subscriptionIncrease: drawOnDemand(
    () => require('../drawings/SubscriptionIncrease').SubscriptionIncrease,
  ),
  timeUp: drawOnDemand(() => require('../drawings/TimeUp').TimeUp),
  unsavedChanges: drawOnDemand(() => require('../drawings/UnsavedChanges').UnsavedChanges),
};
