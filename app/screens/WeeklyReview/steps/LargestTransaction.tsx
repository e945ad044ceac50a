/*
 * Builds the weekly review's step on the largest transactions. The week's transactions come from
 * the viewer fragment, getLargestTransactions picks the largest and their share of the spending,
 * and the shared template shows them as a heading, a card of rows and a sentence.
 */
import { getLargestTransactions } from '~/models/weeklyReview/getLargestTransactions';
import { merchantNameOf, NO_DATA } from '~/models/weeklyReview/spending';
import { formatDate } from '~/utilities/dates/formatDate';
import { ContentRowCard, toCategoryIcon } from '../frame/ContentRowCard';
import { getFragment } from '~/graphql/getFragment';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { AnimatedScreenTemplate } from '../frame/AnimatedScreenTemplate';
import type { StepProps } from '../StepProps';
import { LargestTransaction_ViewerFragmentDoc as Document } from '../WeeklyReviewScreen.generated';

export function LargestTransaction({ viewer, ...frame }: StepProps) {
  const { edges } = getFragment(Document, viewer).reviewWeekTransactions;
  const { largest, share } = getLargestTransactions(edges.map(({ node }) => node));
  // Undefined in a week without transactions. The heading and the description then fall back to
  // general texts, and screenData and screenContext stay undefined.
  const [top] = largest;
  // The rows give the amount in formatCurrency's usual form, while the heading asks for it
  // shortened to dollars.
  const rows = largest.map((transaction) => ({
    icon: toCategoryIcon(transaction.category),
    label: merchantNameOf(transaction),
    description: formatDate(transaction.date, 'MMMM d'),
    value: formatCurrency({ amount: transaction.amount }),
  }));
  // The remaining step props go to the template untouched, so this step needs to know only the
  // viewer.
  return (
    <AnimatedScreenTemplate
      {...frame}
      heading={
        top
          ? `Your largest transaction was ${formatCurrency({ amount: top.amount, shorten: 'dollars' })}`
          : 'Your largest transactions'
      }
      content={<ContentRowCard title="Largest transactions" rows={rows} />}
      description={
        top ? `Your largest transactions accounted for ${share}% of your total spend.` : NO_DATA
      }
      screenName="largest_transaction"
      screenData={top?.amount}
      screenContext={top && merchantNameOf(top)}
    />
  );
}
