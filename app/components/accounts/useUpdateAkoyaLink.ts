import type { LinkFailure } from '~/components/linking/linkTypes';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import type { InstitutionConnectPurpose } from '~/graphql/schema.generated';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { UseUpdateAkoyaLinkDocument } from './UseUpdateAkoyaLink.generated';

interface AkoyaLinkOptions {
  institutionConnectPurpose: InstitutionConnectPurpose;
  institutionId: string;
  onSuccess?: (() => void) | undefined;
  onLoading?: ((isLoading: boolean) => void) | undefined;
  /** If missing, `updateAkoyaLink` rejects when the link dialog cannot be opened. */
  onError?: ((failure: LinkFailure) => void) | undefined;
}

/**
 * Loads the bank and the URL of its consent page. Bypasses the cache, because each URL works only
 * once.
 */
async function fetchInstitution(id: string, purpose: InstitutionConnectPurpose) {
  const { data, error } = await executeGraphQLQuery(
    UseUpdateAkoyaLinkDocument,
    { id, institutionConnectPurpose: purpose },
    { requestPolicy: 'network-only' },
  );
  if (error) throw error;
  const institution = data?.institution;
  if (institution?.__typename !== 'Institution') throw new Error('data is not an institution');
  if (institution.source !== 'akoya') {
    throw new Error('Cannot update a non akoya institution on an akoya flow');
  }
  return institution;
}

async function updateAkoyaLink(options: AkoyaLinkOptions): Promise<void> {
  const { institutionConnectPurpose, institutionId, onSuccess, onLoading, onError } = options;
  onLoading?.(true);
  try {
    const institution = await fetchInstitution(institutionId, institutionConnectPurpose);
    onLoading?.(false);
    await openModal(Route.AppModal_ConnectAccount, {
      mode: 'akoyaLinkStart',
      institution,
      onSuccess,
      onError,
    });
  } catch (error) {
    onLoading?.(false);
    if (!onError) throw error;
    onError({ errorType: 'unknown', error });
  }
}

/** Returns the function that renews a connection on the bank's own web pages. */
export const useUpdateAkoyaLink = () => updateAkoyaLink;
