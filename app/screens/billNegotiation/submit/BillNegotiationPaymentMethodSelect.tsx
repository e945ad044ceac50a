/*
 * Lays out the shared payment method picker as a full-width row with lines above and below. The
 * picker handles presses and the choice, while the function passed as its child draws only the
 * current state.
 */
import { Box, Icon, Row, Text } from '~/component-library';
import { PaymentMethodSelect, type PaymentMethodSelectProps } from './PaymentMethodSelect';

/**
 * Omits children because this component supplies them. A null paymentMethod hides the card icon
 * and caption, and the prompt takes the place of the title.
 */
export const BillNegotiationPaymentMethodSelect = (
  props: Omit<PaymentMethodSelectProps, 'children'>,
) => (
  <Box width="100%" bt={1} bb={1} borderColor="qz-color-border-default">
    <PaymentMethodSelect {...props}>
      {({ title, paymentMethod }) => (
        <Row minHeight={72} gap={2} alignItems="center">
          {paymentMethod && <Icon name="creditCard" />}
          <Box flex={1}>
            {paymentMethod && (
              <Text.CaptionRegular color="qz-color-text-subtle">Payment Method</Text.CaptionRegular>
            )}
            <Text.ParagraphLarge weight="demibold">
              {paymentMethod ? title : 'Choose one...'}
            </Text.ParagraphLarge>
          </Box>
          <Icon name="chevronRight" />
        </Row>
      )}
    </PaymentMethodSelect>
  </Box>
);
