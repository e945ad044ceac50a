/*
 * Makes the function that sends the DeletePotentialAccountOrAsset mutation; one document serves
 * both kinds.
 */
import { createMutation } from '~/graphql/createMutation';
import { DeletePotentialAccountOrAssetDocument } from './DeletePotentialAccountOrAsset.generated';

export const deletePotentialAccountOrAsset = createMutation(
  () => DeletePotentialAccountOrAssetDocument,
);
