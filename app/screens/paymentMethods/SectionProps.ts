/**
 * Props that BankAccountSection and CardSection share, each with its own `Method`.
 */
export interface SectionProps<Method> {
  title: string;
  paymentMethods: readonly Method[];
  onSelect: (paymentMethod: Method) => void;
  defaultPaymentMethodId: string | undefined;
}
