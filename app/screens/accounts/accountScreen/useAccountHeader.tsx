import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { InstitutionLogo, ScreenHeaderButton_Deprecated } from '~/component-library';
import { AccountHeaderTitle } from '~/components/accounts/detail/AccountHeaderTitle';
import type { useAccountScreenQuery } from '~/components/accounts/detail/useAccountScreenQuery';

interface Options {
  account: ReturnType<typeof useAccountScreenQuery>['account'];
  setNavigationOptions: (options: {
    headerTitle: () => ReactNode;
    headerRight: () => ReactNode;
  }) => void;
  onEdit: () => void;
}

const LOGO_SIZE = 28;

/** The width of the back and edit buttons together, in px. */
const BUTTONS_WIDTH = 120;

/** Shows the account’s name and an edit button in the header once the account is loaded. */
export function useAccountHeader({ account, setNavigationOptions, onEdit }: Options): void {
  const maxWidth = useWindowDimensions().width - BUTTONS_WIDTH;
  const edit = useEffectEvent(onEdit);
  const setOptions = useEffectEvent(setNavigationOptions);
  const { name } = account ?? {};
  // A manual account belongs to no bank, so it has no logo.
  const institution = account?.source === 'manual' ? null : account?.institution;

  useLayoutEffect(() => {
    if (name === undefined) return;
    setOptions({
      headerTitle: () => (
        <AccountHeaderTitle
          accountLogo={
            institution ? <InstitutionLogo institution={institution} size={LOGO_SIZE} /> : null
          }
          accountName={name}
          maxWidth={maxWidth}
        />
      ),
      headerRight: () => (
        <ScreenHeaderButton_Deprecated
          icon="pencil"
          accessibilityLabel="Edit account"
          onPress={() => edit()}
        />
      ),
    });
  }, [name, institution, maxWidth]);
}
