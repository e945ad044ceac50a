/*
 * Maps the names of credit score pictograms to drawings on Android, through functions that require
 * a module when they are called.
 */
import { drawOnDemand } from '~/component-library/icons/drawOnDemand';

/**
 * The credit profile levels are independent entries. Nothing here maps a score to a level, so the
 * caller must choose the name.
 */
export const creditPictograms = {
  creditProfileAverage: drawOnDemand(
    () => require('../drawings/CreditProfileAverage').CreditProfileAverage,
  ),
  creditProfileBelowAverage: drawOnDemand(
    () => require('../drawings/CreditProfileBelowAverage').CreditProfileBelowAverage,
  ),
  creditProfileExcellent: drawOnDemand(
    () => require('../drawings/CreditProfileExcellent').CreditProfileExcellent,
  ),
  creditProfileGood: drawOnDemand(() => require('../drawings/CreditProfileGood').CreditProfileGood),
  creditProfilePoor: drawOnDemand(() => require('../drawings/CreditProfilePoor').CreditProfilePoor),
  creditScore: drawOnDemand(() => require('../drawings/CreditScore').CreditScore),
  scoreIncrease: drawOnDemand(() => require('../drawings/ScoreIncrease').ScoreIncrease),
};
