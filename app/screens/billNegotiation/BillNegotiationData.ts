import type { PaymentMethod } from '~/models/payments/getPaymentMethodName';
import type { PaymentMethodSelectProps } from './submit/PaymentMethodSelect';

export interface BillImage {
  uri: string;
  fileName: string | null;
  format: 'jpg' | 'pdf';
  uploadType: 'camera' | 'library' | 'document';
}

export interface ChosenBill {
  serviceId?: string | null | undefined;
  serviceName?: string | null | undefined;
  subscriptionId?: string | null | undefined;
  /**
   * The type of bill, for example `Security system`. Only set if the user did not find their
   * provider in the list.
   */
  serviceDescription?: string | undefined;
}

/** The data that the steps of a negotiation share while the modal is open. */
export interface BillNegotiationData extends ChosenBill {
  billImages: BillImage[];
}

export type BeginFlow = (bill: ChosenBill) => void;

export interface PaymentInfo {
  type: 'paid';
  cutPercent: number;
}

/**
 * The form's answers and everything else that is needed to submit the negotiation. `inputValues`
 * may contain a PIN, so never log or store these parameters.
 */
export interface FeeParams {
  viewer: PaymentMethodSelectProps['viewer'];
  inputValues: Record<string, unknown>;
  billNegotiationData: BillNegotiationData;
  nodeId?: string | undefined;
  billDescription?: string | undefined;
  fromFendWell?: boolean | undefined;
}

export interface ConfirmFeeParams extends FeeParams {
  paymentInfo: PaymentInfo;
}

export interface SuccessParams {
  billNegotiationData: ChosenBill;
  paymentInfo: PaymentInfo;
  paymentMethod?: PaymentMethod | null;
}

export interface SubmitSheetParams extends ConfirmFeeParams {
  navigateToBillNegotiationSuccess: (params: SuccessParams) => void;
  /** Closes the negotiation's modal, which is open behind this sheet. */
  closeNegotiation: () => Promise<void>;
  canClose?: boolean;
}

/** The form field that turns on FendWell. FendWell later negotiates the bill again. */
export const ENABLE_FEND_WELL = 'enableFendWell';
