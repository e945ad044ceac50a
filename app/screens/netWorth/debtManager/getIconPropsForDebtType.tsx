/*
 * Turns a debt type into the props for the picture of a content row. The result has either a
 * `logo`, for types with a drawing of their own, or an `icon` with a name, but not both.
 */
import { Box, type ContentRowProps, type IconName } from '~/component-library';
import { ICON_SIZE } from '~/components/netWorth/look';
import { LineOfCredit, Personal } from '../pictures';

const CONTAINER = 'qz-color-fill-iconContainer';
const DRAWN = new Map([
  ['personal', Personal],
  ['line_of_credit', LineOfCredit],
]);
const ICON_NAMES: Record<string, IconName> = {
  auto: 'autoLoan',
  credit: 'creditCardLoan',
  mortgage: 'necessarySpending',
  student: 'studentLoan',
};

export function getIconPropsForDebtType(type: string): Pick<ContentRowProps, 'icon' | 'logo'> {
  const Drawing = DRAWN.get(type);
  // A type in neither table gets `otherLoan`: 'auto' gives `autoLoan`, while 'boat' would give
  // `otherLoan`.
  if (!Drawing)
    return { icon: { name: ICON_NAMES[type] ?? 'otherLoan', containerColor: CONTAINER } };
  return {
    logo: (
      <Box
        width={ICON_SIZE}
        height={ICON_SIZE}
        alignItems="center"
        justifyContent="center"
        borderRadius="qz-dimension-border-radius-round"
        backgroundColor={CONTAINER}
      >
        <Drawing size={24} />
      </Box>
    ),
  };
}
