/*
 * Turns cards into the rows of a `Section`. Last digits 1142 and expiry 08/28 give "•••1142 | Exp.
 * 08/28", and a missing part is left blank.
 */
import type { CardSection_PaymentMethods_CardPaymentMethod_Fragment as CardMethod } from './CardSection.generated';
import { Section } from './Section';
import type { SectionProps } from './SectionProps';

export const CardSection = (props: SectionProps<CardMethod>) => (
  <Section
    title={props.title}
    rows={props.paymentMethods.map((method) => ({
      key: method.id,
      title: method.brand,
      subtitle: `•••${method.last4 ?? ''} | Exp. ${method.exp ?? ''}`,
      isDefault: method.id === props.defaultPaymentMethodId,
      onPress: () => props.onSelect(method),
    }))}
  />
);
