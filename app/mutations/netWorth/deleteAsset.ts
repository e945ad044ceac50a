/*
 * Defines the mutation that deletes an asset. A repeat after a lost response carries the same
 * `clientMutationId`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { DeleteAssetDocument } from './DeleteAsset.generated';

export const deleteAsset = createMutation(() => ({
  query: DeleteAssetDocument,
  wrap: (run) => onlyOnce('deleteAsset')(run),
}));
