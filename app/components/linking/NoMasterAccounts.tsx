/*
 * Shows an empty page that invites the user to link a bank, with texts chosen by screen. Its
 * button starts the link through `useConnectAccount`, and a successful link calls `refetch`. The
 * page does not remove itself, so its parent must stop rendering it.
 */
import { Button } from '~/component-library';
import { EmptyPage } from '~/components/emptyState/EmptyPage';
import { LinkAccountPicture } from './LinkAccountPicture';
import { ScreenName } from './ScreenName';
import { useConnectAccount } from './useConnectAccount';

const SUBSCRIPTIONS = {
  title: 'Find your subscriptions',
  purpose: "and we'll find your subscriptions for you.",
};

/**
 * The key type makes a new `ScreenName` without texts a compile error. `purpose` completes a
 * sentence, so it starts in lower case: "Link your bank or credit card statement to view a summary
 * of your spending."
 */
const TEXTS: Record<ScreenName, { title: string; purpose: string }> = {
  [ScreenName.Transactions]: {
    title: 'Review your transactions',
    purpose: 'to view and edit your transactions.',
  },
  [ScreenName.Recurring]: SUBSCRIPTIONS,
  [ScreenName.Spending]: {
    title: 'Review your spending',
    purpose: 'to view a summary of your spending.',
  },
  [ScreenName.SettingsMasterAccount]: SUBSCRIPTIONS,
};

interface Props {
  screen: ScreenName;
  /** Called after the user has linked a bank. */
  refetch?: (() => unknown) | undefined;
}

/** Replaces a screen's content until the user has linked a bank. */
export function NoMasterAccounts({ screen, refetch }: Props) {
  const { connectNewMasterAccount } = useConnectAccount();
  const { title, purpose } = TEXTS[screen];
  return (
    <EmptyPage
      picture={<LinkAccountPicture />}
      title={title}
      description={`Link your bank or credit card statement ${purpose}`}
    >
      <Button
        label="Link an account"
        width="full-width"
        onPress={() =>
          connectNewMasterAccount({
            institutionConnectPurpose: 'transactions',
            shouldPromptForAnotherLink: false,
            // Drops the linked account and the result of `refetch`, and does nothing if there is
            // no `refetch`.
            onSuccess: () => void refetch?.(),
          })
        }
      />
    </EmptyPage>
  );
}
