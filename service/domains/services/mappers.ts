/*
 * Resolvers for a service receive its whole database row unchanged.
 */
import type { ServiceRow } from './rows.ts';

export type Service = ServiceRow;
