/*
 * Turns whatever its children function draws into a button that opens the payment selector. The
 * choice travels from the selector through withDetails, which fills in missing fields, and then to
 * onSelect. The component keeps no state of its own, so the caller has to store the choice and
 * pass it back as paymentMethod before the row changes.
 */
import type { ReactNode } from 'react';
import { Pressable } from '~/component-library';
import { executeGraphQLQuery } from '~/graphql/executeGraphQLQuery';
import { getFragment, type FragmentType } from '~/graphql/getFragment';
import { ANDROID_PAY_PAYMENT_METHOD } from '~/models/payments/ANDROID_PAY_PAYMENT_METHOD';
import { getPaymentMethodName, type PaymentMethod } from '~/models/payments/getPaymentMethodName';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import {
  PaymentMethodSelect_ViewerFragmentDoc,
  PaymentMethodSelectDocument,
} from './PaymentMethodSelect.generated';

export interface PaymentMethodSelectProps {
  viewer: FragmentType<typeof PaymentMethodSelect_ViewerFragmentDoc>;
  paymentMethod: PaymentMethod | null;
  onSelect: (paymentMethod: PaymentMethod) => void;
  showNativePay?: boolean;
  disabled?: boolean;
  /**
   * Draws the button's content. Here title is null whenever paymentMethod is null.
   */
  children: (current: { title: string | null; paymentMethod: PaymentMethod | null }) => ReactNode;
}

/**
 * Adds the payment method’s other details from the cache, because the selector only guarantees an
 * id.
 */
async function withDetails(method: PaymentMethod): Promise<PaymentMethod> {
  // This method is a constant in the app, so it is returned before a query is made.
  if (method.id === ANDROID_PAY_PAYMENT_METHOD.id) return method;
  const { data } = await executeGraphQLQuery(PaymentMethodSelectDocument);
  // Fields from the query override those from the selector. Without data or a matching id, the
  // spread adds nothing and the method stays as the selector gave it.
  return { ...method, ...data?.viewer?.paymentMethods.find(({ id }) => id === method.id) };
}

export function PaymentMethodSelect({
  viewer,
  paymentMethod,
  onSelect,
  showNativePay = false,
  disabled,
  children,
}: PaymentMethodSelectProps) {
  const { defaultPaymentMethod } = getFragment(PaymentMethodSelect_ViewerFragmentDoc, viewer);
  const open = () =>
    void openModal(Route.AppModal_PaymentSelector, {
      showNativePay,
      // Keeps an existing default payment method, because the user chooses only for this payment.
      shouldSetDefault: !defaultPaymentMethod,
      // The caller's onSelect runs only once the details have arrived, so it can run a moment
      // after the user's choice.
      onSelect: (method) => void withDetails(method).then(onSelect),
    });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityHint="Press to choose a payment method"
      isDisabled={disabled}
      onPress={open}
    >
      {children({ title: paymentMethod && getPaymentMethodName(paymentMethod), paymentMethod })}
    </Pressable>
  );
}
