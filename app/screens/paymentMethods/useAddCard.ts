import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { isUserCancelError } from '~/models/payments/isUserCancelError';
import { showAlert } from '~/navigation/helpers/showAlert';
import { cardPayments } from '~/platform/cardPayments/cardPayments';
import type { CardDetails, CardToken } from '~/platform/cardPayments/types';
import { logger } from '~/utilities/logger/logger';
import type { AddPaymentParams } from './PaymentSelectorParams';

const ZIP_LENGTH = 5;

/**
 * The field `complete` is not enough, because the payment SDK sets it before the whole ZIP code is
 * typed.
 */
const isCardReady = (card: CardDetails): boolean =>
  card.complete &&
  card.validNumber === 'Valid' &&
  card.validCVC === 'Valid' &&
  Boolean(card.expiryYear) &&
  card.postalCode.length === ZIP_LENGTH;

/**
 * Returns an error message for an invalid card once the last field, the ZIP code, is filled in.
 * Otherwise, the user would not know why the card is not added.
 */
function findProblem(card: CardDetails): string | null {
  if (card.postalCode.length < ZIP_LENGTH) return null;
  if (card.validNumber !== 'Valid') return 'Please check your card number.';
  if (card.validExpiryDate !== 'Valid') return 'Please check the expiration date.';
  return card.validCVC === 'Valid' ? null : 'Please check the security code.';
}

interface Options extends AddPaymentParams {
  onRequestClose: () => void;
}

async function createToken(): Promise<CardToken> {
  try {
    return await cardPayments.createToken({ type: 'Card', currency: 'usd' });
  } catch (error) {
    if (!isUserCancelError(error)) logger.error('Error during creating stripe token', { error });
    throw error;
  }
}

/** Adds a payment card as soon as the user has filled in all its fields correctly. */
export function useAddCard({ onAdd, onRequestClose }: Options) {
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [canRetry, setCanRetry] = useState(false);
  const [problem, setProblem] = useState<string | null>(null);
  const isBusy = useRef(false);
  // Kept until the user changes the card. If only the response was lost, a retry with the same
  // token does not add the card twice.
  const token = useRef<CardToken | null>(null);

  const submit = async (): Promise<void> => {
    if (isBusy.current) return;
    isBusy.current = true;
    Keyboard.dismiss();
    setIsSubmitting(true);
    setCanRetry(false);
    try {
      token.current ??= await createToken();
      const isAdded = await onAdd({ token: token.current.id ?? token.current });
      if (isAdded === false) setCanRetry(true);
      else onRequestClose();
    } catch (error) {
      setCanRetry(true);
      if (!isUserCancelError(error)) {
        logger.error('A card could not be added', { error });
        const message = error instanceof Error ? error.message : '';
        void showAlert({
          title: 'Error',
          message: message || 'An error occurred. Please try again.',
        });
      }
    } finally {
      isBusy.current = false;
      setIsSubmitting(false);
    }
  };

  const changeCard = (card: CardDetails): void => {
    if (isBusy.current) return;
    token.current = null;
    setCanRetry(false);
    setProblem(findProblem(card));
    if (isCardReady(card)) void submit();
  };
  return { isSubmitting, canRetry, problem, changeCard, submit };
}
