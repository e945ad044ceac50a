/*
 * Sends the HaggleraySubmitMissingInformation mutation with the input version filled in.
 */
import { createMutation } from '~/graphql/createMutation';
import type { HaggleraySubmitMissingInformationInput } from '~/graphql/schema.generated';
import { HaggleraySubmitMissingInformationDocument } from './HaggleraySubmitMissingInformation.generated';

const send = createMutation(() => HaggleraySubmitMissingInformationDocument);

/**
 * The type leaves out version, so callers don't choose it and 2 is sent.
 */
export const haggleraySubmitMissingInformation = (
  input: Omit<HaggleraySubmitMissingInformationInput, 'version'>,
) => send({ version: 2, ...input });
