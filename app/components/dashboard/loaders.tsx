/*
 * Draws the placeholders that stand in for dashboard cards while they load. Small helpers supply
 * the common shapes, such as a heading with a card frame or a repeated row, and the loaders
 * combine them. Some loaders also report a performance span under their own name.
 */
import { memo, type ReactNode } from 'react';
import {
  Box,
  Card,
  Row,
  SkeletonBox,
  SkeletonCardFooterButton,
  SkeletonCardHeading,
  SkeletonContentRow,
  SkeletonCreditScoreCard,
  SkeletonGraph,
  SkeletonLabelValue,
  SkeletonLineOfText,
  SkeletonSpacer,
  SkeletonSubscriptionCard,
} from '~/component-library';
import { useLoadingPerformanceSpan } from '~/component-library/skeleton/useLoadingPerformanceSpan';
import { CHALLENGES_CARD_WIDTH } from '~/models/challenges/CHALLENGES_CARD_WIDTH';
import { CARD_HEIGHT } from './chartCard/chartCardSizes';

/**
 * Puts the content into a card below a heading, with equal side margins. Loaders whose row runs on
 * to the right, such as `UpcomingCardLoader`, set only a left margin and don't use it.
 */
const Headed = ({ children }: { children: ReactNode }) => (
  <Box mh={2} mb={3}>
    <SkeletonCardHeading />
    <Card>{children}</Card>
  </Box>
);

/**
 * Calls `draw` with 0 up to `count - 1`, so a count of 3 gives the keys 0, 1 and 2. The callback
 * must set the number as the React key of its element. A count of zero gives an empty list.
 */
const times = (count: number, draw: (key: number) => ReactNode) =>
  Array.from({ length: count }, (_, key) => draw(key));

const rows = (count: number, variant: string) =>
  times(count, (key) => <SkeletonContentRow key={key} variant={variant} />);

const Lines = () => (
  <Box m={3} gap={1}>
    {times(3, (key) => (
      <SkeletonLineOfText key={key} />
    ))}
  </Box>
);

/**
 * The row doesn't scroll, so tiles that don't fit are cut off at its edge. The bottom margin is a
 * parameter because the callers differ: 3 below a bare row, 2.5 above a footer button.
 */
const Tiles = ({ mb }: { mb: number }) => (
  <Row ml={2} mb={mb} gap={1.5} overflow="hidden">
    {times(4, (key) => (
      <Card key={key}>
        <SkeletonSubscriptionCard />
      </Card>
    ))}
  </Row>
);

export const DebtPaydownPlanCardLoader = memo(function DebtPaydownPlanCardLoader() {
  useLoadingPerformanceSpan('DebtPaydownPlanCardLoader');
  return <Headed>{rows(1, 'c')}</Headed>;
});

/**
 * Has the same `CARD_HEIGHT` as `EmptyChart`, so the content below doesn't move when one replaces
 * the other.
 */
export const SwipeyCardsLoader = memo(function SwipeyCardsLoader() {
  useLoadingPerformanceSpan('SwipeyCardsLoader');
  return (
    <Card mh={2} height={CARD_HEIGHT}>
      <Box flex={1} justifyContent="flex-end" overflow="hidden">
        <SkeletonGraph variant="a" />
      </Box>
      <SkeletonContentRow variant="a" />
    </Card>
  );
});

/**
 * Shows five rows in two groups, three and two, with a spacer between them.
 */
export function AccountsCardLoader() {
  useLoadingPerformanceSpan('AccountsCardLoader');
  return (
    <Headed>
      {rows(3, 'a')}
      <SkeletonSpacer />
      {rows(2, 'a')}
      {/* The placeholder for the time of the last update. */}
      <SkeletonLineOfText mh={3} mt={1} mb={1.5} width="50%" />
    </Headed>
  );
}

export const UpcomingCardLoader = () => (
  <Box>
    <Box ml={2}>
      <SkeletonCardHeading />
    </Box>
    <Tiles mb={3} />
  </Box>
);

export const RecentTransactionsCardLoader = () => (
  <Headed>
    {rows(5, 'c')}
    <SkeletonCardFooterButton />
  </Headed>
);

/**
 * Uses the same five rows as `RecentTransactionsCardLoader`, but has no footer button.
 */
export const CompleteSetupCardLoader = () => <Headed>{rows(5, 'c')}</Headed>;

export const DashboardBudgetCardLoader = () => (
  <Headed>
    <SkeletonContentRow variant="c" mv={2} />
    <Tiles mb={2.5} />
    <SkeletonCardFooterButton />
  </Headed>
);

export const CreditScoreCardLoader = () => (
  <Headed>
    <SkeletonCreditScoreCard />
  </Headed>
);

export const OffersCardLoader = () => (
  <Headed>
    <Lines />
    <SkeletonContentRow variant="a" />
    <SkeletonCardFooterButton />
  </Headed>
);

/**
 * The cards have a set width and the row hides its overflow, so on a narrow screen the last card
 * is cut off.
 */
export const ChallengesCardLoader = memo(function ChallengesCardLoader() {
  return (
    <Box ml={2} mb={3}>
      <SkeletonCardHeading />
      <Row gap={2} overflow="hidden">
        {times(3, (key) => (
          <Card key={key} width={CHALLENGES_CARD_WIDTH}>
            <Box p={2} gap={2}>
              <SkeletonBox width={40} height={40} borderRadius="qz-dimension-border-radius-round" />
              <SkeletonLabelValue />
            </Box>
            <SkeletonCardFooterButton />
          </Card>
        ))}
      </Row>
    </Box>
  );
});

/** The placeholder for a card with text and a button. */
export const ContentCardLoader = () => (
  <Headed>
    <Lines />
    <SkeletonCardFooterButton />
  </Headed>
);

/**
 * By default, the boxes take 4 × 194 = 776 in width, plus three gaps. That is wider than a phone
 * held upright, so the row cuts off the rest. The index can be the key because the boxes are
 * identical and keep their order.
 */
export const FinEdCenterCarouselSkeleton = ({ itemWidth = 194, itemHeight = 276, count = 4 }) => (
  <Row gap={2} overflow="hidden">
    {Array.from({ length: count }, (_, index) => (
      <SkeletonBox
        key={index}
        width={itemWidth}
        height={itemHeight}
        borderRadius="qz-dimension-border-radius-large"
      />
    ))}
  </Row>
);

export const FinancialEducationCenterCardLoader = () => (
  <Box ml={2} mb={3}>
    <SkeletonCardHeading />
    <FinEdCenterCarouselSkeleton />
  </Box>
);
