/*
 * Renders the balance alert card: a short introduction, a row for an existing alert, and a footer
 * button. A row opens the alert modal in edit mode with the alert's id. The footer button opens
 * the same modal in create mode if some account qualifies, and otherwise starts linking a new
 * account. The list is read straight from the `viewer` prop, so a refreshed query result shows up
 * without further work here.
 */
import { Box, Button, Card, CardFooter, ContentRow, Text } from '~/component-library';
import { useConnectAccount } from '~/components/linking/useConnectAccount';
import { canHaveBalanceAlert } from '~/models/accounts/canHaveBalanceAlert';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { capitalize } from '~/utilities/text/capitalize';
import type { NotificationsViewer } from './NotificationsViewer';

/**
 * Taken from the query's type, so the fields used below must stay part of the query.
 */
type BalanceAlert = NotificationsViewer['balanceAlerts']['edges'][number]['node'];

function SettingsNotificationsBalanceAlert({
  balanceAlert,
  isLast,
}: {
  balanceAlert: BalanceAlert;
  isLast: boolean;
}) {
  const { id, amount, direction, account } = balanceAlert;
  // The fallbacks here and for the number keep the word `null` out of the label. The type is put
  // in lower case before `capitalize` sees it, so `CHECKING` arrives there as `checking`.
  const type = account.customType ?? '';
  return (
    <ContentRow
      label={`${capitalize(type.toLowerCase())} ${account.number ?? ''}`}
      description={{
        text: `Alert if this account goes ${direction} ${formatWholeAmount(amount)}.`,
        numberOfLines: 2,
      }}
      indicator="chevronRight"
      border={!isLast}
      onPress={() =>
        void openModal(Route.AppModal_BalanceAlert, { mode: 'edit', balanceAlertId: id })
      }
    />
  );
}

export function SettingsNotificationsBalanceAlerts({ viewer }: { viewer: NotificationsViewer }) {
  const { connectNewMasterAccount } = useConnectAccount();
  // An empty list also removes the line below the introduction, since nothing follows that it
  // could separate.
  const alerts = viewer.balanceAlerts.edges;
  // Looks at the accounts, not at the existing alerts, and one eligible account is enough. Without
  // accounts `some` returns false, so the footer offers to add one.
  const hasEligibleAccount = viewer.allAccounts.edges.some(({ node }) => canHaveBalanceAlert(node));
  const button = hasEligibleAccount ? (
    <Button
      variant="secondary"
      label="Balance Alert"
      iconLeft="add"
      onPress={() => void openModal(Route.AppModal_BalanceAlert, { mode: 'create' })}
    />
  ) : (
    <Button
      variant="secondary"
      label="Add Account"
      onPress={() =>
        void connectNewMasterAccount({
          shouldPromptForAnotherLink: true,
          institutionConnectPurpose: 'transactions',
        })
      }
    />
  );
  return (
    <Card title="Balance Alerts" footer={<CardFooter footerType="singleButton" button={button} />}>
      <Box pv={2} ph={3} bb={alerts.length > 0 ? 1 : 0} borderColor="qz-color-border-default">
        <Text.ParagraphRegular color="qz-color-text-subtle">
          Set alerts based on the balance of your bank accounts to prevent overdrafts.
        </Text.ParagraphRegular>
      </Box>
      {alerts.map(({ node }, index) => (
        <SettingsNotificationsBalanceAlert
          key={node.id}
          balanceAlert={node}
          isLast={index === alerts.length - 1}
        />
      ))}
    </Card>
  );
}
