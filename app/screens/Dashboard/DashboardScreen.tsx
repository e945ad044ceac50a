/*
 * Lists the user's accounts with their balances and opens an account when its row is pressed. One
 * query feeds the screen, and its state picks what stands under the heading: placeholder rows
 * during the first load, account rows once there are some, or an invitation to link a bank when
 * the answer holds none.
 */
import { ScrollView } from 'react-native';
import {
  Box,
  Button,
  ContentRow,
  SkeletonContentRow,
  Text,
  type IconName,
} from '~/component-library';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { navigateToAccountScreen } from '~/navigation/helpers/navigateToAccountScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import { DashboardScreenQueryDocument } from './DashboardScreenQuery.generated';

/**
 * Keyed by the account's category as a plain string; a category not listed here falls back to the
 * bank icon where the rows are drawn.
 */
const ICONS: Record<string, IconName> = {
  cash: 'accountBalance',
  credit: 'creditCard',
  investment: 'chartUp',
  loan: 'receipt',
};

const LOADING_ROWS = 5;

/**
 * Stands outside the component because it needs nothing from it, so the button gets the same
 * function on each render.
 */
const linkAccount = () =>
  void openModal(Route.AppModal_ConnectAccount, {
    mode: 'selectBank',
    institutionConnectPurpose: 'transactions',
    shouldPromptForAnotherLink: false,
  });

/** The accounts with their balances, until the cards of the dashboard are built. */
export function DashboardScreen() {
  // `data` and `fetching` are read together below: placeholders need a running request with no
  // data yet, so a refresh keeps the rows in view. The invitation waits for `data`, or it would
  // flash up while the accounts are still loading.
  const [{ data, fetching }] = useQuery({ query: DashboardScreenQueryDocument });
  const accounts = useMemoizedNodesFromConnection(data?.viewer?.accounts);
  // A balance of null leaves the value blank, while 0 is still formatted as an amount. The account
  // number is likewise left out when it is empty.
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
        {data && accounts.length === 0 && (
          <Box ph={3} pt={1} pb={3} gap={2}>
            <Text.ParagraphRegular color="qz-color-text-subtle">
              Link your bank to see your balances here.
            </Text.ParagraphRegular>
            <Button label="Link an account" width="full-width" onPress={linkAccount} />
          </Box>
        )}
        {fetching &&
          !data &&
          Array.from({ length: LOADING_ROWS }, (_, index) => <SkeletonContentRow key={index} />)}
      </Box>
    </ScrollView>
  );
}
