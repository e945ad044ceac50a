/*
 * Defines the mutation that updates an existing value of an asset.
 */
import { createMutation } from '~/graphql/createMutation';
import { UpdateAssetValueDocument } from './UpdateAssetValue.generated';

export const updateAssetValue = createMutation(() => UpdateAssetValueDocument);
