/*
 * Makes the function that sends the DeleteAsset mutation, without a wrap step.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeleteAssetDocument } from './DeleteAsset.generated';

export const deleteAsset = createMutation(() => DeleteAssetDocument);
