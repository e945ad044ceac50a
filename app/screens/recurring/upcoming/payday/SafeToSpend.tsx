/*
 * Subtracts the bills due before payday from the balances of the checking accounts and shows the
 * three amounts as rows. The first row unfolds to the single accounts, the second calls back to
 * the parent, and the third explains the result. All figures derive from the props on each render,
 * so there is no total to keep in sync.
 */
import { Box, ContentRow, ContentRowExpandable } from '~/component-library';
import { AccountRow } from '~/components/accounts/row/AccountRow';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { sumBillsBeforePayday } from '../sums';
import type { UpcomingItem } from '../UpcomingItem';
import type { CalendarData } from '../useCalendarData';
import { explain } from './explain';

interface Props {
  billsBeforePayday: readonly UpcomingItem[];
  checkingAccounts: CalendarData['checkingAccounts'] | null;
  onBillsBeforePaydayPress: () => void;
}

const containerColor = 'qz-color-fill-iconContainer';

/**
 * The constant assertion keeps `weight` as the literal 'regular' instead of widening it to a
 * string.
 */
const regular = (text: string) => ({ text, weight: 'regular' }) as const;

const explainSafeToSpend = () =>
  explain(
    'What’s safe to spend?',
    'Your safe to spend amount is your current checking balance minus the bills scheduled to hit your checking account before next payday.',
    'Spend less than this amount to ensure you make it to your next payday without overdrafting.',
  );

export function SafeToSpend({
  billsBeforePayday,
  checkingAccounts,
  onBillsBeforePaydayPress,
}: Props) {
  const accounts = useMemoizedNodesFromConnection(checkingAccounts);
  // An account without a known balance counts as 0, so it still appears in the list but adds
  // nothing to the cash.
  const cash = accounts.reduce((sum, { displayedBalance }) => sum + (displayedBalance ?? 0), 0);
  // The sum respects the minimum due. Bills of 3000 and 1200 cents plus a card of 80000 that uses
  // its minimum of 3500 make 7700. With 150000 in cash, the rows show $1,500, $77 and $1,423. The
  // subtraction uses the raw amounts, not the formatted ones, and its result is negative if the
  // bills exceed the cash.
  const bills = sumBillsBeforePayday(billsBeforePayday);
  return (
    <>
      <ContentRowExpandable
        icon={{ name: 'addCircle', containerColor }}
        label="Current Cash"
        value={formatWholeAmount(cash)}
        border
      >
        {accounts.length > 0 && (
          <Box backgroundColor="qz-color-fill-accent">
            {accounts.map((account) => (
              <AccountRow key={account.id} account={account} hasBorder />
            ))}
          </Box>
        )}
      </ContentRowExpandable>
      <ContentRow
        icon={{ name: 'removeCircle', containerColor }}
        label={regular('Bills Before Payday')}
        value={regular(formatWholeAmount(bills))}
        indicator="chevronRight"
        onPress={onBillsBeforePaydayPress}
      />
      <Box bt={2} borderColor="qz-color-border-bold">
        <ContentRow
          testID="safe_to_spend"
          icon={{
            name: 'circleEqual',
            color: 'qz-color-icon-semantic-success-bold',
            containerColor: 'qz-color-fill-semantic-success-subtle',
          }}
          label={regular('Safe To Spend')}
          value={regular(formatWholeAmount(cash - bills))}
          indicator={{
            name: 'info',
            color: 'qz-color-icon-placeholder',
            accessibilityLabel: 'About safe to spend',
            onPress: explainSafeToSpend,
          }}
        />
      </Box>
    </>
  );
}
