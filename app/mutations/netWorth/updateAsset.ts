/*
 * Defines the mutation that updates an existing asset.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateAssetDocument } from './UpdateAsset.generated';

export const updateAsset = createMutation(() => UpdateAssetDocument);
