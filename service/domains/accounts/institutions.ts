/**
 * Holds fixed data about the institutions: their names, the source of their data, their health,
 * and how the simulated sign-in behaves. An entry carries a short key, and `institutionId` turns
 * it into the prefixed id that the account resolvers work with. Optional fields are left out where
 * an entry has nothing special to say, so code that reads the list must handle their absence.
 */
export interface StoredInstitution {
  /**
   * The bare key, such as `willow`, without the prefix that `institutionId` adds.
   */
  id: string;
  name: string;
  shortName: string;
  /**
   * Separate from `transactionUpdates`: Granite is degraded here but says nothing about its
   * transactions.
   */
  status?: 'healthy' | 'degraded' | 'down';
  /**
   * `unsupported` can go together with any health. The user gets a message about `degraded` and
   * `down` only.
   */
  transactionUpdates?: 'healthy' | 'degraded' | 'down' | 'unsupported';
  /**
   * The resolvers offer a sign-in URL only for `akoya`. The entries below that leave this out
   * don't name `plaid` explicitly.
   */
  source?: 'plaid' | 'akoya' | 'applecard_csv' | 'applesavings_csv' | 'manual';
  /**
   * The search for institutions skips disabled ones, so `false` keeps an entry such as `manual`
   * known without offering it.
   */
  enabled?: boolean;
  oauth?: boolean;
  /**
   * Only Apple Card sets this below.
   */
  plaidId?: string;
  /**
   * The name of a color with its shade, such as `blue700`.
   */
  primary: string;
  /**
   * `liabilities` is what `bankTellsWhatIsOwed` looks for. Without it, a card has no minimum
   * payment.
   */
  features?: string[];
  /** The behavior of the simulated sign-in. By default, it accepts every login. */
  signIn?: 'asks-for-code' | 'refuses';
}

/** Sorted by popularity. All these banks are fictional. */
export const INSTITUTIONS: StoredInstitution[] = [
  {
    id: 'harborview',
    name: 'Harborview Bank',
    shortName: 'Harborview',
    oauth: true,
    primary: 'blue700',
    features: ['liabilities'],
  },
  { id: 'northline', name: 'Northline Credit Union', shortName: 'Northline', primary: 'green600' },
  {
    id: 'summit',
    name: 'Summit Card Services',
    shortName: 'Summit',
    oauth: true,
    primary: 'orange600',
    features: ['liabilities'],
  },
  { id: 'crestline', name: 'Crestline Bank', shortName: 'Crestline', primary: 'purpleBright600' },
  { id: 'meridian', name: 'Meridian Investments', shortName: 'Meridian', primary: 'green800' },
  { id: 'edwell', name: 'Edwell Student Loans', shortName: 'Edwell', primary: 'blue500' },
  {
    id: 'apple_card',
    name: 'Apple Card',
    shortName: 'Apple Card',
    source: 'applecard_csv',
    plaidId: 'ins_136439',
    primary: 'gray600',
  },
  {
    id: 'apple_savings',
    name: 'Apple Savings',
    shortName: 'Apple Savings',
    source: 'applesavings_csv',
    primary: 'gray600',
  },
  { id: 'lakeshore', name: 'Lakeshore National', shortName: 'Lakeshore', primary: 'blue800' },
  {
    id: 'fairmont',
    name: 'Fairmont Trust',
    shortName: 'Fairmont',
    source: 'akoya',
    oauth: true,
    primary: 'red700',
  },
  {
    id: 'keystone',
    name: 'Keystone Brokerage',
    shortName: 'Keystone',
    source: 'akoya',
    oauth: true,
    primary: 'green700',
  },
  { id: 'pinecrest', name: 'Pinecrest Savings', shortName: 'Pinecrest', primary: 'green500' },
  {
    id: 'willow',
    name: 'Willow Street Bank',
    shortName: 'Willow',
    primary: 'green400',
    signIn: 'asks-for-code',
  },
  {
    id: 'maplewood',
    name: 'Maplewood Mutual',
    shortName: 'Maplewood',
    primary: 'red500',
    signIn: 'refuses',
  },
  {
    id: 'redwood',
    name: 'Redwood Community Bank',
    shortName: 'Redwood',
    status: 'degraded',
    transactionUpdates: 'degraded',
    primary: 'red600',
  },
  {
    id: 'ironbridge',
    name: 'Ironbridge Bank',
    shortName: 'Ironbridge',
    status: 'down',
    transactionUpdates: 'down',
    primary: 'gray700',
  },
  { id: 'bluefield', name: 'Bluefield Federal', shortName: 'Bluefield', primary: 'blue600' },
  { id: 'oakhurst', name: 'Oakhurst Credit Union', shortName: 'Oakhurst', primary: 'yellow700' },
  { id: 'silverlake', name: 'Silverlake Bank', shortName: 'Silverlake', primary: 'gray500' },
  { id: 'copperline', name: 'Copperline Card', shortName: 'Copperline', primary: 'orange700' },
  {
    id: 'granite',
    name: 'Granite State Savings',
    shortName: 'Granite',
    status: 'degraded',
    primary: 'gray800',
  },
  {
    id: 'seabright',
    name: 'Seabright Bank',
    shortName: 'Seabright',
    oauth: true,
    primary: 'blue400',
  },
  { id: 'highland', name: 'Highland Mortgage', shortName: 'Highland', primary: 'purpleBright700' },
  { id: 'junction', name: 'Junction Auto Finance', shortName: 'Junction', primary: 'orange500' },
  { id: 'beacon', name: 'Beacon Retirement Plans', shortName: 'Beacon', primary: 'yellow600' },
  {
    id: 'riverbend',
    name: 'Riverbend Bank',
    shortName: 'Riverbend',
    status: 'down',
    transactionUpdates: 'unsupported',
    primary: 'blue900',
  },
  { id: 'stonegate', name: 'Stonegate Bank', shortName: 'Stonegate', primary: 'gray600' },
  { id: 'clearwater', name: 'Clearwater Savings', shortName: 'Clearwater', primary: 'blue300' },
  { id: 'foxglove', name: 'Foxglove Pay', shortName: 'Foxglove', primary: 'purpleBright500' },
  {
    id: 'old_harbor',
    name: 'Old Harbor Bank',
    shortName: 'Old Harbor',
    status: 'down',
    enabled: false,
    transactionUpdates: 'unsupported',
    primary: 'red900',
  },
  {
    id: 'larchmere',
    name: 'Larchmere Bank',
    shortName: 'Larchmere',
    enabled: false,
    primary: 'green700',
  },
  {
    id: 'manual',
    name: 'Manual Accounts',
    shortName: 'Manual',
    source: 'manual',
    enabled: false,
    primary: 'gray500',
  },
];

/**
 * Turns `willow` into `institution_willow`. The resolvers replace this prefix to find a logo, and
 * compare with `institution_apple_card`, so the prefix can't change here alone. Doesn't check
 * whether the key exists or already has the prefix.
 */
export function institutionId(key: string): string {
  return `institution_${key}`;
}
