/*
 * Defines the mutation that deletes a potential account or asset. A repeat after a lost response
 * carries the same `clientMutationId` as the first request.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { DeletePotentialAccountOrAssetDocument } from './DeletePotentialAccountOrAsset.generated';

export const deletePotentialAccountOrAsset = createMutation(() => ({
  query: DeletePotentialAccountOrAssetDocument,
  wrap: (run) => onlyOnce('deletePotentialAccountOrAsset')(run),
}));
