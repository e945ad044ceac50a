/*
 * Makes the function that sends the OverrideUserContentSet mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { OverrideUserContentSetDocument } from './OverrideUserContentSet.generated';

export const overrideUserContentSet = createMutation(() => OverrideUserContentSetDocument);
