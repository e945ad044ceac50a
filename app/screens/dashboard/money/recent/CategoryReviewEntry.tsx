/*
 * Shows the entry to the category review with the animated cards as its icon. Whether the user is
 * caught up decides the lower text, the chevron, the animation and whether a press opens the
 * review. An experiment determines how being caught up is measured.
 */
import { trackEvent } from '~/analytics/trackEvent';
import { Box, CardClickable, Icon, Row, type SpacingProps, Text } from '~/component-library';
import { useAbTest } from '~/experiments/useAbTest';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { useTransactionReviewStore } from '~/state/stores/transactionReview/useTransactionReviewStore';
import { AnimatedCategoryCards } from './AnimatedCategoryCards';

interface Props {
  lastTransactionId: string;
  hasFinancialReviewItems: boolean;
  isVisible: boolean;
  margin: SpacingProps;
}

export function CategoryReviewEntry({
  lastTransactionId,
  hasFinancialReviewItems,
  isVisible,
  margin,
}: Props) {
  const lastReviewedId = useTransactionReviewStore((state) => state.lastReviewedTransactionId);
  // In the experiment, the user is caught up when no financial review items are left. Otherwise
  // the last reviewed transaction must be the one passed in, so a new transaction at the top of
  // the list activates the entry again.
  const isUserCaughtUp = useAbTest('financialReviewSwipeyCards')
    ? !hasFinancialReviewItems
    : lastReviewedId === lastTransactionId;

  const review = () => {
    // The card stays pressable when there is nothing to review, so this check is what prevents the
    // event and the modal.
    if (isUserCaughtUp) return;
    trackEvent('Category Review Launched');
    void openModal(Route.AppModal_ReviewCategories);
  };

  return (
    <CardClickable variant="emphasized" {...margin} onPress={review}>
      <Row alignItems="center" pr={2}>
        <AnimatedCategoryCards isVisible={isVisible} isUserCaughtUp={isUserCaughtUp} />
        <Box flex={1} pv={1.5}>
          <Text.ParagraphRegular color="qz-color-text-subtle">
            Category Review
          </Text.ParagraphRegular>
          <Text.LabelRegular>
            {isUserCaughtUp ? 'You’re all caught up!' : 'Review Latest Transactions'}
          </Text.LabelRegular>
        </Box>
        {!isUserCaughtUp && <Icon name="chevronRight" />}
      </Row>
    </CardClickable>
  );
}
