/*
 * Defines the mutation that creates a manual debt that is backed by an asset.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateManualAssetBackedDebtDocument } from './CreateManualAssetBackedDebt.generated';

export const createManualAssetBackedDebt = createMutation(
  () => CreateManualAssetBackedDebtDocument,
);
