import type { ServiceContext } from '../../context.ts';
import { PARTNERS_PATH } from '../../pages/partnerPage.ts';
import { seal, unseal } from '../../support/seal.ts';
import { findLead, type Lead } from './leads.ts';

export const LENDER_PATH = `${PARTNERS_PATH}/loans`;

const PURPOSE = 'loan-offer';

/**
 * Returns the path of an offer's web page. The page opens without a session, so a signature in the
 * path grants access.
 */
export const offerPath = (db: ServiceContext['db'], lead: Lead, index: number): string =>
  `${LENDER_PATH}/offer?offer=${seal(db, PURPOSE, [lead.id, index])}`;

export function readOfferLink(db: ServiceContext['db'], sealed: string) {
  const [leadId, index = 0] = (unseal(db, PURPOSE, sealed) ?? []) as number[];
  const lead = leadId === undefined ? null : findLead(db, leadId);
  const offer = lead?.offers[index];
  return lead && offer ? { lead, offer } : null;
}
