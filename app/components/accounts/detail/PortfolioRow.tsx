/*
 * Renders one holding as a row with its value, the amount held and a bar for its share of the
 * portfolio. The parent supplies the total, so the shares of its rows relate to the same sum.
 */
import { ContentRowProgress } from '~/component-library';
import { formatHoldingAmount } from '~/models/accounts/formatHoldingAmount';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import type { Portfolio_AccountFragment } from './Portfolio.generated';

interface Props {
  holding: NonNullable<Portfolio_AccountFragment['holdings']>[number];
  /** The value of the whole portfolio, in cents. */
  total: number;
  hasBorder: boolean;
}

/**
 * Holdings of these types are labelled by name first and by ticker symbol only as a fallback. For
 * other types it is the reverse.
 */
const NAMED_TYPES = new Set(['other', 'cash']);

export function PortfolioRow({ holding, total, hasBorder }: Props) {
  const { tickerSymbol, name, quantity, valueCents, type } = holding;
  const names = NAMED_TYPES.has(type) ? [name, tickerSymbol] : [tickerSymbol, name];
  // Guards against 0 / 0 when the whole portfolio is worth nothing, and counts a missing value as
  // 0. For example, 39,600 of 100,000 cents gives 40, while 400 gives 0, which the label shows as
  // "<1%".
  const percent = total === 0 ? 0 : Math.round(((valueCents ?? 0) / total) * 100);
  const amount = formatHoldingAmount(quantity, type);
  return (
    <ContentRowProgress
      label={names.find(Boolean) ?? ''}
      value={valueCents == null ? undefined : formatWholeAmount(Math.round(valueCents))}
      border={hasBorder}
      variant="dataPrimary"
      // Shows at least 1%, so the bar of a tiny holding is visible.
      progress={Math.max(percent, 1)}
      labelLeft={amount}
      labelRight={`${percent === 0 ? '<1' : percent}% of Portfolio`}
      accessibilityHint={`Progress bar indicating a total of ${amount} to make up ${percent} percent of total portfolio`}
    />
  );
}
