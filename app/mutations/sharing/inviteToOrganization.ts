/*
 * Defines the mutation that invites someone to an organization.
 */
import { createMutation } from '~/graphql/createMutation';
import { InviteToOrganizationDocument } from './InviteToOrganization.generated';

export const inviteToOrganization = createMutation(() => InviteToOrganizationDocument);
