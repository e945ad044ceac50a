/*
 * Shows the largest transactions of the review week as rows, with a heading about the first and a
 * description of their share of the total spend. The outer component reads the transactions from
 * the viewer's fragment and prepares the texts, and the inner one passes them to the step template
 * along with the values for its view event.
 */
import { getLargestTransactions } from '~/models/weeklyReview/getLargestTransactions';
import { merchantNameOf, NO_DATA } from '~/models/weeklyReview/spending';
import { formatDate } from '~/utilities/dates/formatDate';
import { getFragment } from '~/graphql/getFragment';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { ContentRowCard, type StoryRow, toCategoryIcon } from '../frame/ContentRowCard';
import { AnimatedScreenTemplate } from '../frame/AnimatedScreenTemplate';
import type { StepFrame, StepProps } from '../StepProps';
import { LargestTransaction_ViewerFragmentDoc as Document } from '../WeeklyReviewScreen.generated';

interface Shown extends StepFrame {
  heading: string;
  description: string;
  rows: StoryRow[];
  /**
   * Undefined, like the merchant name, if the week has no transactions.
   */
  largestAmount: number | undefined;
  largestMerchantName: string | undefined;
}

const LargestTransactionUI = ({ rows, largestAmount, largestMerchantName, ...step }: Shown) => (
  <AnimatedScreenTemplate
    {...step}
    content={<ContentRowCard title="Largest transactions" rows={rows} />}
    screenName="largest_transaction"
    screenData={largestAmount}
    screenContext={largestMerchantName}
  />
);

export function LargestTransaction({ viewer, ...frame }: StepProps) {
  const { edges } = getFragment(Document, viewer).reviewWeekTransactions;
  const { largest, share } = getLargestTransactions(edges.map(({ node }) => node));
  // Undefined for an empty list, which switches the heading to a general one and the description
  // to NO_DATA. The heading relies on the largest transaction coming first.
  const [top] = largest;
  // The rows show the amount through formatCurrency, while the heading uses the whole-amount
  // format.
  const rows = largest.map((transaction) => ({
    icon: toCategoryIcon(transaction.category),
    label: merchantNameOf(transaction),
    description: formatDate(transaction.date, 'MMMM d'),
    value: formatCurrency({ amount: transaction.amount }),
  }));
  return (
    <LargestTransactionUI
      {...frame}
      heading={
        top
          ? `Your largest transaction was ${formatWholeAmount(top.amount)}`
          : 'Your largest transactions'
      }
      rows={rows}
      description={
        top ? `Your largest transactions accounted for ${share}% of your total spend.` : NO_DATA
      }
      largestAmount={top?.amount}
      largestMerchantName={top && merchantNameOf(top)}
    />
  );
}
