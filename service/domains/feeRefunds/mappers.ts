/*
 * Uses the stored row directly as the refund request type.
 */
import type { FeeRefundRequestRow } from './rows.ts';

export type FeeRefundRequest = FeeRefundRequestRow;
