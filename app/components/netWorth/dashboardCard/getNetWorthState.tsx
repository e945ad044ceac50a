/*
 * Turns the change in net worth into the icon, message and heading size of the dashboard card.
 */
import { Icon, mediaQueries } from '~/component-library';
import { getLargeAmountLimit } from '~/models/netWorth/changes';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';

export function getNetWorthState({ monthlyDifference }: { monthlyDifference: number | null }) {
  // Null means that the change is unknown, so unlike a change of 0 it gets no icon and no message.
  if (monthlyDifference === null)
    return { icon: null, message: '', amountHeadingSize: 'large' } as const;
  // The icon carries the direction, so the message needs no sign: -300 gives the down arrow and
  // the text for 300.
  const size = Math.abs(monthlyDifference);
  // A change exactly at the limit already gets the smaller heading.
  const amountHeadingSize =
    size >= getLargeAmountLimit(mediaQueries().mediaWidth === 'large') ? 'medium' : 'large';
  if (size === 0)
    return {
      icon: <Icon name="checkCircle" />,
      message: 'No change in the\nlast month',
      amountHeadingSize,
    } as const;
  return {
    icon:
      monthlyDifference > 0 ? (
        <Icon name="arrowCircleUp" color="qz-color-icon-semantic-success" />
      ) : (
        <Icon name="arrowCircleDown" color="qz-color-icon-semantic-metricWarning" />
      ),
    message: `${formatWholeAmount(size)} in the\nlast month`,
    amountHeadingSize,
  } as const;
}
