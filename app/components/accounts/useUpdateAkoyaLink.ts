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
  /** Without it the returned promise fails. */
  onError?: ((failure: LinkFailure) => void) | undefined;
}

/** The address of the bank's consent page is good for one visit, so it is never a cached one. */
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

/** Renews a connection that is made on the bank's own pages. */
export const useUpdateAkoyaLink = () => updateAkoyaLink;
