/*
 * Shows one debt as a card: an optional priority header, the account row, any children, then an
 * optional line with the monthly payment. The two accepted debt shapes store that payment under
 * different names, so it is first reduced to one nullable amount, which then controls both the
 * row's border and the payment line.
 */
import type { ReactNode } from 'react';
import {
  ButtonIcon,
  Card,
  CardSectionHeader,
  type CardVariant,
  type ContentRowProps,
  Row,
  Text,
} from '~/component-library';
import type { DebtPaydownOnboardingAccount, PlanAccount } from '~/models/debtPaydown/planAccounts';
import { formatWholeAmount } from '~/utilities/money/formatWholeAmount';
import { DebtPaydownOnboardingAccountRow } from './DebtPaydownOnboardingAccountRow';

interface Props {
  debt: DebtPaydownOnboardingAccount | PlanAccount;
  indicator?: ContentRowProps['indicator'];
  showPayment?: boolean;
  showPriority?: boolean;
  isEditable?: boolean;
  onEdit?: () => void;
  variant?: CardVariant;
  children?: ReactNode;
}

export function DebtPaydownAccountCard({
  debt,
  indicator,
  showPayment = false,
  showPriority = false,
  isEditable = false,
  onEdit,
  variant = 'secondary',
  children,
}: Props) {
  const { account } = debt;
  if (!account) return null;
  // Only one of the two shapes has `leftToPayCents`, so its presence tells them apart and narrows
  // the type.
  const goal = 'leftToPayCents' in debt ? debt.originalCommitmentCents : debt.monthlyPayment;
  // Null means "no payment line". A payment of 0 is still shown, because the checks below compare
  // with null instead of testing for truthiness.
  const amount = showPayment ? (goal ?? null) : null;
  const hasHeader = showPriority && Boolean(debt.isPriority);
  return (
    <Card
      variant={variant}
      sectionHeader={
        hasHeader ? (
          <CardSectionHeader variant="informational" label="Top Priority Card" />
        ) : undefined
      }
    >
      <DebtPaydownOnboardingAccountRow
        account={account}
        indicator={indicator}
        bordered={amount !== null}
      />
      {children}
      {amount !== null && (
        <Row pl={3} pr={2} minHeight={56} alignItems="center">
          <Text.ParagraphLarge flex={1}>
            Pay{' '}
            <Text.ParagraphLarge weight="demibold">{formatWholeAmount(amount)}</Text.ParagraphLarge>{' '}
            each month
          </Text.ParagraphLarge>
          {isEditable && (
            <ButtonIcon
              icon="pencil"
              accessibilityLabel={`Edit monthly payment for ${account.name}`}
              onPress={onEdit}
            />
          )}
        </Row>
      )}
    </Card>
  );
}
