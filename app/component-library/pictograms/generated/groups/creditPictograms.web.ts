/*
 * Maps the names of credit score pictograms to drawings in browsers, through functions that import
 * a module when they are called.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * Each credit profile level is a separate import, so showing one level does not require the
 * drawings of the others. The keys match the Android file.
 */
export const creditPictograms = {
  creditProfileAverage: drawOnDemand(
    async () => (await import('../drawings/CreditProfileAverage')).CreditProfileAverage,
  ),
  creditProfileBelowAverage: drawOnDemand(
    async () => (await import('../drawings/CreditProfileBelowAverage')).CreditProfileBelowAverage,
  ),
  creditProfileExcellent: drawOnDemand(
    async () => (await import('../drawings/CreditProfileExcellent')).CreditProfileExcellent,
  ),
  creditProfileGood: drawOnDemand(
    async () => (await import('../drawings/CreditProfileGood')).CreditProfileGood,
  ),
  creditProfilePoor: drawOnDemand(
    async () => (await import('../drawings/CreditProfilePoor')).CreditProfilePoor,
  ),
  creditScore: drawOnDemand(async () => (await import('../drawings/CreditScore')).CreditScore),
  scoreIncrease: drawOnDemand(
    async () => (await import('../drawings/ScoreIncrease')).ScoreIncrease,
  ),
};
