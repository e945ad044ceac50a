/*
 * Defines the mutation that adds a value to an asset.
 */
import { createMutation } from '~/graphql/createMutation';
import { CreateAssetValueDocument } from './CreateAssetValue.generated';

export const createAssetValue = createMutation(() => CreateAssetValueDocument);
