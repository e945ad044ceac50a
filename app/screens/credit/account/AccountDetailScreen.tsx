/*
 * Shows one credit account as a scrolling column of cards. The account is looked up in the report
 * by its index; this component works out what needs the whole report or the navigation header, and
 * passes the account, or a part of it, to the cards. The scrolling title hook links the two
 * headers: it gets the scroll position and the layouts of the large header and its title, and is
 * given the compact title to show.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import { Box, ButtonIcon, ScrollBox, useScrollingScreenTitle } from '~/component-library';
import {
  AccountCategoryLabel,
  getAccountCategory,
  isOpen,
} from '~/models/credit/accountCategories';
import { sortByDate } from '~/models/credit/sortByDate';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import type { WithHeader, WithHelp } from '../CreditScreenProps';
import { DisputeInstructions } from '../kit/LearnMore';
import { AccountDetailHeader, ScrolledAccountDetailHeader } from './AccountDetailHeader';
import { AccountDetailsCard } from './AccountDetailsCard';
import { AccountSummaryCard } from './AccountSummaryCard';
import { BalanceProgressPanel } from './BalanceProgressPanel';
import { CreditorContactCard } from './CreditorContactCard';
import { PaymentHistoryGridCard } from './PaymentHistoryGridCard';
import { useReportAccount } from './useReportAccount';

/**
 * Returns a function because `headerRight` is given a render function; the outer call fixes the
 * index of the account to rename.
 */
const renameButton = (accountIndex: number) => () => (
  <ButtonIcon
    icon="pencil"
    accessibilityLabel="Rename account"
    onPress={() => void openModal(Route.AppModal_CreditScoreAccountRename, { accountIndex })}
  />
);

export function AccountDetailScreen({
  accountIndex,
  setNavigationOptions,
  navigateToCreditScoreHelpArticle,
}: WithHeader & WithHelp & { accountIndex: number }) {
  const { report, account } = useReportAccount(accountIndex);
  const { onScroll, onHeaderLayout, onTitleLayout } = useScrollingScreenTitle({
    setNavigationOptions,
    showShadow: true,
    delayRerender: true,
    TitleComponent: <ScrolledAccountDetailHeader accountIndex={accountIndex} />,
  });
  // As an effect event, this sees the current `setNavigationOptions` without making it a
  // dependency, so a new function identity does not set the header again.
  const showRename = useEffectEvent((index: number) =>
    setNavigationOptions({ headerRight: renameButton(index) }),
  );
  // Runs again when the index changes. Otherwise the button would keep opening the rename modal
  // for the previous account.
  useLayoutEffect(() => showRename(accountIndex), [accountIndex]);

  // Position among all accounts, oldest first, as a share from 0 to just below 1: the second
  // oldest of 4 gets 1 / 4 = 0.25. `indexOf` compares by identity, so the sorted list must hold
  // the same objects as the report.
  const ageRank =
    sortByDate(report.accounts, (each) => each.date_opened, 'oldest').indexOf(account) /
    report.accounts.length;
  // An account without a category counts as not a utility, so it still gets the balance panel
  // while it is open.
  const isUtility =
    getAccountCategory(account)?.label_singular === AccountCategoryLabel.UtilityCompany;
  return (
    <ScrollBox
      flex={1}
      backgroundColor="qz-component-screenNavigation-fill-tertiary"
      contentContainerStyle={{ flexGrow: 1 }}
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      <AccountDetailHeader
        account={account}
        onLayout={onHeaderLayout}
        onTitleLayout={onTitleLayout}
      />
      <Box flexGrow={1} p={2} pb={8} gap={3} backgroundColor="qz-color-surface-subtle">
        {isOpen(account) && !isUtility && <BalanceProgressPanel account={account} />}
        <PaymentHistoryGridCard account={account} />
        <AccountSummaryCard account={account} ageRank={ageRank} />
        <AccountDetailsCard account={account} />
        <CreditorContactCard contact={account.creditor} />
        <DisputeInstructions
          title="See an error with this account?"
          subtitle="Contact your bank or tap below to learn how we can help you dispute errors."
          navigateToCreditScoreHelpArticle={navigateToCreditScoreHelpArticle}
        />
      </Box>
    </ScrollBox>
  );
}
