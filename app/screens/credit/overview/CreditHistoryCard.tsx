/*
 * Puts the score chart and a link to credit events into one card. The number of alerts affects
 * only the label of the row, which leads to the same screen in either case.
 */
import { Box, Card, CardTitle, ContentRow } from '~/component-library';
import { CreditScoreChart } from '~/components/credit/CreditScoreChart';
import type { ScorePoint } from '~/models/credit/CreditReport';
import { navigateHomeStack } from '~/navigation/helpers/navigate';
import { Route } from '~/navigation/helpers/Route';
import { pluralize } from '~/utilities/text/pluralize';

interface Props {
  basicScoreData: readonly ScorePoint[];
  creditAlertCount: number | null;
}

/**
 * A count of null or 0 gives "View Credit Events", so the row does not say "0 Recent Events". A
 * count of 1 gives "1 Recent Event".
 */
export const CreditHistoryCard = ({ basicScoreData, creditAlertCount: count }: Props) => (
  <Card mt={3} title={<CardTitle title="Credit History" />}>
    <Box pv={2} bb={1} borderColor="qz-color-border-default">
      <CreditScoreChart scores={basicScoreData} showYAxis showGridLines />
    </Box>
    <ContentRow
      icon={{ name: 'timeline', containerColor: 'qz-color-fill-iconContainer' }}
      label={count ? `${count} Recent ${pluralize(count, 'Event')}` : 'View Credit Events'}
      indicator="chevronRight"
      onPress={() => void navigateHomeStack(Route.HomeStack_CreditScoreRecentEvents)}
    />
  </Card>
);
