/*
 * Turns the linked policy into the quotes and ads that the app shows. While the search runs,
 * `policy` stays null, so the app is told to retry and gets no plan or quotes. Afterwards the
 * premium of the current plan is the price that savings are measured against.
 */
import type { ServiceContext } from '../../context.ts';
import { PARTNERS_PATH } from '../../pages/partnerPage.ts';
import { seal } from '../../support/seal.ts';
import { currentPlan } from './currentPlan.ts';
import { linkOf, msUntilReady } from './links.ts';
import { ADVERTISER, INSURERS, POLICIES, QUOTE_SEAL, type Policy } from './policies.ts';

/**
 * Travels sealed in the `offer` parameter. `premium` is absent for ads and for quotes that promise
 * no savings.
 */
export interface SealedQuote {
  companyName: string;
  premium?: number | undefined;
}

function entriesOf(context: ServiceContext, policy: Policy, paid: number, tracking: string) {
  const entry = (type: string, buttonText: string, quote: SealedQuote) => {
    const query = new URLSearchParams(tracking);
    // `set` replaces an `offer` that came with the tracking parameters.
    query.set('offer', seal(context.db, QUOTE_SEAL, quote));
    const origin = `http://${context.headers.host ?? 'localhost:4000'}`;
    const clickUrl = `${origin}${PARTNERS_PATH}/car-insurance/quote?${query}`;
    return { type, buttonText, clickUrl, companyName: quote.companyName };
  };
  const quotes = INSURERS.slice(0, policy.quotes).map(({ name: companyName, percentOff }) => {
    // At 89,160 cents and 10% off, this is 8,916: the button says “Save $89”, rounded down, and
    // the premium is 80,244. An unknown price arrives as 0 and saves 0.
    const saving = Math.round((paid * percentOff) / 100);
    // Promises no savings if the policy's details are missing, the current price is unknown, or the
    // savings are below $1.
    if (policy.isPartial || saving < 100) return entry('quote', 'Get quote', { companyName });
    const premium = paid - saving;
    return entry('quote', `Save $${Math.floor(saving / 100)}`, { companyName, premium });
  });
  return policy.hasAds ? [...quotes, entry('ad', 'View', { companyName: ADVERTISER })] : quotes;
}

export function describeQuotes(context: ServiceContext, tracking: string) {
  const link = linkOf(context);
  const isSearching = msUntilReady(context, link) > 0;
  const policy: Policy | null = link && !isSearching ? POLICIES[link.policy] : null;
  const plan = policy && currentPlan(context);
  return {
    accountConnected: Boolean(link),
    quotesLoaded: Boolean(policy),
    shouldRetry: isSearching,
    shouldRelink: Boolean(policy?.isOutOfDate),
    accountReferenceId: link?.reference_id,
    currentPlan: plan,
    quotesAndAds: policy ? entriesOf(context, policy, plan?.totalPremiumCents ?? 0, tracking) : [],
    footerContent: policy && {
      agency: 'Sample Insurance Agency',
      licenseText: 'These quotes are samples. No insurance is offered.',
    },
  };
}
