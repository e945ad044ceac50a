/** A company behind recurring charges, income or loans. */
export interface Provider {
  /**
   * Shares one namespace with the merchants and banks: all three become ids in `services` through
   * `serviceId`, and the first one inserted wins. Providers are inserted first.
   */
  slug: string;
  name: string;
  /**
   * Decides the cancel link of the service: `bundled` leads to the store page, `subscription` to
   * the provider's account page, and the other types get an account page only if they are
   * cancellable.
   */
  type: 'subscription' | 'bill' | 'utility' | 'bundled' | 'employer' | 'lender';
  color: string;
  /**
   * Missing means not cancellable, since the catalog stores a missing flag as 0. The same holds
   * for `isNegotiable`.
   */
  isCancellable?: boolean;
  isNegotiable?: boolean;
}

/**
 * Holds only what differs between subscriptions. `PROVIDERS` adds the type and works out whether
 * each one is cancellable.
 */
const subscriptions: [slug: string, name: string, color: string][] = [
  ['netflix', 'Netflix', '#B20710'],
  ['spotify', 'Spotify', '#168D40'],
  ['disney-plus', 'Disney+', '#113CCF'],
  ['hulu', 'Hulu', '#0F8A55'],
  ['youtube-premium', 'YouTube Premium', '#C4302B'],
  ['amazon-prime', 'Amazon Prime', '#0F6E9C'],
  ['icloud', 'iCloud+', '#3577C6'],
  ['new-york-times', 'The New York Times', '#222222'],
  ['adobe', 'Adobe Creative Cloud', '#A5221B'],
  ['dropbox', 'Dropbox', '#0061D5'],
  ['game-pass', 'Xbox Game Pass', '#107C10'],
  ['anytime-fitness', 'Anytime Fitness', '#5B2C83'],
  ['peloton', 'Peloton App', '#8E1F2B'],
  ['hello-fresh', 'HelloFresh', '#5F8A0B'],
  ['calm', 'Calm', '#2F6DB5'],
  ['paramount-plus', 'Paramount+', '#0050D0'],
  ['substack', 'Substack', '#B84A14'],
  ['audible', 'Audible', '#A85C00'],
  ['max', 'Max', '#1B2FA8'],
  ['apple-music', 'Apple Music', '#B82A45'],
  ['duolingo', 'Duolingo', '#3B8A00'],
  ['peacock-tv', 'Peacock', '#2B2B6B'],
  ['planet-fitness', 'Planet Fitness', '#6A1F8F'],
  ['crunchyroll', 'Crunchyroll', '#B85510'],
];

/**
 * These slugs get `isCancellable: false`. Because they are subscriptions, they still have a
 * `cancel_url` that leads to the account page.
 */
const ONLY_BY_THE_USER = ['amazon-prime', 'icloud'];

/**
 * Subscriptions come out cancellable unless listed in `ONLY_BY_THE_USER`: `netflix` gets true and
 * `icloud` false. The other providers state their flags themselves, and among them only Xfinity is
 * cancellable. An entry that is also a bank keeps the type and color given here, because the
 * catalog inserts providers before banks and ignores the repeat.
 */
export const PROVIDERS: Provider[] = [
  ...subscriptions.map(([slug, name, color]): Provider => ({
    slug,
    name,
    color,
    type: 'subscription',
    isCancellable: !ONLY_BY_THE_USER.includes(slug),
  })),
  { slug: 'verizon', name: 'Verizon Wireless', type: 'bill', color: '#A30B10', isNegotiable: true },
  {
    slug: 'xfinity',
    name: 'Xfinity',
    type: 'bill',
    color: '#5A23B9',
    isNegotiable: true,
    isCancellable: true,
  },
  { slug: 'att', name: 'AT&T', type: 'bill', color: '#0079AE', isNegotiable: true },
  { slug: 'geico', name: 'GEICO', type: 'bill', color: '#0F4F9E', isNegotiable: true },
  { slug: 'spectrum', name: 'Spectrum', type: 'bill', color: '#0B5E9E', isNegotiable: true },
  { slug: 't-mobile', name: 'T-Mobile', type: 'bill', color: '#B0105F', isNegotiable: true },
  { slug: 'dish', name: 'Dish Network', type: 'bill', color: '#A81C2E', isNegotiable: true },
  { slug: 'adt', name: 'ADT Security', type: 'bill', color: '#14508C', isNegotiable: true },
  { slug: 'state-farm', name: 'State Farm', type: 'bill', color: '#B3131B' },
  { slug: 'after-school', name: 'Maple Grove After School', type: 'bill', color: '#8A6A00' },
  { slug: 'piano-lessons', name: 'Piano Lessons', type: 'bill', color: '#4A4A68' },
  { slug: 'badger-power', name: 'Badger Power & Light', type: 'utility', color: '#B07A00' },
  { slug: 'valley-gas', name: 'Valley Gas', type: 'utility', color: '#3478A8' },
  { slug: 'city-water', name: 'City Water Utility', type: 'utility', color: '#1D7291' },
  { slug: 'harborview', name: 'Harborview Bank', type: 'lender', color: '#062BAC' },
  { slug: 'northline', name: 'Northline Credit Union', type: 'lender', color: '#1B6932' },
  { slug: 'summit', name: 'Summit Card Services', type: 'lender', color: '#B85500' },
  { slug: 'crestline', name: 'Crestline Bank', type: 'lender', color: '#5B3C9C' },
  { slug: 'lakeshore', name: 'Lakeshore National', type: 'lender', color: '#0820A0' },
  { slug: 'edwell', name: 'Edwell Student Loans', type: 'lender', color: '#0051D1' },
  { slug: 'lakeside-health', name: 'Lakeside Health', type: 'employer', color: '#1D7D74' },
  { slug: 'maple-schools', name: 'Maple County Schools', type: 'employer', color: '#A84B18' },
  { slug: 'app-store', name: 'App Store', type: 'bundled', color: '#2673C9' },
];
