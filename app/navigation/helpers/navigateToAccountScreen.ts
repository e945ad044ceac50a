/*
 * Opens an account's screen or its edit screen, and does nothing if the id is missing, null or
 * empty.
 */
import { navigateFromRoot, navigateHomeStack } from './navigate';
import { Route } from './Route';

export async function navigateToAccountScreen(
  account: { id?: string | null },
  options: { edit?: boolean } = {},
): Promise<void> {
  const { id: accountNodeId } = account;
  if (!accountNodeId) return;
  if (options.edit) {
    const screen = Route.AccountScreen_Edit;
    // `screen` selects the nested route inside the account screen.
    await navigateFromRoot(Route.HomeStack_AccountScreen, { accountNodeId, screen });
  } else {
    await navigateHomeStack(Route.HomeStack_AccountScreen, { accountNodeId });
  }
}
