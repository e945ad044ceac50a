/*
 * Fetches the upcoming paychecks and lists them with their dates and expected amounts. The sheet
 * handles loading and empty results, and the table unwraps the fragments and draws the rows.
 * Neither keeps any state besides the query.
 */
import { Box, Row, Spinner, Text } from '~/component-library';
import { type FragmentType, getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import { formatDate } from '~/utilities/dates/formatDate';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import {
  UpcomingIncomePaychecksDocument,
  UpcomingPayCheckLists_ItemFragmentDoc,
} from './UpcomingIncomePaychecks.generated';

interface TableProps {
  upcomingPaychecksByDate: readonly FragmentType<typeof UpcomingPayCheckLists_ItemFragmentDoc>[];
}

/**
 * Shared by the date and the amount, so both take half of the row and line up with the two
 * headings above.
 */
const CELL = { flex: 1, color: 'qz-color-text-semantic-success' } as const;

/**
 * Expects at least one paycheck, which the sheet checks before rendering it. One job can appear
 * several times, so the row key joins the subscription's id with the date. Income is stored as a
 * negative charge and is negated for display: -210050 becomes $2,100.50. A paycheck with a null
 * amount shows only its date.
 */
function ExpandedContentTop({ upcomingPaychecksByDate }: TableProps) {
  const paychecks = getFragment(UpcomingPayCheckLists_ItemFragmentDoc, upcomingPaychecksByDate);
  return (
    <Box p={3}>
      <Row pb={1}>
        <Text.Tracked flex={1}>{`Next Paycheck${paychecks.length > 1 ? 's' : ''}`}</Text.Tracked>
        <Text.Tracked flex={1} align="right">
          Amount Exp.
        </Text.Tracked>
      </Row>
      {paychecks.map(({ subscription, chargeDate, chargeAmount }, index) => (
        <Row
          key={`${subscription.id}${chargeDate}`}
          accessible
          pv={2}
          bb={index < paychecks.length - 1 ? 1 : 0}
          borderColor="qz-color-border-default"
        >
          <Text.ParagraphLarge {...CELL}>
            {formatDate(chargeDate, 'EEE, MMM d')}
          </Text.ParagraphLarge>
          {chargeAmount !== null && (
            <Text.ParagraphLarge {...CELL} align="right">
              {formatCurrency({ amount: -chargeAmount })}
            </Text.ParagraphLarge>
          )}
        </Row>
      ))}
    </Box>
  );
}

export function PaycheckListDetailsSheet() {
  const [{ data, fetching }] = useQuery({
    query: UpcomingIncomePaychecksDocument,
    isEssential: true,
  });
  if (fetching) {
    return (
      <Box p={5} alignItems="center">
        <Spinner />
      </Box>
    );
  }
  // A missing viewer is treated like an empty list, and in both cases the sheet renders nothing.
  const paychecks = data?.viewer?.upcomingSubscriptionCharges.incomeSubscriptions ?? [];
  return paychecks.length > 0 && <ExpandedContentTop upcomingPaychecksByDate={paychecks} />;
}
