/*
 * Lists the recurring bills that are still expected this month, below a header with their number
 * and total. The query's viewer goes through useSpendProjectionUpcomingBills, which filters and
 * formats the charges, so the header and the cards describe the same set of bills.
 */
import {
  Box,
  Card,
  ContentRow,
  ScreenLoader,
  ScrollBoxIfNeeded,
  ServiceLogo,
  Text,
} from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { getSpendLimitFragmentArgs } from '~/models/spending/getSpendLimitFragmentArgs';
import { SpendProjectionUpcomingBillsDocument } from './SpendProjectionUpcomingBills.generated';
import { useSpendProjectionUpcomingBills } from './useSpendProjectionUpcomingBills';

const UpcomingBillsHeaderText = (bills: ReturnType<typeof useSpendProjectionUpcomingBills>) => (
  <Text.HeadingSmall m={3} accessibilityRole="header">
    You have {bills.numberOfBills} recurring bills remaining in {bills.formattedMonth} for
    <Text.Decoration color="qz-color-text-brand">
      {` ${bills.formattedUpcomingBillsAmount}`}
    </Text.Decoration>
  </Text.HeadingSmall>
);

export function SpendProjectionUpcomingBills() {
  const [{ data, fetching }] = useQuery({
    query: SpendProjectionUpcomingBillsDocument,
    variables: { spendLimitDate: getSpendLimitFragmentArgs().spendLimitDate },
    isEssential: true,
  });
  // Called before the early return because hooks must run on each render; without a viewer it
  // yields an empty list. An empty list after loading gets no special treatment: the header then
  // speaks of 0 bills, with no cards below it.
  const bills = useSpendProjectionUpcomingBills({ upcomingBillsViewer: data?.viewer });
  if (fetching || !data) return <ScreenLoader loading />;

  return (
    <Box flex={1}>
      <UpcomingBillsHeaderText {...bills} />
      <ScrollBoxIfNeeded safeBottom ph={3} pb={5} gap={1.5}>
        {bills.upcomingBills.map(({ id, subscriptionForLogo, description, ...row }) => (
          <Card key={id} variant="secondary">
            <ContentRow
              {...row}
              description={{ text: description, numberOfLines: 2 }}
              logo={<ServiceLogo subscription={subscriptionForLogo} />}
            />
          </Card>
        ))}
      </ScrollBoxIfNeeded>
    </Box>
  );
}
