/*
 * Defines the mutation that enrolls the user in the liability entitlement.
 */
import { createMutation } from '~/graphql/createMutation';

import { EnrollInLiabilityEntitlementDocument } from './EnrollInLiabilityEntitlement.generated';

export const enrollInLiabilityEntitlement = createMutation(
  () => EnrollInLiabilityEntitlementDocument,
);
