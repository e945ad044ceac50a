/*
 * Gives the lead type a second name and adds nothing to it.
 */
import type { Lead } from './leads.ts';

export type VelmorLoansLead = Lead;
