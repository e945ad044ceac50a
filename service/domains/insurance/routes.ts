/*
 * Serves the insurance partner's pages: a landing page, the choice of a sample policy, and a
 * single quote. Data crosses between page and app in sealed form. The page for linking seals the
 * name of each policy into the address that tells the app about the choice, and `linkPolicy`
 * unseals it later. The page for a quote works the other way round and unseals an offer that
 * arrives in its address, so it needs no table of offers.
 */
import { partnerPage, PARTNERS_PATH, tellApp } from '../../pages/partnerPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { dollars } from '../../support/dollars.ts';
import { seal, unseal } from '../../support/seal.ts';
import { TERM_MONTHS } from './currentPlan.ts';
import type { SealedQuote } from './describeQuotes.ts';
import { POLICIES, POLICY_SEAL, QUOTE_SEAL, type Policy } from './policies.ts';

/**
 * Prefix of all three routes below, so changing it moves the pages together.
 */
const PATH = `${PARTNERS_PATH}/car-insurance`;

const landing = (): Answer =>
  partnerPage({
    title: 'Compare car insurance',
    text: 'The partner’s own page for comparing rates would open here.',
  });

/**
 * Shows the sample policies. The page needs no sign-in, because it contains no user data. It only
 * tells the app which policy the user has chosen.
 */
const linkPane = ({ service: { db } }: RestRequest): Answer =>
  partnerPage({
    title: 'Link your car insurance',
    text: 'Choose a sample policy.',
    items: Object.entries<Policy>(POLICIES).map(([name, { label, detail, isPartial = false }]) => ({
      text: label,
      detail,
      href: tellApp(`trellis-linked:${seal(db, POLICY_SEAL, name)}:${isPartial}`),
    })),
    links: [
      { href: `${PARTNERS_PATH}/terms`, text: 'Terms for partner offers', leaves: true },
      { href: tellApp('trellis-close'), text: 'Not now' },
    ],
    script: `addEventListener('load', () => tellApp('trellis-loaded'));`,
  });

/**
 * Takes everything that it shows from the sealed offer in the query, apart from the number of
 * months.
 */
function quote({ service: { db }, query }: RestRequest): Answer {
  const offer = unseal(db, QUOTE_SEAL, query.get('offer') ?? '') as SealedQuote | null;
  // A missing or unreadable offer ends here with status 404, so the lines below can rely on a name
  // being there.
  if (!offer) return partnerPage({ status: 404, title: 'This quote is unknown' });
  const { companyName, premium } = offer;
  // Without a premium, or with a premium of 0, the page shows the general sentence instead of a
  // price.
  return partnerPage({
    title: companyName,
    text: premium
      ? `The same coverage for ${dollars(premium)} per ${TERM_MONTHS} months.`
      : 'The insurer would ask about your car and coverage here.',
  });
}

const routes: Route[] = [
  { method: 'GET', path: PATH, handler: landing },
  { method: 'GET', path: `${PATH}/link`, handler: linkPane },
  { method: 'GET', path: `${PATH}/quote`, handler: quote },
];

export default routes;
