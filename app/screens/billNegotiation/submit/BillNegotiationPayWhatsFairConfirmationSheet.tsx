/*
 * Shows the last step of a negotiation, where the user picks a payment method and submits. The
 * sheet keeps the method, the error text and the saving state, and gives `submitBillNegotiation`
 * callbacks to change them. While `saving` is true, the button and the payment selection are
 * disabled and the user cannot leave the sheet. Success opens the next screen and closes the
 * sheet, and an error unlocks the sheet for another try.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { trackEvent } from '~/analytics/trackEvent';
import { Box, Button, Text } from '~/component-library';
import type { PaymentMethod } from '~/models/payments/getPaymentMethodName';
import { useBlockSystemBack } from '~/navigation/helpers/useBlockSystemBack';
import { useCloseModal } from '~/navigation/helpers/useCloseModal';
import { useRedux } from '~/state/store/useRedux';
import { useBusy } from '~/utilities/react/useBusy';
import type { SubmitSheetParams } from '../BillNegotiationData';
import { ErrorLine } from '../ErrorLine';
import { BillNegotiationPaymentMethodSelect } from './BillNegotiationPaymentMethodSelect';
import { BillNegotiationTOS } from './BillNegotiationTOS';
import { submitBillNegotiation } from './submitBillNegotiation';

interface Props {
  route: { params: SubmitSheetParams };
  setNavigationParams: (params: { canClose: boolean }) => void;
}

const getSubmitButtonText = ({ saving }: { saving: boolean }) =>
  saving ? 'Submitting' : 'Agree & Submit';

export function BillNegotiationPayWhatsFairConfirmationSheet({
  route: { params },
  setNavigationParams,
}: Props) {
  // Closes the sheet even while `canClose` is false. `canClose` only prevents the user from closing
  // it.
  const closeModal = useCloseModal();
  const { viewer, billNegotiationData, paymentInfo, navigateToBillNegotiationSuccess } = params;
  const { cutPercent } = paymentInfo;
  const entryPoint = useRedux(({ session }) => session.entryPoint.billNegotiation);
  // Stays null until the user picks a method. The button does not depend on it, so
  // `submitBillNegotiation` can receive null.
  const [paymentMethod, setPaymentMethod] = useState<PaymentMethod | null>(null);
  const [saving, setSaving] = useState(false);
  const [error, setError] = useState<string | null>(null);
  const [, runOnce] = useBusy();

  // Runs when the sheet appears, and again only if the percentage changes.
  useEffect(() => trackEvent('BN PayWhatsFair Confirm Seen', { cutPercent }), [cutPercent]);
  // Reads the latest `setNavigationParams` without being a dependency of the effect below.
  // Otherwise a new function on each render would run that effect again and set the parameters
  // again.
  const setCanClose = useEffectEvent((canClose: boolean) => setNavigationParams({ canClose }));
  useEffect(() => setCanClose(!saving), [saving]);
  // Covers the system's back action, in addition to `canClose`, so that the sheet stays open while
  // the request is running.
  useBlockSystemBack(saving);

  const submit = () => {
    // Removes the message of an earlier try, so that it is not shown next to the new one.
    setError(null);
    return submitBillNegotiation({
      ...params,
      paymentMethod,
      entryPoint,
      setSaving,
      handleError: (text) => {
        setError(text);
        // Enables the button again and lets the user close the sheet, because after an error the
        // user has to be able to retry or leave.
        setSaving(false);
      },
      onCancelNegotiation: closeModal,
      onNegotiationSuccess: () => {
        // Hands over the chosen method before the sheet closes, since it exists only in this
        // component's state.
        navigateToBillNegotiationSuccess({ billNegotiationData, paymentInfo, paymentMethod });
        void closeModal();
      },
    });
  };

  return (
    <Box ph={3} pt={2} pb={3} gap={2}>
      <Text.HeadingSmall accessibilityRole="header">Submit your bill</Text.HeadingSmall>
      <Text.ParagraphRegular>
        Choose your payment method below. If we don’t find you savings, you pay nothing.
      </Text.ParagraphRegular>
      <ErrorLine text={error} />
      <BillNegotiationPaymentMethodSelect
        showNativePay
        viewer={viewer}
        disabled={saving}
        paymentMethod={paymentMethod}
        onSelect={(method) => {
          setPaymentMethod(method);
          // The old error may have been about the previous method, so a new choice clears it.
          setError(null);
        }}
      />
      <BillNegotiationTOS />
      <Button
        label={getSubmitButtonText({ saving })}
        isDisabled={saving}
        onPress={() => void runOnce(submit)}
      />
    </Box>
  );
}
