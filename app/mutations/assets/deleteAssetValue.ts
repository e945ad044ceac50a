/*
 * Makes the function that sends the DeleteAssetValue mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeleteAssetValueDocument } from './DeleteAssetValue.generated';

export const deleteAssetValue = createMutation(() => DeleteAssetValueDocument);
