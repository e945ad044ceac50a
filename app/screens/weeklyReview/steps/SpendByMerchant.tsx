/*
 * Ranks the merchants of the review week and shows each with its visit count, average and total.
 * The outer component computes the list from the viewer's transactions and reports when a merchant
 * name was truncated. The inner one builds the rows and texts for the step template.
 */
import { useEffect, useMemo } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { TextIcon } from '~/component-library';
import { getTopMerchants } from '~/models/weeklyReview/getTopMerchants';
import { NO_DATA } from '~/models/weeklyReview/spending';
import { getFragment } from '~/graphql/getFragment';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { ContentRowCard } from '../frame/ContentRowCard';
import { AnimatedScreenTemplate } from '../frame/AnimatedScreenTemplate';
import type { StepFrame, StepProps } from '../StepProps';
import { SpendByMerchant_ViewerFragmentDoc as Document } from '../WeeklyReviewScreen.generated';

/**
 * Shared by the view event and the truncation event, so that both name the same screen.
 */
const SCREEN = 'top_merchant';

type Merchants = ReturnType<typeof getTopMerchants>['merchants'];

function SpendByMerchantUI({ merchants, ...frame }: StepFrame & { merchants: Merchants }) {
  // Undefined if there are no merchants, which leads to the general heading and NO_DATA. The texts
  // call this merchant the most frequent one, so the order of the list matters.
  const [top] = merchants;
  // A round badge with the count, such as "12x", takes the place of a logo. Its charCount of 3
  // matches a two-digit count plus the x.
  const rows = merchants.map(({ name, count, average, total }) => ({
    logo: (
      <TextIcon
        rounded
        size={36}
        text={`${count}x`}
        charCount={3}
        color="qz-color-fill-accent"
        textColor="qz-color-text-default"
      />
    ),
    label: name,
    description: `Average ${formatCurrency({ amount: average })}`,
    value: formatCurrency({ amount: total }),
  }));
  return (
    <AnimatedScreenTemplate
      {...frame}
      heading={top ? `Your top merchant was ${top.name}` : 'Your top merchants'}
      content={<ContentRowCard title="Spending by merchant" rows={rows} />}
      description={
        top
          ? `You spent the most frequently at ${top.name}, with ${top.count} transactions, totaling ${formatCurrency({ amount: top.total })}.`
          : NO_DATA
      }
      screenName={SCREEN}
      screenData={top?.name}
      screenContext={top?.total}
    />
  );
}

export function SpendByMerchant({ viewer, ...frame }: StepProps) {
  const { edges } = getFragment(Document, viewer).reviewWeekTransactions;
  // Keeps the same truncation object while edges stays the same. Without the memo, a new object on
  // a re-render could make the effect below send its event again.
  const { merchants, truncation } = useMemo(
    () => getTopMerchants(edges.map(({ node }) => node)),
    [edges],
  );
  useEffect(() => {
    if (truncation)
      trackEvent('Weekly Review Merchant Name Truncated', { screen: SCREEN, ...truncation });
  }, [truncation]);

  return <SpendByMerchantUI {...frame} merchants={merchants} />;
}
