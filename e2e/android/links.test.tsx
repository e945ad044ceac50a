import { screen } from '@testing-library/react-native/pure';
import type { ServiceAccess } from '../tour/Stop.ts';
import { openHousehold, type Household } from './household.ts';
import { openPhone } from './phone.tsx';

const SAM = 'sam@example.com';

/**
 * Links that leave the dashboard as it is, for example because they open a third-party SDK or the
 * drawer.
 */
const WITHOUT_SCREEN = [
  '/auth-callback',
  '/ccpa-opt-out',
  '/dashboard',
  '/dashboard/billnegotiation/:globalSubscriptionId/needMoreInfo',
  '/inert',
  '/link/plaid-redirect',
  '/link/plaid-resolve-issue',
  '/link/shareVelmorMoney',
  '/settings',
  '/settings/passcode',
  '/support/chat',
  '/support/chat/:conversationId',
  '/test/login',
  '/test/set-theme/:mode',
  '/widgets/instructions',
];

/** The page at this link gets its texts from another server, so it stays empty in this test. */
const WEB_PAGE = '/dashboard/help/suggestFeature';

/** Matches what the app logs when a screen or a link's action throws. */
const THROWN = /Error screen displayed|TypeError|ReferenceError|Invariant/;

let household: Household;
let phone: ReturnType<typeof openPhone>;
let values: Record<string, string>;

async function findValues({ ask }: ServiceAccess): Promise<Record<string, string>> {
  const { viewer } = await ask(`{ viewer {
    subscriptions(query: "Netflix") { edges { node { id _id service { id } } } }
    transactions(first: 1) { edges { node { id } } }
    accounts(categories: [savings_plan]) { edges { node { id savingsPlan { id } } } }
    netWorth { debts { ... on AssetBackedLoanNetWorthDebt { accountNodeId assets { id } } } }
  } }`);
  const [charge, purchase, savings] = ['subscriptions', 'transactions', 'accounts'].map(
    (list) => viewer[list].edges[0].node,
  );
  const loan = viewer.netWorth.debts.find(({ assets }: { assets?: unknown[] }) => assets?.length);
  return {
    accountId: loan.accountNodeId,
    assetId: loan.assets[0].id,
    conversationId: '1',
    emoji: 'angry',
    globalAccountId: loan.accountNodeId,
    globalInstitutionId: 'institution_harborview',
    globalSavingsPlanId: savings.savingsPlan.id,
    globalSubscriptionId: charge.id,
    globalTransactionCategoryId: 'category_groceries',
    globalTransactionId: purchase.id,
    goal: 'save',
    inquiryId: 'inquiry_sam_rent',
    mode: 'light',
    serviceId: charge.service.id,
    subscriptionId: charge._id,
    userAgeInDays: '30',
    userSentiment: 'positive',
  };
}

beforeAll(async () => {
  household = await openHousehold();
  phone = openPhone(household.url);
  values = await findValues(household.serviceFor(SAM));
});
afterAll(async () => {
  await phone.stop();
  household.close();
});

const countTexts = () => screen.queryAllByText(/\S/).length;

test.each([SAM, 'new@example.com'])(
  'for %s, every link opens a page with content',
  async (user) => {
    const { deepLinkTemplates } = await import('~/navigation/links/deepLinkTemplates');
    const problems: string[] = [];
    await phone.start(user);
    for (const template of deepLinkTemplates) {
      const link = template.replace(/:(\w+)/g, (_, name: string) =>
        encodeURIComponent(values[name]!),
      );
      const before = countTexts();
      const hasLed = () => {
        if (phone.routes().at(-1) === 'Home_Dashboard') return countTexts() > before;
        // On any other page, a single text shows that the link has worked, because `countTexts`
        // counts only the visible page.
        return countTexts() > 0 || template === WEB_PAGE;
      };
      // The ids in the links are Sam's, so other users have nothing to open there.
      const mayStay = WITHOUT_SCREEN.includes(template) || (user !== SAM && template.includes(':'));
      await phone.take({ link });
      await phone.settle(() => mayStay || hasLed());
      if (!mayStay && !hasLed()) problems.push(`${template} opens no page with content`);
      const thrown = phone.errors.splice(0).filter((error) => THROWN.test(error));
      problems.push(...thrown.map((error) => `${template}: ${error}`));

      await phone.goToStart();
      const isHome = () => phone.routes().at(-1) === 'Home_Dashboard';
      // Some links replace the tabs, so `goToStart` cannot return to the dashboard.
      if (!isHome()) await phone.take({ link: '/dashboard' });
      await phone.settle(isHome);
    }
    await phone.stop();
    expect(problems).toEqual([]);
  },
  1_200_000,
);
