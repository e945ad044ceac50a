/*
 * Helps the user cancel by themselves when it cannot be done for them. The outer component waits
 * for two queries, the target and the user's cancellable subscriptions, and hands both to the
 * layout. That shows the ways to contact the service, followed by an offer to cancel other
 * subscriptions or, when there are none, a concierge card.
 */
import type { ComponentProps } from 'react';
import {
  Box,
  Card,
  CardFooter,
  CardText,
  ContentRow,
  Link,
  SafeAreaBox,
  ScreenLoader,
  ScrollBoxIfNeeded,
} from '~/component-library';
import { URLS } from '~/config/URLS';
import { useQuery } from '~/graphql/useQuery';
import {
  findContentRowConfig,
  getAvailableMethodsFromService,
} from '~/models/cancellation/contactMethods';
import {
  makeCancellationSubscriptionName,
  withUnbreakableHyphens,
} from '~/models/cancellation/names';
import { getCancellationSubtitle } from '~/models/cancellation/savings';
import type {
  FlowParams,
  Ids,
  NavigationTo,
} from '~/navigation/helpers/cancellation/cancellationParams';
import { openExternalLink } from '~/navigation/helpers/openExternalLink';
import { CancelSubscriptionPageHeader } from '../CancelSubscriptionPageHeader';
import { CHEVRON } from '../CHEVRON';
import { ConciergeCard } from '../intro/conciergeCards';
import {
  readTargetSubscription,
  useCancellationTarget,
  type CancellationTarget,
} from '../useCancellationTarget';
import { CancelTheseForMeDocument } from './CancelTheseForMe.generated';
import { CancelTheseForMeCard } from './CancelTheseForMeCard';
import { handleContactPress } from './handleContactPress';

type Leads = NavigationTo<'SelfOnlineInstructions'>;

/**
 * One numeric id is enough. Null and undefined both fail the typeof test, so the instructions link
 * appears only when there is something to look up.
 */
const isSelfOnlineInstructionsParams = ({ subscriptionId, serviceId }: Ids) =>
  typeof subscriptionId === 'number' || typeof serviceId === 'number';

/**
 * Each contact method becomes a row, with a line between rows but none after the last. A method
 * without a row configuration shows its raw method name and has no icon.
 */
function WaysToCancelCard({ target, ...go }: Leads & { target: CancellationTarget }) {
  const { viewer, subscription, service } = target;
  // The plain name goes to the contact handler; the variant with changed hyphens is made only for
  // the headline.
  const subscriptionName = makeCancellationSubscriptionName(target);
  // Without a service there are no rows, but the card can still offer instructions through the
  // subscription id.
  const methods = service ? getAvailableMethodsFromService(service) : [];
  // Optional chaining leaves a missing id undefined, which the check for the footer link relies
  // on.
  const ids = { subscriptionId: subscription?._id, serviceId: service?._id };
  return (
    <Card
      mh={2}
      text={<CardText headline={`Ways to cancel ${withUnbreakableHyphens(subscriptionName)}`} />}
      slot={methods.map((method, index) => (
        <ContentRow
          key={method.method}
          icon={findContentRowConfig(method)?.icon}
          label={findContentRowConfig(method)?.label ?? method.method}
          indicator={CHEVRON}
          border={index < methods.length - 1}
          onPress={() =>
            void handleContactPress({ ...method, subscriptionName, userName: viewer?.name ?? '' })
          }
        />
      ))}
      footer={
        isSelfOnlineInstructionsParams(ids) && (
          <CardFooter
            hasBorder
            footerType="linkCentered"
            link={
              <Link
                label="View instructions"
                onPress={() => go.navigateToCancelSubscriptionSelfOnlineInstructions(ids)}
              />
            }
          />
        )
      }
    />
  );
}

/**
 * Takes the list and conversion screen types from the card that receives them, so a change there
 * shows up here as a type error.
 */
interface InnerProps extends Leads, ComponentProps<typeof CancelTheseForMeCard> {
  target: CancellationTarget;
}

/**
 * What is left in the rest parameter is the navigation callback, which is passed on to the contact
 * card.
 */
function InnerCancelTogether({
  target,
  cancellableSubscriptions,
  conversionScreen,
  ...go
}: InnerProps) {
  // Used in the page title and in the concierge text, so both write the name the same way.
  const name = withUnbreakableHyphens(makeCancellationSubscriptionName(target));
  return (
    <ScrollBoxIfNeeded>
      <CancelSubscriptionPageHeader
        align="left"
        subscription={target.subscription}
        service={target.service}
        title={`Let’s cancel ${name} together`}
        subtitle={getCancellationSubtitle(target.subscription)}
      />
      <SafeAreaBox edges={['bottom']} gap={2} pb={4}>
        <WaysToCancelCard target={target} {...go} />
        {cancellableSubscriptions.length > 0 ? (
          <CancelTheseForMeCard
            cancellableSubscriptions={cancellableSubscriptions}
            conversionScreen={conversionScreen}
          />
        ) : (
          <ConciergeCard
            headline="Cancel this for me"
            description={`We’ve tried to cancel ${name} automatically but we haven’t been successful for others.`}
          />
        )}
        <Box pt={1} alignItems="center">
          <Link
            label="Why can't Velmor Money cancel this?"
            accessibilityRole="link"
            accessibilityHint="Opens help article in browser"
            onPress={() => void openExternalLink(URLS.HELP_WHY_CANT_VELMOR_MONEY_CANCEL)}
          />
        </Box>
      </SafeAreaBox>
    </ScrollBoxIfNeeded>
  );
}

export function CancelSubscriptionLetsCancelTogether({
  params,
  ...go
}: Leads & { params: FlowParams }) {
  // Returns null until the target has settled, which the loader check below depends on.
  const target = useCancellationTarget(params);
  // The network-only policy skips cached results, so the list of other subscriptions comes from a
  // fresh answer instead of from before an earlier cancellation.
  const [{ data, stale }] = useQuery({
    query: CancelTheseForMeDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  // Both queries must be ready, because the layout chooses between its two cards by the length of
  // the list; an unfinished list would look like an empty one.
  if (!target || !data || stale) return <ScreenLoader loading />;
  // The yearly cost is read from the node itself and added to the unwrapped subscription. A
  // missing viewer gives an empty list and so leads to the concierge card.
  const others = (data.viewer?.cancellableSubscriptions.edges ?? []).map(({ node }) => ({
    ...readTargetSubscription(node),
    yearlyCost: node.yearlyCost,
  }));
  return (
    <InnerCancelTogether
      {...go}
      target={target}
      cancellableSubscriptions={others}
      conversionScreen={params.conversionScreen}
    />
  );
}
