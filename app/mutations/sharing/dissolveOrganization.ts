/*
 * Defines the mutation that dissolves an organization.
 */
import { createMutation } from '~/graphql/createMutation';
import { DissolveOrganizationDocument } from './DissolveOrganization.generated';

export const dissolveOrganization = createMutation(() => ({
  query: DissolveOrganizationDocument,
  // Callers pass nothing, so they can't choose which organization is meant.
  wrap: (run) => () => run({ input: {} }),
}));
