/*
 * Renders one debt as a row, with a variant for each GraphQL type name. The variants spread the
 * shared props from `useRowBasics` first and then add or override their own, such as progress,
 * captions or the press handler, so the order of the spreads matters. The equity setting in the
 * tab store affects which rows are grayed out and the progress of asset-backed loans.
 */
import { InstitutionLogo } from '~/component-library';
import { ICON_SIZE } from '~/components/netWorth/look';
import { shouldPromptAccountLink } from '~/models/netWorth/debtRules';
import { DEBT_TYPE_DISPLAY_MAP, isAssetBacked, toDebtKind } from '~/models/netWorth/kinds';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { useNetWorthTabStore } from '~/state/stores/netWorthTab/useNetWorthTabStore';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { getFormattedValue } from '../getFormattedValue';
import { NetWorthContentRow } from '../page/NetWorthContentRow';
import type { DebtRow_DebtFragment } from './DebtRow.generated';
import { LinkAccountCTA } from './LinkAccountCTA';

type Debt = DebtRow_DebtFragment;

/**
 * `Extract` narrows the union to the member with the given type name; without an argument, `debt`
 * can be any member.
 */
interface Props<Name extends Debt['__typename'] = Debt['__typename']> {
  debt: Extract<Debt, { __typename: Name }>;
  isLast: boolean;
}

/**
 * Stops at 0 but not at 100: 50 of 200 gives 25, and 250 of 200 gives 125. Callers check first
 * that `whole` is not zero, because the division could otherwise give NaN or Infinity.
 */
const percentOf = (part: number, whole: number) => Math.max(0, Math.round((part / whole) * 100));

/**
 * Returns the props that the rows of all debts share. With `useEquity`, mortgages and auto loans do
 * not count as debts, so their rows are grayed out.
 */
function useRowBasics({ debt, isLast }: { debt: Debt; isLast: boolean }) {
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const { institution, includeInNetWorth, type, accountNodeId } = debt;
  return {
    type,
    isLast,
    label: debt.name,
    value: getFormattedValue(debt.balanceCents),
    emoji: DEBT_TYPE_DISPLAY_MAP[toDebtKind(type)].icon,
    logo: institution ? (
      <InstitutionLogo institution={institution} size={ICON_SIZE} isInactive={!includeInNetWorth} />
    ) : undefined,
    grayedOut: !includeInNetWorth || (useEquity && isAssetBacked(type)),
    onPress: accountNodeId
      ? () => void navigateHomeStack(Route.HomeStack_AccountScreen, { accountNodeId })
      : undefined,
  };
}

/** Returns the captions under the progress bar, or the offer to link an account. */
const getCaptions = (debt: Debt, labelLeft: string, labelRight: string | undefined) =>
  shouldPromptAccountLink(debt)
    ? { append: <LinkAccountCTA debt={debt} /> }
    : { labelLeft, labelRight };

function CreditCardDebtRow(props: Props<'CreditCardAccountNetWorthDebt'>) {
  const { debt } = props;
  const { includeInNetWorth, balanceCents, limitCents, apr } = debt;
  // Progress is the part of the limit in use, so it grows with the debt: a balance of 50000 on a
  // limit of 200000 gives 25. A missing or zero limit gives 0, in the bar and in the caption.
  const progress = includeInNetWorth && limitCents ? percentOf(balanceCents, limitCents) : 0;
  return (
    <NetWorthContentRow
      {...useRowBasics(props)}
      progress={progress}
      {...getCaptions(debt, `${progress}% Used`, apr ? `${apr}% APR` : undefined)}
    />
  );
}

function LoanAccountDebtRow(props: Props<'LoanAccountNetWorthDebt'>) {
  const { debt } = props;
  const borrowed = debt.originalAmountCents ?? 0;
  // Here progress is the part already paid off. With 1000000 borrowed and 750000 still owed,
  // 250000 is paid, which gives 25. A balance above the original amount makes the difference
  // negative, and `percentOf` raises that to 0.
  const progress =
    debt.includeInNetWorth && borrowed ? percentOf(borrowed - debt.balanceCents, borrowed) : 0;
  return (
    <NetWorthContentRow
      {...useRowBasics(props)}
      progress={progress}
      {...getCaptions(
        debt,
        `${progress}% of ${formatWholeAmount(borrowed)} paid`,
        debt.apr ? `APR: ${debt.apr}%` : undefined,
      )}
    />
  );
}

function AssetBackedLoanDebtRow(props: Props<'AssetBackedLoanNetWorthDebt'>) {
  const useEquity = useNetWorthTabStore((state) => state.useEquity);
  const { debt } = props;
  const {
    accountNodeId,
    assets: [asset],
  } = debt;
  const borrowed = debt.originalAmountCents ?? 0;
  // Clamped here and not just in `percentOf`, because the caption shows the amount itself, which
  // must not be negative.
  const paid = Math.max(0, borrowed - debt.balanceCents);
  return (
    <NetWorthContentRow
      {...useRowBasics(props)}
      progress={(debt.includeInNetWorth || !useEquity) && borrowed ? percentOf(paid, borrowed) : 0}
      {...getCaptions(
        debt,
        `Paid: ${formatWholeAmount(paid)}`,
        `Loan Amount: ${formatWholeAmount(borrowed)}`,
      )}
      {...(accountNodeId &&
        asset && {
          // Replaces the shared handler, which opens the account screen. If the debt has no
          // account ID or its list of assets is empty, nothing is spread and the shared handler
          // stays in force.
          onPress: () =>
            void navigateHomeStack(Route.HomeStack_AssetBackedLoanScreen, {
              accountNodeId,
              assetNodeId: asset.id,
              mode: 'loan',
            }),
        })}
    />
  );
}

/**
 * `onPress` follows the spread so that it removes the shared handler, even when the debt has an
 * `accountNodeId`.
 */
const BasicDebtRow = (props: Props<'OtherNetWorthDebt'>) => (
  <NetWorthContentRow {...useRowBasics(props)} onPress={undefined} />
);

export function DebtRow({ debt, isLast }: Props) {
  switch (debt.__typename) {
    case 'CreditCardAccountNetWorthDebt':
      return <CreditCardDebtRow debt={debt} isLast={isLast} />;
    case 'LoanAccountNetWorthDebt':
      return <LoanAccountDebtRow debt={debt} isLast={isLast} />;
    case 'AssetBackedLoanNetWorthDebt':
      return <AssetBackedLoanDebtRow debt={debt} isLast={isLast} />;
    case 'OtherNetWorthDebt':
      return <BasicDebtRow debt={debt} isLast={isLast} />;
    default:
      // `satisfies never` turns a union member without a case into a compile error; the throw
      // covers a type name that first turns up at run time.
      throw new Error(`Unhandled debt type: ${(debt satisfies never as Debt).__typename}`);
  }
}
