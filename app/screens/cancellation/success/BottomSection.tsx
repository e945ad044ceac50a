/*
 * Fills the lower part of the success screen: a card with bills that can be negotiated, or a
 * feedback prompt when there are none. Both the choice and the card read the same fragment through
 * one helper, so they cannot disagree. Pressing a row starts a negotiation for that bill, and the
 * card's button starts one without a bill; either way the modal closes first.
 */
import {
  Button,
  Card,
  CardFooter,
  CardSectionHeader,
  CardText,
  ContentRow,
  ServiceLogo,
} from '~/component-library';
import { FeedbackPrompt } from '~/components/feedback/FeedbackPrompt';
import { useAppName } from '~/config/useAppName';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { formatFrequency } from '~/utilities/dates/formatFrequency';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { useBusy } from '~/utilities/react/useBusy';
import {
  NegotiableSubscriptionsFragmentDoc,
  type NegotiableSubscriptionsFragment,
} from './CancelSubscriptionSuccess.generated';
import { openNegotiation } from './openNegotiation';

type Edge = NegotiableSubscriptionsFragment['negotiableSubscriptions']['edges'][number];

/**
 * The argument type follows openNegotiation, so null is allowed and stands for no particular bill.
 */
type Lower = (bill: Parameters<typeof openNegotiation>[0]) => void;

interface RowProps extends Pick<Edge, 'node'> {
  isLast: boolean;
  lower: Lower;
}

/**
 * Passes on only the id and the service's id and name, not the whole node. A subscription without
 * a last transaction shows an empty value instead of an amount.
 */
const NegotiableSubscriptionRow = ({ node, isLast, lower }: RowProps) => (
  <ContentRow
    logo={<ServiceLogo size={36} subscription={node} />}
    label={node.custom_name || node.service?.name || ''}
    description={formatFrequency(node.frequency)}
    value={node.lastTransaction ? formatCurrency({ amount: node.lastTransaction.amount }) : ''}
    border={!isLast}
    onPress={() =>
      lower({
        id: node.id,
        service: node.service && { id: node.service.id, name: node.service.name },
      })
    }
  />
);

export interface Negotiable {
  fragment: FragmentType<typeof NegotiableSubscriptionsFragmentDoc> | null | undefined;
}

/**
 * A missing fragment, for example while there is no viewer, gives an empty list, so callers need
 * no null checks.
 */
const getFragmentNegotiableSubscriptions = (fragment: Negotiable['fragment']) =>
  getFragment(NegotiableSubscriptionsFragmentDoc, fragment)?.negotiableSubscriptions.edges ?? [];

/**
 * Exported because the success screen also needs the answer: its "Done" button turns secondary
 * when this card, with its own main button, is shown.
 */
export const showNegotiableSubscriptions = (fragment: Negotiable['fragment']): boolean =>
  getFragmentNegotiableSubscriptions(fragment).length > 0;

function BottomSection_NegotiableSubscriptions({ fragment }: Negotiable) {
  const closeModal = useCloseModal();
  const [, once] = useBusy();
  // The negotiation opens only after the promise from closeModal has resolved; if closing fails,
  // it does not open. The rows and the button share this one handler, and therefore the same busy
  // guard.
  const lower: Lower = (bill) => void once(() => closeModal().then(() => openNegotiation(bill)));
  return (
    <Card
      mh={2}
      mb={3}
      variant="secondary"
      sectionHeader={<CardSectionHeader variant="success" label="Recommended for you" />}
      text={<CardText headline="Let’s take your savings even further by negotiating your bills." />}
      slot={getFragmentNegotiableSubscriptions(fragment).map(({ node }, index, edges) => (
        <NegotiableSubscriptionRow
          key={node.id}
          node={node}
          isLast={index === edges.length - 1}
          lower={lower}
        />
      ))}
      footer={
        <CardFooter
          footerType="singleButton"
          button={<Button width="full-width" label="Get started" onPress={() => lower(null)} />}
        />
      }
    />
  );
}

/**
 * With one negotiable subscription the card appears with a single row without a border; with an
 * empty list the feedback prompt takes its place.
 */
export function BottomSection({ fragment }: Negotiable) {
  const appName = useAppName();
  return showNegotiableSubscriptions(fragment) ? (
    <BottomSection_NegotiableSubscriptions fragment={fragment} />
  ) : (
    <FeedbackPrompt mh={2} mb={4} featureIdentifier="cancellation" featureName={appName} />
  );
}
