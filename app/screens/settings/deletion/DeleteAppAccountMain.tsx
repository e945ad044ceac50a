/*
 * Shows the first page of the account deletion, with one row for each issue the server reports for
 * the user. The issues come from a fresh query, and `ISSUES` turns each of their keys into an
 * icon, a label and an instruction. The Continue button is there with or without issues, so this
 * page informs the user and leaves the checks to later steps.
 */
import { Box, Button, Card, ContentRow, ScreenLoader, Text } from '~/component-library';
import { useQuery } from '~/graphql/useQuery';
import { FINANCIAL_GOALS_LABEL } from '~/models/goals/financialGoalFeatureName';
import { ChecklistPage } from './ChecklistPage';
import { DeleteAppAccountMainDocument } from './DeleteAppAccountMain.generated';

/**
 * Keyed by the issue values of the query. A value without an entry would break the destructuring
 * in the list below, so a new issue needs an entry here too.
 */
const ISSUES = {
  open_savings_accounts: {
    icon: 'savings',
    label: FINANCIAL_GOALS_LABEL,
    text: 'Close your accounts, and we’ll send your savings back.',
  },
  outstanding_balance: {
    icon: 'description',
    label: 'Bill Negotiation',
    text: 'Pay off your outstanding balance.',
  },
} as const;

export function DeleteAppAccountMain({
  navigateToDeleteMyAccount,
}: {
  navigateToDeleteMyAccount: () => void;
}) {
  // Skips the cache, so that an issue settled a moment ago is not listed again.
  const [{ data }] = useQuery({
    query: DeleteAppAccountMainDocument,
    requestPolicy: 'network-only',
    isEssential: true,
  });
  if (!data?.viewer) return <ScreenLoader loading />;
  const { selfDeleteIssues: issues, isVXSClient } = data.viewer;
  return (
    <ChecklistPage
      title="Delete your account"
      text={
        issues.length > 0
          ? 'We’re sorry to see you go. First, please take care of the following:'
          : 'We’re sorry to see you go. You can delete your account now.'
      }
      button={<Button label="Continue" width="full-width" onPress={navigateToDeleteMyAccount} />}
    >
      <Box mt={3} gap={3}>
        {issues.length > 0 && (
          <Card variant="secondary">
            {issues.map((issue, index) => {
              // The text is taken out because it goes into `description` with a line limit; the
              // icon and label are spread as they are. With two issues, only the first row gets a
              // border.
              const { text, ...row } = ISSUES[issue];
              return (
                <ContentRow
                  key={issue}
                  {...row}
                  description={{ text, numberOfLines: 3 }}
                  border={index < issues.length - 1}
                />
              );
            })}
          </Card>
        )}
        {isVXSClient && (
          <Text.CaptionRegular color="qz-color-text-subtle">
            Your Velmor account, which you also use with other Velmor Companies, will not be
            deleted.
          </Text.CaptionRegular>
        )}
      </Box>
    </ChecklistPage>
  );
}
