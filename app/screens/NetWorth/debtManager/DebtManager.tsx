/*
 * Shows the user's debts as a chart with a total and as a list of kinds that open to their
 * accounts. One query feeds both: toBreakdown turns each summary into a kind with sorted accounts
 * and a sum, and the chart and the list are drawn from the same kinds, so the total matches the
 * rows. Nothing is drawn but a skeleton until there is a viewer.
 */
import {
  Box,
  Card,
  CardTitle,
  ContentRow,
  ContentRowExpandable,
  type ContentRowProps,
  type IconName,
  InstitutionLogo,
  SkeletonScreen,
  Text,
} from '~/component-library';
import { getFormattedValue, inDollars } from '~/components/netWorth/amounts';
import { ICON_SIZE, VELMOR_DEBT_COLOR } from '~/components/netWorth/look';
import { useQuery } from '~/graphql/useQuery';
import { DEBT_BREAKDOWN_LABEL_MAP, sortSummaries } from '~/models/netWorth/debtBreakdown';
import { getSixMonthsAgo } from '~/models/netWorth/getSixMonthsAgo';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { formatTimeAgo } from '~/utilities/dates/formatTimeAgo';
import { AssetsDebtChartWrapper } from '../page/AssetsDebtChartWrapper';
import { NetWorthPageWrapper } from '../page/NetWorthPageWrapper';
import { useScreenLoader } from '../page/useScreenLoader';
import { useTrackTabPress } from '../page/useTrackTabPress';
import { LineOfCredit, Personal } from '../pictures';
import {
  DebtManagerDashboardDocument,
  type DebtManagerDashboardQuery,
} from './DebtManager.generated';

/**
 * Taken from the query's generated type, so that a change to the query shows up here when types
 * are checked.
 */
type Summary = NonNullable<
  NonNullable<DebtManagerDashboardQuery['viewer']>['debt']
>['summaries'][number];
type Account = Summary['accounts'][number]['account'];

const CONTAINER = 'qz-color-fill-iconContainer';
/**
 * Kinds with a drawing of their own. They are passed as a logo, while the others use a named icon,
 * so a kind belongs in one of the two maps.
 */
const DRAWN = new Map([
  ['personal', Personal],
  ['line_of_credit', LineOfCredit],
]);
const ICON_NAMES: Record<string, IconName> = {
  auto: 'autoLoan',
  credit: 'creditCardLoan',
  mortgage: 'house',
  student: 'studentLoan',
};

function getIconPropsForDebtType(type: string): Pick<ContentRowProps, 'icon' | 'logo'> {
  const Drawing = DRAWN.get(type);
  // A kind found in neither map still gets an icon, the one for other loans.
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

function DebtBreakdownAccountRows({
  accounts,
  debtType,
}: {
  accounts: readonly Account[];
  debtType: string;
}) {
  // The description joins what there is: the number and the institution with a bar between them,
  // or just one of them with no bar.
  return (
    <Box backgroundColor="qz-color-fill-subtle">
      {accounts.map(({ id, name, number, currentBalance, ...account }, index) => {
        // For an account entered by hand the institution is passed over, even if one is present,
        // so its row shows the icon of the debt kind and no institution name.
        const institution = account.manualDebtType ? null : account.institution;
        return (
          <ContentRow
            key={id}
            label={name}
            description={[number && `••••${number}`, institution?.short_name]
              .filter(Boolean)
              .join(' | ')}
            value={getFormattedValue(currentBalance)}
            indicator="chevronRight"
            border={index < accounts.length - 1}
            {...(institution
              ? { logo: <InstitutionLogo institution={institution} size={ICON_SIZE} /> }
              : getIconPropsForDebtType(debtType))}
            onPress={() =>
              void navigateHomeStack(Route.HomeStack_AccountScreen, { accountNodeId: id })
            }
          />
        );
      })}
    </Box>
  );
}

function toBreakdown({ type, accounts: entries }: Summary) {
  // Largest balance first, with a missing one counted as 0 both here and in the sum. Balances of
  // 300, null and 1200 come out as 1200, 300, null, with a sortValue of 1500.
  const accounts = entries
    .map(({ account }) => account)
    .toSorted((a, b) => (b.currentBalance ?? 0) - (a.currentBalance ?? 0));
  return {
    type,
    accounts,
    sortValue: accounts.reduce((sum, account) => sum + (account.currentBalance ?? 0), 0),
  };
}

/**
 * The shape after toBreakdown: accounts are unwrapped from their entries, and sortValue is there
 * for the rows and the total.
 */
type Kinds = readonly ReturnType<typeof toBreakdown>[];

/**
 * The total is added up from the kinds, while the history behind the chart comes from the viewer's
 * net worth.
 */
const DebtManagerInfographic = ({
  viewer,
  kinds,
}: {
  viewer: NonNullable<DebtManagerDashboardQuery['viewer']>;
  kinds: Kinds;
}) => (
  <AssetsDebtChartWrapper
    history={viewer.netWorth}
    totalAmount={kinds.reduce((sum, { sortValue }) => sum + sortValue, 0)}
    color={VELMOR_DEBT_COLOR}
    subText="Total Debt"
    goalDirection="down"
  />
);

/**
 * The kind serves as the key, so each may occur only once in the list. A kind without a label is
 * shown as Other, the last row has no border, and the sync line is left out when there is no time
 * to show.
 */
const DebtBreakdown = ({
  kinds,
  lastSync,
}: {
  kinds: Kinds;
  lastSync: string | null | undefined;
}) => (
  <Box gap={2} pb={3}>
    <Card title={<CardTitle title="Debt Breakdown" />}>
      {kinds.map(({ type, accounts, sortValue }, index) => (
        <ContentRowExpandable
          key={type}
          label={DEBT_BREAKDOWN_LABEL_MAP[type] ?? 'Other'}
          description={`${accounts.length} ${accounts.length === 1 ? 'account' : 'accounts'}`}
          value={inDollars(sortValue)}
          border={index < kinds.length - 1}
          {...getIconPropsForDebtType(type)}
        >
          <DebtBreakdownAccountRows accounts={accounts} debtType={type} />
        </ContentRowExpandable>
      ))}
    </Card>
    {lastSync ? (
      <Text.CaptionSmall
        align="center"
        color="qz-color-text-subtle"
      >{`Last synced ${formatTimeAgo(lastSync)}`}</Text.CaptionSmall>
    ) : null}
  </Box>
);

export function DebtManager() {
  useTrackTabPress('Debt Manager Tab Tapped');
  const [{ data, fetching }] = useQuery({
    query: DebtManagerDashboardDocument,
    variables: { sixMonthsAgo: getSixMonthsAgo() },
  });
  const viewer = data?.viewer;
  // Has to come before the early return below, since hooks must run in the same order at each
  // drawing.
  useScreenLoader(!viewer);
  // Goes by the viewer and not by fetching: when known data is fetched again, the page stays and
  // only shows its loader.
  if (!viewer) return <SkeletonScreen.NetWorthDebt />;

  // A viewer without debt data gives an empty list, and so a total of 0. Sorting a copy leaves the
  // query's own result untouched.
  const kinds = (viewer.debt?.summaries ?? []).map(toBreakdown).toSorted(sortSummaries);
  return (
    <NetWorthPageWrapper
      displayLoader={fetching}
      graph={<DebtManagerInfographic viewer={viewer} kinds={kinds} />}
      content={<DebtBreakdown kinds={kinds} lastSync={viewer.debt?.lastSync} />}
    />
  );
}
