/*
 * Shows a row of shortcut buttons, each of which starts a flow. The buttons are built from one
 * table, and a press first records the start of the funnel and then opens the flow.
 */
import { trackFunnelStart } from '~/analytics/trackFunnelStart';
import { IconContained, type IconName, Pressable, Row, Text } from '~/component-library';
import { openBillNegotiationIntro } from '~/navigation/helpers/billNegotiation/openBillNegotiationIntro';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';

/**
 * Tells the cancellation and negotiation flows that they were started from this page.
 */
const conversionScreen = Route.Recurring_All;

/**
 * The caption is also the React key, so it must be unique. `feature` is the name under which the
 * funnel start is recorded, so changing it changes the analytics.
 */
const ACTIONS: { caption: string; icon: IconName; feature: string; open: () => Promise<void> }[] = [
  {
    caption: 'Cancel',
    icon: 'cancel',
    feature: 'SubscriptionCancellation',
    // No charge has been chosen at this point, so the flow starts with a search.
    open: () => openModal(Route.AppModal_CancelSubscription, { mode: 'search', conversionScreen }),
  },
  {
    caption: 'Lower',
    icon: 'arrowCircleDown',
    feature: 'BillNegotiation',
    // `subscription` is null for the same reason: the shortcut does not belong to a row.
    open: () => openBillNegotiationIntro({ subscription: null, conversionScreen }),
  },
  {
    caption: 'Remind me',
    icon: 'schedule',
    feature: 'AddFreeTrial',
    open: () => openModal(Route.AppModal_AddFreeTrial),
  },
  {
    caption: 'Add',
    icon: 'addCircle',
    feature: 'AddBill',
    // The empty params leave out `initialValue`, so the bill search starts with an empty box.
    open: () => openModal(Route.AppModal_ManualBillCreate, {}),
  },
];

export const QuickActions = () => (
  <Row justifyContent="center">
    {ACTIONS.map(({ caption, icon, feature, open }) => (
      <Pressable
        key={caption}
        accessibilityRole="button"
        flex={1}
        maxWidth={88}
        alignItems="center"
        gap={1}
        onPress={() => {
          // Recorded before opening, so the start counts even if the flow fails to open.
          trackFunnelStart({ entryPoint: 'SubscriptionManagementAll', feature });
          void open();
        }}
      >
        <IconContained name={icon} size={44} />
        <Text.CaptionRegular weight="medium" numberOfLines={1}>
          {caption}
        </Text.CaptionRegular>
      </Pressable>
    ))}
  </Row>
);
