import { scaleLinear } from 'd3-scale';
import type { ReactNode } from 'react';
import {
  Box,
  type BoxProps,
  type ColorName,
  Row,
  Text,
  useMediaQueries,
} from '~/component-library';
import type { MonthAmount } from '~/models/budget/budgetHistory';
import { formatScaledAmount } from '~/utilities/money/formatScaledAmount';
import { BudgetLine, HANDLE_SIZE } from '../../drag/BudgetLine';
import { DragArea } from '../../drag/DragArea';
import { useAmountDrag } from '../../drag/useAmountDrag';

const LABEL_ROOM = 24;

/** The columns are narrow, so that the handle of the budget line fits next to the last one. */
function Column(props: BoxProps) {
  const isNarrow = useMediaQueries().mediaWidth === 'small';
  return <Box width={isNarrow ? 66 : 75} mh={0.25} alignItems="center" {...props} />;
}

interface BarProps {
  amount: number;
  /** The position of $0, in px from the top. `end` is the position of the amount. */
  zero: number;
  end: number;
  color: ColorName;
}

/** Shown in front of the budget line, which would otherwise run through the text. */
const BarLabel = ({ amount, top }: { amount: number; top: number }) => (
  <Column style={{ paddingTop: top - LABEL_ROOM }}>
    <Box ph={0.5} backgroundColor="qz-color-fill-default">
      <Text.LabelSmall align="center" maxFontSizeMultiplier={1.2} whiteSpace="nowrap">
        {formatScaledAmount(amount)}
      </Text.LabelSmall>
    </Box>
  </Column>
);

const HistoryBarChartBar = ({ amount, zero, end, color }: BarProps) => (
  <Column style={{ paddingTop: Math.min(zero, end) }}>
    <Box
      width="85%"
      backgroundColor={amount < 0 ? 'qz-color-fill-semantic-metricWarning' : color}
      style={[
        { height: Math.max(Math.abs(end - zero), 1) },
        amount < 0
          ? { borderBottomLeftRadius: 12, borderBottomRightRadius: 12 }
          : { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
      ]}
    />
  </Column>
);

interface Props<Month> {
  months: readonly Month[];
  renderName: (month: Month) => ReactNode;
  amount: number;
  setAmount: (amount: number) => void;
  height: number;
  color: ColorName;
}

/**
 * Shows a bar for each of the last months, and a line for the edited amount. The user can drag the
 * line.
 */
export function HistoryBars<Month extends MonthAmount>({
  months,
  renderName,
  amount,
  setAmount,
  height,
  color,
}: Props<Month>) {
  const values = [0, amount, ...months.map((month) => month.amount)];
  const [least, most] = [Math.min(...values), Math.max(...values)];
  const y = scaleLinear([least, most === least ? 1 : most], [LABEL_ROOM + height, LABEL_ROOM]);
  const drag = useAmountDrag({ amount, span: most - least, height, setAmount });

  return (
    <Box mv={3}>
      <DragArea {...drag} height={LABEL_ROOM + height + HANDLE_SIZE / 2}>
        <Row justifyContent="center">
          {months.map(({ date, amount: value }) => (
            <HistoryBarChartBar
              key={date}
              amount={value}
              zero={y(0)}
              end={y(value)}
              color={color}
            />
          ))}
        </Row>
        <BudgetLine top={y(amount)} />
        <Row position="absolute" left={0} right={0} justifyContent="center" pointerEvents="none">
          {months.map(({ date, amount: value }) => (
            <BarLabel key={date} amount={value} top={y(Math.max(value, 0))} />
          ))}
        </Row>
      </DragArea>
      <Row justifyContent="center">
        {months.map((month) => (
          <Column key={month.date}>{renderName(month)}</Column>
        ))}
      </Row>
    </Box>
  );
}
