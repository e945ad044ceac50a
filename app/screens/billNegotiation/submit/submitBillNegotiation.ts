/*
 * Sends a bill negotiation from start to finish: it uploads the pages, obtains a payment id, sends
 * the request and reports the outcome through the callbacks in Submission. A conflict with an open
 * cancellation request leads to a question, and the function calls itself again with a higher
 * attempt number if the user wants to go on. Other errors become a text, or null when the user
 * cancelled the payment. The success steps run after the try block, so an error in them is not
 * reported as a failed upload.
 */
import { CombinedError } from '@urql/core';
import { Keyboard } from 'react-native';
import { trackEvent } from '~/analytics/trackEvent';
import { trackRevenue } from '~/analytics/trackRevenue';
import { getAppName } from '~/config/getAppName';
import { GraphQLErrorCode } from '~/graphql/GraphQLErrorCode';
import { parseGraphQLError } from '~/graphql/parseGraphQLError';
import type { PaymentMethod } from '~/models/payments/getPaymentMethodName';
import { isUserCancelError } from '~/models/payments/isUserCancelError';
import { uploadFilesToS3 } from '~/mutations/uploads/uploadFilesToS3';
import { showAlert } from '~/navigation/helpers/showAlert';
import { setEntryPoint } from '~/state/slices/session/setEntryPoint';
import { logger } from '~/utilities/logger/logger';
import { ENABLE_FEND_WELL, type ConfirmFeeParams } from '../BillNegotiationData';
import { getFailureText } from '../getFailureText';
import { submitBillNegotiationWithPaymentPreAuth } from './submitBillNegotiationWithPaymentPreAuth';

interface Submission extends Omit<ConfirmFeeParams, 'viewer'> {
  paymentMethod: PaymentMethod | null;
  entryPoint: string | undefined;
  setSaving: (isSaving: boolean) => void;
  /**
   * Null ends the attempt without a message, as after a cancelled payment.
   */
  handleError: (text: string | null) => void;
  onCancelNegotiation: () => void;
  closeNegotiation: () => Promise<void>;
  onNegotiationSuccess: () => void;
}

/**
 * Counts the first attempt too, so at most two repeats follow it.
 */
const MOST_ATTEMPTS = 3;
const FAILED = 'Bill upload failed. Please try again.';

/**
 * Recognizes the error by its message alone. With any other wording it gets the general failure
 * text instead.
 */
const isUploadSizeError = (error: unknown) =>
  error instanceof Error && error.message.includes('upload exceeds the maximum allowed size');

const isConflict = (error: unknown) =>
  error instanceof CombinedError &&
  parseGraphQLError(error)?.code === GraphQLErrorCode.CONFLICTING_CANCELLATION_EXISTS;

/**
 * Resolves to true to go on with the negotiation and false to keep the cancellation. Only the two
 * buttons settle the promise, so an alert closed in another way would leave the submission
 * waiting.
 */
const promptUserShouldVoidConflictingCancellation = () =>
  new Promise<boolean>((resolve) => {
    void showAlert({
      title: 'A Cancellation request for this bill already exists.',
      message: `If you wish to continue with your Negotiation, we will stop your Cancellation request. What would you like ${getAppName()} to do?`,
      canClose: false,
      buttons: [
        {
          text: 'Lower this bill',
          variant: 'primary',
          shouldWait: false,
          onPress: () => resolve(true),
        },
        {
          text: 'Cancel this bill',
          variant: 'secondary',
          shouldWait: false,
          onPress: () => resolve(false),
        },
      ],
    });
  });

async function toInput({
  inputValues,
  billNegotiationData,
  billDescription,
  nodeId,
  paymentInfo,
  entryPoint,
}: Submission) {
  // Takes the two choices with fields of their own out of the form, and the rest becomes billData.
  // If protection is wanted but there is no nodeId, enableProtection is false; if the choice is
  // missing or null, the field is left out. An extend_contract that is not a boolean gives null
  // options.
  const { [ENABLE_FEND_WELL]: wantsProtection, extend_contract: extend, ...billData } = inputValues;
  const { billImages, serviceName } = billNegotiationData;
  // Runs before the payment step, so a failed upload never asks the user to approve a payment.
  const { remoteUrls } = await uploadFilesToS3('billNegotiation', billImages);
  return {
    nodeId,
    billDescription,
    billData,
    entryPoint,
    customName: serviceName,
    cutPercent: paymentInfo.cutPercent,
    negotiationOptions: typeof extend === 'boolean' ? { extend_contract: extend } : null,
    ...(wantsProtection != null && { enableProtection: Boolean(wantsProtection && nodeId) }),
    billImages: remoteUrls,
    billImageUploadTypes: billImages.map(({ uploadType }) => uploadType),
  };
}

function describeFailure(error: unknown): string | null {
  // Checked first, so that a cancelled payment is neither logged as an error here nor shown as
  // one.
  if (isUserCancelError(error)) return null;
  if (isUploadSizeError(error)) {
    logger.error('Attempted to submit bill negotiation with upload exceeding size limit');
    return 'Uploaded bill is too large (15MB maximum).';
  }
  logger.error('Bill negotiation error', { error });
  return getFailureText(error, FAILED);
}

/**
 * Uploads the bill, authorizes the payment and sends the request. Passes errors to `handleError`
 * instead of throwing them.
 */
export async function submitBillNegotiation(submission: Submission, attempt = 1): Promise<void> {
  const { paymentMethod, setSaving, handleError } = submission;
  Keyboard.dismiss();
  // Stops before setSaving and the upload, so nothing has to be undone.
  if (!paymentMethod) {
    void showAlert({
      title: 'Payment Method Required',
      message: 'Please choose a Payment Method before continuing',
    });
    return;
  }
  // Set back to false here only on success. The failure paths report through handleError instead.
  setSaving(true);
  try {
    // Built anew for each attempt, so a repeat uploads the pages again and, with Google Pay, asks
    // for approval again. The first attempt sends false for voiding, and attempts 2 and 3 send
    // true because the user has agreed by then.
    const mutationInput = {
      ...(await toInput(submission)),
      shouldVoidConflictingCancellations: attempt > 1,
    };
    await submitBillNegotiationWithPaymentPreAuth({ paymentMethod, mutationInput });
  } catch (error) {
    if (!isConflict(error)) {
      handleError(describeFailure(error));
      return;
    }
    logger.info('Attempted to submit bill negotiation for service with open cancellation');
    // A conflict is still a question for the user, so the attempt ends without a failure text
    // before the prompt opens.
    handleError(null);
    // If the user goes on, attempts 1 and 2 lead to 2 and 3. After a conflict on attempt 3 the
    // test 3 < 3 fails, and the failure text is reported instead.
    if (!(await promptUserShouldVoidConflictingCancellation())) {
      submission.onCancelNegotiation();
      await submission.closeNegotiation();
    } else if (attempt < MOST_ATTEMPTS) await submitBillNegotiation(submission, attempt + 1);
    else handleError(getFailureText(error, FAILED));
    // A repeated call has already run the success steps or reported its failure, so the outer call
    // must not continue to them.
    return;
  }
  trackEvent('Bill Negotiation Info Success', {
    fromFendWell: submission.fromFendWell ?? null,
    enabledFendWell: (submission.inputValues[ENABLE_FEND_WELL] as boolean | undefined) ?? null,
  });
  void trackRevenue({ type: 'bill_negotiation' });
  // Cleared only after success, so a failed submission keeps its entry point for the next try.
  setEntryPoint({ billNegotiation: undefined });
  setSaving(false);
  submission.onNegotiationSuccess();
}
