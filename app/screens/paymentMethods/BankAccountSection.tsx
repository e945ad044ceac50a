/*
 * Turns bank payment methods into the rows of a `Section`, which shows nothing for an empty list.
 */
import type { BankAccountSection_PaymentMethods_BankPaymentMethod_Fragment as BankMethod } from './BankAccountSection.generated';
import { Section } from './Section';
import type { SectionProps } from './SectionProps';

export const BankAccountSection = (props: SectionProps<BankMethod>) => (
  <Section
    title={props.title}
    rows={props.paymentMethods.map((method) => {
      // A missing account is an error, but missing details only leave a gap: number null and name
      // "Everyday" give "••• | Everyday".
      const { account } = method;
      if (!account) throw new Error('paymentMethod.account missing in BankAccountSection');
      return {
        key: method.id,
        title: account.institution?.short_name ?? '',
        subtitle: `•••${account.number ?? ''} | ${account.name ?? ''}`,
        isDefault: method.id === props.defaultPaymentMethodId,
        onPress: () => props.onSelect(method),
      };
    })}
  />
);
