/*
 * Serves the lender's web pages and its PDF documents under `LENDER_PATH`. The fixed pages come
 * from a table, the offer page depends on the sealed value in its query, and a document is found
 * by the name in its path. Web pages, including those for errors, go through `lenderPage`, so they
 * share one brand.
 */
import { DateTime } from 'luxon';
import { partnerPage } from '../../pages/partnerPage.ts';
import { timeZoneOf } from '../../auth/timeZone.ts';
import type { HostedPage } from '../../pages/hostedPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { dollars } from '../../support/dollars.ts';
import { lookUp } from '../../support/lookUp.ts';
import { DOCUMENTS, TERMS_OF_USE } from './documents.ts';
import { LENDER_PATH, offerPath, readOfferLink } from './offerLinks.ts';
import { monthlyPayment } from './offers.ts';
import { writePdf } from './writePdf.ts';

const lenderPage = (page: HostedPage) => partnerPage({ brand: 'Sample lender', ...page });

/**
 * Each key becomes the last part of the page's path.
 */
const PAGES: Record<string, HostedPage> = {
  apply: {
    title: 'Apply online',
    text: 'Here the lender would take your application for a personal loan of $2,000 to $45,000.',
  },
  'sign-in': {
    title: 'Sign in to the lender',
    text: 'You already have an account with this lender. Here you would sign in and continue your application.',
  },
  terms: {
    title: TERMS_OF_USE.title,
    sections: Object.entries(TERMS_OF_USE.sections).map(([heading, text]) => ({
      heading,
      paragraphs: [text],
    })),
  },
};

function offerPage({ service: { db }, query }: RestRequest): Answer {
  const found = readOfferLink(db, query.get('offer') ?? '');
  if (!found) return lenderPage({ status: 404, title: 'We couldn’t find this offer' });
  const { lead, offer } = found;
  // The zone of the lead's user decides which calendar day the page shows as the expiry.
  const expiry = DateTime.fromISO(lead.expires_at, {
    locale: 'en-US',
    zone: timeZoneOf(db, lead.user_id),
  });
  // An offer counts as expired from the very moment of its expiry.
  if (expiry <= DateTime.local())
    return lenderPage({ status: 410, title: 'This offer has expired' });
  // 1349 basis points appear as "13.49% APR". The links lead to the lead's other offers. Comparing
  // by identity works because `readOfferLink` takes `offer` out of this same `lead.offers` array.
  return lenderPage({
    title: 'Your loan offer',
    text: `It’s good until ${expiry.toFormat('MMMM d, yyyy')}.`,
    items: [
      { text: 'Amount', detail: dollars(offer.cents) },
      { text: 'Rate', detail: `${(offer.basisPoints / 100).toFixed(2)}% APR` },
      { text: 'Term', detail: `${offer.months} months` },
      { text: 'Monthly payment', detail: dollars(monthlyPayment(offer)) },
    ],
    links: lead.offers.flatMap((other, index) =>
      other === offer
        ? []
        : {
            href: offerPath(db, lead, index),
            text: `See ${dollars(other.cents)} over ${other.months} months`,
          },
    ),
  });
}

/**
 * The PDF is written anew for each request, and an unknown name gets a page with status 404.
 */
async function document({ params }: RestRequest): Promise<Answer> {
  const found = lookUp(DOCUMENTS, params['name'] ?? '');
  if (!found) return lenderPage({ status: 404, title: 'We couldn’t find this document' });
  return { headers: { 'content-type': 'application/pdf' }, body: await writePdf(found) };
}

const routes: Route[] = [
  ...Object.entries(PAGES).map(([name, page]): Route => ({
    method: 'GET',
    path: `${LENDER_PATH}/${name}`,
    handler: () => lenderPage(page),
  })),
  { method: 'GET', path: `${LENDER_PATH}/offer`, handler: offerPage },
  { method: 'GET', path: `${LENDER_PATH}/documents/:name`, handler: document },
];

export default routes;
