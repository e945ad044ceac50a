/*
 * Defines the mutation that reports that a Plaid link issue was followed on mobile.
 */
import { createMutation } from '~/graphql/createMutation';
import { PlaidLinkIssueFollowedMobileDocument } from './PlaidLinkIssueFollowedMobile.generated';

export const plaidLinkIssueFollowed = createMutation(() => PlaidLinkIssueFollowedMobileDocument);
