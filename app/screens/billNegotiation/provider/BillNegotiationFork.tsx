/*
 * Chooses the first step of a negotiation from what is known about the provider. Without a service
 * id the bill upload is shown at once and no query is sent. With an id, a query tells whether the
 * provider needs a bill and whether the user may sign in, and the inner component turns these two
 * answers into the account form, the upload or the sign-in form.
 */
import type { ComponentProps } from 'react';
import { Box, Spinner } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { useKeptWhile } from '~/utilities/react/useKeptWhile';
import { BillNegotiationInfo } from '../info/BillNegotiationInfo';
import { BillNegotiationCredentials } from '../link/BillNegotiationCredentials';
import { BillNegotiationUpload } from '../upload/BillNegotiationUpload';
import { BillNegotiationForkDocument } from './BillNegotiationFork.generated';

type Props = ComponentProps<typeof BillNegotiationInfo> &
  ComponentProps<typeof BillNegotiationUpload> &
  Omit<
    ComponentProps<typeof BillNegotiationCredentials>,
    'serviceId' | 'serviceName' | 'subscriptionId'
  >;

interface InnerProps extends Props {
  serviceId: string;
  /**
   * Comes from `negotiationRequiresBill`. When it is true, signing in and uploading the bill are
   * the two ways to meet the requirement.
   */
  requiresCredentials: boolean;
  canUseCredentials: boolean;
}

function BillNegotiationForkInner({
  requiresCredentials,
  canUseCredentials,
  ...props
}: InnerProps) {
  if (!requiresCredentials) return <BillNegotiationInfo {...props} />;
  if (!canUseCredentials) return <BillNegotiationUpload {...props} />;
  const { subscriptionId, serviceName } = props.billNegotiationData;
  return (
    <BillNegotiationCredentials
      {...props}
      serviceName={serviceName}
      subscriptionId={subscriptionId}
    />
  );
}

function BillNegotiationForkWithServiceId({ serviceId, ...props }: Props & { serviceId: string }) {
  const [{ data, fetching, stale }] = useQuery({
    query: BillNegotiationForkDocument,
    variables: { serviceId, serviceIdRelayID: serviceId },
    isEssential: true,
  });
  const isSettled = Boolean(data) && !fetching && !stale;
  // Keeps the previous data during a refresh, so that typed text and a running sign-in are not
  // lost.
  const answer = useKeptWhile(!isSettled, isSettled ? data : undefined);
  if (!answer)
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Spinner />
      </Box>
    );

  const { service, viewer } = answer;
  // Missing data leads to the upload: a service that was not found counts as requiring a bill, and
  // a missing viewer counts as unable to sign in.
  return (
    <BillNegotiationForkInner
      {...props}
      serviceId={serviceId}
      requiresCredentials={
        !service || (service.__typename === 'Service' && service.negotiationRequiresBill)
      }
      canUseCredentials={viewer?.appFeatures.bnCredentials ?? false}
    />
  );
}

/**
 * Asks for what the negotiation with this provider requires: a form, a login or the bill itself.
 */
export function BillNegotiationFork(props: Props) {
  const { serviceId } = props.billNegotiationData;
  // The key remounts the component when the provider changes, so that an answer kept for one
  // provider is never used for another.
  return serviceId ? (
    <BillNegotiationForkWithServiceId key={serviceId} {...props} serviceId={serviceId} />
  ) : (
    <BillNegotiationUpload {...props} />
  );
}
