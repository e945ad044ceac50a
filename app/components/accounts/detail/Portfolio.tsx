import { Card, CardText } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { Portfolio_AccountFragmentDoc } from './Portfolio.generated';
import { PortfolioRow } from './PortfolioRow';

interface Props {
  account: FragmentType<typeof Portfolio_AccountFragmentDoc>;
}

/** Lists the holdings of an investment account, the most valuable first. */
export function Portfolio({ account }: Props) {
  const { holdings } = getFragment(Portfolio_AccountFragmentDoc, account);
  if (!holdings) return null;
  if (holdings.length === 0) {
    return (
      <Card
        title="Portfolio"
        text={<CardText description="There is no portfolio data to show for this account." />}
      />
    );
  }
  const total = holdings.reduce((sum, { valueCents }) => sum + Math.round(valueCents ?? 0), 0);
  // Holdings without a known value come last.
  const sorted = holdings.toSorted(
    (a, b) => (b.valueCents ?? -Infinity) - (a.valueCents ?? -Infinity) || 0,
  );
  return (
    <Card title="Portfolio">
      {sorted.map((holding, index) => (
        <PortfolioRow
          // The key contains the index, because a portfolio can contain the same fund twice.
          // oxlint-disable-next-line react/no-array-index-key
          key={`${holding.tickerSymbol ?? holding.name}-${index}`}
          holding={holding}
          total={total}
          hasBorder={index < sorted.length - 1}
        />
      ))}
    </Card>
  );
}
