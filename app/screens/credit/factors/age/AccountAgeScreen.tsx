/*
 * Renders the page that explains how the ages of a user's accounts affect their credit. One
 * account list from useReportLists feeds everything: the whole list gives the metrics, the
 * assessment and the timeline, while its open part gives the oldest account and the first list of
 * rows. Closed accounts stay hidden until the user presses the toggle, and that choice is the
 * page's one piece of local state. Presses on a row or a timeline year leave through callbacks in
 * the props, so the page itself knows no routes.
 */
import type { Duration } from 'luxon';
import { useState } from 'react';
import { Card, CardTitle, ContentRow, EmojiIcon } from '~/component-library';
import { isClosed, isOpen } from '~/models/credit/accountCategories';
import type { CreditAccount } from '~/models/credit/CreditReport';
import { getFormattedAge, spellOutDuration } from '~/models/credit/durations';
import {
  getAccountAgeMetrics,
  getAgeAssessment,
  getTimeSince,
} from '~/models/credit/grades/accountAge';
import { sortByDate } from '~/models/credit/sortByDate';
import { HELP_ARTICLES } from '~/models/help/HELP_ARTICLES';
import type { WithAccounts, WithHeader, WithHelp } from '../../CreditScreenProps';
import { Emphasis } from '../../Emphasis';
import { CreditFactorScreen } from '../../kit/CreditFactorScreen';
import { LearnMore } from '../../kit/LearnMore';
import { SummaryCard } from '../../kit/SummaryCard';
import { ToggleClosedAccountsButton } from '../../kit/ToggleClosedAccountsButton';
import { useReportLists } from '../useReportLists';
import { AccountRow } from './AccountRow';
import { TimelineCard } from './TimelineCard';

const openedOn = (account: CreditAccount) => account.date_opened;

const ImpactCard = ({ visibleAccountAge }: { visibleAccountAge: Duration | null | undefined }) => (
  <Card>
    <ContentRow
      logo={<EmojiIcon emoji="spiral_calendar_pad" />}
      label="Average Age"
      description="Medium Impact"
      value={getFormattedAge(visibleAccountAge)}
    />
  </Card>
);

/**
 * Rows are sorted by opening date, so a row's position says nothing about the account's place in
 * the report. Both the key and the navigation therefore use originalIndex; passing the map index
 * instead would open another account. The map index serves just the border, which is left off the
 * last row.
 */
const AccountsCard = ({
  title,
  accounts,
  navigateToCreditScoreAccountDetail,
}: WithAccounts & { title: string; accounts: readonly CreditAccount[] }) => (
  <Card title={<CardTitle title={title} />}>
    {sortByDate(accounts, openedOn).map((account, index) => (
      <AccountRow
        key={account.originalIndex}
        account={account}
        value={account.date_opened ? getFormattedAge(getTimeSince(account.date_opened)) : ''}
        border={index < accounts.length - 1}
        onPress={() => navigateToCreditScoreAccountDetail({ accountIndex: account.originalIndex })}
      />
    ))}
  </Card>
);

interface Props extends WithHeader, WithHelp, WithAccounts {
  onPressTimelineItem: (item: { year: number }) => void;
}

export function AccountAgeScreen({
  setNavigationOptions,
  onPressTimelineItem,
  navigateToCreditScoreHelpArticle,
  ...links
}: Props) {
  const { accounts, loading } = useReportLists();
  // Closed accounts start hidden, and the choice is lost when the page unmounts.
  const [showsClosed, setShowsClosed] = useState(false);
  const [openAccounts, closedAccounts] = [accounts.filter(isOpen), accounts.filter(isClosed)];
  // The two ages taken from these metrics differ: combinedAccountAge decides the assessment, while
  // ImpactCard shows meanOpenAccountAge. The average on the page is thus not the number that was
  // graded. The metrics can be missing, hence the optional access in both places.
  const metrics = getAccountAgeMetrics(accounts);
  const assessment = getAgeAssessment(metrics?.combinedAccountAge);
  // Looks at open accounts alone, as the sentence below speaks of the oldest open account. Without
  // one, the lookup passes undefined on, and the "Oldest Account" item is left out when the result
  // is falsy.
  const oldestAge = getTimeSince(sortByDate(openAccounts, openedOn, 'oldest')[0]?.date_opened);

  return (
    <CreditFactorScreen title="Account Age" {...{ assessment, loading, setNavigationOptions }}>
      <ImpactCard visibleAccountAge={metrics?.meanOpenAccountAge} />
      <TimelineCard
        {...{ accounts, closedAccounts, assessment }}
        onPressItem={onPressTimelineItem}
      />
      <SummaryCard
        assessment={assessment}
        listItems={[
          oldestAge && {
            label: 'Oldest Account',
            description: (
              <>
                Your oldest open account is <Emphasis>{spellOutDuration(oldestAge)} old</Emphasis>.
              </>
            ),
          },
          {
            label: 'Historical Impact',
            description:
              'Keeping your older cards open and in good standing improves your credit age over time.',
          },
        ]}
      />
      {openAccounts.length > 0 && (
        <AccountsCard title="Open Accounts" accounts={openAccounts} {...links} />
      )}
      {showsClosed && <AccountsCard title="Closed Accounts" accounts={closedAccounts} {...links} />}
      <ToggleClosedAccountsButton
        show={showsClosed}
        closedAccounts={closedAccounts}
        onPress={() => setShowsClosed(!showsClosed)}
      />
      <LearnMore
        title="Account Age"
        helpArticleId={HELP_ARTICLES.AccountAge}
        navigateToCreditScoreHelpArticle={navigateToCreditScoreHelpArticle}
      />
    </CreditFactorScreen>
  );
}
