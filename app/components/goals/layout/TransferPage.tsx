import type { ComponentProps, ReactNode } from 'react';
import { Box, Button, Input } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';

type AmountProps = ComponentProps<typeof Input.Text.Currency>;

interface Props extends Pick<AmountProps, 'formProps' | 'label' | 'placeholder'> {
  /** Rows that say where the money comes from and goes to. */
  accounts: ReactNode;
  /** Above the button. */
  note?: ReactNode;
  /** Below the amount. */
  children?: ReactNode;
  isSending: boolean;
  onSubmit: () => void;
}

/** Asks how much goes into a savings account, or comes out of it. */
export const TransferPage = ({
  accounts,
  note,
  children,
  isSending,
  onSubmit,
  formProps,
  ...amount
}: Props) => (
  <PageWithFooter
    disablePadding={false}
    footer={
      <>
        {note}
        <Button
          size="xLarge"
          label="Transfer"
          isDisabled={!formProps.value || Boolean(formProps.error)}
          isLoading={isSending}
          onPress={onSubmit}
        />
      </>
    }
  >
    <Box bt={1} borderColor="qz-color-border-default">
      {accounts}
    </Box>
    <Box p={3} gap={2}>
      <Input.Text.Currency formProps={formProps} autoFocus disabled={isSending} {...amount} />
      {children}
    </Box>
  </PageWithFooter>
);
