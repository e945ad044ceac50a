const ROOM = 4;

/**
 * Returns the accounts that appear with a logo. If there are more than four, the fourth place shows
 * how many others there are.
 */
export function getAccountsToVisualize(accountIds: readonly string[]) {
  const showPlusIcon = accountIds.length > ROOM;
  const visibleAccountIds = showPlusIcon ? accountIds.slice(0, ROOM - 1) : accountIds;
  return {
    visibleAccountIds,
    showPlusIcon,
    numberOfVisibleAccounts: visibleAccountIds.length,
    numberOfAdditionalAccounts: accountIds.length - visibleAccountIds.length,
  };
}
