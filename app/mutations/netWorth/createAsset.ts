/*
 * Defines the mutation that creates an asset for the net worth.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateAssetDocument } from './CreateAsset.generated';

export const createAsset = createMutation(() => CreateAssetDocument);
