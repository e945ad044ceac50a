/*
 * Defines the mutation that deletes one value of an asset. A repeat after a lost response carries
 * the same `clientMutationId`.
 */
import { createMutation } from '~/graphql/createMutation';
import { onlyOnce } from '~/graphql/onlyOnce';
import { DeleteAssetValueDocument } from './DeleteAssetValue.generated';

export const deleteAssetValue = createMutation(() => ({
  query: DeleteAssetValueDocument,
  wrap: (run) => onlyOnce('deleteAssetValue')(run),
}));
