/*
 * Offers `payFees` as a control, which marks the household's unpaid fees as paid without recording
 * a transaction.
 */
import type { Controls } from '../../domain.ts';
import { payFees } from './fees.ts';

export default { payFees } satisfies Controls;
