/*
 * Makes the function that sends the SetExperianAccountAlias mutation, the counterpart of
 * removeExperianAccountAlias.
 */
import { createMutation } from '~/graphql/createMutation';
import { SetExperianAccountAliasDocument } from './SetExperianAccountAlias.generated';

export const setExperianAccountAlias = createMutation(() => SetExperianAccountAliasDocument);
