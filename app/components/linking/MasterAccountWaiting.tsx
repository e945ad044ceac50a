/*
 * Shows an empty page with a button that starts another link through `useConnectAccount`. The
 * component holds no state of its own: the caller supplies the refresh function and says whether a
 * refresh is running.
 */
import { Button, Pictogram } from '~/component-library';
import { EmptyPage } from '~/components/emptyState/EmptyPage';
import { useConnectAccount } from './useConnectAccount';

const NOUNS: Record<string, string> = {
  Transactions: 'transactions',
  Spending: 'spending summary',
};

interface Props {
  /** The screen's name, such as "Transactions", "Spending" or "Recurring". */
  screen: string;
  /**
   * Without this function, the page has no refresh button.
   */
  onRefresh?: (() => unknown) | undefined;
  /**
   * Changes only the refresh button, which then shows progress and another label.
   */
  isRefreshing?: boolean | undefined;
}

/** Replaces a screen's content until a linked bank has delivered its first data. */
export function MasterAccountWaiting({ screen, onRefresh, isRefreshing = false }: Props) {
  const { connectNewMasterAccount } = useConnectAccount();
  // "Recurring" has no entry, so its text ends with "your subscriptions will show up here." The
  // same happens to a misspelled name, because `screen` is a plain string.
  const noun = NOUNS[screen] ?? 'subscriptions';
  return (
    <EmptyPage
      picture={<Pictogram name="saveTime" size={80} />}
      title="We're waiting on your bank"
      description={`Once your bank is done processing your data, your ${noun} will show up here.`}
    >
      <Button
        label="Connect another account"
        width="full-width"
        onPress={() =>
          connectNewMasterAccount({
            shouldPromptForAnotherLink: true,
            institutionConnectPurpose: 'transactions',
          })
        }
      />
      {onRefresh && (
        <Button
          variant="secondary"
          label={isRefreshing ? 'Refreshing...' : 'Refresh'}
          width="full-width"
          isLoading={isRefreshing}
          onPress={() => void onRefresh()}
        />
      )}
    </EmptyPage>
  );
}
