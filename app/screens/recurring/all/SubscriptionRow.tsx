/*
 * Renders one charge of a list as a row, with an optional prompt to set its schedule and a footer
 * below. describeRow turns the charge and the sort order into the row's text and decides whether
 * the prompt appears. The footer content is computed before the row, because it helps to settle
 * whether the row has a border, and is then handed to the footer component. Pressing the row, its
 * more indicator and the prompt lead to three different actions.
 */
import { memo } from 'react';
import { Box, ContentRow, Pressable, Text, useValueWrapping } from '~/component-library';
import { BillCardBadgeLogo } from '~/components/recurring/BillCardBadgeLogo';
import { getSubscriptionRecurringValue } from '~/models/recurring/getRecurringValue';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import type { RecurringSortKey } from '~/models/recurring/sortOrders';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { openSubscriptionActionsModal } from '../openSubscriptionActionsModal';
import { AllTabSubscriptionFooter } from '../footers/SubscriptionFooter';
import { useFooterContent } from '../footers/useFooterContent';
import { useSubscriptionNavigation } from '../useSubscriptionNavigation';
import { getMoreIndicator } from '../page/getMoreIndicator';
import type { SortableSubscription } from '../page/readSubscription';
import type { SubscriptionRow_ViewerFragment } from '../page/SubscriptionRow_viewer.generated';
import { describeRow } from './describeRow';

export interface SubscriptionRowProps {
  viewer: SubscriptionRow_ViewerFragment;
  subscription: SortableSubscription & { relatedSubscriptions: { id: string }[] };
  isLastRow: boolean;
  sortOrder: RecurringSortKey;
  isSubManageV2: boolean;
}

export const SubscriptionRow = memo(function SubscriptionRow({
  viewer,
  subscription,
  isLastRow,
  sortOrder,
  isSubManageV2,
}: SubscriptionRowProps) {
  const name = getSubscriptionName(subscription);
  // needsSchedule is true when the charge is new and its schedule text equals
  // formatFrequency(null); description is then a single space. Otherwise the text joins the
  // schedule and, with several related charges, the place among them: the second of three ends in
  // "2 of 3".
  const { description, needsSchedule } = describeRow(subscription, sortOrder);
  const footer = useFooterContent(subscription);
  // The last row has no border, nor has a row with a footer. When the prompt shows, the border
  // moves from the row to the prompt's box, so that it doesn't cut between the two.
  const hasBorder = !isLastRow && !footer;
  // On a narrow phone, "Tap to set schedule" gets its own line, because the amount may wrap to the
  // line of the description.
  const isNarrow = useValueWrapping(true) !== undefined;

  const openActions = () =>
    openSubscriptionActionsModal({
      subscription,
      source: 'SubscriptionScreen',
      conversionScreen: Route.Recurring_All,
    });
  // The modal is given _id, not the id that describeRow compares with the related charges.
  const setSchedule = () =>
    void openModal(Route.AppModal_EditSubscription, { subscriptionId: subscription._id });

  return (
    <>
      <ContentRow
        label={{ text: name, numberOfLines: 2 }}
        description={needsSchedule && isNarrow ? undefined : description}
        logo={
          <BillCardBadgeLogo
            viewer={viewer}
            subscription={subscription}
            position="recurring-list"
            isPayroll={subscription.isIncome}
            size={36}
          />
        }
        value={getSubscriptionRecurringValue(subscription)}
        border={hasBorder && !needsSchedule}
        indicator={getMoreIndicator(name, openActions)}
        onPress={useSubscriptionNavigation(subscription)}
      />
      {needsSchedule && (
        <Box
          // On wider phones, moves "Tap to set schedule" up into the row, where the description is
          // empty.
          mt={isNarrow ? -2 : -4.5}
          {...(hasBorder && { bb: 1, borderColor: 'qz-color-border-default' })}
        >
          <Pressable
            accessibilityRole="button"
            accessibilityHint={`Press to set how often ${name} is charged`}
            alignSelf="flex-start"
            height={36}
            ml={8.5}
            onPress={setSchedule}
          >
            <Text.ParagraphRegular mt={0.375} color="qz-color-text-semantic-info">
              Tap to set schedule
            </Text.ParagraphRegular>
          </Pressable>
        </Box>
      )}
      <AllTabSubscriptionFooter contentProps={footer} isSubManageV2={isSubManageV2} />
    </>
  );
});
