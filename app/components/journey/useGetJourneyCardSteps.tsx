/*
 * Builds the list of step cards that the journey card shows. Each step becomes an item with its
 * id, status, offer link and a ready element, and the kind of element depends on the step's name.
 * Both kinds end in the default card, which tracks the press and then opens something. The partner
 * offer card wraps it to track impressions and clicks and to open the partner's link in place of
 * the app's own screen.
 */
import { type ReactNode, useMemo } from 'react';
import { trackOfferEvent } from '~/analytics/trackOfferEvent';
import { Box, Row, ServiceLogoUI } from '~/component-library';
import { ImpressionAwareView } from '~/components/impression/ImpressionAwareView';
import { openLink } from '~/navigation/helpers/openLink';
import { USER_JOURNEY_STEPS } from '~/models/journey/USER_JOURNEY_STEPS';
import { markDismissible } from '~/state/dismissibles/markDismissible';
import { JourneyAction } from './JourneyAction';
import { useJourneyAnalytics } from './journeyAnalytics';
import { type JourneyStep, useJourneyStepNavigation } from './journeySteps';

interface CardProps {
  step: JourneyStep;
  entryPoint: string | undefined;
}

/**
 * A name the user gave wins over the service's name. The result can be undefined when there is
 * neither.
 */
const nameOf = ({ custom_name, service }: JourneyStep['subscriptions'][number]) =>
  custom_name ?? service?.name;

/**
 * Logos of subscriptions come first, then those of services. Their ids serve as React keys in one
 * row, so an id must not occur in both lists. Logos after the first have a negative margin and
 * overlap the previous one.
 */
function getActionSlot({ subscriptions, services, iconKey }: JourneyStep): ReactNode {
  const logos = [
    ...subscriptions.map((subscription) => ({
      id: subscription.id,
      name: nameOf(subscription) ?? '',
      logoURL: subscription.service?.square_logo,
      serviceColor: subscription.colors.base,
    })),
    ...services.map(({ id, name, square_logo }) => ({
      id,
      name,
      logoURL: square_logo,
      serviceColor: 'qz-color-fill-bold',
    })),
  ];
  // Without logos the slot holds an icon name in place of an element.
  if (logos.length === 0) return iconKey ?? 'helpOutline';
  return (
    <Row pl={2} pt={2}>
      {logos.map(({ id, ...logo }, index) => (
        <Box key={id} ml={index > 0 ? -1 : 0}>
          <ServiceLogoUI {...logo} size={36} hasBorder accessibilityLabel={`${logo.name} logo`} />
        </Box>
      ))}
    </Row>
  );
}

/**
 * Passing `open` replaces the navigation from the step table; the funnel start is tracked in both
 * cases.
 */
function DefaultJourneyProgressStepCard({
  step,
  entryPoint,
  open,
}: CardProps & { open?: () => void }) {
  const { trackFunnelStartForStep } = useJourneyAnalytics(entryPoint);
  const { navigateToStep } = useJourneyStepNavigation();
  return (
    <JourneyAction
      actionSlot={getActionSlot(step)}
      title={step.title}
      description={step.description}
      status={step.status}
      onPress={() => {
        // Tracked before anything opens, so the event does not depend on the navigation
        // succeeding.
        trackFunnelStartForStep(step.step);
        if (open) open();
        else navigateToStep(step.step);
      }}
    />
  );
}

function PartnerOffersJourneyStepCard(props: CardProps) {
  const { offerLink: link, offerName, subscriptions } = props.step;
  // An offer needs both a link and a name. Otherwise the step behaves like any other, and a press
  // opens the offers modal from the step table.
  if (!link || !offerName) return <DefaultJourneyProgressStepCard {...props} />;

  // Both events share this payload, so an impression and a click on the same offer can be matched.
  // The service name comes from the first subscription and is undefined when there is none.
  const track = (type: 'impression' | 'click') =>
    trackOfferEvent({
      type,
      position: 'dashboard card cut waste',
      serviceName: subscriptions[0] && nameOf(subscriptions[0]),
      serviceOfferName: offerName,
      link,
    });
  return (
    <ImpressionAwareView fillParent={false} onEnterViewport={() => track('impression')}>
      <DefaultJourneyProgressStepCard
        {...props}
        open={() => {
          track('click');
          // Completes the step here, because the partner company's website does not report the
          // visit.
          markDismissible({ stepName: USER_JOURNEY_STEPS.partnerOffers, outcome: 'completed' });
          openLink(link);
        }}
      />
    </ImpressionAwareView>
  );
}

export function useGetJourneyCardSteps(
  steps: readonly JourneyStep[] | undefined,
  entryPoint?: string,
) {
  return useMemo(
    () =>
      (steps ?? []).map((step) => {
        // Chosen per step but always one of two module-level components, so React keeps a card's
        // state between renders as long as its step name stays the same.
        const StepCard =
          step.step === 'partner_offers'
            ? PartnerOffersJourneyStepCard
            : DefaultJourneyProgressStepCard;
        // The step name doubles as the id, so a name should occur only once in the list.
        return {
          id: step.step,
          status: step.status,
          offerLink: step.offerLink,
          content: <StepCard step={step} entryPoint={entryPoint} />,
        };
      }),
    [steps, entryPoint],
  );
}

export type StepItem = ReturnType<typeof useGetJourneyCardSteps>[number];
