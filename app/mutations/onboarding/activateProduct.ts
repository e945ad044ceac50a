/*
 * Defines the mutation that activates a product during onboarding.
 */
import { createMutation } from '~/graphql/createMutation';
import { ActivateProductDocument } from './ActivateProduct.generated';

export const activateProduct = createMutation(() => ActivateProductDocument);
