import type { ComponentProps, ReactNode } from 'react';
import { Box, Button, Input } from '~/component-library';
import { PageWithFooter } from '~/components/formPage/PageWithFooter';

type AmountProps = ComponentProps<typeof Input.Text.Currency>;

interface Props extends Pick<AmountProps, 'formProps' | 'label' | 'placeholder'> {
  /** The rows that show where the money comes from and where it goes. */
  accounts: ReactNode;
  /** Appears above the button. */
  note?: ReactNode;
  /** Appears below the amount. */
  children?: ReactNode;
  isSending: boolean;
  onSubmit: () => void;
}

/** Asks how much money to move into or out of a savings account. */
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
