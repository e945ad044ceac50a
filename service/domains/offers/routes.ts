/*
 * Serves the partners' sample pages and the icons of the offers. Pages with fixed text come from
 * `PAGES`, which is turned into one route per entry. The mortgage page has its own handler because
 * its title depends on the query.
 */
import { readFile } from 'node:fs/promises';
import { partnerPage, PARTNERS_PATH } from '../../pages/partnerPage.ts';
import type { Answer, RestRequest, Route } from '../../service.ts';
import { lookUp } from '../../support/lookUp.ts';
import { OFFER_ICONS, OFFER_ICONS_PATH } from './offerIcons.ts';

/**
 * The key is the path below `PARTNERS_PATH` and may contain slashes. A new entry needs no further
 * code to get its route.
 */
const PAGES: Record<string, [title: string, text: string]> = {
  terms: [
    'Offers and third-party links',
    'The terms for partner offers, and what we share with partners, would appear here.',
  ],
  'insurance-quotes': [
    'Car insurance quotes',
    'The partner would ask about your car here and show you quotes side by side.',
  ],
  checking: ['Checking without monthly fees', 'The bank’s own page would open here.'],
  'checking/overdraft_protection_terms_of_service': [
    'Overdraft terms',
    'The bank’s terms for overdrafts would appear here.',
  ],
  coaching: ['Talk money with a coach', 'The partner’s own page would open here.'],
  'credit-builder': ['Build credit with your bills', 'The partner’s own page would open here.'],
};

const LOAN_PURPOSES = { refinance: 'Refinance your home', cashOut: 'Take cash out on your home' };

/**
 * An unknown or missing purpose gets the general title.
 */
const mortgage = ({ query }: RestRequest): Answer =>
  partnerPage({
    title: lookUp(LOAN_PURPOSES, query.get('loanpurpose') ?? '') ?? 'Your mortgage',
    text: 'The lender’s application would begin here.',
  });

/** Returns the icon of an offer. All pixel densities get the same file. */
async function icon({ params }: RestRequest): Promise<Answer> {
  const [, name = ''] = /^([a-z-]+)(?:@\dx)?\.png$/.exec(params['name'] ?? '') ?? [];
  // Only names listed in `OFFER_ICONS` get past this check, so the request cannot choose another
  // file to read.
  if (!lookUp(OFFER_ICONS, name)) {
    return { status: 404, json: { status: 'error', message: 'Not found' } };
  }
  // Clients may keep an icon for a day, so a changed file can take that long to appear.
  return {
    headers: { 'content-type': 'image/png', 'cache-control': 'public, max-age=86400' },
    body: await readFile(new URL(`icons/${name}.png`, import.meta.url)),
  };
}

const routes: Route[] = [
  ...Object.entries(PAGES).map(([path, [title, text]]): Route => ({
    method: 'GET',
    path: `${PARTNERS_PATH}/${path}`,
    handler: () => partnerPage({ title, text }),
  })),
  { method: 'GET', path: `${PARTNERS_PATH}/mortgage`, handler: mortgage },
  { method: 'GET', path: `${OFFER_ICONS_PATH}/:name`, handler: icon },
];

export default routes;
