/*
 * Checks input values for recurring charges against fixed lists and turns a service number into
 * its row, refusing unknown values under the name of the field.
 */
import type { ServiceContext } from '../../context.ts';
import { refuse, requireFound } from '../../support/change.ts';
import { services, type ServiceRow } from '../services/rows.ts';

const FREQUENCIES = [1, 2, 3, 4, 6, 12, 24, 26, 52];

const SERVICE_TYPES = [
  'subscription',
  'bundled',
  'bill',
  'utility',
  'credit_card_payment',
  'transfer',
  'internal_transfer',
  'income',
  'other',
];

export const readFrequency = (frequency: number): number =>
  FREQUENCIES.includes(frequency) ? frequency : refuse('frequency', 'Schedule is unknown');

export const readServiceType = (type: string): string =>
  SERVICE_TYPES.includes(type) ? type : refuse('service_type', 'Type is unknown');

export function readService(
  context: ServiceContext,
  number: number | null | undefined,
): ServiceRow | null {
  // Only a missing number gives null. Zero is looked up like other numbers, and a number without a
  // match goes to `requireFound`.
  if (number === null || number === undefined) return null;
  const service = [...services(context).values()].find(({ _id }) => _id === number);
  return requireFound(service, 'service_id');
}
