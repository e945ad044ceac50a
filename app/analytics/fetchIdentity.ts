import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { Identity } from './identify';
import { IdentifyUserDocument } from './IdentifyUser.generated';

/** Loads the data about the signed-in user that the analytics services may receive. */
export async function fetchIdentity(): Promise<Identity> {
  const { data, error } = await executeGraphQLQuery(
    IdentifyUserDocument,
    {},
    { requestPolicy: 'network-only' },
  );
  if (error) throw error;
  if (!data?.viewer) throw new Error('No data returned from IdentifyUser query');
  const { name, email, brazeToken } = data.viewer;
  return { name, email, brazeWebToken: brazeToken };
}
