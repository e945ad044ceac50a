/*
 * Lists the user's payment methods in sections by type and lets the user pick one or add a card.
 * The query supplies the methods and the default's id; `usePaymentSelection` supplies `select` for
 * the rows and `add` for the card form. `add` travels to that form as `onAdd`, so a new card is
 * handled by this screen's hook.
 */
import { Box, Button, ScreenTitle, ScrollBox, Spinner } from '~/component-library';
import { getFragment } from '~/graphql/getFragment';
import { useQuery } from '~/graphql/useQuery';
import googlePayBadge from '~/images/google-pay-badge.png';
import { ANDROID_PAY_PAYMENT_METHOD } from '~/models/payments/ANDROID_PAY_PAYMENT_METHOD';
import { BankAccountSection } from './BankAccountSection';
import { BankAccountSection_PaymentMethodsFragmentDoc } from './BankAccountSection.generated';
import { CardSection } from './CardSection';
import { CardSection_PaymentMethodsFragmentDoc } from './CardSection.generated';
import type { AddPaymentParams, PaymentSelectorParams } from './PaymentSelectorParams';
import { PaymentSelectorScreenDocument } from './PaymentSelectorScreen.generated';
import { Section } from './Section';
import { usePaymentSelection } from './usePaymentSelection';

interface Props extends PaymentSelectorParams {
  onRequestClose: () => void;
  onAddPayment: (params: AddPaymentParams) => void;
}

const CARD_GROUPS = [
  { title: 'Credit Cards', holds: (funding: string) => funding === 'credit' },
  { title: 'Debit Cards', holds: (funding: string) => funding === 'debit' },
  {
    title: 'Prepaid & Other',
    // The exact opposite of the two groups above, so each card lands in one group: "prepaid" and
    // "unknown" both come here. A new group must be excluded here too, or its cards appear twice.
    holds: (funding: string) => funding !== 'credit' && funding !== 'debit',
  },
];

export function PaymentSelectorScreen({ onAddPayment, ...props }: Props) {
  const [{ data }] = useQuery({
    query: PaymentSelectorScreenDocument,
    // Always reloads the list. A new card is missing from the cached list if the response to adding
    // it was lost.
    requestPolicy: 'cache-and-network',
    isEssential: true,
  });
  const defaultPaymentMethodId = data?.viewer?.defaultPaymentMethod?.id;
  // Called before the early return below because hooks must run in the same order at every render.
  // The default id is still undefined until the data arrives.
  const { select, add } = usePaymentSelection({ ...props, defaultPaymentMethodId });
  // With `cache-and-network`, a cached list is shown at once, so the spinner appears only when
  // there is no data yet.
  if (!data?.viewer) {
    return (
      <Box flex={1} alignItems="center" justifyContent="center">
        <Spinner />
      </Box>
    );
  }

  const { paymentMethods } = data.viewer;
  // `paymentMethods` mixes both types. The check on `__typename` also narrows the type, so that
  // BankAccountSection gets only bank methods.
  const banks = getFragment(BankAccountSection_PaymentMethodsFragmentDoc, paymentMethods).filter(
    (method) => method.__typename === 'BankPaymentMethod',
  );
  const cards = getFragment(CardSection_PaymentMethodsFragmentDoc, paymentMethods).filter(
    (method) => method.__typename === 'CardPaymentMethod',
  );
  const shared = { onSelect: select, defaultPaymentMethodId };
  return (
    <ScrollBox flex={1} safeBottom contentContainerStyle={CONTENT}>
      <ScreenTitle
        ph={3}
        title="Select payment"
        description="Choose your payment method below or add a new payment method at the bottom."
      />
      <BankAccountSection {...shared} title="Bank Accounts" paymentMethods={banks} />
      {CARD_GROUPS.map(({ title, holds }) => (
        <CardSection
          {...shared}
          key={title}
          title={title}
          paymentMethods={cards.filter(({ funding }) => holds(funding))}
        />
      ))}
      {props.showNativePay && (
        <Section
          rows={[
            {
              key: ANDROID_PAY_PAYMENT_METHOD.id,
              icon: googlePayBadge,
              title: 'Google Pay',
              isDefault: false,
              // Google Pay does not come from the query, so its row is built here from a constant
              // and is never marked as the default.
              onPress: () => void select(ANDROID_PAY_PAYMENT_METHOD),
            },
          ]}
        />
      )}
      <Button
        label="+ Add new card"
        variant="secondary"
        alignSelf="center"
        onPress={() => onAddPayment({ onAdd: add })}
      />
    </ScrollBox>
  );
}

const CONTENT = { gap: 32, paddingTop: 24, paddingBottom: 40 };
