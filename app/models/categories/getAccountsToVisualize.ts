const ROOM = 4;

/** Which accounts get a logo. Where they don't all fit, the last place counts the others. */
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
