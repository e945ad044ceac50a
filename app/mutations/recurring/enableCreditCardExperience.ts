/*
 * Defines the mutation that enables the credit card experience.
 */
import { createMutation } from '~/graphql/createMutation';

import { EnableCreditCardExperienceDocument } from './EnableCreditCardExperience.generated';

export const enableCreditCardExperience = createMutation(() => EnableCreditCardExperienceDocument);
