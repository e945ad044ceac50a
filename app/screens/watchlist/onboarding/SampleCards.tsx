/*
 * Draws two overlapping example cards as decoration for the first onboarding screen. Names and
 * amounts are fixed, and the query supplies only the logo, so the cards can appear before it has
 * loaded. The whole row is hidden from screen readers on both iOS and Android, because the figures
 * are not the user's own.
 */
import type { ReactNode } from 'react';
import { Card, IconContained, Row, ServiceLogo } from '~/component-library';
import { ContentContainer, IconContainer, SummaryContent } from '~/components/watchlist/cardLayout';
import { useQuery } from '~/graphql/useQuery';
import { WatchlistOnboardingGettingStartedScreenDocument } from './WatchlistOnboarding.generated';

/**
 * Uses the same layout parts as real watchlist cards, so the example resembles what the user will
 * get.
 */
function SampleCard({
  icon,
  name,
  amount,
  offset,
}: {
  icon: ReactNode;
  name: string;
  amount: string;
  /**
   * Moves the card up and to the right, or down and to the left if negative. With 15 and -15, the
   * first card sits 30 higher than the second, and the two come 30 closer sideways, which makes
   * the staggered look.
   */
  offset: number;
}) {
  return (
    <Card
      variant="secondary"
      backgroundColor="qz-color-fill-default"
      borderRadius="qz-dimension-border-radius-large"
      width={148}
      height={157}
      style={{ top: -offset, left: offset }}
    >
      <ContentContainer
        iconContent={<IconContainer iconLeft={icon} />}
        summaryContent={
          <SummaryContent
            watchListItemName={name}
            watchListItemAmount={amount}
            captionText="this month"
          />
        }
      />
    </Card>
  );
}

/**
 * The top corners stay square, because the row continues the header above it, which has the same
 * background colour.
 */
const ROUNDED = {
  bottomLeft: 'qz-dimension-border-radius-large',
  bottomRight: 'qz-dimension-border-radius-large',
} as const;

/** Shows what a watchlist looks like, with invented amounts. */
export function SampleCards() {
  const [{ data }] = useQuery({
    query: WatchlistOnboardingGettingStartedScreenDocument,
  });
  return (
    <Row
      pt={2}
      pb={6}
      justifyContent="center"
      borderRadius={ROUNDED}
      backgroundColor="qz-color-data-primary-areafill"
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    >
      <SampleCard
        icon={<ServiceLogo service={data?.starbucksService} size={40} />}
        name="Starbucks"
        amount="$200"
        offset={15}
      />
      <SampleCard
        icon={
          <IconContained
            name="dining_drinks"
            size={40}
            variant="spendingCategory"
            containerColor="qz-color-category-spending-diningDrinks"
          />
        }
        name="Dining & Drinks"
        amount="$500"
        offset={-15}
      />
    </Row>
  );
}
