const ROOM = 4;

/**
 * Returns the accounts that appear with a logo. If there are too many, the last place shows the
 * number of the others.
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
