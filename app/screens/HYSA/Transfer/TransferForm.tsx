/*
 * Asks for the amount of a transfer between the savings account and its source account, in either
 * direction. The value, its error and the sending state all come from the caller, and the form
 * chooses the texts, the order of the accounts and when Transfer can be pressed. Submitting takes
 * no arguments, since the caller already has the amount.
 */
import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import {
  Box,
  Button,
  Chip,
  ContentRow,
  Input,
  InstitutionLogo,
  LogoMark,
  Row,
  ScrollBoxWithFooter_Deprecated,
} from '~/component-library';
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
  // Listed in the order of a withdrawal, from savings to source. A deposit reverses the list, and
  // the labels go by place: the first row says From and the second To.
  const ends = [
    {
      ...savings,
      logo: <LogoMark size={32} variant="velmorRed" accessibilityLabel="Velmor Money" />,
    },
    { ...source, logo: <InstitutionLogo institution={source.institution} size={36} /> },
  ];
  // The amount field takes the focus on opening, so the keyboard is usually still up when Transfer
  // is pressed.
  const submit = () => {
    Keyboard.dismiss();
    onSubmit();
  };
  // Taps on controls in the scroll area count while the keyboard is open, instead of only closing
  // it. Transfer stays disabled while the amount is empty or has an error, and the field is locked
  // during sending so that the amount shown is the one sent.
  return (
    <ScrollBoxWithFooter_Deprecated
      keyboardShouldPersistTaps="handled"
      footer={
        <Box ph={3} pt={2} gap={2}>
          <Row justifyContent="center">
            <Chip variant="secondary" label={TEXTS[type].timing} />
          </Row>
          <Button
            size="xLarge"
            label="Transfer"
            isDisabled={!formProps.value || Boolean(formProps.error)}
            isLoading={isSending}
            onPress={submit}
          />
        </Box>
      }
    >
      <Box bt={1} borderColor="qz-color-border-default">
        {(type === 'withdraw' ? ends : ends.toReversed()).map(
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
      </Box>
      <Box p={3}>
        <Input.Text.Currency
          formProps={formProps}
          label={TEXTS[type].label}
          placeholder="$0.00"
          autoFocus
          disabled={isSending}
        />
      </Box>
    </ScrollBoxWithFooter_Deprecated>
  );
}
