/*
 * Describes the parameters of the Apple account screens as a union, in which `mode` tells which
 * other fields exist.
 */
import type { AppleProduct } from '~/models/accounts/AppleProduct';

export interface ConnectedAppleAccount {
  masterAccountId: string;
}

interface ProductParams {
  product: AppleProduct;
}

export interface ConnectParams extends ProductParams {
  mode: 'connect';
  onSuccess?: ((account: ConnectedAppleAccount | null) => unknown) | undefined;
}

export interface ImportParams extends ProductParams {
  mode: 'import';
  /**
   * Can be missing, in which case `useStatementImport` reports an upload error.
   */
  fileUri?: string;
}

export interface ImportInstructionsParams extends ProductParams {
  mode: 'import-instructions';
  fromConnectAccount: boolean;
}

export type AppleCardParams = ConnectParams | ImportParams | ImportInstructionsParams;
