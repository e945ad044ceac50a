/*
 * Lets the user type the amount of a balance alert and hands it to the form that opened the page.
 * The text stays local until validation passes; then `setAmount` updates that form and `goBack`
 * leaves the page.
 */
import { Box, Button, Card, Input, ScrollBox, Text, useForm } from '~/component-library';
import type { EnterAmountParams } from './BalanceAlertOpeners';
import { PICKER_CONTENT } from './PICKER_CONTENT';

interface Props extends EnterAmountParams {
  goBack: () => void;
}

export function BalanceAlertEnterAmount({ amount: initialValue, setAmount, goBack }: Props) {
  const { formProps, handleSubmit } = useForm({
    inputs: {
      amount: Input.Text.Currency.config({
        required: 'Please enter an amount.',
        initialValue,
        minimum: 0,
      }),
    },
    onSubmit: ({ amount }) => {
      // An empty field stops at the `required` check, so the fallback to 0 mainly satisfies the
      // type.
      setAmount(amount ?? 0);
      goBack();
    },
  });
  return (
    <ScrollBox
      flex={1}
      safeBottom
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={PICKER_CONTENT}
    >
      <Text.HeadingRegular accessibilityRole="header">Enter an amount</Text.HeadingRegular>
      <Card>
        <Box p={3}>
          <Input.Text.Currency formProps={formProps.amount} label="Amount" placeholder="$0" />
        </Box>
      </Card>
      <Button label="Save amount" width="full-width" onPress={() => void handleSubmit()} />
    </ScrollBox>
  );
}
