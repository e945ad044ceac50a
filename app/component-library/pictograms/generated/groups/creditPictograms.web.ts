import { onDemand } from '~/component-library/icons/onDemand';

export const creditPictograms = {
  creditProfileAverage: onDemand(
    async () => (await import('../drawings/CreditProfileAverage')).CreditProfileAverage,
  ),
  creditProfileBelowAverage: onDemand(
    async () => (await import('../drawings/CreditProfileBelowAverage')).CreditProfileBelowAverage,
  ),
  creditProfileExcellent: onDemand(
    async () => (await import('../drawings/CreditProfileExcellent')).CreditProfileExcellent,
  ),
  creditProfileGood: onDemand(
    async () => (await import('../drawings/CreditProfileGood')).CreditProfileGood,
  ),
  creditProfilePoor: onDemand(
    async () => (await import('../drawings/CreditProfilePoor')).CreditProfilePoor,
  ),
  creditScore: onDemand(async () => (await import('../drawings/CreditScore')).CreditScore),
  scoreIncrease: onDemand(async () => (await import('../drawings/ScoreIncrease')).ScoreIncrease),
};
