/*
 * Shows one account as a row with its icon, name, masked number and type. Pressing the row opens
 * the account's screen, and the button at its end opens a modal with the account's options.
 * `disableInteraction` turns off both.
 */
import { ContentRow, getAccountAccessibilityLabel } from '~/component-library';
import { navigateToAccountScreen } from '~/navigation/helpers/navigateToAccountScreen';
import { openModal } from '~/navigation/helpers/openModal';
import { Route } from '~/navigation/helpers/Route';
import { ACCOUNT_TYPES } from './ACCOUNT_TYPES';
import type { AccountDisplay_MasterAccountFragment } from './AccountDisplay.generated';
import { getAccountTypeLabel } from './getAccountTypeLabel';

interface Props {
  account: AccountDisplay_MasterAccountFragment['accounts']['edges'][number]['node'];
  disableInteraction: boolean;
}

export function AccountDisplayRow({ account, disableInteraction }: Props) {
  const { name, number, customType, enabled } = account;
  const type = getAccountTypeLabel(customType);
  // An account that is not enabled cannot be opened, but it keeps its options button, because the
  // indicator depends on `disableInteraction` alone. Its icon changes to the crossed-out eye,
  // whatever its type is.
  const isOpenable = enabled && !disableInteraction;
  return (
    <ContentRow
      icon={
        enabled
          ? ACCOUNT_TYPES.find((known) => known.type === customType)?.icon
          : { name: 'visibilityOff', color: 'qz-color-icon-disabled' }
      }
      label={name}
      description={number ? `•••${number} | ${type}` : type}
      accessibilityLabel={getAccountAccessibilityLabel({
        bankName: name,
        last4: number,
        accountType: customType,
      })}
      onPress={isOpenable ? () => void navigateToAccountScreen(account) : undefined}
      indicator={
        !disableInteraction && {
          name: 'moreHoriz',
          accessibilityLabel: 'Linked account options',
          accessibilityHint: 'Press to view account options',
          onPress: () => void openModal(Route.AppModal_LinkedAccountOptions, { account }),
        }
      }
    />
  );
}
