/*
 * Defines the mutation that tells the service about a followed deep link.
 */
import { createMutation } from '~/graphql/createMutation';
import { FollowDeepLinkDocument } from './FollowDeepLink.generated';

export const followDeepLink = createMutation(() => FollowDeepLinkDocument);
