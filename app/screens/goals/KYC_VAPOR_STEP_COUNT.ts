/*
 * Derives the number of KYC steps from the route list, so both change together.
 */
import { Route } from '~/navigation/helpers/Route';

const KYC_VAPOR_STEPS = [
  Route.FinancialGoalsOnboarding_LegalAddressVapor,
  Route.FinancialGoalsOnboarding_DateOfBirthVapor,
  Route.FinancialGoalsOnboarding_SocialSecurityNumberVapor,
];

export const KYC_VAPOR_STEP_COUNT = KYC_VAPOR_STEPS.length;
