/*
 * Makes the function that sends the RemoveExperianAccountAlias mutation, the counterpart of
 * setExperianAccountAlias.
 */
import { createMutation } from '~/graphql/createMutation';
import { RemoveExperianAccountAliasDocument } from './RemoveExperianAccountAlias.generated';

export const removeExperianAccountAlias = createMutation(() => RemoveExperianAccountAliasDocument);
