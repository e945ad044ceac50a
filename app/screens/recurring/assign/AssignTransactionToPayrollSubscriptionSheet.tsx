/*
 * Asks which paycheck a transaction belongs to and attaches the transaction to the one the user
 * presses. The query supplies the paychecks, and useAssignTransaction does the request, the toasts
 * and the tracking. While a request runs, assigningId marks the row that shows the spinner.
 */
import { Box, ContentRow, ServiceLogo, Spinner, Text } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useMemoizedNodesFromConnection } from '~/graphql/useMemoizedNodesFromConnection';
import { useQuery } from '~/graphql/useQuery';
import { getSubscriptionName } from '~/models/recurring/getSubscriptionName';
import { formatFrequency } from '~/utilities/dates/formatFrequency';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import {
  AssignTransactionToPayrollSubscriptionSheetDocument,
  PayrollSubscriptionsViewerFragmentDoc,
} from './AssignTransactionToPayrollSubscriptionSheet.generated';
import { ASSIGNING, useAssignTransaction } from './useAssignTransaction';

interface Props {
  transactionId: string;
  onRequestClose: () => void;
}

export function AssignTransactionToPayrollSubscriptionSheet({
  transactionId,
  onRequestClose,
}: Props) {
  const [{ data }] = useQuery({
    query: AssignTransactionToPayrollSubscriptionSheetDocument,
    isEssential: true,
  });
  // data is undefined until the query answers, but React needs the same hooks on each render. So
  // the hooks run before the early return below and take a viewer that may be missing.
  const viewer = getFragment(PayrollSubscriptionsViewerFragmentDoc, data?.viewer);
  const paychecks = useMemoizedNodesFromConnection(viewer?.payrollSubscriptions);
  // Closing is tied to success: after a failed request the sheet stays open, so the user can press
  // a paycheck again.
  const { assigningId, assign } = useAssignTransaction({
    transactionId,
    errorEvent: 'Transaction Error Assigning to Payroll Subscription',
    onAssigned: onRequestClose,
  });

  if (!data) {
    return (
      <Box p={5} alignItems="center">
        <Spinner />
      </Box>
    );
  }
  // Paycheck amounts can be negative cents, so the sign is dropped before formatting: -210050
  // shows as $2,100.50. A null amount shows no value, and a missing frequency no description.
  return (
    <Box pb={2}>
      <Box p={3} pb={2} gap={1}>
        <Text.HeadingSmall accessibilityRole="header">
          Does this belong to one of these paychecks?
        </Text.HeadingSmall>
        <Text.ParagraphLarge color="qz-color-text-subtle">
          Please select the paycheck this transaction is associated with.
        </Text.ParagraphLarge>
      </Box>
      {paychecks.map((paycheck, index) => (
        <ContentRow
          key={paycheck.id}
          logo={<ServiceLogo subscription={paycheck} size={36} isInactive={!paycheck.active} />}
          label={getSubscriptionName(paycheck)}
          description={paycheck.frequency ? formatFrequency(paycheck.frequency) : null}
          value={paycheck.amount !== null && formatCurrency({ amount: Math.abs(paycheck.amount) })}
          spinner={paycheck.id === assigningId ? ASSIGNING : null}
          border={index < paychecks.length - 1}
          onPress={() => assign(paycheck)}
        />
      ))}
    </Box>
  );
}
