/*
 * Renders the account mix screen from the credit report's account list. The list is split into
 * open and closed accounts, and the number of open ones decides the assessment that the screen
 * frame and the summary card share. The open accounts are listed at once, while the closed ones
 * stay hidden until a toggle flips the one piece of local state.
 */
import { useState } from 'react';
import { Card, ContentRow, EmojiIcon } from '~/component-library';
import { isClosed, isOpen } from '~/models/credit/accountCategories';
import { AccountStatus } from '~/models/credit/bureauValues';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getAccountMixAssessment } from '~/models/credit/grades/countedFactors';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import type { WithAccounts, WithHeader, WithHelp } from '../../CreditScreenProps';
import { CreditFactorScreen } from '../../kit/CreditFactorScreen';
import { LearnMore } from '../../kit/LearnMore';
import { SummaryCard } from '../../kit/SummaryCard';
import { ToggleClosedAccountsButton } from '../../kit/ToggleClosedAccountsButton';
import { useReportLists } from '../useReportLists';
import { AccountTypesCard } from './AccountTypesCard';

const IMPACT = {
  label: 'Credit Impact',
  description:
    'Having a variety of account types can positively impact your score by illustrating to lenders that you are a responsible borrower.',
};

const ImpactCard = ({ openAccounts }: { openAccounts: readonly CreditAccount[] }) => (
  <Card>
    <ContentRow
      logo={<EmojiIcon emoji="bank" />}
      label="Open Accounts"
      description="Low impact"
      value={{ text: `${openAccounts.length} Open`, color: 'qz-color-text-default' }}
    />
  </Card>
);

/**
 * `links` collects the remaining props and hands them to both account cards, which take their
 * detail navigation from it.
 */
export function AccountMixScreen({
  setNavigationOptions,
  navigateToCreditScoreHelpArticle,
  ...links
}: WithHeader & WithHelp & WithAccounts) {
  // While there is no report, `accounts` is an empty list, so the code below needs no null check.
  const { accounts, loading } = useReportLists();
  const [showsClosed, setShowsClosed] = useState(false);
  // Each list is filtered by its own predicate, so an account that satisfied neither would appear
  // in neither card.
  const [openAccounts, closedAccounts] = [accounts.filter(isOpen), accounts.filter(isClosed)];
  // Closed accounts don't count here, so showing them leaves the assessment unchanged.
  const assessment = getAccountMixAssessment(openAccounts.length);
  return (
    <CreditFactorScreen title="Account Mix" {...{ assessment, loading, setNavigationOptions }}>
      <ImpactCard openAccounts={openAccounts} />
      <SummaryCard assessment={assessment} listItems={[IMPACT]} />
      <AccountTypesCard accounts={openAccounts} status={AccountStatus.Open} {...links} />
      {showsClosed && (
        <AccountTypesCard accounts={closedAccounts} status={AccountStatus.Closed} {...links} />
      )}
      <ToggleClosedAccountsButton
        show={showsClosed}
        closedAccounts={closedAccounts}
        onPress={() => setShowsClosed(!showsClosed)}
      />
      <LearnMore
        title="Account Mix"
        helpArticleId={HELP_ARTICLES.AccountMix}
        navigateToCreditScoreHelpArticle={navigateToCreditScoreHelpArticle}
      />
    </CreditFactorScreen>
  );
}
