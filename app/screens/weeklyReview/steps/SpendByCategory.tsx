/*
 * Shows the week's spending per category as rows and describes the top category. The amounts and
 * the transactions used for counting arrive as two separate lists, which calculateSpendByCategory
 * combines. The result goes through the UI component to the step template, which also reports the
 * top category's name and amount.
 */
import { calculateSpendByCategory } from '~/models/weeklyReview/calculateSpendByCategory';
import { NO_DATA } from '~/models/weeklyReview/spending';
import { getFragment } from '~/graphql/getFragment';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { ContentRowCard, type StoryRow, toCategoryIcon } from '../frame/ContentRowCard';
import { AnimatedScreenTemplate } from '../frame/AnimatedScreenTemplate';
import type { StepFrame, StepProps } from '../StepProps';
import { SpendByCategory_ViewerFragmentDoc as Document } from '../WeeklyReviewScreen.generated';

interface TopCategory {
  name: string;
  amount: number;
  transactionCount: number;
}

/**
 * Builds the sentence below the rows. An amount of 4,500 cents over 3 transactions is described
 * with an average of 1,500 cents.
 */
function describe({ name, amount, transactionCount: count }: TopCategory): string {
  // Avoids dividing by zero when there is an amount but no counted transaction.
  if (count === 0) return `${name} was your top spending category.`;
  const average = formatCurrency({ amount: amount / count });
  return `${count} transaction${count === 1 ? '' : 's'}, averaging ${average}, added to your ${name} total.`;
}

function SpendByCategoryUI({
  contentRows,
  topCategory,
  ...frame
}: StepFrame & { contentRows: StoryRow[]; topCategory: TopCategory | undefined }) {
  // Without a top category, the heading turns general, the description becomes NO_DATA and the
  // event values are undefined.
  return (
    <AnimatedScreenTemplate
      {...frame}
      heading={
        topCategory
          ? `Your top spending category was ${topCategory.name}`
          : 'Your top spending categories'
      }
      content={<ContentRowCard title="Spending by category" rows={contentRows} />}
      description={topCategory ? describe(topCategory) : NO_DATA}
      screenName="top_category"
      screenData={topCategory?.name}
      screenContext={topCategory?.amount}
    />
  );
}

export function SpendByCategory({ viewer, ...frame }: StepProps) {
  const week = getFragment(Document, viewer);
  const { categories, topCategory } = calculateSpendByCategory(
    week.reviewWeekSpendingByCategories,
    week.reviewWeekTransactionsForCategoryCount.edges,
  );
  // Each row pairs the category's share of spend with its amount. The icon helper also copes with
  // a category that has no mapped icon.
  const rows = categories.map(({ transactionCategory, share, amount }) => ({
    icon: toCategoryIcon(transactionCategory),
    label: transactionCategory.label,
    description: `${share}% of spend`,
    value: formatCurrency({ amount }),
  }));
  return <SpendByCategoryUI {...frame} contentRows={rows} topCategory={topCategory} />;
}
