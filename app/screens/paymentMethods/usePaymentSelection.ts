/*
 * Supplies the two ways a payment method gets picked: choosing an existing one, or adding a new
 * one from a Stripe token. Adding ends by going through the same selection step, so both report
 * the method to the caller, close the screen and, if asked, save it as the default.
 */
import { handleMutationError } from '~/graphql/handleMutationError';
import { addStripePaymentMethod } from '~/mutations/paymentMethods/addStripePaymentMethod';
import { setDefaultPaymentMethod } from '~/mutations/paymentMethods/setDefaultPaymentMethod';
import type {
  AddPaymentParams,
  PaymentSelectorParams,
  SelectedPaymentMethod,
} from './PaymentSelectorParams';

const PSEUDO_METHODS = ['ApplePay', 'AndroidPay'];

interface Options extends PaymentSelectorParams {
  defaultPaymentMethodId: string | undefined;
  onRequestClose: () => void;
}

/**
 * Accepts several token shapes. An object gives its `tokenId`, or else its `id`; a plain string
 * has neither, so 'abc' comes back as 'abc'.
 */
const readTokenId = (token: unknown): string => {
  const { tokenId, id } = (token ?? {}) as { tokenId?: string; id?: string };
  return tokenId ?? id ?? String(token);
};

export function usePaymentSelection(options: Options) {
  const { shouldSetDefault, onSelect, defaultPaymentMethodId, onRequestClose } = options;

  const select = async (paymentMethod: SelectedPaymentMethod): Promise<void> => {
    onSelect?.(paymentMethod);
    // Closes before the default is saved, so the user doesn't wait for the request. A failure
    // there is handled here and never reaches `add`, which still returns true.
    onRequestClose();
    const isDefault = paymentMethod.id === defaultPaymentMethodId;
    if (!shouldSetDefault || isDefault || PSEUDO_METHODS.includes(paymentMethod.__typename)) return;
    try {
      await setDefaultPaymentMethod({ paymentMethod });
    } catch (error) {
      handleMutationError(error);
    }
  };

  const add: AddPaymentParams['onAdd'] = async ({ token }) => {
    try {
      const { data } = await addStripePaymentMethod({
        stripeSourceId: readTokenId(token),
        makeDefault: shouldSetDefault,
      });
      const added = data?.addStripePaymentMethod?.paymentMethod;
      if (!added) throw new Error('The answer has no payment method');
      if (added.__typename === 'IssuedCardExternalPaymentMethod') {
        throw new Error('The answer has a payment method that nobody can pay with');
      }
      await select(added);
      return true;
    } catch (error) {
      // Also receives the two errors thrown above. Returning false instead of rethrowing lets the
      // card form stay open and offer a retry.
      handleMutationError(error);
      return false;
    }
  };

  return { select, add };
}
