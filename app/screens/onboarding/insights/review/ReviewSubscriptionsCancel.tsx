/*
 * Splits the subscriptions into those that can be canceled from here and those left for later, and
 * shows each group in its own card. Pressing a row of the first group records a funnel start and
 * opens the cancellation modal, which receives exitFlow as its way out. If the first group is
 * empty, the screen changes to an explanation with a Continue button that calls exitFlow directly.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import {
  Box,
  Card,
  ContentRow,
  ScreenLoader,
  ScreenTitle,
  ScrollBox,
  ScrollBoxWithFooter_Deprecated,
  ServiceLogo,
  Text,
} from '~/component-library';
import { FooterButton } from '~/components/onboarding/FooterButton';
import { SubscriptionActions_SubscriptionFragmentDoc } from '~/components/recurring/actions/SubscriptionActions.generated';
import { getFragment } from '~/graphql/getFragment';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import {
  useSubscriptionOverviewData,
  type SubscriptionOverview,
} from './useSubscriptionOverviewData';

type Item = SubscriptionOverview['subscriptions'][number];

interface ListProps {
  headline: string;
  description: string;
  items: Item[];
  /**
   * Leaving this out makes the list read-only: the rows get neither a chevron nor a press handler.
   */
  onPress?: (item: Item) => void;
}

/**
 * With no items the result is false, which React renders as nothing, so callers can place a List
 * without checking its length and no card with a lone headline appears.
 */
const List = ({ headline, description, items, onPress }: ListProps) =>
  items.length > 0 && (
    <Card variant="secondary">
      <Box p={2} gap={0.5}>
        <Text.LabelRegular weight="demibold">{headline}</Text.LabelRegular>
        <Text.ParagraphRegular color="qz-color-text-subtle">{description}</Text.ParagraphRegular>
      </Box>
      {items.map((item, index) => (
        <ContentRow
          key={item.node.id}
          border={index < items.length - 1}
          logo={<ServiceLogo service={item.node.service} subscription={item.node} size={36} />}
          label={item.name}
          indicator={onPress && 'chevronRight'}
          onPress={onPress && (() => onPress(item))}
        />
      ))}
    </Card>
  );

interface Props {
  exitFlow: () => void;
  isOnboarding: boolean;
}

export function ReviewSubscriptionsCancel({ exitFlow, isOnboarding }: Props) {
  const subscriptions = useSubscriptionOverviewData()?.subscriptions;
  if (!subscriptions) return <ScreenLoader loading />;

  // Needs the whole item because the modal takes the subscription as a fragment read from its
  // node, not as an id. The entry point depends on isOnboarding, which keeps the two ways into
  // this screen apart in analytics.
  function cancel({ node }: Item) {
    trackFunnelStart({
      entryPoint: isOnboarding ? 'DynamicExtendedOnboarding' : 'CompleteSetup',
      feature: 'SubscriptionCancellation',
    });
    void openModal(Route.AppModal_CancelSubscription, {
      mode: 'default',
      subscription: getFragment(SubscriptionActions_SubscriptionFragmentDoc, node),
      onExitFlow: exitFlow,
      conversionScreen: Route.ReviewSubscriptionsOnboarding_Cancel,
      isOnboarding,
    });
  }

  // This filter and the negated one below use the same flag, so a subscription lands in exactly
  // one list. Of five subscriptions with two cancellable, two rows can be pressed and three are
  // read-only; a null flag would count as not cancellable.
  const cancellable = subscriptions.filter(({ node }) => node.isCancellable);
  const others = (
    <List
      headline="We recommend doing these later."
      description="We’ll give you step by step instructions on how to cancel."
      items={subscriptions.filter(({ node }) => !node.isCancellable)}
    />
  );
  // Without this branch the user would have no row to press and no button to move on, since the
  // normal layout has no footer.
  if (cancellable.length === 0) {
    return (
      <ScrollBoxWithFooter_Deprecated footer={<FooterButton label="Continue" onPress={exitFlow} />}>
        <Box ph={3} pb={2} gap={3}>
          <ScreenTitle title="Canceling may be harder than expected." />
          {others}
        </Box>
      </ScrollBoxWithFooter_Deprecated>
    );
  }
  return (
    <ScrollBox safeBottom flex={1} ph={3} pb={3} gap={3}>
      <ScreenTitle title="Ready to cancel a subscription?" />
      <List
        headline="We can cancel these subscriptions easily for you now."
        description="Select a subscription you’d like to cancel."
        items={cancellable}
        onPress={cancel}
      />
      {others}
    </ScrollBox>
  );
}
