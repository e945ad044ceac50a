/*
 * Introduces bill negotiation and starts the flow for a bill that is already known. The hook loads
 * the subscription, if there is one, records the screen view and hands the IDs to the flow. The
 * content component shows the promises and, on the button press, reports which parts of the bill
 * are known so that the caller can choose the next step.
 */
import { useEffect } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, ContentRow } from '~/component-library';
import { BillLowerPictogram } from '~/components/billNegotiation/BillLowerPictogram';
import { BILL_NEGOTIATIONS_DOLLARS_SAVED_MILLIONS } from '~/components/billNegotiation/marketingFigures';
import { castToGlobalId } from '~/graphql/castToGlobalId';
import { useQuery } from '~/graphql/useQuery';
import type { BeginFlow } from '../BillNegotiationData';
import { Step } from '../Step';
import { trackBillNegotiationSelected } from '../trackBillNegotiationSelected';
import { BillNegotiationIntroDocument } from './BillNegotiationIntro.generated';
import { LowerBillsSocialProof } from './LowerBillsSocialProof';

interface Props {
  subscriptionId: string | null;
  beginFlow: BeginFlow;
  onContinue: (known: { hasService: boolean; hasSubscription: boolean }) => void;
}

/**
 * The label doubles as the React key in the list below, so each one must be different.
 */
const PROMISES = [
  [
    'We negotiate the best rate',
    `We’ve saved over $${BILL_NEGOTIATIONS_DOLLARS_SAVED_MILLIONS} million for our users by getting them the best deal.`,
  ],
  [
    'We split the savings',
    'We charge you a percentage of the first year’s savings to cover our costs. If we don’t find you savings, you pay nothing!',
  ],
] as const;

function useBillNegotiationIntro(subscriptionId: string | null, beginFlow: BeginFlow) {
  // The query runs even without a subscription. In that case includeSubscription is false, and an
  // ID is still passed because the variable is filled either way.
  const [{ data, fetching }] = useQuery({
    query: BillNegotiationIntroDocument,
    variables: {
      subscriptionId: subscriptionId ?? castToGlobalId(''),
      includeSubscription: Boolean(subscriptionId),
    },
    isEssential: true,
  });
  const subscription = data?.viewer?.subscription;
  // Taken out as plain strings so that the effect below compares values. A refetch that returns a
  // new but equal subscription object therefore does not begin the flow again.
  const [id, serviceId, serviceName] = [
    subscription?.id,
    subscription?.service?.id,
    subscription?.service?.name,
  ];
  useEffect(() => {
    if (!fetching) trackEvent('Bill Negotiation Intro Screen Seen');
  }, [fetching]);
  // Does nothing until a subscription has loaded. The caller must keep beginFlow stable between
  // renders, because a new function each time would run this effect after every render.
  useEffect(() => {
    if (id) beginFlow({ subscriptionId: id, serviceId, serviceName });
  }, [id, serviceId, serviceName, beginFlow]);
  return { subscription, fetching };
}

/**
 * Derived from the hook's return type, so a value added there reaches the content through the
 * spread without a second declaration.
 */
type ContentProps = ReturnType<typeof useBillNegotiationIntro> & Pick<Props, 'onContinue'>;

function BillNegotiationIntroContent({ subscription, fetching, onContinue }: ContentProps) {
  // The button is disabled while the query is fetching, so these flags do not come from a first
  // load still under way. A subscription without a service gives hasSubscription true and
  // hasService false, and no subscription gives false for both.
  const start = () => {
    trackBillNegotiationSelected({
      service: subscription?.service,
      screenName: 'BillNegotiationPurpleIntro',
    });
    onContinue({
      hasSubscription: Boolean(subscription),
      hasService: Boolean(subscription?.service),
    });
  };
  return (
    <Step
      title="Let us lower your bills for you"
      align="center"
      pictogram={{
        size: 'small',
        isCustomPicto: <BillLowerPictogram width={100} />,
        accessibilityLabel: 'Illustration of scissors cutting a bill',
      }}
      footer={
        <>
          <Button label="Get started" isDisabled={fetching} isLoading={fetching} onPress={start} />
          <LowerBillsSocialProof />
        </>
      }
    >
      <Box mh={-2}>
        {PROMISES.map(([label, text]) => (
          <ContentRow
            key={label}
            icon={{ name: 'check' }}
            label={label}
            description={{ text, numberOfLines: 8 }}
          />
        ))}
      </Box>
    </Step>
  );
}

export function BillNegotiationIntro({ subscriptionId, beginFlow, onContinue }: Props) {
  const bill = useBillNegotiationIntro(subscriptionId, beginFlow);
  return <BillNegotiationIntroContent {...bill} onContinue={onContinue} />;
}
