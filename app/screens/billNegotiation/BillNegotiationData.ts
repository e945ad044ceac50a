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
  /** The kind of bill, where the user had to name it. */
  serviceDescription?: string | undefined;
}

/** What the steps share while the modal is open. */
export interface BillNegotiationData extends ChosenBill {
  billImages: BillImage[];
}

export type BeginFlow = (bill: ChosenBill) => void;

export interface PaymentInfo {
  type: 'paid';
  cutPercent: number;
}

/** From the form to the submission. `inputValues` may hold a PIN: never log or store these. */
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
  /** Closes the flow below the sheet. */
  closeNegotiation: () => Promise<void>;
  canClose?: boolean;
}

/** The value of the form that asks for protection; it is no part of the bill's data. */
export const ENABLE_FEND_WELL = 'enableFendWell';
