import { ScrollView } from 'react-native';
import { Box, ContentRow, SkeletonContentRow, Text, type IconName } from '~/component-library';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { navigateToAccountScreen } from '~/navigation/helpers/navigateToAccountScreen';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { DashboardScreenQueryDocument } from './DashboardScreenQuery.generated';

const ICONS: Record<string, IconName> = {
  cash: 'accountBalance',
  credit: 'creditCard',
  investment: 'chartUp',
  loan: 'receipt',
};

const LOADING_ROWS = 5;

/** The accounts with their balances, until the cards of the dashboard are built. */
export function DashboardScreen() {
  const [{ data, fetching }] = useQuery({ query: DashboardScreenQueryDocument });
  const accounts = useMemoizedNodesFromConnection(data?.viewer?.accounts);
  return (
    <ScrollView contentContainerStyle={{ padding: 16 }}>
      <Box
        backgroundColor="qz-color-fill-default"
        borderRadius="qz-dimension-border-radius-large"
        shadow="card"
        overflow="hidden"
      >
        <Box ph={3} pt={2}>
          <Text.HeadingXXSmall accessibilityRole="header">Accounts</Text.HeadingXXSmall>
        </Box>
        {accounts.map((account) => (
          <ContentRow
            key={account.id}
            icon={{
              name: ICONS[account.category] ?? 'accountBalance',
              containerColor: 'qz-color-fill-iconContainer',
            }}
            label={account.name}
            description={account.number ? `Ends in ${account.number}` : undefined}
            value={
              account.displayedBalance === null
                ? undefined
                : formatCurrency({ amount: account.displayedBalance })
            }
            indicator="chevronRight"
            onPress={() => void navigateToAccountScreen(account)}
          />
        ))}
        {fetching &&
          !data &&
          Array.from({ length: LOADING_ROWS }, (_, index) => <SkeletonContentRow key={index} />)}
      </Box>
    </ScrollView>
  );
}
