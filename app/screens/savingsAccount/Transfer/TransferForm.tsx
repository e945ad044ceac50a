/*
 * Lays out the page on which the user enters an amount, for deposits and withdrawals alike. It
 * keeps no state: the caller owns the form and the sending, and `type` selects the texts and the
 * order of the two accounts.
 */
import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { Chip, ContentRow, type Input, InstitutionLogo, LogoMark, Row } from '~/component-library';
import { TransferPage } from '~/components/goals/layout/TransferPage';
import { formatShortAccountLabel } from '~/models/accounts/formatShortAccountLabel';
import { formatCurrency } from '~/utilities/money/formatCurrency';
import type { TransferAccounts } from './readTransferAccounts';

interface Props {
  type: 'deposit' | 'withdraw';
  accounts: TransferAccounts;
  formProps: ComponentProps<typeof Input.Text.Currency>['formProps'];
  isSending: boolean;
  onSubmit: () => void;
}

const TEXTS = {
  deposit: { label: 'Amount To Add', timing: 'Deposits usually take 2 business days' },
  withdraw: { label: 'Amount To Withdraw', timing: 'Withdrawals usually take 2-3 business days' },
};

export function TransferForm({
  type,
  accounts: { savings, source },
  formProps,
  isSending,
  onSubmit,
}: Props) {
  // Listed in the direction of a withdrawal, from savings to source. A deposit reverses a copy of
  // the list, so the account at index 0 is the one the money leaves, labelled "From", in both
  // cases.
  const ends = [
    {
      ...savings,
      logo: <LogoMark size={32} variant="velmorRed" accessibilityLabel="Velmor Money" />,
    },
    { ...source, logo: <InstitutionLogo institution={source.institution} size={36} /> },
  ];
  // Hides the keyboard first, so it does not cover a message or dialog that follows.
  const submit = () => {
    Keyboard.dismiss();
    onSubmit();
  };
  return (
    <TransferPage
      label={TEXTS[type].label}
      placeholder="$0.00"
      formProps={formProps}
      isSending={isSending}
      onSubmit={submit}
      note={
        <Row justifyContent="center">
          <Chip variant="secondary" label={TEXTS[type].timing} />
        </Row>
      }
      accounts={(type === 'withdraw' ? ends : ends.toReversed()).map(
        ({ name, number, availableBalance, logo }, index) => (
          <ContentRow
            key={name}
            border
            logo={logo}
            label={`${index === 0 ? 'From' : 'To'} ${formatShortAccountLabel({ accountName: name, accountNumber: number })}`}
            description={`${formatCurrency({ amount: availableBalance })} Available Balance`}
          />
        ),
      )}
    />
  );
}
