import { onDemand } from '~/component-library/icons/onDemand';

export const creditPictograms = {
  creditProfileAverage: onDemand(
    () => require('../drawings/CreditProfileAverage').CreditProfileAverage,
  ),
  creditProfileBelowAverage: onDemand(
    () => require('../drawings/CreditProfileBelowAverage').CreditProfileBelowAverage,
  ),
  creditProfileExcellent: onDemand(
    () => require('../drawings/CreditProfileExcellent').CreditProfileExcellent,
  ),
  creditProfileGood: onDemand(() => require('../drawings/CreditProfileGood').CreditProfileGood),
  creditProfilePoor: onDemand(() => require('../drawings/CreditProfilePoor').CreditProfilePoor),
  creditScore: onDemand(() => require('../drawings/CreditScore').CreditScore),
  scoreIncrease: onDemand(() => require('../drawings/ScoreIncrease').ScoreIncrease),
};
